#version 330
// Copies each pixel without interpolation.
uniform sampler2D picture;
in vec2 uv;
out vec4 colour;

void main()
{
    colour = texelFetch(picture, ivec2(uv * vec2(textureSize(picture, 0))), 0);
}
