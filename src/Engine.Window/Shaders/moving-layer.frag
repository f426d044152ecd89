#version 330
// Copies moving things to the screen, with their depths. Smooths edges by blurring each pixel along the edge that runs through it.
in vec2 uv;
out vec4 colour;

uniform sampler2D colourMap, depthMap;  // transparent where there is nothing
uniform vec2 size;                      // of both maps, in pixels

const float longestBlur = 2.5;          // in pixels, to each side

// Returns a brightness in which the outline of a thing is a strong edge, too.
float brightness(vec4 c) {
    return dot(c, vec4(0.30, 0.59, 0.11, 1.0));
}

float brightnessAt(int x, int y) {
    return brightness(texelFetch(colourMap, ivec2(x, y), 0));
}

void main() {
    ivec2 pixel = ivec2(uv * size);
    ivec2 before = max(pixel - 1, ivec2(0));
    ivec2 after = min(pixel + 1, ivec2(size) - 1);
    vec4 middle = texelFetch(colourMap, pixel, 0);
    vec2 slope = vec2(brightnessAt(after.x, pixel.y) - brightnessAt(before.x, pixel.y),
                      brightnessAt(pixel.x, after.y) - brightnessAt(pixel.x, before.y));

    // nearly level and nearly upright edges have the longest steps, and need the longest blur
    vec2 along = vec2(-slope.y, slope.x) / (min(abs(slope.x), abs(slope.y)) + 0.03);
    along = clamp(along, -longestBlur, longestBlur) / size;
    vec4 side = texture(colourMap, uv + along);
    vec4 otherSide = texture(colourMap, uv - along);

    // a spot inside a thing, such as an eye, differs from both sides, and stays sharp
    float own = brightness(middle);
    float difference = min(abs(brightness(side) - own), abs(brightness(otherSide) - own)) * side.a * otherSide.a;
    colour = mix(middle, 0.5 * (side + otherSide), 0.5 * max(1.0 - 3.0 * difference, 0.0));

    // just outside a thing, the depth is that of the next pixel inside
    ivec2 brighter = ivec2(slope.x > 0.0 ? after.x : before.x, slope.y > 0.0 ? after.y : before.y);
    ivec2 inside = abs(slope.x) > abs(slope.y) ? ivec2(brighter.x, pixel.y) : ivec2(pixel.x, brighter.y);
    gl_FragDepth = texelFetch(depthMap, middle.a > 0.0 ? pixel : inside, 0).r;
}
