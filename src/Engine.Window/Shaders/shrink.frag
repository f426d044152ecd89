#version 330
// Makes a picture smaller, which smooths its edges, and turns it upside down: the first row is then the top one.
in vec2 uv;
out vec4 colour;

uniform sampler2D picture;
uniform vec2 pixel;            // size of a pixel of the large picture
uniform float samplesPerSide;  // pixels of the large picture along each side of a new one

void main() {
    colour = vec4(0.0);
    vec2 flipped = vec2(uv.x, 1.0 - uv.y);
    float middle = (samplesPerSide - 1.0) / 2.0;
    for (float x = -middle; x <= middle; x++)
        for (float y = -middle; y <= middle; y++)
            colour += texture(picture, flipped + vec2(x, y) * pixel) / (samplesPerSide * samplesPerSide);
}
