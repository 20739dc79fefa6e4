// Panels, letters and icons are all distance fields with a gradient and an outline. Patch.cs says what the attributes hold.
PASS vec2 point, atlasUv, canvasPoint;
flat PASS vec4 top, bottom, line, look, fill, clip, cell;
flat PASS vec3 halfSizeAndKind;

const float Box = 0., Field = 1., Glow = 2.;

#ifdef VERTEX
layout(location = 0) in vec4 inCenter;
layout(location = 1) in vec4 inAcross;
layout(location = 2) in vec4 inUp;
layout(location = 3) in vec4 inSource;
layout(location = 4) in vec4 inTop;
layout(location = 5) in vec4 inBottom;
layout(location = 6) in vec4 inLine;
layout(location = 7) in vec4 inLook;
layout(location = 8) in vec4 inFill;
layout(location = 9) in vec4 inClip;
uniform mat4 toClip;

void main()
{
    vec2 halfSize = vec2(inAcross.w, inUp.w);
    point = quadCorner() * (halfSize + (inCenter.w == Box ? inLook.y + inLook.z + 3. : 0.));
    atlasUv = mix(inSource.xw, inSource.zy, quadCorner() * .5 + .5);
    top = inTop; bottom = inBottom; line = inLine; look = inLook; fill = inFill; clip = inClip; cell = inSource;
    halfSizeAndKind = vec3(halfSize, inCenter.w);

    vec3 position = inCenter.xyz + inAcross.xyz * point.x + inUp.xyz * point.y;
    canvasPoint = position.xy;
    gl_Position = toClip * vec4(position, 1);
}
#else
uniform sampler2D atlas;

const float Turn = 6.2831853;

float distanceToEdge(vec2 halfSize, float kind)
{
    if (kind == Field)
    {
        vec2 halfTexel = .5 / vec2(textureSize(atlas, 0));
        return (.5 - textureLod(atlas, clamp(atlasUv, cell.xy + halfTexel, cell.zw - halfTexel), 0.).r) * look.x;
    }

    vec2 corner = abs(point) - halfSize + look.x;
    return length(max(corner, 0.)) + min(max(corner.x, corner.y), 0.) - look.x;
}

// How far along the direction of filling this pixel lies, 0 to 1.
float shareOfFill(vec2 unit)
{
    return fill.x == 0. ? unit.x * .5 + .5
        : fill.x == 1. ? unit.y * .5 + .5
        : fract(atan(unit.x, unit.y) / Turn);
}

float glow(vec2 unit)
{
    float rays = look.x > 0. ? smoothstep(-.12, .12, sin(atan(unit.y, unit.x) * look.x)) : fadeOut(0., 1.6, length(unit));
    return rays * fadeOut(.05, 1., length(unit));
}

void main()
{
    vec2 halfSize = halfSizeAndKind.xy;
    float kind = halfSizeAndKind.z;
    float pixelSize = sqrt((dot(dFdx(point), dFdx(point)) + dot(dFdy(point), dFdy(point))) / 2.);
    if (any(lessThan(canvasPoint, clip.xy)) || any(greaterThan(canvasPoint, clip.zw)))
        discard;
    if (fill.y < 1. && shareOfFill(point / halfSize) > fill.y)
        discard;

    vec4 color = mix(top, bottom, clamp((fill.z - point.y) / (fill.z - fill.w), 0., 1.));
    color = vec4(color.rgb, 1) * color.a;
    if (kind == Glow)
    {
        pixel = color * glow(point / halfSize) * line.a;
        return;
    }

    // A field's distances end at its spread, so a far-away letter must be fully faded by then.
    float softness = kind == Field ? min(pixelSize, (look.x / 2. - look.y) * 1.5) : pixelSize + look.z;
    float edge = distanceToEdge(halfSize, kind);
    if (look.y > 0.)
        color = mix(vec4(line.rgb, 1), color, clamp(.5 - edge / softness, 0., 1.));
    pixel = color * smoothstep(0., 1., .5 - (edge - look.y) / (softness * 1.3)) * line.a;
}
#endif
