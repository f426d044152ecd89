#version 330
// Shown only inside a window with round corners.
uniform sampler2D picture;
in vec2 spot;
in vec2 pixel;
flat in vec4 colour;
flat in vec4 window;
flat in float radius;
out vec4 result;

void main()
{
    vec2 outside = abs(pixel - (window.xy + window.zw) / 2.0) - (window.zw - window.xy) / 2.0 + radius;
    float distance = length(max(outside, 0.0)) + min(max(outside.x, outside.y), 0.0) - radius;
    result = texture(picture, spot) * colour * clamp(0.5 - distance, 0.0, 1.0);
}
