#version 330
// A rectangle of the interface. Places are pixels from the picture's upper left corner.
layout(location = 0) in vec2 corner;
layout(location = 4) in vec4 sides;
layout(location = 5) in vec4 place;
layout(location = 6) in vec4 part;
layout(location = 7) in vec4 tint;
layout(location = 8) in vec4 clip;
uniform vec2 pixels;
out vec2 spot;
out vec2 pixel;
flat out vec4 colour;
flat out vec4 window;
flat out float radius;

void main()
{
    pixel = place.xy + sides.xy * corner.x + sides.zw * corner.y;
    spot = mix(part.xy, part.zw, corner);
    colour = tint;
    window = clip;
    radius = place.z;
    gl_Position = vec4(pixel.x / pixels.x * 2.0 - 1.0, 1.0 - pixel.y / pixels.y * 2.0, 0.0, 1.0);
}
