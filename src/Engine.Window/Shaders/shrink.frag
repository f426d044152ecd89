#version 330
// A third as wide and as high, with smooth edges, and the first row on top.
in vec2 uv;
out vec4 colour;

uniform sampler2D picture;
uniform vec2 pixel;

void main() {
    colour = vec4(0.0);
    for (int x = -1; x <= 1; x++)
        for (int y = -1; y <= 1; y++)
            colour += texture(picture, vec2(uv.x, 1.0 - uv.y) + vec2(x, y) * pixel) / 9.0;
}
