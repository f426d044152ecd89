#version 330
in vec2 place;
flat in float age;
flat in float alpha;
flat in float halfLine;
in vec2 fromMiddle;
out vec4 colour;

uniform float time;

const vec3 foam = vec3(0.97, 1.0, 0.98);

// The colour of each kind of mark at this place. FlatMarkPainter defines MARK as one of these functions.

vec4 shadow() {
    return vec4(0.16, 0.12, 0.34, smoothstep(1.0, 0.45, length(place)));
}

// A thin crest that grows with its age. It is uneven, and breaks up into arcs while it fades.
vec4 ring() {
    vec2 direction = fromMiddle / max(length(fromMiddle), 0.001);
    float uneven = sin(direction.x * 4.0 + direction.y * 2.5 + 1.0) * 0.6 + sin(direction.x * 3.0 - direction.y * 7.0) * 0.4;  // -1 to 1
    float radius = 0.22 + 0.70 * age * (1.6 - 0.6 * age) + 0.02 * uneven;
    float thickness = halfLine * (1.3 + 0.7 * uneven);
    float crest = smoothstep(thickness, 0.0, abs(length(place) - radius));
    float unbroken = smoothstep(-1.2, 0.6, uneven - 1.2 * age + 0.4);  // an old ring keeps only its thick parts
    return vec4(foam, crest * unbroken * smoothstep(0.0, 0.12, age) * (1.0 - age));
}

// Two arms of foam that open backwards, and bubbles between them. The bow is at place.y = 1.
vec4 wake() {
    float back = (1.0 - place.y) * 0.5;  // 0 at the bow, 1 at the end

    float arm = 0.16 + 0.72 * pow(back, 0.80) + 0.025 * sin(back * 16.0 - time * 4.0);  // distance of both arms from the middle
    float arms = smoothstep(0.11 * (1.0 - back * 0.75), 0.015, abs(abs(place.x) - arm))
               * smoothstep(0.95, 0.30, back) * smoothstep(0.0, 0.07, back)
               * (0.72 + 0.28 * sin(back * 30.0 - time * 7.0 + place.x * 4.0));

    float bubble = length(vec2(place.x * 0.62, (fract(back * 6.0 - time * 1.2) - 0.5) * 0.38));
    float bubbles = smoothstep(0.11, 0.05, bubble) * smoothstep(0.35, 0.55, back) * smoothstep(1.0, 0.6, back) * 0.45;

    return vec4(foam, max(arms, bubbles));
}

vec4 glow() {
    return vec4(1.0, 0.93, 0.6, smoothstep(1.0, 0.0, length(place)));
}

// Returns how opaque the sun or the moon is in moving water: a soft disc, which ripples break up towards its lower edge, a trail of strokes
// below it, and a halo.
float reflection() {
    vec2 p = vec2(place.x * 2.5, place.y * 2.7 - 0.9);  // from the middle of the disc, whose radius is 1
    float unrest = smoothstep(0.8, -1.2, p.y);          // 0 at the top of the disc, 1 below it
    p.x += unrest * (0.10 * sin(p.y * 8.0 + time * 1.5) + 0.07 * sin(p.y * 19.0 - time * 1.1));
    float disc = smoothstep(1.0, 0.66, length(p));

    float below = clamp((-0.5 - p.y) / 2.2, 0.0, 1.0);  // 0 where the trail begins, inside the disc; 1 at its end
    float trail = smoothstep(1.0, 0.2, abs(p.x) / (0.8 - 0.4 * below)) * smoothstep(0.0, 0.2, below) * (1.0 - below);

    // ripples: short dark strokes, which get longer and broader downwards until only bright strokes are left between them
    float ripple = sin(p.y * 16.0 + 1.6 * sin(p.x * 2.2 + time * 0.7) + time * 0.6) + 0.6 * sin(p.x * 3.1 - p.y * 2.0 + time * 0.5);
    float calm = smoothstep(-0.5, 0.5, ripple + mix(2.4, 0.3, unrest));

    float halo = smoothstep(1.0, 0.0, length(place));
    return max(0.9 * max(disc, trail) * calm, 0.34 * halo);
}

vec4 sun() {
    return vec4(1.0, 0.86, 0.52, reflection());
}

vec4 moon() {
    return vec4(1.0, 0.97, 0.80, reflection());
}

// Returns the distance from a limb that gets narrower towards its end. It is negative inside.
float limb(vec2 p, vec2 start, vec2 end, float startRadius, float endRadius) {
    vec2 along = end - start;
    float share = clamp(dot(p - start, along) / dot(along, along), 0.0, 1.0);
    return length(p - start - share * along) - mix(startRadius, endRadius, smoothstep(0.0, 1.0, share));
}

// A whale deep under water, seen from above: an even shape with soft edges. The nose is at place.y = 1.
vec4 whale() {
    float sway = 0.05 * (1.0 - place.y) * sin(time * 1.8 + place.y * 2.2);  // widest at the tail
    vec2 p = vec2(abs(place.x + sway), place.y);                            // both halves are alike
    float body = limb(p, vec2(0.0, 0.64), vec2(0.0, -0.80), 0.25, 0.045);
    p.y += 0.6 * p.x * p.x;                                                 // bends the flipper and the fluke backwards
    float flipper = limb(p, vec2(0.16, 0.30), vec2(0.48, 0.06), 0.10, 0.05);
    float fluke = limb(p, vec2(0.0, -0.78), vec2(0.30, -0.88), 0.09, 0.025);
    return vec4(0.05, 0.14, 0.32, smoothstep(0.045, -0.045, min(body, min(flipper, fluke))));
}

void main() {
    colour = MARK();
    colour.a *= alpha;
}
