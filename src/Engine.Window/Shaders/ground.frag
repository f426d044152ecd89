#version 330
#include toon.glsl
#include lamps.glsl

in vec3 vNormal;
in vec3 vColour;
in float vAlpha;
in vec3 vWorld;
flat in float vGlow;
flat in float vLight;
out vec4 colour;

void main() {
    vec3 normal = normalize(vNormal);
    colour = vec4(atThisHour(toon(vColour, normal, vLight, vGlow), vColour, vWorld, normal, vGlow), 1.0) * vAlpha;
}
