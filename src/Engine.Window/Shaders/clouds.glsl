uniform sampler2D cloudMap;
uniform float cloudStrength;  // 0 to 1
uniform vec4 cloudTransform;  // from positions to coordinates of the cloud map: scale (xy) and offset (zw)

// Returns the factor by which the shadows of clouds darken each colour channel at a position.
vec3 cloudShade(vec2 position) {
    float cloud = texture(cloudMap, position * cloudTransform.xy + cloudTransform.zw).r;
    return 1.0 - vec3(0.20, 0.18, 0.10) * cloud * cloudStrength;
}
