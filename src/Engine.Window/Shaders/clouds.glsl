uniform sampler2D clouds;
uniform vec4 cloudPart;  // scale and offset from a place to the cloud picture
uniform float cloudy;

vec3 underClouds(vec2 place) {
    return 1.0 - vec3(0.20, 0.18, 0.10) * texture(clouds, place * cloudPart.xy + cloudPart.zw).r * cloudy;
}
