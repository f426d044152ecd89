#version 330
// For models in the interface. The light comes from the viewer's side, from the upper left, and does not change the hues.
in vec3 vNormal;
in vec3 vColour;
in float vAlpha;
flat in float vGlow;
out vec4 colour;

uniform vec3 toRight, toAbove, toViewer;

void main() {
    // x, y and z are to the right, upwards and towards the viewer
    vec3 toLight = normalize(vec3(-0.50, 0.72, 0.62));
    vec3 halfway = normalize(toLight + vec3(0.0, 0.0, 1.0));
    vec3 normal = normalize(vNormal);
    normal = vec3(dot(normal, toRight), dot(normal, toAbove), dot(normal, toViewer));

    // a soft main light, shade that never turns grey, and warm light from below
    float lit = smoothstep(-0.55, 0.80, dot(normal, toLight));
    vec3 shade = pow(vColour, vec3(1.16)) * vec3(0.80, 0.765, 0.80);
    vec3 c = mix(shade, vColour * vec3(1.03, 1.015, 0.985), lit);
    c += vColour * vec3(0.09, 0.06, 0.02) * max(-normal.y, 0.0);

    // a bright edge on the side away from the light, and a wet gleam
    float edge = pow(1.0 - clamp(normal.z, 0.0, 1.0), 3.0);
    c += vec3(0.20, 0.21, 0.22) * edge * smoothstep(0.0, 0.9, normal.x + 0.3 * normal.y);
    c += vec3(0.20, 0.20, 0.18) * pow(max(dot(normal, halfway), 0.0), 26.0);

    c = mix(c, vColour * 1.12, vGlow);
    colour = vec4(min(c, 1.0) * vAlpha, vAlpha);
}
