"""The machine that gives a new haircut: a chair, a hood that comes down, and a console with a picture of the style."""
from colours import light, shade
from drawing import across, down
from home.parts import gleams
from shapes import box, line, oval, polygon, smooth


def chair(d):
    """A large soft chair. The friend who sits in it is drawn in front of it."""
    d.contact(0, 0, 112, 8)
    d.form(oval(0, -10, 78, 13), "marigold", 4)
    d.form(box(-15, -62, 30, 54, 5), "marigold", 4)
    d.form(smooth([(-84, -92), (-92, -230), (-62, -292), (0, -304), (62, -292), (92, -230), (84, -92)]), "teal", 8)
    for y in (-240, -180, -120):
        d.line(line((-66, y), (0, y + 7), (66, y)), shade("teal", 0.2), 4)
    d.form(box(-104, -112, 208, 54, 24), "teal", 7)
    for s in (-1, 1):
        d.form(box(s * 108 - 19, -166, 38, 92, 17), light("teal", 0.18), 5)
        d.form(oval(s * 108, -150, 10), "butter", 2)
    d.point("seat", 0, -100)


def housing(d):
    """The housing on the ceiling, from which the hood's tube comes. It has the same pivot as the chair below it."""
    d.form(box(-30, -780, 60, 90, 4), "marigold", 5)
    d.form(smooth([(-150, -640, 0.3), (-132, -712), (0, -742), (132, -712), (150, -640, 0.3), (0, -622)]), "white", 8, glint=0)
    for i, colour in enumerate(("coral", "butter", "leaf", "sky", "plum")):
        d.form(oval(-88 + i * 44, -674 + abs(i - 2) * 3, 13), colour, 3)


def tube(d):
    """The tube above the hood. The housing hides its upper end."""
    d.path(box(-17, -470, 34, 320), across("#c9d3e6", "white", "#aab6d0"))
    for y in range(-460, -150, 24):
        d.line(line((-16, y), (0, y + 4), (16, y)), "#97a4c2", 3.5)


def hood(d):
    """The back half of the hood, behind the friend's head. The pivot is the middle of the hood's rim."""
    d.path(smooth([(-146, 4, 0), (-138, -90), (-70, -158), (70, -158), (138, -90), (146, 4, 0), (0, 22)]), down("#ff9fb0", "#c85c86"))


def hood_front(d):
    """The front half of the hood. It is made of glass, so that the new hair can be seen."""
    dome = smooth([(-150, 4, 0), (-144, -96), (-74, -172), (0, -184), (74, -172), (144, -96), (150, 4, 0)])
    d.path(dome, down("#ffd9e4", "#ffb3c6"), opacity=0.5)
    gleams(d, dome, -110, -170, 150, 0.7)
    d.path(dome, None, "white", 8)
    d.form(box(-160, -14, 320, 36, 17), "raspberry", 6)
    for x in range(-132, 140, 44):
        d.flat(oval(x, 3, 9), "#fff6cf")
    d.form(box(-42, -204, 84, 34, 14), "raspberry", 4)


def console(d):
    """The console, with a round screen for the next hairstyle above the spot for the button."""
    d.contact(0, 0, 74, 6)
    d.form(oval(0, -9, 62, 11), "marigold", 3)
    d.form(box(-24, -250, 48, 244, 8), "white", 5, glint=0)
    d.form(box(-74, -186, 148, 112, 36), "white", 6, glint=0)
    d.form(oval(0, -352, 134), "marigold", 7)
    d.path(oval(0, -352, 114), down("#fffbe9", "#ffe6b8"))
    d.point("button", 0, -130)
    d.point("screen", 0, -352)


def face(d):
    """The head of the doll that shows the next haircut on the console's screen. The pivot is its top."""
    d.form(smooth([(0, 0), (56, 14), (78, 62), (62, 112), (0, 134), (-62, 112), (-78, 62), (-56, 14)]), "#ffe3cf", 4)
    for s in (-1, 1):
        d.flat(oval(s * 32, 74, 7, 9), "ink")
        d.flat(oval(s * 50, 96, 12, 8), "blush", 0.9)
    d.line(line((-13, 100), (0, 109), (13, 100)), "ink", 4)


def button(pressed):
    """The button for another haircut. The pivot is its middle."""
    def draw(d):
        d.form(oval(0, 8, 50, 42), shade("cherry", 0.35), 3)
        with d.placed(0, 8 if pressed else -4):
            d.form(oval(0, 0, 46, 38), light("cherry", 0.25) if pressed else "cherry", 4)
            for turn in (0, 180):       # two arrows in a ring, which mean "another one"
                with d.placed(0, 0, turn):
                    d.line(line((-19, -4), (0, -19), (17, -8)), "white", 6)
                    d.flat(polygon([(24, -18), (23, 3), (7, -5)], 2), "white")
    return draw


PICTURES = {"Chair": chair, "Housing": housing, "Tube": tube, "Hood": hood, "HoodFront": hood_front, "Console": console, "Doll": face,
            "Button": button(False), "ButtonPressed": button(True)}
