#version 330
// A rectangle of the screen.
layout(location = 0) in vec2 aCorner;  // of a square from 0 to 1
layout(location = 4) in vec4 iArea;    // corner (xy) and size (zw), as shares of the screen
out vec2 uv;                           // 0 to 1 within the screen

void main() {
    uv = iArea.xy + iArea.zw * aCorner;
    gl_Position = vec4(uv * 2.0 - 1.0, 0.0, 1.0);
}
