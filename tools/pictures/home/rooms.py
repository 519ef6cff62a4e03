"""Walls and floors in pieces 4 units wide that are repeated side by side, stairs, windows and inner doors.

A storey is 5.6 units high: 4.6 of wall above 1 of floor. The pivot of a wall is where it meets the floor, and the pivot of a
floor is on its front edge."""

from colours import light, mix, shade
from drawing import Gradient, across, down
from home.parts import board, gleams
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def wall(colour, decorate, skirting="white", wainscot=None):
    def draw(d):
        d.path(box(-203, -460, 406, 460), down(shade(colour, 0.07), colour, colour, light(colour, 0.12)))
        with d.inside(box(-203, -460, 406, 460)):
            decorate(d)
        if wainscot:
            d.path(box(-203, -150, 406, 150), wainscot)
            for x in range(-200, 200, 40):
                d.line(line((x, -146), (x + 0.1, -20)), shade(wainscot, 0.12), 2.4)
            d.path(box(-203, -158, 406, 13), down(light(wainscot, 0.5), shade(wainscot, 0.08)))
        d.path(box(-203, -24, 406, 24), down(light(skirting, 0.4), skirting))
        d.path(box(-203, -5, 406, 5), shade(skirting, 0.14))
    return draw


def on_grid(step, draw_at):
    """Returns a function that draws a pattern. It calls `draw_at` with the points of a grid and those in between. `step` must
    divide 400, the wall's width in pixels, so that no seam shows."""
    def decorate(d):
        even = [(x, y) for y in range(-440, 0, step) for x in range(-200, 201, step)]
        odd = [(x + step // 2, y + step // 2) for x, y in even]
        draw_at(d, even, odd)
    return decorate


def wide_stripes(colour):
    def decorate(d):
        for x in range(-200, 201, 80):
            d.path(box(x, -460, 40, 460), colour, opacity=0.6)
    return decorate


def blossoms(colour, leaf):
    def at(d, even, odd):
        d.stamp(smooth([(-16, 10), (-8, 0), (0, 10), (-8, 14)]), leaf, odd)
        d.stamp(smooth([(16, 10), (8, 0), (0, 10), (8, 14)]), leaf, odd)
        d.stamp(flower(0, 0, 11, 5, 0.3), colour, odd)
        d.stamp(oval(0, 0, 3.4), "butter", odd)
        d.stamp(oval(0, 0, 3), leaf, even)
    return on_grid(80, at)


def night_sky(d):
    def at(d, even, odd):
        d.stamp(star(0, 0, 8, r=2), "#ffe9a6", even)
        d.stamp("M4 -9C-12 -10 -12 12 5 10C-4 5 -4 -4 4 -9Z", "#fff8e2", odd)
    on_grid(100, at)(d)


def tiles(line_colour, accent):
    def decorate(d):
        for y in range(-440, 0, 40):
            d.line(line((-200, y), (200, y + 0.1)), line_colour, 2.4)
        for x in range(-200, 200, 40):
            d.line(line((x, -460), (x + 0.1, 0)), line_colour, 2.4)
        d.stamp(flower(0, 0, 9, 4, 0.3), accent, [(x + 20, y + 20) for y in (-240,) for x in range(-200, 200, 40)])
    return decorate


def ferns(colour):
    def at(d, even, odd):
        leaf = smooth([(0, 20, 0), (9, 4), (0, -20, 0), (-9, 4)])
        d.stamp(leaf, colour, even)
        d.stamp(oval(0, 0, 4), colour, odd)
    return on_grid(80, at)


def little_hearts(colour):
    return on_grid(80, lambda d, even, odd: (d.stamp(heart(0, 0, 17), colour, even),
                                             d.stamp(oval(0, 0, 3.4), colour, odd)))


def clouds(d):
    def at(d, even, odd):
        d.stamp(smooth([(-26, 9), (-28, -2), (-14, -6), (-6, -16), (10, -15), (16, -6), (28, -3), (27, 9)]), "#ffffff", even)
        d.stamp(oval(0, 0, 4), "#ffffff", odd)
    on_grid(100, at)(d)


def boards(colour):
    """A wooden floor, seen from above at a low angle. The boards get larger towards the viewer."""
    def draw(d):
        d.path(box(-203, -100, 406, 100), down(shade(colour, 0.12), colour, light(colour, 0.15)))
        y, high, row = -100, 14, 0
        while y < 0:
            d.line(line((-200, y), (200, y + 0.1)), shade(colour, 0.2), 2)
            for x in ((-120, 80), (-60, 110), (-170, 30))[row % 3]:
                d.line(line((x, y), (x + 0.1, min(y + high, 0))), shade(colour, 0.2), 2)
                d.line(line((x + 24, y + high * 0.5), (x + 50, y + high * 0.5 + 0.8), (x + 76, y + high * 0.5)),
                       shade(colour, 0.1), 1.6)
            y, high, row = y + high, high * 1.22, row + 1
    return draw


def checked_floor(a, b):
    """A checked floor, which gets darker towards the wall. All its colours are opaque, or the seams would show."""
    def draw(d):
        y, high, row = -100, 16, 0
        while y < 0:
            dark = 0.11 * -y / 100
            d.path(box(-203, y, 406, min(high, -y) + 0.6), mix(a, "ink", dark))
            for i in range(-1, 6):
                x = -200 + i * 80 + (40 if row % 2 else 0)
                left, right = max(x, -203), min(x + 40, 203)
                if left < right:
                    d.path(box(left, y, right - left, min(high, -y)), mix(b, "ink", dark))
            y, high, row = y + high, high * 1.3, row + 1
    return draw


def ceiling(d):
    """The beam between two storeys, 4 units wide. The pivot is on its lower edge."""
    d.path(box(-203, -30, 406, 30), down(light("oak", 0.3), "oak"))
    d.path(box(-203, -7, 406, 7), shade("oak", 0.25))
    d.path(box(-200, 0, 400, 16), down(("ink", 0.2), ("ink", 0)))


def room_divider(d):
    """The end of the wall between two rooms. The pivot is where it meets the floor."""
    d.path(box(13, -460, 20, 460), Gradient([("ink", 0.13), ("ink", 0)], x2=1, y2=0))
    d.path(box(-33, -460, 20, 460), Gradient([("ink", 0), ("ink", 0.08)], x2=1, y2=0))
    d.path(box(-14, -460, 28, 464), across("#fffaf0", "#fff3e0", "#ecd8c2"))
    d.path(box(-18, -24, 36, 30, 5), across("#fffdf8", "#fff6e6", "#e8d3bd"))
    d.path(box(-18, -462, 36, 20, 5), across("#fffdf8", "#fff6e6", "#e8d3bd"))


def house_side(d):
    """The outer wall where the house is cut open, one storey high. The pivot is the middle of its lower edge."""
    d.path(box(-20, -560, 40, 560), "#f6d3b0")
    d.stamp(box(0, 0, 34, 17, 4), "brick", [(-17 if i % 2 else -17, -556 + i * 22) for i in range(25)])
    d.path(box(12, -560, 8, 560), "ink", opacity=0.1)


def stairs(d):
    """Stairs up to the right, one storey high. Points mark the first, a middle and the last step."""
    steps, rise, run = 14, 40, 32
    left = -steps * run / 2
    outline = [(left, 0)]
    for i in range(steps):
        outline += [(left + i * run, -(i + 1) * rise), (left + (i + 1) * run, -(i + 1) * rise)]
    outline += [(left + steps * run, -steps * rise + 90), (left + 104, 0)]
    d.contact(-120, 0, 110, 8)
    d.form(polygon(outline, 2), "oak", 5)
    for i in range(steps):
        x, y = left + i * run, -(i + 1) * rise
        d.form(box(x - 5, y - 4, run + 10, 11, 4), "wood", 2)
        d.flat(box(x + 2, y + 9, run - 2, 5, 2), "ink", 0.12)
    for i in range(0, steps, 2):
        x, y = left + i * run + run / 2, -(i + 1) * rise
        d.line(line((x, y - 2), (x + 0.1, y - 104)), "white", 8)
    d.line(line((left + 8, -rise - 108), (left + steps * run - 12, -steps * rise - 98)), "walnut", 15)
    d.line(line((left + 8, -rise - 112), (left + steps * run - 14, -steps * rise - 102)), light("walnut", 0.25), 4)
    board(d, left - 6, -170, 24, 170, "walnut", 6)
    d.form(oval(left + 6, -176, 17), "walnut", 4)
    for i in (0, 6, 13):
        d.point(f"step{i + 1}", left + (i + 0.5) * run, -(i + 1) * rise)


def garden_view(d, night):
    d.path(box(-110, -190, 220, 190), down("#2a2c63", "#6266ad") if night else down("#86cff4", "#e4f5ee"))
    if night:
        d.form(oval(52, -146, 17), "#fff2cd", 3)
        d.stamp(star(0, 0, 5, 2.2, 4, r=1), "#fff3c4", [(-70, -160), (-30, -120), (10, -166), (86, -100), (-84, -96)])
    else:
        d.form(smooth([(20, -132), (14, -144), (30, -152), (44, -164), (62, -152), (80, -148), (84, -134), (50, -130)]),
               "white", 4, glint=0)
    green = "#3f5f7f" if night else "leaf"
    d.form(smooth([(-130, -60), (-70, -86), (0, -64), (60, -84), (130, -62), (130, 20, 0), (-130, 20, 0)]),
           light(green, 0.2), 4)
    d.line(line((-54, -30), (-54, -76)), shade("wood", 0.4 if night else 0), 10)
    d.form(smooth([(-54, -156), (-22, -138), (-14, -104), (-30, -78), (-54, -72), (-80, -80), (-94, -106),
                   (-84, -140)]), mix("forest", "#2a2c63", 0.5) if night else "forest", 7)
    d.form(smooth([(-130, -34), (-50, -42), (40, -32), (130, -44), (130, 20, 0), (-130, 20, 0)]), green, 4)
    if not night:
        for x, y, c in ((-18, -18, "coral"), (12, -24, "white"), (40, -14, "butter"), (70, -22, "rose"),
                        (-84, -16, "white")):
            d.line(line((x, y), (x, y + 16)), "forest", 3)
            d.form(flower(x, y, 9, 5, 0.3), c, 2)


def room_window(night, curtain="coral"):
    """A window in a room. The pivot is the middle of its sill."""
    def draw(d):
        d.path(box(-128, 14, 256, 16, 5), down(("ink", 0.16), ("ink", 0)))
        d.form(box(-122, -202, 244, 206, 10), "white", 4, glint=0)
        view = box(-110, -190, 220, 184, 5)
        with d.inside(view):
            garden_view(d, night)
        gleams(d, view, 26, -176, 70, 0.2)
        d.line(line((0, -188), (0.1, -6)), "white", 9)
        d.line(line((-108, -112), (108, -111.9)), "white", 8)
        d.form(box(-140, 0, 280, 17, 6), "white", 4, glint=0)
        d.line(line((-160, -220), (160, -219.9)), "walnut", 8)
        for s in (-1, 1):
            d.form(smooth([(s * 152, -220, 0), (s * 62, -220, 0), (s * 74, -160), (s * 108, -96), (s * 104, -40, 0.3),
                           (s * 150, -36, 0.3), (s * 152, -110)]), curtain, 6)
            for x in (84, 106, 130):
                d.line(line((s * x, -212), (s * (x + 6), -158), (s * (112 + (x - 84) * 0.5), -100)),
                       shade(curtain, 0.18), 3)
            d.form(box(s * 130 - 26, -104, 52, 12, 6), "butter", 2)
            d.form(oval(s * 164, -220, 9), "walnut", 2)
        d.point("sill", 0, 4)
    return draw


def round_window(d):
    """A round window. The pivot is its middle."""
    d.form(oval(0, 0, 78), "white", 5, glint=0)
    view = oval(0, 0, 64)
    with d.inside(view):
        d.path(box(-70, -70, 140, 140), down("#86cff4", "#e4f5ee"))
        d.form(smooth([(-40, 8), (-46, -6), (-26, -14), (-10, -26), (10, -14), (26, -8), (24, 8)]), "white", 4, glint=0)
        d.form(smooth([(-80, 40), (-20, 26), (30, 40), (80, 28), (80, 90, 0), (-80, 90, 0)]), "leaf", 4)
    d.line(line((0, -62), (0.1, 62)), "white", 7)
    d.line(line((-62, 0), (62, 0.1)), "white", 7)


PICTURES = {
    "WallBlossom": wall("#ffe3cf", blossoms("#ff9f92", "#a9cf9a")),
    "WallStripes": wall("#fff0c9", wide_stripes("#ffe2a0")), "WallStars": wall("#7f8fd0", night_sky),
    "WallFerns": wall("#d5ecd2", ferns("#a5d2ab"), wainscot="#fff6e4"),
    "WallHearts": wall("#f3dff5", little_hearts("#dcb6e6")),
    "WallKitchen": wall("#fff3dc", tiles("#f0dcb9", "#ff9f6f"), wainscot="#bfe6d9"),
    "WallBath": wall("#cfeaf3", tiles("#a9d4e4", "#ffffff"), "#8fc8dc"),
    "WallClouds": wall("#a9daf2", clouds),
    "WallMint": wall("#c5ebdd", little_hearts("#a5dcc9"), wainscot="#fffaf0"),
    "WallHoney": wall("#ffdf9e", wide_stripes("#ffd383"), wainscot="#fff3dc"),

    "FloorOak": boards("oak"), "FloorMaple": boards("#f0cfa0"), "FloorSea": checked_floor("#fffaf0", "#86cbd8"),
    "FloorWalnut": boards("wood"), "FloorKitchen": checked_floor("#fff3dc", "#f2b29a"),
    "FloorBath": checked_floor("#f5fbfd", "#9fd0e2"), "Ceiling": ceiling, "HouseSide": house_side, "RoomDivider": room_divider,
    "Stairs": stairs,
    "Window": room_window(False), "WindowNight": room_window(True), "WindowTeal": room_window(False, "teal"),
    "WindowTealNight": room_window(True, "teal"), "RoundWindow": round_window,

}
