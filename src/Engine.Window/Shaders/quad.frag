#version 330
uniform sampler2D picture;
in vec2 spot;
flat in vec4 colour;
out vec4 result;

void main()
{
    result = texture(picture, spot) * colour;
}
