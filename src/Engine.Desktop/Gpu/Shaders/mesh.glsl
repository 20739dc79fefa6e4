// Every pass over meshes. MeshFeatures lists the switches.
#if !defined(DEPTH) && !defined(OUTLINE)
#define LIT
PASS vec3 world, normal, albedo;
flat PASS int finish;
#ifdef SHADOWS
PASS vec3 shadowPoint;
#endif
#ifdef PATTERNS
PASS vec3 local;
flat PASS vec2 faceAxis; // 1 in x for a face that looks along x, 1 in y for a level one
#endif
#ifdef TRANSLUCENT
flat PASS float opacity;
#endif
#ifdef EFFECTS
flat PASS vec4 flatColor, rimColor; // with their amounts as alpha
#endif
#endif

const int GLOSS = 1, GLOW = 2, PANE = 3, GLASS = 4, CLOUD = 5, HOMELY = 6;
const int TILES = 7, BRICKS = 8, PLANKS = 9, STRIPES = 10, WINDOWS = 11;

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 vertexNormal;
layout(location = 2) in vec4 paint; // red, green, blue (0..255), finish
layout(location = 3) in vec4 extras; // bone, palette slot, tone (-127..127)
layout(location = 4) in mat3x4 instanceRows;
layout(location = 7) in vec4 tint; // what the alpha has beyond 1 is the pallor
layout(location = 8) in vec4 instanceFlat;
layout(location = 9) in vec4 instanceRim;
uniform samplerBuffer bones; // for each copy, 32 bones of 3 rows
uniform vec4 palette[16];
uniform float outlineWidth;

#ifdef SOFT
const float SHADOW_CLEARANCE = 2.6;
#else
const float SHADOW_CLEARANCE = 1.9;
#endif

vec3 paintColor()
{
    const vec3 SHADE = vec3(.227, .173, .4);
    vec4 swapped = palette[int(max(extras.y, 0.))];
    vec3 color = mix(paint.rgb / 255., swapped.rgb, swapped.a * step(0., extras.y));
    color = mix(color, extras.z < 0. ? SHADE : vec3(1), abs(extras.z) / 127.) * tint.rgb;
    return mix(color, mix(vec3(.42, .42, .6), vec3(.93, .92, 1), dot(color, vec3(.4, .45, .15))), max(tint.a - 1., 0.) * .88);
}

void main()
{
#ifdef SKINNED
    int row = (gl_InstanceID * 32 + int(extras.x)) * 3;
    mat3x4 rows = mat3x4(texelFetch(bones, row), texelFetch(bones, row + 1), texelFetch(bones, row + 2));
#else
    mat3x4 rows = instanceRows;
#endif
    vec3 point = vec4(position, 1) * rows;
    vec3 squaredScale = rows[0].xyz * rows[0].xyz + rows[1].xyz * rows[1].xyz + rows[2].xyz * rows[2].xyz + 1e-12;
    vec3 outward = vec4(vertexNormal / squaredScale, 0) * rows;
    outward *= inversesqrt(dot(outward, outward) + 1e-20);
#if defined(DEPTH)
    gl_Position = worldToShadow * vec4(point, 1);
#elif defined(OUTLINE)
    // The fallen lose theirs, or a heap of them would be the darkest thing in the picture. It is pushed away from the eye as well, or
    // every eyelid and buckle gets a ragged line of its own.
    point += outward * outlineWidth * min(2. - tint.a, 1.) * (worldToClip * vec4(point, 1)).w + normalize(point - eye) * .06 * sqrt(squaredScale.y);
    gl_Position = worldToClip * vec4(point, 1);
#else
    gl_Position = worldToClip * vec4(point, 1);
    world = point;
    normal = outward;
    albedo = paintColor();
    albedo *= albedo;
    finish = int(paint.a);
#ifdef SHADOWS
    shadowPoint = (worldToShadow * vec4(point + (outward * SHADOW_CLEARANCE + toSun) * shadowTexel, 1)).xyz * .5 + .5;
#endif
#ifdef PATTERNS
    local = position * sqrt(squaredScale);
    faceAxis = vec2(abs(vertexNormal.x) > abs(vertexNormal.z), abs(vertexNormal.y) > .7);
#endif
#ifdef TRANSLUCENT
    opacity = min(tint.a, 1.) * (finish == GLASS ? .34 : 1.);
#endif
#ifdef EFFECTS
    flatColor = instanceFlat;
    rimColor = instanceRim;
#endif
#endif
}

