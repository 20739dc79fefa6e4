// Stands before every shader. PASS declares a value that the vertex stage hands to the pixel stage.
#ifdef VERTEX
#define PASS out

vec2 quadCorner()
{
    return vec2[](vec2(-1, -1), vec2(1, -1), vec2(1, 1), vec2(-1, -1), vec2(1, 1), vec2(-1, 1))[gl_VertexID];
}
#else
#define PASS in
out vec4 pixel;
#endif

// Filled by SettingBuffer. Colours are linear.
layout(std140) uniform Setting
{
    mat4 worldToClip;
    mat4 worldToShadow;
    vec3 eye;
    float shadowTexel;
    vec3 toSun;
    float night;
    vec3 sunLight;
    float fogStart;
    vec3 skyLight;
    float fogRate;
    vec3 groundLight;
    float fogIsLinear;
    vec3 zenith;
    float fogIsSquared;
    vec3 midSky;
    vec3 horizon;
    vec4 fogColor;
};

float hash(vec2 point)
{
    point = fract(point * vec2(.1731, .3197));
    point += dot(point, point.yx + 27.3);
    return fract(point.x * point.y * 7.7);
}

float fadeOut(float from, float to, float value)
{
    return 1. - smoothstep(from, to, value);
}

// Sky and fog share this, so that far things melt into what is behind them.
vec3 skyColor(float rise)
{
    return mix(mix(horizon, midSky, smoothstep(-.02, .16, rise)), zenith, smoothstep(.08, .55, rise));
}

// Leaves the palette alone below 0.8, rolls brighter light off without changing its hue, then encodes it for the screen.
vec3 toScreen(vec3 light)
{
    float peak = max(max(light.r, light.g), max(light.b, 1e-4));
    float over = max(peak - .8, 0.);
    float top = min(peak, .8) + .2 * over / (over + .2);
    return sqrt(mix(light * (top / peak), vec3(top), over / (over + 5.)));
}
