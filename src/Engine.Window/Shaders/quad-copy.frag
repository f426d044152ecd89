#version 330
// One pixel for each pixel.
uniform sampler2D picture;
in vec2 spot;
out vec4 result;

void main()
{
    result = texelFetch(picture, ivec2(spot * vec2(textureSize(picture, 0))), 0);
}
