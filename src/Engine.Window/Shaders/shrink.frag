#version 330
// Less wide and high, with smooth edges, and the first row on top.
in vec2 uv;
out vec4 colour;

uniform sampler2D picture;
uniform vec2 pixel;
uniform float samples;  // along each side of a pixel

void main() {
    colour = vec4(0.0);
    float middle = (samples - 1.0) / 2.0;
    for (float x = -middle; x <= middle; x++)
        for (float y = -middle; y <= middle; y++)
            colour += texture(picture, vec2(uv.x, 1.0 - uv.y) + vec2(x, y) * pixel) / (samples * samples);
}
