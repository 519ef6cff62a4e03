"""The dancing game: a stage, a lane in which shapes rise, and a button for each shape."""
import math

from arcade.parts import bulbs, neon
from colours import light, shade
from drawing import down
from shapes import box, heart, line, oval, polygon, smooth, star

BODY = "#2f6f9c"
SHAPES = {  # outlines around the pivot, about 80 pixels wide
    "Star": (star(0, 2, 46, 22, 5, r=5), "butter"), "Triangle": (polygon([(0, -42, 9), (44, 34, 9), (-44, 34, 9)]), "coral"),
    "Square": (box(-37, -37, 74, 74, 12), "sky"), "Heart": (heart(0, 0, 82), "rose"), "Circle": (oval(0, 0, 40), "mint"),
}


def back(d):
    """The back of the dancing machine: a stage for a friend, and on its right the lane in which shapes rise."""
    d.contact(0, 0, 290, 12)
    d.form(polygon([(-288, 0, 10), (-288, -690, 40), (-250, -740, 30), (250, -740, 30), (288, -690, 40), (288, 0, 10)]), BODY, 10)
    stage = box(-274, -590, 232, 446, 24)
    d.path(stage, down("#45277a", "#b04a94"))
    with d.inside(stage):
        for x, colour in ((-230, "butter"), (-158, "mint"), (-86, "rose")):
            d.path(polygon([(x - 8, -596), (x + 8, -596), (x + 62, -140), (x - 62, -140)]), colour, opacity=0.2)
        for i in range(5):
            d.flat(oval(-254 + i * 48, -560 + (i % 2) * 22, 5), "white", 0.8)
    neon(d, stage, "rose", 5)
    lane = box(-28, -590, 126, 446, 20)
    d.path(lane, down("#1f2352", "#3a4c96"))
    for y in range(-560, -200, 52):
        d.line(line((12, y + 14), (35, y), (58, y + 14)), "sky", 6, 0.35)
    neon(d, lane, "teal", 5)
    d.form(box(114, -590, 164, 446, 20), shade(BODY, 0.2), 5)


def front(d):
    """The machine's upper sign and its desk for the buttons. Shapes rise from behind the desk, and vanish behind the sign."""
    d.form(polygon([(-288, -592, 8), (-288, -690, 40), (-250, -744, 30), (250, -744, 30), (288, -690, 40), (288, -592, 8)]), "plum", 7)
    d.path(box(-262, -726, 524, 118, 26), down("#241b4d", "#3a2d6e"))
    neon(d, box(-262, -726, 524, 118, 26), "butter", 5)
    d.form(box(-294, -152, 588, 152, (16, 16, 10, 10)), "teal", 8)
    d.form(box(-294, -164, 588, 24, 10), "marigold", 5, glint=0.4)


def shape(name, look):
    outline, colour = SHAPES[name]

    def draw(d):
        d.room(-106, -106, 212, 212)
        with d.placed(scale=1.85):
            d.line(outline, "white", 9)
            if look == "white":
                d.flat(outline, "white")
            else:
                d.form(outline, "cherry" if look == "red" else colour, 6, glint=0.5)
    return draw


def button(name, pressed):
    outline, colour = SHAPES[name]

    def draw(d):
        d.room(-54, -56, 108, 112)
        d.flat(oval(0, 6, 52, 48), shade("teal", 0.45))
        y = 6 if pressed else -4
        d.form(oval(0, y, 47, 43), light(colour, 0.55) if pressed else "cream", 7, glint=0.5)
        with d.placed(0, y - 1, 0, 0.62):
            d.form(outline, colour, 5)
    return draw


def idle(step):
    """Bars that dance to the music. Each `step` is one picture of the animation."""
    def draw(d):
        d.room(-240, -46, 480, 92)
        for i in range(15):
            height = 16 + 66 * abs(math.sin(i * 1.3 + step * 1.1))
            d.flat(box(-230 + i * 31.5, 40 - height, 22, height, 8), ("rose", "butter", "mint", "sky")[i % 4])
    return draw


def frame(step):
    """A chain of lights around stage and lane."""
    def draw(d):
        d.room(-290, -606, 400, 470)
        places = [(x, -600) for x in range(-260, 101, 40)] + [(106, y) for y in range(-560, -160, 40)]
        bulbs(d, [p for i, p in enumerate(places) if i % 3 == step], ("butter", "coral"), 6)
    return draw


def panel(colour, outline):
    """One of the panels that cover the lane while nobody plays."""
    def draw(d):
        d.form(box(-98, -88, 196, 176, 26), colour, 8)
        d.line(box(-84, -74, 168, 148, 18), "white", 5, 0.5)
        d.form(outline, "butter", 6, glint=0.5)
    return draw


def note():
    return smooth([(-16, -52, 0), (44, -64, 0), (44, 22, 0.5), (22, 42), (4, 26), (22, 10), (32, 10, 0), (32, -34, 0), (-4, -26, 0),
                   (-4, 34, 0.5), (-26, 54), (-44, 38), (-26, 22), (-16, 22, 0)])


def go(d):
    d.form(polygon([(-40, -36, 8), (36, 0, 10), (-40, 36, 8)]), "leaf", 6, glint=0.5)
    d.form(polygon([(8, -36, 8), (84, 0, 10), (8, 36, 8)]), "mint", 6, glint=0.5)


def right(d):
    d.line(line((-32, 0), (-8, 26), (36, -28)), "white", 26)
    d.line(line((-32, 0), (-8, 26), (36, -28)), "leaf", 16)


PICTURES = {"DanceBack": back, "DanceFront": front, "DanceGo": go, "DanceRight": right,
            "DancePanelNote": panel("rose", note()), "DancePanelStar": panel("sky", star(0, 4, 62, 30, 5, r=7))}
for _name in SHAPES:
    PICTURES |= {f"DanceSign{_name}": shape(_name, ""), f"DanceSign{_name}White": shape(_name, "white"), f"DanceSign{_name}Red": shape(_name, "red"),
                 f"DanceButton{_name}": button(_name, False), f"DanceButton{_name}Pressed": button(_name, True)}
PICTURES |= {f"DanceIdle{i + 1}": idle(i) for i in range(4)} | {f"DanceFrame{i + 1}": frame(i) for i in range(3)}
