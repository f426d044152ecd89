#version 330
// Puts a picture with its depth into another one.
in vec2 uv;
out vec4 colour;

uniform sampler2D colourMap, depthMap;

void main() {
    colour = texture(colourMap, uv);
    gl_FragDepth = texture(depthMap, uv).r;
}
