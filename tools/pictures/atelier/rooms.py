"""Walls, floors and glass of the artists' house, in pieces 4 units wide that are repeated side by side. The pivot of a wall is
where it meets the floor, and the pivot of a floor is on its front edge, as in home/rooms.py."""
import math

from colours import light, mix, shade
from drawing import Gradient, across, down
from home.rooms import on_grid
from shapes import box, flower, line, oval, polygon, smooth, star

IRON = "#2b8a86"
PLASTER = "#fbeeda"


def skirting(d, colour):
    d.path(box(-203, -20, 406, 20), down(light(colour, 0.3), colour))
    d.path(box(-203, -5, 406, 5), shade(colour, 0.16))


def washed_bricks(d, low, high):
    """White paint through which some of the bricks can be seen."""
    rows = [(x, y) for i, y in enumerate(range(-high, -low, 26)) for x in range(-200 + (25 if i % 2 else 0), 200, 50)]
    seen = [p for i, p in enumerate(rows) if (i * 7) % 11 < 3]
    d.stamp(box(2, 3, 46, 20, 4), shade(PLASTER, 0.045), [p for p in seen if p[0] < 151])
    d.stamp(box(2, 3, 46, 20, 4), mix(PLASTER, "brick", 0.14), [p for i, p in enumerate(seen) if i % 4 == 0 and p[0] < 151])


def studio_wall(high):
    """The wall of the studio, which is two storeys high. `high` draws the upper storey, without a skirting board."""
    def draw(d):
        top = 560 if high else 460
        d.path(box(-203, -top, 406, top), down(shade(PLASTER, 0.04), PLASTER) if high else PLASTER)
        washed_bricks(d, 10 if high else 60, top - 14)
        if not high:
            splashes(d)
            skirting(d, "#e2cfae")
    return draw


def splashes(d):
    """Paint that missed its canvas."""
    for x, y, r, colour in ((-150, -66, 9, "coral"), (-132, -84, 5, "coral"), (-40, -52, 7, "teal"), (52, -90, 6, "marigold"),
                            (66, -74, 9, "marigold"), (146, -58, 7, "ocean"), (128, -92, 4, "ocean")):
        d.flat(flower(x, y, r, 7, 0.22), colour, 0.55)


def tiled_wall(d):
    """Hand-made tiles below an open plaster wall."""
    d.path(box(-203, -460, 406, 460), down(shade("#ffe0c2", 0.05), "#ffe0c2"))
    tones = ("#2f9c93", "#36aaa0", "#279087", "#3db4a8")
    for i, colour in enumerate(tones):
        places = [(x, y) for r, y in enumerate(range(-216, -20, 28)) for c, x in enumerate(range(-200, 200, 40))
                  if (r * 5 + c * 3 + (c * r) % 3) % 4 == i]
        d.stamp(box(1, 1, 38, 26, 4), colour, places)
        d.stamp(box(5, 4, 18, 5, 2), light(colour, 0.35), places[::2])
    d.path(box(-203, -230, 406, 14), down(light("marigold", 0.35), "marigold"))
    skirting(d, "#f4d5b0")


def library_wall(d):
    """Deep blue-green, with twigs in gold."""
    colour = "#23606b"
    d.path(box(-203, -460, 406, 460), down(shade(colour, 0.2), colour, colour))

    def twigs(d, even, odd):
        for side in (-1, 1):
            d.stamp(smooth([(0, 0, 0), (side * 13, -4), (side * 22, -16, 0), (side * 8, -14)]), "#c9a35a", even + odd)
        d.stamp(smooth([(0, 18, 0), (3, 0), (0, -30, 0), (-3, 0)]), "#c9a35a", even + odd)
        d.stamp(oval(0, 0, 3.6), "#f0cf85", [(x + 20, y + 40) for x, y in even if x < 180])
    with d.inside(box(-200, -460, 400, 460)):
        on_grid(100, twigs)(d)
    skirting(d, "#c88d58")


