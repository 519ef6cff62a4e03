"""Lights and decoration around the shopping centre in the evening."""
from colours import light, shade
from drawing import Gradient, glow
from shapes import box, heart, line, oval, polygon, star


def lamp(d):
    """A searchlight on the roof, which shines upwards. The pivot is its foot, around which it turns."""
    d.path(polygon([(-16, -30), (16, -30), (120, -1000), (-120, -1000)]),
           Gradient([("butter", 0), ("butter", 0.28), ("white", 0.62)]))
    d.form(box(-24, -46, 48, 52, (10, 10, 22, 22)), "plum", 5)
    d.flat(oval(0, -44, 22, 7), "white")


def stars(d):
    for i, (x, y) in enumerate(((-1010, -120), (-760, -330), (-560, -80), (-420, -410), (-150, -250), (60, -440), (250, -130),
                                (430, -330), (640, -60), (800, -400), (1010, -230), (-940, -470), (-260, -520), (560, -540))):
        d.path(oval(x, y, 26), glow("white", 0.5))
        d.flat(star(x, y, 15 if i % 3 else 22, 6, 4, r=2), "cream")


def bags(d):
    """A heap of shopping bags."""
    d.contact(4, 0, 120, 12)
    for x, width, height, colour, turn in ((-52, 84, 118, "ocean", -4), (58, 78, 102, "marigold", 5), (6, 92, 86, "coral", 0)):
        with d.placed(x, 0, turn):
            d.line(line((-18, -height), (0, -height - 44), (18, -height)), shade(colour, 0.3), 7)
            d.form(polygon([(-width / 2 + 5, -height, 6), (width / 2 - 5, -height, 6), (width / 2, 0, 8), (-width / 2, 0, 8)]),
                   colour, 6)
            d.form(heart(0, -height / 2, 32) if colour == "coral" else star(0, -height / 2 - 14, 18, 9, 5, r=3), "white", 2, glint=0)


PAVING = Gradient(["#b493c4", "#8f78b4"])


def paving(d):
    """Paving on the left and right of the forecourt. Repeated side by side."""
    d.path(box(-210, 0, 420, 290), PAVING)
    d.slice()


def forecourt(d):
    """The paving in front of the building, with a carpet to the door."""
    d.path(polygon([(-1500, 0), (1500, 0), (1500, 290), (-1500, 290)]), PAVING)
    d.path(polygon([(-168, 0), (168, 0), (420, 290), (-420, 290)]), Gradient([light("coral", 0.1), shade("coral", 0.15)]))
    for s in (-1, 1):
        d.path(polygon([(s * 168, 0), (s * 150, 0), (s * 384, 290), (s * 420, 290)]), "butter")
    d.path(oval(0, 30, 330, 70), glow("butter", 0.6))


PICTURES = {"Lamp": lamp, "Stars": stars, "Bags": bags, "Forecourt": forecourt, "Paving": paving}
