// The shapes of SpriteShape, premultiplied: alpha 0 adds light, alpha 1 covers.
PASS vec2 point; // -1..1 across the quad
PASS vec4 tint;
flat PASS int shape;
flat PASS float seed, aspect;

#ifdef VERTEX
layout(location = 0) in vec4 center; // w: shape
layout(location = 1) in vec4 right; // w: seed
layout(location = 2) in vec4 up;
layout(location = 3) in vec4 flare;
layout(location = 4) in vec4 leftColor;
layout(location = 5) in vec4 rightColor;

void main()
{
    point = quadCorner();
    tint = point.x < 0. ? leftColor : rightColor;
    shape = int(center.w);
    seed = right.w;
    aspect = length(right.xyz) / max(length(up.xyz), 1e-5);
    gl_Position = worldToClip * vec4(center.xyz + right.xyz * point.x + (up.xyz + flare.xyz * point.x) * point.y, 1);
}
#else
const int GLOW = 0, FLASH = 1, PUFF = 2, FIRE = 3, STREAK = 4, RING = 5, BLOB = 6, ROTOR = 7, SHARD = 8,
    SOLID = 9, DISC = 10, RIBBON = 11, BAR = 12;
uniform sampler2D noise;

// Each shape gives a straight colour and how much of it shows.
vec4 flash(float radius, float turn)
{
    float spike = abs(fract(turn * 7. + seed) * 2. - 1.);
    float outward = radius / (.36 + spike * spike * (.22 + .8 * abs(fract(turn * 3. + seed * .16) - .5)));
    return vec4(mix(tint.rgb, vec3(1, 1, .92), fadeOut(.45, .75, outward)), fadeOut(.88, 1., outward));
}

vec3 flame(float heat)
{
    vec3 color = mix(vec3(.72, .12, .12), vec3(1, .42, .06), smoothstep(.1, .42, heat));
    color = mix(color, vec3(1, .8, .14), smoothstep(.5, .72, heat));
    color = mix(color, vec3(1, 1, .85), smoothstep(.86, 1.1, heat));
    return mix(vec3(.3, .25, .36), color, smoothstep(.1, .42, heat));
}

vec4 puff(float radius, float blur, float grain)
{
    float outward = radius / (.68 + .42 * grain), bulge = max(1. - outward * outward, 0.);
    float lit = dot(vec3(point, sqrt(bulge)), vec3(.35, .6, .7));
    vec3 color = shape == FIRE
        ? flame(tint.r + bulge * .42 + (grain - .5) * .6 + point.y * .1 - .2)
        : tint.rgb * (.72 + .45 * smoothstep(.1, .9, lit + grain - .5));
    return vec4(color, fadeOut(1. - blur * 2. - (shape == PUFF ? .1 : .03), 1., outward));
}

vec4 streak(float along)
{
    float across = abs(point.y) / (.25 + .75 * along);
    float shown = fadeOut(.4, 1., across) * smoothstep(0., .5, along) * fadeOut(.94, 1., along);
    return vec4(mix(tint.rgb, vec3(1), fadeOut(.1, .5, across) * along), shown);
}

vec4 rotor(float radius, float turn)
{
    // A blade is equally wide along its length, and drags a smear behind it.
    float trail = fract(turn * 4. + seed), behind = (1. - trail) * radius;
    float blade = max(fadeOut(.075, .095, behind), .5 * trail * trail * trail) * smoothstep(0., .008, behind);
    float tip = smoothstep(.8, .81, radius), band = tip * fadeOut(.9, .91, radius);
    vec3 color = mix(mix(tint.rgb, vec3(1), tip), vec3(1, .77, .19), band);
    return vec4(color, (.1 + .8 * blade + .2 * tip) * fadeOut(.985, 1., radius));
}

vec4 shard()
{
    float outside = max(abs(point.x) - .5 + .5 * point.y, -point.y - .9);
    return vec4(mix(tint.rgb, vec3(1), step(0., point.x) * .8), fadeOut(-.08, 0., outside));
}

vec4 bar(vec2 blur)
{
    const float BORDER = .38;
    float outward = length(vec2(max(abs(point.x) * aspect - aspect + 1., 0.), point.y));
    float inner = 1. - BORDER / aspect, filled = clamp(((seed * 2. - 1.) * inner - point.x) / blur.x + .5, 0., 1.);
    vec3 face = mix(vec3(.22, .27, .5), mix(tint.rgb, vec3(1), .35 * max(point.y + .3, 0.)), filled);
    vec3 color = mix(vec3(.106, .122, .231), face, clamp((1. - BORDER - outward) / blur.y + .5, 0., 1.));
    return vec4(color, clamp((1. - outward) / blur.y, 0., 1.));
}

void main()
{
    float radius = length(point), inward = max(1. - radius, 0.), along = point.x * .5 + .5;
    float turn = atan(point.y, point.x + 1e-6) / 6.2832;
    float grain = texture(noise, point * .13 + seed * vec2(.37, .71)).r;
    float blur = fwidth(radius) + 1e-5;
    vec2 pointBlur = fwidth(point) + 1e-5;

    vec4 look = vec4(tint.rgb, 1);
    if (shape == GLOW) look.a = inward * inward;
    if (shape == FLASH) look = flash(radius, turn);
    if (shape == PUFF || shape == FIRE) look = puff(radius, blur, grain);
    if (shape == STREAK) look = streak(along);
    if (shape == RING) look.a = smoothstep(.78, .98, radius) * fadeOut(.95, 1., radius);
    if (shape == BLOB) look.a = smoothstep(0., .8, inward);
    if (shape == ROTOR) look = rotor(radius, turn);
    if (shape == SHARD) look = shard();
    if (shape == DISC) look.a = min(inward / blur, 1.);
    if (shape == RIBBON) look = vec4(mix(tint.rgb, vec3(1), seed * fadeOut(.1, .5, abs(point.y))), fadeOut(.35, 1., abs(point.y)));
    if (shape == BAR) look = bar(pointBlur);

    float covering = shape == GLOW ? 0. : shape == STREAK ? .75 : shape == RING ? .3 : 1.;
    pixel = vec4(look.rgb, covering) * (min(look.a, 1.) * tint.a);
}
#endif
