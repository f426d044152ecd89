#version 330
in vec2 place;
flat in int kind;
flat in float age;
flat in float alpha;
out vec4 colour;

uniform float time;

const vec3 foam = vec3(0.97, 1.0, 0.98);

// Each of the following functions returns how opaque a kind of mark is at this place.

float shadow() {
    return smoothstep(1.0, 0.45, length(place));
}

float ring() {
    float distance = abs(length(place) - 0.25 - 0.68 * age);  // to the line of the ring, which grows with its age
    return (1.0 - age) * smoothstep(0.085, 0.05, distance);
}

// Two arms of foam that open backwards, and bubbles between them. The bow is at place.y = 1.
float wake() {
    float back = (1.0 - place.y) * 0.5;  // 0 at the bow, 1 at the end

    float arm = 0.16 + 0.72 * pow(back, 0.80) + 0.025 * sin(back * 16.0 - time * 4.0);  // distance of both arms from the middle
    float arms = smoothstep(0.11 * (1.0 - back * 0.75), 0.015, abs(abs(place.x) - arm))
               * smoothstep(0.95, 0.30, back) * smoothstep(0.0, 0.07, back)
               * (0.72 + 0.28 * sin(back * 30.0 - time * 7.0 + place.x * 4.0));

    float bubble = length(vec2(place.x * 0.62, (fract(back * 6.0 - time * 1.2) - 0.5) * 0.38));
    float bubbles = smoothstep(0.11, 0.05, bubble) * smoothstep(0.35, 0.55, back) * smoothstep(1.0, 0.6, back) * 0.45;

    return max(arms, bubbles);
}

float glow() {
    return smoothstep(1.0, 0.0, length(place));
}

void main() {
    if (kind == 0) colour = vec4(0.16, 0.12, 0.34, shadow());
    else if (kind == 1) colour = vec4(foam, ring());
    else if (kind == 2) colour = vec4(foam, wake());
    else colour = vec4(1.0, 0.93, 0.6, glow());
    colour.a *= alpha;
}
