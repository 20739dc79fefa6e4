// From the draft to the final picture. One filtered tap averages a draft of twice the size; EDGES blurs along edges instead.
PASS vec2 uv;

#ifdef VERTEX
void main()
{
    uv = quadCorner() * .5 + .5;
    gl_Position = vec4(quadCorner(), 0, 1);
}
#else
uniform sampler2D draft;

vec3 colorAt(vec2 offset)
{
    return texture(draft, uv + offset / vec2(textureSize(draft, 0))).rgb;
}

float brightnessAt(float x, float y)
{
    return dot(colorAt(vec2(x, y)), vec3(.3, .59, .11));
}

void main()
{
#ifdef EDGES
    float a = brightnessAt(-.5, -.5), b = brightnessAt(.5, -.5), c = brightnessAt(-.5, .5), d = brightnessAt(.5, .5);
    vec2 edge = vec2(c + d - a - b, a + c - b - d);
    edge = length(edge) < .06 ? vec2(0) : clamp(edge / (min(abs(edge.x), abs(edge.y)) + .03), -3., 3.);
    pixel = vec4((colorAt(edge * .28) + colorAt(edge * -.28)) / 2., 1);
#else
    pixel = vec4(colorAt(vec2(0)), 1);
#endif
}
#endif
