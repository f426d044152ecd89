#version 330
// A rectangle of the interface (see Quad). Positions are in pixels, from the upper left corner of the picture that is drawn into.
layout(location = 0) in vec2 aCorner;       // of a square from 0 to 1
layout(location = 4) in vec4 iSides;        // from the first corner: to the right (xy) and down (zw)
layout(location = 5) in vec4 iCorner;       // first corner (xy), radius of the clip's corners (z)
layout(location = 6) in vec4 iPart;         // texture coordinates of the first corner (xy) and of the opposite one (zw)
layout(location = 7) in vec4 iTint;
layout(location = 8) in vec4 iClip;         // lowest (xy) and highest (zw) position that is visible

uniform vec2 pixels;                        // size of the picture that is drawn into

out vec2 uv;
out vec2 position;
flat out vec4 tint;
flat out vec4 clip;
flat out float clipRadius;

void main()
{
    position = iCorner.xy + iSides.xy * aCorner.x + iSides.zw * aCorner.y;
    uv = mix(iPart.xy, iPart.zw, aCorner);
    tint = iTint;
    clip = iClip;
    clipRadius = iCorner.z;
    gl_Position = vec4(position.x / pixels.x * 2.0 - 1.0, 1.0 - position.y / pixels.y * 2.0, 0.0, 1.0);
}
