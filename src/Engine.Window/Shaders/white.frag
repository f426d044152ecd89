#version 330
// Shows where something is: red is 1, green the depth.
out vec4 colour;

void main() {
    colour = vec4(1.0, gl_FragCoord.z, 1.0, 1.0);
}
