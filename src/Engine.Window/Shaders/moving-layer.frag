#version 330
// Copies moving things to the screen, with their depths. Smooths edges by blurring each pixel with its neighbours along the edge. A longer
// blur would be a little smoother, but without a graphics card it takes twice the time.
in vec2 uv;
out vec4 colour;

uniform sampler2D colourMap, depthMap;  // transparent where there is nothing
uniform vec2 size;                      // of both maps, in pixels

// Returns a brightness in which the outline of a thing is a strong edge, too.
float brightness(vec4 c) {
    return dot(c, vec4(0.30, 0.59, 0.11, 1.0));
}

vec4 colourAt(int x, int y) {
    return texelFetch(colourMap, ivec2(x, y), 0);
}

void main() {
    ivec2 pixel = ivec2(uv * size);
    ivec2 before = max(pixel - 1, ivec2(0));
    ivec2 after = min(pixel + 1, ivec2(size) - 1);
    vec4 middle = colourAt(pixel.x, pixel.y);
    vec4 left = colourAt(before.x, pixel.y);
    vec4 right = colourAt(after.x, pixel.y);
    vec4 below = colourAt(pixel.x, before.y);
    vec4 above = colourAt(pixel.x, after.y);
    vec2 slope = vec2(brightness(right) - brightness(left), brightness(above) - brightness(below));

    bool isLevel = abs(slope.y) > abs(slope.x);  // the edge
    vec4 side = isLevel ? left : below;
    vec4 otherSide = isLevel ? right : above;

    // a small spot, such as an eye, and a thin line, such as a fishing rod, differ from both sides, and stay sharp
    float own = brightness(middle);
    float difference = min(abs(brightness(side) - own), abs(brightness(otherSide) - own));
    colour = mix(middle, 0.5 * (side + otherSide), 0.6 * max(1.0 - 3.0 * difference, 0.0));

    // just outside a thing, the depth is that of the next pixel inside
    ivec2 brighter = ivec2(slope.x > 0.0 ? after.x : before.x, slope.y > 0.0 ? after.y : before.y);
    ivec2 inside = isLevel ? ivec2(pixel.x, brighter.y) : ivec2(brighter.x, pixel.y);
    gl_FragDepth = texelFetch(depthMap, middle.a > 0.0 ? pixel : inside, 0).r;
}
