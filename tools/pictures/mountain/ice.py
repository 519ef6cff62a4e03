"""The ice rink with everything for a game, and the block of ice in which things freeze."""
import math

from colours import light, shade
from drawing import down, glow, slant
from shapes import box, heart, line, oval, polygon, smooth, star

ICE = ("#eafaff", "#c3e8fb", "#a2d3f4")


def rink(d):
    """The rink, seen a little from above. 14 units wide. The pivot is the middle of its lower edge."""
    edge = [(-600, -272), (0, -282), (600, -272), (706, -180), (690, -70), (560, -8), (0, 2), (-560, -8), (-690, -70), (-706, -180)]
    d.path(smooth([(x * 1.018, y + (12 if y > -100 else -6)) for x, y in edge]), down("#ffffff", "#cfdcf7"))
    shape = smooth(edge)
    d.path(shape, down(*reversed(ICE)))
    with d.inside(shape):
        d.path(oval(0, -140, 132, 52), None, "ocean", 9, 0.55)
        d.form(heart(0, -138, 62), "cherry", 0, glint=0)
        d.path(box(-5, -300, 10, 118), "cherry", opacity=0.55)
        d.path(box(-5, -88, 10, 110), "cherry", opacity=0.55)
        for x in (-330, 330):
            d.path(polygon([(x - 4, -300), (x + 8, -300), (x + (10 if x > 0 else 6), 20), (x - (6 if x > 0 else 10), 20)]), "ocean", opacity=0.5)
        for x, y, r in ((-500, -200, 90), (-230, -70, 120), (190, -226, 110), (470, -90, 100), (-80, -250, 70)):
            d.line(line((x - r, y + 10), (x, y - 8), (x + r, y + 6)), "white", 7, 0.75)
            d.line(line((x - r * 0.6, y + 22), (x + r * 0.2, y + 10), (x + r * 0.7, y + 18)), "white", 4, 0.55)
        for i in range(8):
            x, y = -560 + i * 158, -230 + (i * 67) % 190
            d.line(smooth([(x, y), (x + 30, y + 16), (x + 62, y + 2), (x + 92, y + 16)], closed=False), "#87bfe6", 3, 0.55)


def barrier(d):
    """The boards with pennants behind the rink."""
    d.path(oval(0, 4, 700, 14), glow("#5a6cb4", 0.25))
    d.form(box(-690, -92, 1380, 96, 22), "#fffdf8", 8, glint=0)
    d.path(box(-690, -22, 1380, 14), "marigold")
    for i in range(9):
        x = -620 + i * 155
        if i % 2:
            d.form(star(x, -58, 25, 12, r=5), "ocean", 2)
        else:
            d.form(heart(x, -58, 42), "cherry", 2)
    d.form(box(-698, -104, 1396, 22, 11), "cherry", 5)


def goal(d):
    """The goal, which is open to the left."""
    d.path(oval(0, 2, 130, 12), glow("#5a6cb4", 0.35))
    net = polygon([(-74, -214, 14), (84, -190, 14), (112, 0, 6), (-74, 0, 4)])
    d.path(net, "white", opacity=0.4)
    with d.inside(net):
        for i in range(-3, 12):
            d.line(line((-90 + i * 26, -230), (-130 + i * 26 + 60, 10)), "white", 3, 0.95)
            d.line(line((-90, -250 + i * 26), (130, -226 + i * 26)), "white", 3, 0.95)
    d.line(smooth([(84, -190), (104, -100), (112, -4)], closed=False), shade("cherry", 0.2), 10)
    d.line("M-74 -4L-74 -206L84 -190", "cherry", 15)
    d.line(line((-74, -4), (112, -4)), "cherry", 11)
    d.line(line((-78, -200), (-78, -20)), light("cherry", 0.4), 4)
    d.form(oval(-74, -226, 21), "butter", 4)


def goal_lit(d):
    """The lamp on the goal, which lights up when somebody scores."""
    d.path(oval(0, 0, 84), glow("butter", 0.85))
    d.form(oval(0, 0, 22), "#fff3a8", 2)
    for i in range(8):
        a = i * math.tau / 8
        d.line(line((math.cos(a) * 36, math.sin(a) * 36), (math.cos(a) * 52, math.sin(a) * 52)), "butter", 7)


def puck(colour, mark):
    def draw(d):
        d.form(smooth([(-37, -24), (-37, -8), (-20, 1), (20, 1), (37, -8), (37, -24)]), colour, 5, glint=0.06)
        d.form(oval(0, -25, 37, 15), light(colour, 0.18), 2)
        with d.placed(0, -25, scale=1):
            d.flat(mark, "butter")
    return draw


def stick(d):
    """A hockey stick. The pivot is the middle of its blade, from where pucks fly away."""
    d.line(line((74, -206), (34, -16)), shade("oak", 0.2), 15)
    d.line(line((72, -206), (32, -18)), "oak", 11)
    d.line(line((75, -208), (67, -164)), "cherry", 16)
    d.form(smooth([(36, -28, 0.4), (50, -20), (44, 0, 0.3), (-28, 2), (-52, -8), (-44, -22), (-10, -22)]), "cherry", 4)
    d.line(line((-30, -13), (16, -11)), "white", 5)


# Outline of the block of ice. It is 3.5 units wide and 3.7 high.

BLOCK = [(-168, -8), (-178, -180), (-164, -346), (-60, -366), (60, -362), (166, -348), (178, -180), (168, -8), (0, 2)]


