#version 330
layout(location = 0) in vec2 aPosition;  // 0..1
layout(location = 4) in vec4 iPlace;     // x, y, z, alpha
layout(location = 5) in vec4 iAxes;      // on the ground: (x, z) to its right edge, (x, z) to its far edge
layout(location = 6) in vec4 iKind;      // kind, age

uniform mat4 view;

out vec2 place;                          // -1..1
flat out vec3 kind;                      // kind, age, alpha

void main() {
    place = aPosition * 2.0 - 1.0;
    // Only what can show something is covered: a young ring is small, and a wake is narrow at the bow.
    if (iKind.x == 1.0) place *= min(0.34 + 0.68 * iKind.y, 1.0);
    if (iKind.x == 2.0) place.x *= mix(1.0, 0.36, aPosition.y);
    vec2 offset = iAxes.xy * place.x + iAxes.zw * place.y;
    gl_Position = view * vec4(iPlace.x + offset.x, iPlace.y, iPlace.z + offset.y, 1.0);
    gl_Position.z -= 0.0035 * gl_Position.w;  // a little towards the eye, so that grass does not cut it
    kind = vec3(iKind.x, iKind.y, iPlace.w);
}
