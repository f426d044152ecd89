#version 330
// A flat mark on the ground or the water (see FlatMark).
layout(location = 0) in vec2 aCorner;            // of a square from 0 to 1
layout(location = 4) in vec4 iPositionAndAlpha;
layout(location = 5) in vec4 iAxes;              // from the middle, in x and z: to the right edge (xy), to the far edge (zw)
layout(location = 6) in vec4 iKindAndAge;

uniform mat4 view;

out vec2 place;                                  // within the mark, from -1 to 1
flat out float age;
flat out float alpha;
flat out float halfLine;                         // of a ring: half the width of its line, within the mark
out vec2 fromMiddle;                             // in x and z of the world

const int whale = 0, wake = 4, ring = 5;         // as in FlatMarkKind

void main() {
    age = iKindAndAge.y;
    alpha = iPositionAndAlpha.w;

    // leaves out parts that stay empty: a whale is slim, a wake is narrow at the bow, and a young ring is small
    place = aCorner * 2.0 - 1.0;
    int kind = int(iKindAndAge.x);
    if (kind == whale) place.x *= 0.62;
    if (kind == wake) place.x *= mix(1.0, 0.36, aCorner.y);
    if (kind == ring) place *= min(0.34 + 1.12 * age, 1.0);

    vec3 middle = iPositionAndAlpha.xyz;
    fromMiddle = iAxes.xy * place.x + iAxes.zw * place.y;
    halfLine = 0.035 * inversesqrt(length(iAxes.xy));  // large rings have broader lines, but not as much as they are larger
    gl_Position = view * vec4(middle.x + fromMiddle.x, middle.y, middle.z + fromMiddle.y, 1.0);
    gl_Position.z -= 0.0035 * gl_Position.w;     // a little towards the camera, so that grass does not cut through the mark
}
