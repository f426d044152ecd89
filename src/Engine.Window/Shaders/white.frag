#version 330
out vec4 colour;

// Green says how far from the eye.
void main() {
    colour = vec4(1.0, gl_FragCoord.z, 1.0, 1.0);
}
