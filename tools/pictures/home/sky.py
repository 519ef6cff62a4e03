"""Sun, moon and clouds, and the hills below them."""
from colours import light, mix
from drawing import down, glow
from shapes import box, line, oval, smooth, star


def sky_day(d):
    d.path(box(-1000, -1300, 2000, 1300), down("#79c6f2", "#a9dff6", "#e4f5ee", "#fff1d6"))


def sky_evening(d):
    d.path(box(-1000, -1300, 2000, 1300), down("#6d6bb8", "#c58ac0", "#ffac98", "#ffdca6"))


def sky_night(d):
    d.path(box(-1000, -1300, 2000, 1300), down("#2a2c63", "#3d4488", "#6266ad", "#9a8cc4"))
    small = [(-900 + (i * 397) % 1800, -1250 + (i * 271) % 900) for i in range(60)]
    with d.faded(0.75):
        d.stamp(oval(0, 0, 2.6), "cream", small)
    d.stamp(star(0, 0, 10, 4, 4, r=1), "#fff3c4", [(-820, -1140), (-510, -930), (-190, -1190), (240, -1010),
                                                   (530, -1210), (860, -960), (-700, -720), (700, -700)])


def sun(d):
    d.path(oval(0, 0, 78), down("#fff0a0", "#ffd253"))
    d.gleam(smooth([(-52, -20), (-30, -50), (4, -62), (-16, -44), (-38, -18)]), 0.55)


def sun_glow(d):
    d.path(oval(0, 0, 150), glow("#fff0a8", 0.55))


def sun_rays(d):
    """The rays behind the sun, which turn slowly, and its glow."""
    for i in range(12):
        with d.placed(turn=i * 30):
            d.line(line((0, -100), (0.1, -122 - (i % 2) * 14)), "#ffd866", 13)
    sun_glow(d)


def moon(d):
    d.path(oval(0, 0, 140), glow("#fff3cf", 0.35))
    disc = oval(0, 0, 70)
    d.form(disc, "#fff2cd", 8)
    for x, y, r in ((-22, -18, 13), (18, 14, 17), (-14, 30, 8), (26, -30, 7)):
        d.flat(oval(x, y, r), "#ecd9b0", 0.8)


def cloud(outline, under):
    def draw(d):
        d.form(smooth(outline), "white", 9, glint=0)
        d.line(line(*under), "pearl", 8, 0.8)
    return draw


cloud_big = cloud([(-180, 0), (-196, -38), (-150, -66), (-128, -112), (-70, -124), (-34, -168), (34, -160), (70, -112),
                   (124, -112), (146, -64), (190, -46), (184, 0), (90, 8), (-90, 8)],
                  [(-74, -76), (-52, -92), (-28, -88)])
cloud_small = cloud([(-104, 0), (-116, -28), (-80, -52), (-50, -84), (2, -92), (38, -62), (80, -58), (110, -26),
                     (100, 0), (0, 6)], [(-20, -50), (0, -58), (20, -50)])
cloud_long = cloud([(-210, 0), (-214, -26), (-150, -42), (-96, -76), (-30, -68), (16, -92), (76, -72), (120, -46),
                    (200, -36), (214, -8), (120, 4), (-80, 4)], [(-92, -40), (-66, -50), (-40, -44)])


def hills(d, heights, colour):
    """Hills, 20 units wide, which are repeated side by side."""
    step = 2000 / len(heights)
    ridge = [(-1000 + i * step, -heights[i % len(heights)]) for i in range(-1, len(heights) + 2)]
    low, high = ridge[0][0], ridge[-1][0]
    with d.inside(box(-1001, -max(heights) - 30, 2002, max(heights) + 30)):
        d.path(smooth([(low, 0, 0), *ridge, (high, 0, 0)]), down(light(colour, 0.35), colour, colour))


def hills_far(d):
    hills(d, (190, 270, 180, 310, 230), mix("#86cda5", "#cfeaf0", 0.35))


def hills_near(d):
    hills(d, (130, 90, 170, 110, 150), mix("leaf", "#cfeaf0", 0.12))
    for x, y, size in ((-820, -100, 1), (-770, -96, 0.75), (-250, -146, 0.9), (-200, -150, 1.15), (330, -118, 0.8),
                       (640, -138, 1), (690, -142, 0.7)):
        with d.placed(x, y, scale=size):
            d.line(line((0, 4), (0.1, -16)), "wood", 6)
            d.form(smooth([(0, -78), (22, -52), (26, -24), (0, -12), (-26, -24), (-22, -52)]),
                   mix("forest", "#cfeaf0", 0.15), 5)


PICTURES = {
    "SkyDay": sky_day, "SkyEvening": sky_evening, "Sun": sun, "SunRays": sun_rays, "Moon": moon,
    "CloudBig": cloud_big, "CloudSmall": cloud_small, "CloudLong": cloud_long, "HillsFar": hills_far,
    "HillsNear": hills_near,
}
