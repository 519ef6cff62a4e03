"""The post office from the street: a letter as large as a house. Its open flap is the roof."""
from colours import light, shade
from drawing import down, glow
from postoffice.hall import airmail, toothed
from shapes import box, heart, line, oval, polygon

def pane(d, x, night, content):
    """Draws a window in the shape of a postage stamp, with somebody at work inside."""
    d.path(toothed(x - 84, -304, 168, 172, 11), "white")
    view = box(x - 66, -286, 132, 136, 5)
    d.path(view, down("#ffe08a", "#fff0c0") if night else down("#bfe6f6", "#fff1d0"))
    with d.inside(view):
        content(d, x)
        d.path(polygon([(x - 66, -286), (x - 20, -286), (x - 66, -226)]), "white", opacity=0.4)


def letter_box_inside(d, x):
    d.form(box(x - 34, -236, 68, 100, 12), "cherry", 4)
    d.form(box(x - 42, -244, 84, 18, 8), "butter", 2)
    for s in (-1, 1):
        d.form(oval(x + s * 15, -204, 10, 12), "white", 1, glint=0)
        d.flat(oval(x + s * 15, -202, 5, 6), "ink")
    d.line(line((x - 16, -182), (x, -172), (x + 16, -182)), "#4b1f3d", 7)


def pigeon_inside(d, x):
    d.form(oval(x + 10, -160, 46, 34), "#8fa9dc", 5)
    d.form(oval(x - 20, -206, 25), "#a3b8e4", 4)
    d.form(polygon([(x - 42, -208, 3), (x - 62, -200, 4), (x - 42, -194, 3)]), "tangerine", 1)
    d.flat(oval(x - 27, -208, 6, 7), "ink")
    d.form(box(x - 40, -238, 42, 16, 7), "cherry", 2)


def front(night):
    def draw(d):
        d.contact(0, 2, 400, 14)
        # The letter's flap: a roof with a lining of hearts.
        d.form(polygon([(-404, -420, 10), (404, -420, 10), (34, -742, 50), (-34, -742, 50)]), "cherry", 8)
        lining = polygon([(-330, -420, 6), (330, -420, 6), (22, -690, 34), (-22, -690, 34)])
        d.path(lining, down(light("coral", 0.3), "coral"))
        with d.inside(lining):
            for row, y in enumerate(range(-650, -420, 56)):
                for k in range(-4, 5):
                    d.flat(heart(k * 84 + (42 if row % 2 else 0), y, 26), light("coral", 0.45))
        d.form(oval(0, -566, 74), "cream", 5, glint=0)                     # the clock, which the building on the map has, too
        d.path(oval(0, -566, 60), None, "cherry", 7)
        d.line(line((0, -566), (0.1, -604)), "ink", 9)
        d.line(line((0, -566), (26, -552)), "ink", 9)
        body = box(-400, -430, 800, 430, 14)
        d.form(body, "#ffdf90", 9)
        with d.inside(body):
            d.path(polygon([(-400, -430), (0, -330), (400, -430), (400, -420), (0, -318), (-400, -420)]), "#e9b95c", opacity=0.6)
            airmail(d, -400, 400, -46, 46)
            d.path(box(-400, -430, 800, 26), down(("ink", 0.16), ("ink", 0)))
        for x, content in ((-256, letter_box_inside), (256, pigeon_inside)):
            pane(d, x, night, content)
            if night:
                d.path(oval(x, -210, 150, 130), glow("#ffe08a", 0.35))
        d.point("door", 0, 0)
    return draw


def lights(d):
    """The lights of the front at night."""
    for x in (-256, 256):
        d.path(oval(x, -218, 160, 150), glow("#ffcf70", 0.42))
        d.path(box(x - 66, -286, 132, 136, 5), down("#d89a50", "#b8763c"), opacity=0.55)
    d.path(oval(0, -566, 120), glow("#ffcf70", 0.7))


PICTURES = {"FrontLight": lights, "Front": front(False), "FrontNight": front(True)}