def wave_wall(d):
    """The bathroom's wall: a mosaic of waves, as high as a child."""
    d.slice()
    d.path(box(-203, -460, 406, 460), down("#fdf3e4", "#fdf3e4", "#eef6ef"))
    for low, high, colour in ((238, 16, "#a8e0d6"), (180, 16, "#5cc3bb"), (112, 14, "#2f9cae"), (46, 10, "#2a77a5")):
        crest = [(x, -low - high * math.sin((x + low) / 100 * math.pi)) for x in range(-203, 204, 14)]
        d.path(polygon([*crest, (203, 0), (-203, 0)]), colour)
    dots = [(x, y) for i, y in enumerate(range(-214, -20, 22)) for x in range(-195 + (i % 2) * 10, 200, 40)]
    with d.faded(0.28):
        d.stamp(box(0, 0, 14, 10, 3), "white", dots)
    for x, y, colour, flip in ((-110, -150, "marigold", False), (64, -96, "coral", True)):
        with d.placed(x, y, flip=flip):
            d.form(smooth([(-20, 0), (0, -13), (20, -3), (34, -13, 0.2), (34, 13, 0.2), (20, 3), (0, 13)]), colour, 3)
            d.flat(oval(-9, -3, 3), "ink")
    skirting(d, "#fff6e6")


def board_wall(colour, stripe=None):
    """Upright boards under the roof."""
    def draw(d):
        d.path(box(-203, -460, 406, 460), down(shade(colour, 0.08), colour, colour))
        for i, x in enumerate(range(-200, 200, 40)):
            if stripe and i % 2:
                d.path(box(x, -460, 40, 460), stripe)
            d.line(line((x, -458), (x + 0.1, -20)), shade(colour, 0.14), 2.6)
        skirting(d, "#e9c79b")
    return draw


def circus(d):
    """The wall of the children's corner, with broad stripes as in a circus tent."""
    d.path(box(-203, -460, 406, 460), "#fff3dd")
    for x in range(-200, 200, 100):
        d.path(polygon([(x, 0), (x + 50, 0), (x + 50, -460), (x, -460)]), "#f6a08e")
    for i, x in enumerate(range(-200, 200, 50)):
        d.form(smooth([(x, -462, 0), (x + 50, -462, 0), (x + 50, -404, 0), (x + 25, -384), (x, -404, 0)], pull=0.9),
               "teal" if i % 2 else "butter", 3)
    skirting(d, "#e2735f")


def herringbone(d):
    """The studio's floor of short boards in a herringbone pattern."""
    base = "#dba469"
    d.path(box(-203, -100, 406, 100), down(shade(base, 0.14), base, light(base, 0.15)))
    y, high, row = -100, 12, 0
    while y < 0:
        step = 40
        for i, x in enumerate(range(-200, 200, step)):
            lean = 12 if (i + row) % 2 else -12
            if i % 2 == row % 2:
                d.flat(polygon([(x, y), (x + step, y), (x + step, min(y + high, 0)), (x, min(y + high, 0))]), shade(base, 0.12), 0.5)
            d.line(line((x + 20 - lean, y + 1), (x + 20 + lean, min(y + high, 0) - 1)), shade(base, 0.2), 1.6)
        d.line(line((-200, y), (200, y + 0.1)), shade(base, 0.22), 2)
        y, high, row = y + high, high * 1.25, row + 1


def terracotta(d):
    """Big clay tiles of the winter garden and the kitchen."""
    base = "#df8a68"
    d.path(box(-203, -100, 406, 100), shade(base, 0.14))
    y, high, row = -98, 15, 0
    while y < 0:
        dark = 0.1 * -y / 100
        for i in range(-1, 6):
            x = -200 + i * 80 + (40 if row % 2 else 0)
            left, right = max(x + 2, -203), min(x + 78, 203)
            if left < right:
                d.path(box(left, y, right - left, min(high, -y) - 2 if y + high < 0 else -y, 3), mix(base if (i + row) % 3 else "#eaa07a", "ink", dark))
        y, high, row = y + high, high * 1.3, row + 1


def deck(colour):
    """Boards seen along their length, for the loft and the terrace."""
    def draw(d):
        d.path(box(-203, -100, 406, 100), down(shade(colour, 0.12), colour, light(colour, 0.12)))
        for i, x in enumerate(range(-200, 201, 40)):
            d.line(line((x, -100), (x + 0.1, 0)), shade(colour, 0.22), 2.4)
            if x < 200:
                d.stamp(oval(0, 0, 2), shade(colour, 0.3), [(x + 12, -90 + (i % 2) * 6), (x + 28, -12 - (i % 2) * 8)])
    return draw


