"""The signs above the places on the map: big stickers that can be tapped and show what the place is. Their middle is at 0, 0."""
from colours import shade
from drawing import Drawing
from shapes import box, heart, line, oval, polygon, smooth

EDGE = 26  # width of the white rim in pixels


class Rim(Drawing):
    """A drawing that shows shapes broader, in one colour and without details. It becomes the rim around a sticker."""

    def __init__(self, under):
        super().__init__()
        self.under = under

    def path(self, d, fill=None, stroke=None, width=0, opacity=1):
        colour = shade("ocean", 0.45) if self.under else "white"
        super().path(d, colour if fill else None, colour, width + EDGE)

    def form(self, d, *rest, **more):
        self.path(d, "white")

    def flat(self, d, *rest, **more):
        pass

    stamp = gleam = contact = flat


def sticker(draw):
    def finished(d):
        for under in (True, False):
            rim = Rim(under)
            with rim.placed(0, 10 if under else 0):
                draw(rim)
            d.add(rim)
        draw(d)
        d.room(-130, -130, 260, 260)
    return finished


def house_sign(wall, roof_colour):
    def draw(d):
        d.form(box(-66, -20, 132, 112, 10), wall, 6)
        d.form(polygon([(0, -112, 16), (106, -8, 14), (-106, -8, 14)]), roof_colour, 8)
        d.form(box(-22, 26, 44, 66, (20, 20, 2, 2)), roof_colour, 4)
        d.flat(heart(0, -40, 44), "white")
    return draw


def question(d):
    """A monster that looks out. The sign shows that somebody hides there."""
    d.form(oval(0, 0, 96, 100), "plum", 11)
    for s in (-1, 1):
        d.form(oval(s * 34, -24, 27, 32), "white", 4, glint=0)
        d.flat(oval(s * 32 + 5, -18, 12, 16), "ink")
    d.form(smooth([(-54, 34), (0, 46), (54, 34), (30, 74), (-30, 74)]), "cherry", 4)
    for x in (-24, 18):
        d.flat(polygon([(x, 42, 2), (x + 20, 44, 2), (x + 9, 60, 3)]), "white")


def download(d):
    d.form(oval(0, 0, 104), "leaf", 11)
    d.line(line((0, -58), (0, 30)), "white", 28)
    d.line(smooth([(-42, -4, 0), (0, 40, 0), (42, -4, 0)], closed=False), "white", 28)


PICTURES = {"SignSecret": sticker(question), "SignDownload": sticker(download)}
