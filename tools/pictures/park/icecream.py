"""An ice cream kiosk in the shape of a cone, with room for a friend who sells."""
from colours import light, shade
from drawing import down
from home.parts import top
from shapes import box, heart, line, oval, polygon, smooth

WAFFLE = "#eeb36c"
CONE = [(-232, -404, 20), (232, -404, 20), (170, 0, 14), (-170, 0, 14)]
HATCH = box(-150, -366, 300, 214, 34)


def inside(d):
    d.contact(0, 0, 190, 12)
    d.path(polygon([(-216, -396, 10), (216, -396, 10), (176, -120, 8), (-176, -120, 8)]), down("#b8e8dc", "#8fd3c8"))
    for x in range(-180, 200, 60):
        d.line(line((x, -390), (x * 0.9, -130)), "#a4dccf", 12, 0.7)
    d.form(box(-140, -238, 108, 10, 4), "oak", 2)
    d.form(box(50, -238, 92, 10, 4), "oak", 2)
    for x, colour in ((-116, "rose"), (-84, "butter"), (-54, "lilac"), (72, "cherry"), (102, "marigold"), (130, "mint")):
        d.form(box(x - 11, -274, 22, 36, 6), colour, 3)
        d.form(box(x - 8, -282, 16, 10, 4), "white", 1, glint=0)


def wall(d):
    """The kiosk's front: a cone with an opening above the counter."""
    hole = "M-150 -332L-150 -152L150 -152L150 -332C150 -352 136 -366 116 -366L-116 -366C-136 -366 -150 -352 -150 -332Z"
    cone = polygon(CONE) + hole
    d.form(cone, WAFFLE, 12)
    with d.inside(cone):
        for i in range(-9, 10):
            d.line(line((i * 62 - 220, 20), (i * 62 + 220, -430)), shade(WAFFLE, 0.2), 6, 0.65)
            d.line(line((i * 62 + 220, 20), (i * 62 - 220, -430)), shade(WAFFLE, 0.2), 6, 0.65)
            d.line(line((i * 62 - 224, 18), (i * 62 + 216, -432)), light(WAFFLE, 0.5), 2.5, 0.6)
    d.path(HATCH, None, "#fff3dc", 15)
    d.form(heart(0, -76, 92), "#fff3dc", 5, glint=0)
    d.form(smooth([(-17, -72), (0, -36, 0.3), (17, -72)]), "wood", 3)
    d.form(oval(0, -82, 19), "rose", 4)


def counter(d):
    """The counter, in front of the friend who sells."""
    top(d, -192, -170, 384, "#fff0d6", 16, 12)
    for i in range(9):
        x = -192 + i * 42.7
        d.form(box(x, -143, 42.7, 25, (0, 0, 18, 18)), ("rose", "#fff8ec")[i % 2], 3)
    d.point("top", 0, -162)


def scoops(d):
    """Three balls of ice cream as the roof, which melt a little over its edge. The pivot is the middle of the edge."""
    d.form(smooth([(-150, -120), (-186, -210), (-120, -276), (0, -286), (120, -276), (186, -210), (150, -120)]), "#a8e5cf", 16)
    d.stamp(smooth([(-4, -9), (5, -7), (6, 6), (-5, 8)]), "#7a4a38", [(-110, -210), (-62, -250), (20, -242), (86, -258), (130, -206), (60, -198), (-30, -200)])
    d.form(smooth([(-104, -262), (-122, -330), (-70, -392), (0, -402), (70, -392), (122, -330), (104, -262), (40, -250), (-40, -250)]), "#ffe38a", 13)
    d.line(line((-84, -322), (-64, -360), (-30, -376)), "#fff6cf", 10, 0.85)
    d.form(smooth([(-238, 8), (-256, -70), (-206, -150), (-90, -178), (40, -176), (176, -156), (252, -78), (238, 4), (212, 24), (184, 2), (160, 6), (138, 44), (108, 40), (86, 4), (48, 4), (22, 28), (-6, 24),
                    (-28, 2), (-78, 4), (-102, 54), (-136, 52), (-156, 6), (-186, 4), (-210, 26)]), "#ff9fb4", 17)
    d.line(line((-214, -64), (-186, -112), (-120, -142)), "#ffd3da", 13, 0.85)
    for i, (x, y) in enumerate(((-130, -70), (-70, -116), (-20, -60), (40, -130), (90, -70), (150, -110), (186, -44), (-176, -30), (20, -18))):
        with d.placed(x, y, turn=i * 47):
            d.form(box(-15, -4, 30, 9, 4), ("white", "butter", "teal", "lilac")[i % 4], 1.5)


def cherry(d):
    """The cherry on top, which rings when it is tapped."""
    d.line(line((4, -70), (16, -108), (48, -126)), "#7a9a48", 7)
    d.form(smooth([(0, 6), (-46, -8), (-56, -46), (-34, -78), (0, -70), (34, -78), (56, -46), (46, -8)]), "cherry", 9)
    d.gleam(oval(-24, -50, 10, 14), 0.6)


PICTURES = {"HutInside": inside, "Hut": wall, "HutCounter": counter, "HutScoops": scoops, "HutCherry": cherry}
