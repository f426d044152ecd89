#version 330
// Ambient occlusion, found from the depths of a picture: 1 in the open, less in corners.
in vec2 uv;
out vec4 colour;

uniform sampler2D depthMap;
uniform vec2 halfSize;  // of the picture, in world units
uniform vec2 pixel;     // size of a pixel, as a share of the picture
uniform float range;    // half the range of depths, in world units

// Returns the point that the picture shows at this position, in world units: to the right, upwards, away from the camera.
vec3 pointAt(vec2 position) {
    return vec3((position * 2.0 - 1.0) * halfSize, (texture(depthMap, position).r * 2.0 - 1.0) * range);
}

// Returns the normal of the surface at a point. Of two neighbours it uses the one with the more similar depth: the other one may belong to
// another surface.
vec3 normalAt(vec3 point) {
    vec3 right = pointAt(uv + vec2(pixel.x, 0.0)) - point;
    vec3 left = point - pointAt(uv - vec2(pixel.x, 0.0));
    vec3 above = pointAt(uv + vec2(0.0, pixel.y)) - point;
    vec3 below = point - pointAt(uv - vec2(0.0, pixel.y));
    vec3 alongX = abs(right.z) < abs(left.z) ? right : left;
    vec3 alongY = abs(above.z) < abs(below.z) ? above : below;
    vec3 normal = normalize(cross(alongX, alongY));
    return normal.z > 0.0 ? -normal : normal;  // towards the camera
}

void main() {
    bool isEmpty = texture(depthMap, uv).r > 0.9999;
    if (isEmpty) {
        colour = vec4(1.0);
        return;
    }
    vec3 point = pointAt(uv);
    vec3 normal = normalAt(point);
    vec3 side = normalize(cross(normal, abs(normal.x) < 0.9 ? vec3(1.0, 0.0, 0.0) : vec3(0.0, 1.0, 0.0)));
    vec3 otherSide = cross(normal, side);

    // Counts how many of 32 rays from this point end behind something. They start at a random angle, different in each pixel.
    float turn = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) * 6.2831853;
    float hidden = 0.0;
    for (int i = 0; i < 32; i++) {
        float angle = turn + float(i) * 2.399963;  // golden angle
        float up = 1.0 - (float(i) + 0.5) / 32.0 * 0.95;
        float sideways = sqrt(1.0 - up * up);
        vec3 direction = side * cos(angle) * sideways + otherSide * sin(angle) * sideways + normal * up;
        float reach = (i % 2 == 0 ? 0.9 : 0.32) * (0.25 + 0.75 * fract(float(i) * 0.618));  // half of the rays are long, half short
        vec3 end = point + normal * 0.02 + direction * reach;
        float behind = end.z - pointAt(end.xy / halfSize * 0.5 + 0.5).z;
        hidden += step(0.02, behind) * smoothstep(2.2, 0.8, behind);  // what is far in front does not count
    }
    colour = vec4(1.0 - hidden / 32.0);
}