def girder(d):
    """The iron beam between two storeys, 4 units wide. The pivot is on its lower edge."""
    d.path(box(-203, -30, 406, 30), down(light(IRON, 0.25), IRON))
    d.path(box(-203, -30, 406, 6), light(IRON, 0.45))
    d.path(box(-203, -6, 406, 6), shade(IRON, 0.3))
    d.stamp(oval(0, 0, 3.6), light(IRON, 0.5), [(x, -15) for x in range(-180, 200, 40)])
    d.path(box(-200, 0, 400, 14), down(("ink", 0.18), ("ink", 0)))


def column(high):
    """A column between two rooms. The pivot is where it meets the floor."""
    def draw(d):
        d.path(box(10, -high, 22, high), Gradient([("ink", 0.12), ("ink", 0)], x2=1, y2=0))
        d.path(box(-11, -high, 22, high + 2), across(light(IRON, 0.35), IRON, shade(IRON, 0.25)))
        d.path(box(-20, -20, 40, 24, 5), across(light(IRON, 0.35), IRON, shade(IRON, 0.25)))
        d.path(box(-24, -high - 6, 48, 22, 6), across(light(IRON, 0.35), IRON, shade(IRON, 0.25)))
    return draw


def glass_wall(high):
    """The winter garden's wall: iron bars and clear glass."""
    def draw(d):
        top, low = (560, 0) if high else (460, 0)
        d.path(box(-203, -top, 406, top), "#dff6f2", opacity=0.22)
        for x in (-120, 60):
            d.path(polygon([(x, -top), (x + 50, -top), (x - 40, 0), (x - 90, 0)]), "white", opacity=0.13)
        if not high:
            d.path(box(-203, -70, 406, 70), down("#f7e2c4", shade("#f7e2c4", 0.08)))
            d.path(box(-203, -80, 406, 14), down("white", "#ecd7b9"))
        for x in (-200, -100, 0, 100, 200):
            d.path(box(x - 4, -top, 8, top - (0 if high else 78)), across(light(IRON, 0.3), shade(IRON, 0.15)))
        for y in ((-180, -370, -556) if high else (-270, -456)):
            d.path(box(-203, y - 4, 406, 8), down(light(IRON, 0.3), shade(IRON, 0.15)))
        if high:
            for x in (-150, -50, 50, 150):
                d.line(line((x - 46, -370), (x, -430), (x + 46, -370)), IRON, 6)
    return draw


def railing(d):
    """The railing of a gallery or terrace, 4 units wide. The pivot is at its foot."""
    for x in range(-190, 200, 20):
        d.path(box(x - 2.5, -100, 5, 100), shade(IRON, 0.1))
    for x in (-200, 0, 200):
        d.path(box(x - 5, -112, 10, 112, 3), across(light(IRON, 0.3), IRON))
    d.path(box(-203, -114, 406, 11), down(light("#c88d58", 0.35), "#c88d58"))
    d.path(box(-203, -16, 406, 6), IRON)


def outer_wall(d):
    """The outer wall where the house is cut open, one storey high, with a climbing plant. The pivot is the middle of its lower
    edge."""
    d.path(box(-20, -560, 40, 560), across("#ee9a78", "#dd7b60"))
    d.stamp(box(0, 0, 17, 10, 3), "#f4b08f", [(-16 + (i % 2) * 15, -550 + i * 34) for i in range(16)])
    d.path(box(13, -560, 7, 560), "ink", opacity=0.1)


def iron_stairs(d):
    """Open iron stairs that lead up to the right, one storey high."""
    steps, rise, run = 14, 40, 32
    left = -steps * run / 2
    d.contact(-150, 0, 80, 7)
    d.form(polygon([(left + 6, 0, 3), (left + 66, 0, 3), (left + steps * run, -steps * rise + 66, 3), (left + steps * run, -steps * rise, 3)]),
           IRON, 5)
    for i in range(steps):
        x, y = left + i * run, -(i + 1) * rise
        d.form(box(x - 8, y - 2, run + 16, 13, 5), "#e6b57c", 3)
    for i in range(0, steps, 2):
        x, y = left + i * run + run / 2, -(i + 1) * rise
        d.line(line((x, y - 2), (x + 0.1, y - 104)), IRON, 6)
    d.line(line((left + 8, -rise - 108), (left + steps * run - 12, -steps * rise - 98)), "#c88d58", 14)
    d.line(line((left + 8, -rise - 112), (left + steps * run - 14, -steps * rise - 102)), light("#c88d58", 0.35), 4)
    d.form(box(left - 4, -166, 14, 166, 5), IRON, 3)
    d.form(oval(left + 3, -172, 15), "marigold", 4)


