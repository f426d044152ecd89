#version 330
// Darkens the colours of a picture by its ambient occlusion. Keeps the depth.
in vec2 uv;
out vec4 colour;

uniform sampler2D colourMap, depthMap, occlusionMap;
uniform vec2 pixel;  // size of a pixel of the occlusion map

void main() {
    // 1 in the open, less in corners; averaged over 4 x 4 pixels, because the map is noisy
    float open = 0.0;
    for (int x = 0; x < 4; x++)
        for (int y = 0; y < 4; y++)
            open += texture(occlusionMap, uv + (vec2(x, y) - 1.5) * pixel).r / 16.0;
    open = clamp(1.0 - (1.0 - open) * 1.35, 0.0, 1.0);

    vec3 shade = mix(vec3(0.46, 0.36, 0.50), vec3(1.0), open);
    colour = vec4(texture(colourMap, uv).rgb * shade, 1.0);
    // The depth map can have twice the resolution. Then uv is a corner of four texels, and rounding must not decide which one is read.
    gl_FragDepth = texture(depthMap, uv + pixel / 8.0).r;
}
