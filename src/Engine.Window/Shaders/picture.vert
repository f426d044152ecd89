#version 330
// Covers the whole picture that is drawn into.
layout(location = 0) in vec2 aPosition;  // -1 to 1 within the picture
out vec2 uv;                             // 0 to 1

void main() {
    uv = aPosition * 0.5 + 0.5;
    gl_Position = vec4(aPosition, 0.0, 1.0);
}