def round_stairs(d):
    """Stairs that wind around a pole, up through the ceiling."""
    d.contact(0, 0, 90, 9)
    turns, count = 2.5, 20

    def at(i, out):
        """Returns a point on the spiral: x, y, and whether it is on the near side."""
        angle = (i / count) * turns * 2 * math.pi - 0.3
        return math.cos(angle) * out, -i / count * 540 - 12, math.sin(angle) > -0.05

    def rail(near, colour, width):
        run = []
        for i in range(count * 4 + 1):
            x, y, front = at(i / 4, 84)
            if front == near:
                run.append((x, y - 84))
            if (front != near or i == count * 4) and len(run) > 2:
                d.line(smooth(run, closed=False), colour, width)
            if front != near:
                run = []

    def steps(near):
        for i in range(count):
            x, y, front = at(i, 84)
            if front == near:
                d.form(polygon([(0, y - 5, 2), (x, y - 10, 5), (x, y + 9, 5), (0, y + 9, 2)]), "#e6b57c" if near else "#c9986a", 3)
                if near:
                    d.line(line((x * 0.94, y - 8), (x * 0.94 + 0.1, y - 84)), IRON, 5)

    rail(False, shade("marigold", 0.3), 7)
    steps(False)
    d.path(box(-8, -560, 16, 560), across(light(IRON, 0.4), IRON, shade(IRON, 0.2)))
    steps(True)
    rail(True, "marigold", 10)


def round_stairs_top(d):
    """The upper end of the winding stairs on the next floor: a hole with a rail around it."""
    d.flat(oval(0, -8, 88, 20), "#4b3a55")
    d.path(oval(0, -8, 88, 20), None, IRON, 8)
    d.path(box(-8, -130, 16, 122, 6), across(light(IRON, 0.4), IRON, shade(IRON, 0.2)))
    for x, y in ((-84, -10), (-50, -23), (50, -23), (84, -10)):
        d.line(line((x, y), (x + 0.1, y - 92)), IRON, 6)
    d.line(smooth([(-84, -102), (-50, -116), (0, -121), (50, -116), (84, -102)], closed=False), "marigold", 10)


def view(d, night):
    """What can be seen through a window: roofs and the sea."""
    d.path(box(-200, -420, 400, 420), down("#243a63", "#4f74a0", "#b79ab8") if night else down("#8fd6de", "#d9f0dc", "#ffe4b0"))
    if night:
        d.form(oval(44, -290, 20), "#fff2cd", 3)
        d.stamp(star(0, 0, 6, 2.6, 4, r=1), "#fff3c4", [(-70, -330), (-24, -250), (-88, -240), (10, -350), (90, -220)])
    else:
        d.form(smooth([(6, -260), (-2, -278), (22, -290), (40, -306), (62, -290), (84, -284), (88, -264), (46, -258)]), "white", 4, glint=0)
    sea = "#2d5a86" if night else "#54b9c4"
    d.path(box(-200, -150, 400, 150), down(light(sea, 0.2), sea))
    d.form(smooth([(-16, -150, 0), (4, -192, 0), (8, -150, 0)]), "white", 2, glint=0)
    d.form(smooth([(-24, -146, 0), (18, -146, 0), (10, -134), (-16, -134)]), "coral", 2)
    roofs = ("#a45a5c", "#7c4d66", "#b9705e") if night else ("#e88f6d", "#d9745f", "#f0a87c")
    for i, (x, y, w) in enumerate(((-140, -96, 84), (-62, -74, 76), (20, -100, 90), (104, -80, 84))):
        d.form(box(x - w / 2 + 8, y, w - 16, 120, 3), "#5b5878" if night else "#ffe9cb", 3)
        d.form(polygon([(x, y - 40, 6), (x + w / 2 + 4, y + 6, 5), (x - w / 2 - 4, y + 6, 5)]), roofs[i % 3], 4)
        d.flat(box(x - 10, y + 22, 20, 26, (10, 10, 2, 2)), "#ffc95e" if night else "#7cc4cf")