#elif defined(DEPTH)
void main() {}

#elif defined(OUTLINE)
void main()
{
    pixel = vec4(.09, .08, .19, 1);
}

#else
#ifdef SHADOWS
uniform sampler2DShadow shadowMap;
uniform float shadowStrength;

float sunShare()
{
#ifdef SOFT
    float share = 0.;
    for (int y = -1; y <= 1; y++)
        for (int x = -1; x <= 1; x++)
            share += texture(shadowMap, shadowPoint + vec3(vec2(x, y) / vec2(textureSize(shadowMap, 0)), 0)) / 9.;
#else
    float share = texture(shadowMap, shadowPoint);
#endif
    vec3 offCenter = abs(shadowPoint - .5);
    return mix(1., share, shadowStrength * clamp((.495 - max(offCenter.x, max(offCenter.y, offCenter.z))) * 16., 0., 1.));
}
#endif

#ifdef PATTERNS
// Bricks, tiles, planks, stripes and far windows are one grid with different cells; there are no texture coordinates.
void applyPattern(inout vec3 color, inout vec3 glow)
{
    bool isLevel = faceAxis.y > .5, isStaggered = finish == BRICKS || finish == PLANKS;
    vec2 onFace = isLevel ? local.xz : vec2(faceAxis.x > .5 ? local.z : local.x, local.y);
    vec2 cellsPerUnit = finish == BRICKS ? 1. / vec2(.62, .27)
        : finish == PLANKS ? 1. / vec2(2.2, .36)
        : finish == WINDOWS ? 1. / vec2(2, 3)
        : finish == STRIPES ? 1. / vec2(.5, 99) : vec2(1);
    vec2 grid = onFace * cellsPerUnit, blur = fwidth(onFace) * cellsPerUnit + 1e-4;
    grid.x += isStaggered ? floor(grid.y) * .5 : 0.;

    vec2 filled = finish == WINDOWS ? vec2(.3, .27) : finish == STRIPES ? vec2(.25, 9) : .5 - .014 * cellsPerUnit;
    vec2 cover = clamp((filled - abs(fract(grid) - .5)) / blur + .5, 0., 1.);
    float inside = cover.x * cover.y, chance = hash(floor(grid));
    float sharpness = clamp((.6 - max(blur.x, blur.y)) * 3., 0., 1.);
    if (finish == WINDOWS && !isLevel)
    {
        vec3 pane = mix(vec3(.09, .25, .53), vec3(.33, .65, .93), chance * .6 + fract(grid.y) * .4);
        color = mix(color, pane, mix(.3, inside, sharpness) * .9);
        glow += vec3(1, .65, .25) * (night * mix(.1, inside * step(.58, chance) * chance, sharpness));
    }

    float shade = finish == STRIPES ? 1. - .12 * inside : isStaggered || finish == TILES ? mix(.74, .91 + .18 * chance, inside) : 1.;
    color *= mix(1., shade, sharpness);
}
#endif

#ifdef LAMPS
uniform vec4 lamps[12]; // place and reach, then light
uniform int lampCount;

vec3 lampLight(vec3 outward)
{
    vec3 light = vec3(0);
    for (int i = 0; i < lampCount; i++)
    {
        vec3 toLamp = lamps[2 * i].xyz - world;
        float range = length(toLamp) + 1e-4, falloff = max(1. - range / lamps[2 * i].w, 0.);
        light += lamps[2 * i + 1].rgb * (falloff * falloff * max(dot(outward, toLamp) / range * .7 + .3, 0.));
    }

    return light;
}
#endif

