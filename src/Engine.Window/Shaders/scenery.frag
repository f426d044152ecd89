#version 330
#include toon.glsl
#include lamps.glsl

in vec3 vNormal;
in vec3 vColour;
in vec3 vWorld;
flat in float vGlow;
out vec4 colour;

uniform mat4 sunView;
uniform sampler2D shadowMap;
uniform vec2 softness;   // half the width of a shadow's soft edge, as a share of the shadow map
uniform vec2 haze;       // world z where haze begins, and where it is thickest

#ifdef PICTURE
// A panorama that shows the same scenery from another angle.
uniform mat4 pictureView;
uniform sampler2D pictureColour, pictureDepth;
uniform vec3 pictureTone;  // colour of the sunlight that the picture still lacks

const int samples = 8;     // fewer, because looking at the picture takes time, too
#else
const int samples = 16;
#endif

// Returns the share of the sunlight that reaches a point. Reads the shadow map at some places on a spiral, which makes edges soft. The
// spiral is turned by a random angle in each pixel, so that no bands are seen.
float sunAt(vec3 point, vec3 normal) {
    vec3 seen = (sunView * vec4(point + normal * 0.03, 1.0)).xyz * 0.5 + 0.5;
    if (any(lessThan(seen.xy, vec2(0.0))) || any(greaterThan(seen.xy, vec2(1.0)))) return 1.0;  // outside the map
    float turn = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) * 6.2831853;
    float lit = 0.0;
    for (int i = 0; i < samples; i++) {
        float angle = turn + float(i) * 2.399963;  // golden angle
        vec2 radius = sqrt((float(i) + 0.5) / float(samples)) * softness;
        lit += step(seen.z - 0.0012, texture(shadowMap, seen.xy + vec2(cos(angle), sin(angle)) * radius).r);
    }
    return lit / float(samples);
}

void main() {
#ifdef PICTURE
    // a point that the picture shows gets its colour from there, with soft shadows and ambient occlusion
    vec3 place = (pictureView * vec4(vWorld, 1.0)).xyz * 0.5 + 0.5;
    bool isInside = place.xy == clamp(place.xy, 0.0, 1.0);
    bool isHidden = abs(place.z - texture(pictureDepth, place.xy).r) > 0.0005;
    if (isInside && !isHidden) {
        colour = vec4(texture(pictureColour, place.xy).rgb * pictureTone, 1.0);
        return;
    }
#endif
    vec3 normal = normalize(vNormal);
    bool needsSun = vGlow < 1.0 && dot(normal, sunDirection) > -0.04;  // not if it glows completely or faces away from the sun
    float sun = needsSun ? sunAt(vWorld, normal) : 0.0;
    vec3 c = atThisHour(toon(vColour, normal, sun, vGlow), vColour, vWorld, normal, vGlow);
    colour = vec4(mix(c, vec3(0.78, 0.92, 0.93), 0.38 * smoothstep(haze.x, haze.y, vWorld.z)), 1.0);
#ifdef PICTURE
    // what is hidden in the picture lies behind other things, where ambient occlusion would darken it
    if (isInside) colour.rgb *= vec3(0.89, 0.87, 0.90);
#endif
}
