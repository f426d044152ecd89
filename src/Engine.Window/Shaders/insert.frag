#version 330
// Copies a picture with its depth.
in vec2 uv;
out vec4 colour;

uniform sampler2D colourMap, depthMap;

void main() {
    colour = texture(colourMap, uv);
    gl_FragDepth = texture(depthMap, uv).r;
}