#ifdef EFFECTS
uniform vec4 burnColor;
uniform vec4 burnt; // the ball that has dissolved: centre and radius

vec3 applyEffects(vec3 color, float facing)
{
    vec3 ripple = sin(world * 19. + sin(world.yzx * 13.) * 1.7);
    float beyondEdge = distance(world, burnt.xyz) - burnt.w + (ripple.x + ripple.y + ripple.z) * .035;
    if (beyondEdge < 0.)
        discard;

    color = mix(color, rimColor.rgb, smoothstep(0., .3, rimColor.a * 1.3 - facing) * min(rimColor.a * 5., .9));
    color = mix(color, flatColor.rgb, flatColor.a);
    return mix(color, mix(burnColor.rgb, vec3(1), fadeOut(0., .06, beyondEdge) * .8), fadeOut(.08, .22, beyondEdge));
}
#endif

// Fog lies thicker near the ground, and never hides a thing altogether.
float fogShare(float range)
{
    float depth = max(range - fogStart, 0.) * fogRate;
    float height = 1. + max(world.y, 0.) / 18.;
    float thickness = depth * mix(1., depth, fogIsSquared) * (1. + .7 / (height * height));
    return .86 * mix(1. - 1. / (1. + thickness * (1. + thickness * .7)), min(depth, 1.), fogIsLinear);
}

void main()
{
    vec3 outward = normalize(normal), toEye = eye - world, color = albedo, glow = vec3(0);
    float range = length(toEye);
    toEye /= range;
    float facing = max(dot(outward, toEye), 0.), rim = (1. - facing) * (1. - facing) * (1. - facing);
    float sun = smoothstep(0., .75, dot(outward, toSun));
#ifdef SHADOWS
    sun *= sunShare();
#endif
#ifdef PATTERNS
    applyPattern(color, glow);
#endif

    // The camera spends half of each lap on the shaded side: there the light from the eye grows.
    vec3 fill = mix(.135, .07, night) + sunLight * (.64 * clamp(.5 - .6 * dot(toEye, toSun), 0., 1.));
    vec3 light = mix(groundLight, skyLight, outward.y * .5 + .5) + sunLight * sun + fill * facing;
#ifdef LAMPS
    light += lampLight(outward);
#endif
#ifdef FIGURE
    light += facing * mix(.16, .5, night);
    glow += (.1 + .5 * color) * (rim * (outward.y * .4 + .6));
#endif
    color = color * light + glow;

    float gleam = 0.;
#ifdef SHINE
    if (finish == GLOSS || finish == PANE || finish == GLASS)
    {
        vec3 mirrored = reflect(-toEye, outward);
        gleam = sun * smoothstep(.93, .98, dot(mirrored, toSun)) * .4;
        float mirroring = smoothstep(-.2, .2, mirrored.y) * ((finish == GLOSS ? .008 : .2) + .2 * rim);
        color += sunLight * gleam + skyColor(mirrored.y) * mirroring;
    }
#endif

    float fog = fogShare(range);
    if (finish == GLOW)
        color = albedo * 1.5;
    if (finish == HOMELY && night > .5)
    {
        color = vec3(1.3, .85, .3);
        fog *= .4;
    }

    if (finish == CLOUD)
    {
        color = mix(mix(midSky, horizon, .9), albedo * 1.7, smoothstep(-.7, .9, outward.y + .4 * dot(outward, toSun)));
        fog *= .15;
    }

    pixel = vec4(toScreen(mix(color, mix(skyColor(-toEye.y), fogColor.rgb, fogColor.a), fog)), 1);
#ifdef EFFECTS
    pixel.rgb = applyEffects(pixel.rgb, facing);
#endif
#ifdef TRANSLUCENT
    pixel *= min(opacity * (1. + rim * 1.5 + gleam * 2.), 1.);
#endif
}
#endif
