"""The round buttons above all places, and the windows of the title screen."""
import atelier.map
import house1.map
import school.map
import street.map
import toystore.map
from colours import light, shade
from drawing import down, glow, picture
from shapes import box, flower, heart, line, oval, polygon, smooth


def button(colour, symbol):
    """A round button with a white symbol. It looks like the big one on the title screen, so that a child knows it is a button."""
    def draw(d):
        d.form(oval(0, 6, 96), shade(colour, 0.45), 3)
        d.form(oval(0, 0, 96), "white", 6, glint=0)
        d.path(oval(0, 0, 83), down(light(colour, 0.3), colour, shade(colour, 0.12)))
        d.gleam(smooth([(-66, -26), (-46, -56), (-12, -71), (22, -68), (-6, -58), (-34, -44), (-54, -20)]), 0.45)
        with d.placed(2, 6):
            symbol(d, shade(colour, 0.4))
        symbol(d, "white")
    return draw


def tapping_hand(d):
    """A hand that points at a button that needs one more tap. The pivot is the fingertip."""
    cuff, finger = box(-8, 118, 72, 40, 13), box(-17, -2, 32, 96, 16)
    thumb = smooth([(-44, 74), (-34, 62), (-16, 76), (-4, 100), (-8, 116), (-22, 108)])
    palm = smooth([(-17, 70), (0, 50), (70, 62), (80, 84), (72, 116), (30, 130), (-2, 118), (-16, 96)])
    folded = [box(x, top, 25, 44, 12) for x, top in ((60, 56), (39, 50), (17, 46))]
    with d.placed(5, 9, -18), d.faded(0.25):
        for part in (cuff, finger, thumb, palm, *folded):
            d.path(part, "ink", "ink", 5)
    with d.placed(0, 0, -18):
        d.form(cuff, "coral", 6)
        d.path(heart(28, 141, 19), "white")
        for part in (thumb, palm, *folded, finger):
            d.form(part, "white", 5)


def ring(d):
    d.line(oval(0, 0, 104), "white", 13)


def shadow(d):
    d.path(oval(0, 0, 112), glow("ink", 0.5))


def back(d, colour):
    d.path(polygon([(-54, 0, 10), (2, -46, 10), (2, 46, 10)]), colour)
    d.line(line((-6, 0), (46, 0)), colour, 28)


def home(d, colour):
    d.path(polygon([(0, -58, 8), (62, 0, 8), (-62, 0, 8)]), colour, colour, 4)
    d.path(box(-40, -6, 80, 52, 8), colour)
    if colour == "white":
        d.flat(box(-13, 10, 26, 38, (12, 12, 0, 0)), "marigold")


def again(d, colour):
    d.line(smooth([(16, -38), (-26, -34), (-44, 6), (-20, 40), (24, 38), (44, 6)], closed=False), colour, 19)
    d.path(polygon([(6, -66, 5), (46, -36, 5), (6, -8, 5)]), colour)


def map_(d, colour):
    """A folded map with a heart."""
    for i, (a, b) in enumerate(((0, 14), (14, 0), (0, 14))):
        x = -57 + i * 38
        d.path(polygon([(x, -40 + a, 3), (x + 38, -40 + b, 3), (x + 38, 34 + b, 3), (x, 34 + a, 3)]),
               colour if i != 1 or colour != "white" else "#dff3ea")
    if colour != "white":
        return
    for x, y in ((-42, 30), (-24, 18), (-4, 24), (10, 10)):
        d.flat(oval(x, y, 5), "marigold")
    d.path(smooth([(26, 8, 0.2), (6, -20), (10, -46), (26, -54), (42, -46), (46, -20)]), "cherry")
    d.flat(oval(26, -30, 9), "white")


def pop_out(d):
    """The picture on the title screen that leads to the game Ostrel."""
    d.path(box(-470, -320, 960, 660, 110), glow("ink", 0.4))
    d.form(box(-440, -300, 880, 590, 90), "white", 12, glint=0)
    frame = box(-408, -268, 816, 526, 64)
    d.path(frame, down("#79c6f2", "#c8ecf7"))
    with d.inside(frame):
        d.path(oval(-290, -170, 110), glow("#fff0a8", 0.7))
        d.flat(oval(-290, -170, 56), "#ffdc66")
        d.flat(smooth([(-500, 40), (-250, -30), (0, 30), (280, -40), (500, 30), (500, 400, 0), (-500, 400, 0)]), "#a7dc9a")
        for building, x, size in ((house1.map.ON_MAP["House1"], -250, 0.44), (school.map.building, 240, 0.44), (atelier.map.ON_MAP["House2"], -60, 0.4)):
            d.add(picture(building), x, 118, scale=size)
        d.flat(smooth([(-500, 130), (0, 96), (500, 130), (500, 400, 0), (-500, 400, 0)]), "leaf")
        d.add(picture(lambda tram: street.map.bus(tram, 0, 0)), 130, 236, scale=0.72)
        for x, colour in ((-330, "coral"), (-210, "butter"), (-90, "rose"), (330, "butter")):
            d.form(flower(x, 206, 20, 5, 0.3), colour, 3)
            d.flat(oval(x, 206, 6), "white")
    d.form(box(-412, -346, 734, 112, 40), "white", 8, glint=0)
    d.form(box(-396, -332, 702, 82, 30), "plum", 6)
    d.form(heart(410, -270, 120), "rose", 8)


def quit_window(d):
    """The window that asks whether to quit. A bear looks over its edge and waves goodbye."""
    for side, turn in ((-1, -24), (1, 34)):
        with d.placed(side * 128, -258, turn):
            d.form(smooth([(-34, 70), (-38, -40), (0, -78), (38, -40), (34, 70)]), "honeybear", 7)
            d.flat(oval(0, -34, 18, 20), "blush")
    with d.placed(0, -330, scale=1.15):
        toystore.map.sign(d)
    d.path(box(-440, -240, 900, 540, 100), glow("ink", 0.3))
    d.form(box(-420, -250, 840, 520, 80), "white", 12, glint=0)
    d.path(box(-392, -222, 784, 464, 56), down("#fff9ea", "cream"))


def leave(d, colour):
    """An arrow that points out of a door."""
    d.line(smooth([(8, -46, 0), (-36, -46, 0), (-36, 46, 0), (8, 46, 0)], closed=False), colour, 17)
    d.path(polygon([(56, 0, 7), (16, -34, 7), (16, 34, 7)]), colour)
    d.line(line((-10, 0), (24, 0)), colour, 20)


def play(d, colour):
    d.path(polygon([(-30, -46, 12), (52, 0, 14), (-30, 46, 12)]), colour)


PICTURES = {
    "ButtonBack": button("ocean", back), "ButtonHome": button("marigold", home), "ButtonAgain": button("plum", again),
    "ButtonMap": button("leaf", map_), "ButtonShadow": shadow, "TapHand": tapping_hand, "TapRing": ring, "ButtonLeave": button("coral", leave), "ButtonPlay": button("leaf", play), "PopOut": pop_out,
    "QuitWindow": quit_window,
}
