#version 330
#include clouds.glsl

in vec2 uv;
out vec4 colour;

uniform sampler2D colourMap, depthMap;
uniform vec4 part;  // scale and offset from the screen to the panorama
uniform float depthShift;
uniform vec3 sunTone;

void main() {
    vec2 place = uv * part.xy + part.zw;
    if (any(lessThan(place, vec2(0.0))) || any(greaterThan(place, vec2(1.0)))) discard;
    colour = vec4(texture(colourMap, place).rgb * underClouds(uv) * sunTone, 1.0);
    float depth = texture(depthMap, place).r;
    gl_FragDepth = depth < 1.0 ? depth + depthShift : 1.0;
}
