#version 330
// How much of the sky each point sees: 1 = all of it, less in corners.
in vec2 uv;
out vec4 colour;

uniform sampler2D depthMap;
uniform vec2 halfSize;  // of the picture, in world units
uniform vec2 pixel;
uniform float range;    // half the depth of the picture, in world units

vec3 pointAt(vec2 place) {
    return vec3((place * 2.0 - 1.0) * halfSize, (texture(depthMap, place).r * 2.0 - 1.0) * range);
}

vec3 normalAt(vec3 point) {
    vec3 right = pointAt(uv + vec2(pixel.x, 0.0)) - point, left = point - pointAt(uv - vec2(pixel.x, 0.0));
    vec3 above = pointAt(uv + vec2(0.0, pixel.y)) - point, below = point - pointAt(uv - vec2(0.0, pixel.y));
    vec3 normal = normalize(cross(abs(right.z) < abs(left.z) ? right : left, abs(above.z) < abs(below.z) ? above : below));
    return normal.z > 0.0 ? -normal : normal;
}

void main() {
    if (texture(depthMap, uv).r > 0.9999) {
        colour = vec4(1.0);
        return;
    }
    vec3 point = pointAt(uv), normal = normalAt(point);
    vec3 side = normalize(cross(normal, abs(normal.x) < 0.9 ? vec3(1.0, 0.0, 0.0) : vec3(0.0, 1.0, 0.0)));
    vec3 otherSide = cross(normal, side);
    float turn = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) * 6.2831853;
    float hidden = 0.0;
    for (int i = 0; i < 32; i++) {
        float angle = turn + float(i) * 2.399963;
        float up = 1.0 - (float(i) + 0.5) / 32.0 * 0.95;
        float out_ = sqrt(1.0 - up * up);
        float reach = (i % 2 == 0 ? 0.9 : 0.32) * (0.25 + 0.75 * fract(float(i) * 0.618));  // half of the rays short, half long
        vec3 end = point + normal * 0.02 + (side * cos(angle) * out_ + otherSide * sin(angle) * out_ + normal * up) * reach;
        float behind = end.z - pointAt(end.xy / halfSize * 0.5 + 0.5).z;
        hidden += step(0.02, behind) * smoothstep(2.2, 0.8, behind);
    }
    colour = vec4(1.0 - hidden / 32.0);
}
