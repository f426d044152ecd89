#version 330
layout(location = 0) in vec2 aPosition;
out vec2 place;  // world x, z
out vec4 seen;   // where on the screen

uniform mat4 view;
uniform vec4 area;
uniform float level;

void main() {
    place = mix(area.xy, area.zw, aPosition);
    gl_Position = seen = view * vec4(place.x, level, place.y, 1.0);
}
