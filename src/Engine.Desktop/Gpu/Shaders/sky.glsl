// The gradient, thin wisps and, with STARS, the night sky. It lies behind everything.
PASS vec3 ray;

#ifdef VERTEX
uniform vec3 right, up, forward;

void main()
{
    vec2 corner = quadCorner();
    ray = forward + right * corner.x + up * corner.y;
    gl_Position = vec4(corner, 1, 1);
}
#else
uniform sampler2D noise;

void main()
{
    vec3 heading = normalize(ray), color = skyColor(heading.y);
    float wisps = texture(noise, heading.xz / (abs(heading.y) + .18) * vec2(.07, .13)).r;
    color = mix(color, mix(vec3(1), horizon * .4, night), smoothstep(.52, .8, wisps) * smoothstep(.02, .2, heading.y) * .5);
    color = mix(color, fogColor.rgb, fogColor.a * fadeOut(0., .2, heading.y) * .86);
#ifdef STARS
    vec2 grid = vec2(atan(heading.x, heading.z), heading.y) * 90.;
    color += night * step(.965, hash(floor(grid))) * fadeOut(0., .17, length(fract(grid) - .5)) * smoothstep(.06, .25, heading.y);
#endif
    float dither = (hash(gl_FragCoord.xy) - .5) / 255.;
    pixel = vec4(toScreen(color) + dither, 1);
}
#endif