def arched_window(night):
    """A studio window as high as a door. The pivot is the middle of its sill."""
    def draw(d):
        d.path(box(-104, 10, 208, 14, 5), down(("ink", 0.16), ("ink", 0)))
        d.form(box(-100, -330, 200, 334, (98, 98, 6, 6)), IRON, 4)
        pane = box(-88, -318, 176, 312, (86, 86, 4, 4))
        with d.inside(pane):
            view(d, night)
            d.path(polygon([(20, -330), (70, -330), (-40, 0), (-90, 0)]), "white", opacity=0.14)
        for x in (-30, 30):
            d.line(line((x, -312), (x + 0.1, -4)), IRON, 6)
        for y in (-80, -160, -240):
            d.line(line((-88, y), (88, y + 0.1)), IRON, 6)
        d.form(box(-118, 0, 236, 15, 6), "#f7e2c4", 4)
        d.point("sill", 0, 2)
    return draw


def skylight(night):
    """A window in the sloping roof. The pivot is its middle."""
    def draw(d):
        d.form(polygon([(-84, -100, 8), (84, -100, 8), (104, 92, 8), (-104, 92, 8)]), "#f7e2c4", 5)
        pane = polygon([(-70, -86, 4), (70, -86, 4), (86, 78, 4), (-86, 78, 4)])
        with d.inside(pane):
            d.path(box(-110, -100, 220, 200), down("#22345e", "#54659e") if night else down("#83d0df", "#dff3e2"))
            if night:
                d.stamp(star(0, 0, 7, 3, 4, r=1), "#fff3c4", [(-50, -50), (-14, -8), (20, -58), (50, 10), (-44, 44), (14, 50), (56, -36)])
                d.line(line((-50, -50), (-14, -8), (14, 50)), "#fff3c4", 1.6, 0.6)
            else:
                d.form(smooth([(-60, 30), (-66, 12), (-40, 4), (-20, -14), (8, -4), (34, 0), (36, 22), (-10, 34)]), "white", 4, glint=0)
            d.path(polygon([(10, -100), (44, -100), (-20, 100), (-60, 100)]), "white", opacity=0.16)
        d.line(line((0, -84), (0.1, 78)), "#f7e2c4", 8)
        d.line(line((-78, -6), (78, -5.9)), "#f7e2c4", 7)
    return draw


def rafters(d):
    """Beams under the roof, 4 units wide. The pivot is where the wall meets the floor."""
    for x in (-120, 80):
        d.form(polygon([(x - 11, -462, 2), (x + 11, -462, 2), (x + 11, -336, 3), (x - 11, -336, 3)]), "#c88d58", 3)
        for s in (-1, 1):
            d.line(line((x + s * 8, -352), (x + s * 64, -452)), shade("#c88d58", 0.1), 13)
    d.form(box(-203, -352, 406, 18, 2), "#c88d58", 3)


PICTURES = {
    "WallStudio": studio_wall(False), "WallStudioHigh": studio_wall(True), "WallZellige": tiled_wall, "WallLibrary": library_wall,
    "WallWaves": wave_wall, "WallLoft": board_wall("#f6ead6"), "WallCircus": circus, "Rafters": rafters,
    "FloorHerringbone": herringbone, "FloorTerracotta": terracotta, "FloorLoft": deck("#efd3a8"), "FloorDeck": deck("#c9986a"),
    "Girder": girder, "IronColumn": column(460), "IronColumnHigh": column(1010), "GlassWall": glass_wall(False), "GlassWallHigh": glass_wall(True), "Railing": railing,
    "OuterWall": outer_wall, "IronStairs": iron_stairs, "RoundStairs": round_stairs, "RoundStairsTop": round_stairs_top,
    "ArchedWindow": arched_window(False), "ArchedWindowNight": arched_window(True), "Skylight": skylight(False), "SkylightNight": skylight(True),
}
