uniform vec3 sunDirection;  // towards the sun

// Returns the colour of a lit surface. There are three tones with soft edges: violet shade, a neutral middle, and warm light. Shade has
// another hue, not only less light, so that it never looks dead.
vec3 toon(vec3 albedo, vec3 normal, float sun, float glow) {
    float facing = dot(normal, sunDirection);
    vec3 light = mix(vec3(0.60, 0.57, 0.74), vec3(0.90, 0.86, 0.88), smoothstep(-0.04, 0.10, facing) * sun);
    light = mix(light, vec3(1.08, 1.03, 0.94), smoothstep(0.38, 0.56, facing) * sun);
    light += vec3(0.05, 0.03, 0.00) * max(-normal.y, 0.0);  // reflected by the ground
    return albedo * mix(light, vec3(1.12), glow);
}
