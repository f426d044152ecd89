#version 330
#include clouds.glsl

// Copies the visible part of a panorama to the screen, with its depth.
in vec2 uv;
out vec4 colour;

uniform sampler2D colourMap, depthMap;
uniform vec4 part;         // from the screen to the panorama: scale (xy) and offset (zw)
uniform float depthShift;  // from the depths of the panorama to those of the camera
uniform vec3 sunTone;

void main() {
    vec2 position = uv * part.xy + part.zw;
    if (any(lessThan(position, vec2(0.0))) || any(greaterThan(position, vec2(1.0)))) discard;
    colour = vec4(texture(colourMap, position).rgb * cloudShade(uv) * sunTone, 1.0);
    float depth = texture(depthMap, position).r;
    gl_FragDepth = depth < 1.0 ? depth + depthShift : 1.0;  // 1: there is nothing
}
