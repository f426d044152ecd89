#version 330
// A rectangle of the interface that is visible only inside a clip with round corners.
uniform sampler2D picture;
in vec2 uv;
in vec2 position;
flat in vec4 tint;
flat in vec4 clip;
flat in float clipRadius;
out vec4 colour;

void main()
{
    // distance to the edge of the rectangle, negative inside
    vec2 middle = (clip.xy + clip.zw) / 2.0;
    vec2 halfSize = (clip.zw - clip.xy) / 2.0;
    vec2 outside = abs(position - middle) - halfSize + clipRadius;
    float distance = length(max(outside, 0.0)) + min(max(outside.x, outside.y), 0.0) - clipRadius;

    colour = texture(picture, uv) * tint * clamp(0.5 - distance, 0.0, 1.0);
}
