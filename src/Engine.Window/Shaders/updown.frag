#version 330
// Counts faces that look up in red and those that look down in green: more red than green is the inside of something.
in vec3 vNormal;
out vec4 colour;

void main() {
    colour = vec4(vNormal.y > 0.02 ? 0.0625 : 0.0, vNormal.y < -0.02 ? 0.0625 : 0.0, 0.0, 1.0);
}