def cube_back(d):
    """The back of the ice block, on a sledge. The frozen thing or friend is in front of it."""
    d.path(oval(0, 22, 230, 16), glow("#5a6cb4", 0.35))
    for s in (0,):
        d.line(smooth([(-206, 14), (170, 16), (218, 4), (232, -30), (214, -44)], closed=False), "cherry", 13)
    for x in (-130, 0, 130):
        d.form(box(x - 9, -10, 18, 26, 4), shade("oak", 0.2), 3)
    shape = smooth(BLOCK, pull=0.6)
    d.path(shape, slant("#dff5ff", "#a9d8f5", "#8fc4ee"))
    inner = smooth([(x * 0.87, y * 0.9 - 14) for x, y in BLOCK], pull=0.6)
    d.path(inner, down("#6fa9dd", "#86bce8", "#a5d4f4"))
    with d.inside(inner):
        d.path(oval(0, -10, 190, 40), "#c9ebff", opacity=0.8)
        for x, y in ((-90, -250), (60, -290), (96, -180), (-60, -120)):
            d.form(star(x, y, 15, 6, 6, r=2), "#b8defa", 0, glint=0)
    d.form(box(-214, -14, 428, 18, 8), "oak", 4)


def cube_ice(glint):
    """The ice in front of the frozen thing or friend. `glint` moves a gleam over it."""
    def draw(d):
        shape = smooth(BLOCK, pull=0.6)
        d.path(shape, slant(("#f2fcff", 0.55), ("#a8dcfa", 0.38), ("#79b6ee", 0.55)))
        d.path(shape, None, "#e8f8ff", 9, 0.85)
        with d.inside(shape):
            d.path(polygon([(-180, -300), (-60, -380), (-20, -380), (-180, -250)]), "white", opacity=0.5)
            d.path(polygon([(-180, -210), (30, -380), (52, -380), (-180, -180)]), "white", opacity=0.32)
            if glint:
                x = -320 + glint * 130
                d.path(polygon([(x, 10), (x + 60, 10), (x + 250, -380), (x + 190, -380)]), "white", opacity=0.5)
            for a, b, r in ((120, -70, 9), (96, -110, 6), (132, -120, 5), (-126, -60, 7)):
                d.path(oval(a, b, r), None, "white", 3, 0.7)
        d.room(-190, -380, 380, 390)
    return draw


CRACKS = [[(-10, -200), (40, -250), (30, -300), (84, -350)], [(-10, -200), (-70, -230), (-90, -290), (-150, -310)], [(-10, -200), (30, -130), (100, -120), (150, -60)],
          [(-10, -200), (-50, -130), (-40, -70), (-90, -10)], [(30, -130), (20, -60), (50, -6)], [(-70, -230), (-130, -180), (-170, -190)]]


def cube_breaks(step):
    """The breaking block. At `step` 0 to 5 it cracks, and at 6 to 11 it flies apart."""
    def draw(d):
        if step < 6:
            for crack in CRACKS[:step + 1]:
                d.line("M" + "L".join(f"{x} {y}" for x, y in crack), "#5d9bd6", 10, 0.5)
                d.line("M" + "L".join(f"{x} {y}" for x, y in crack), "white", 6)
        else:
            k = step - 5
            for i in range(15):
                a = i * 2.4
                x, y = math.cos(a) * (60 + (i * 37) % 90), -190 + math.sin(a) * (70 + (i * 53) % 80)
                x, y = x * (1 + k * 0.22), (y + 190) * (1 + k * 0.16) - 190 + k * k * 5
                size = (44 - (i * 7) % 22) * (1 - k * 0.1)
                with d.placed(x, min(y, -10), turn=i * 47 + k * 24):
                    d.path(polygon([(-size, -size * 0.5), (size * 0.3, -size), (size, size * 0.4), (-size * 0.4, size * 0.7)], 3), slant("#ffffff", "#a5d6f7"), opacity=max(0.25, 1 - k * 0.12))
        d.room(-290, -440, 580, 450)
    return draw


def floe(d):
    """A round piece of ice, which is a stage for the penguin."""
    d.path(oval(0, 4, 130, 12), glow("#5a6cb4", 0.3))
    d.form(smooth([(-112, -36), (112, -36), (96, -4, 0.4), (0, 4), (-96, -4, 0.4)]), "#8fc8f0", 6)
    d.form(oval(0, -38, 112, 20), "#dff5ff", 2, glint=0)
    d.path(star(0, -38, 30, 13, 6, r=3), "#9fd2f5", opacity=0.8)


def nothing(d):
    d.room(-20, -40, 40, 40)


PICTURES = {"Rink": rink, "RinkNight": rink, "Barrier": barrier, "BarrierNight": barrier, "Goal": goal, "GoalNight": goal, "GoalLit": goal_lit,
            "PuckInk": puck("#4b4a86", star(0, 0, 12, 5.5, r=2)), "PuckCherry": puck("cherry", heart(0, 0, 15)), "PuckTeal": puck("teal", oval(0, 0, 13, 5)),
            "Stick": stick,
            "CubeBack": cube_back, "CubeIce1": cube_ice(0), **{f"CubeIce{i + 1}": cube_ice(i) for i in range(1, 5)},
            **{f"CubeBreaks{i + 1}": cube_breaks(i) for i in range(12)}, "IceFloe": floe, "Nothing": nothing}
