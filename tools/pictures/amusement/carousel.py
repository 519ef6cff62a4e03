"""The carousel is a tortoise: its shell is the roof, and three animals rise and sink on its back."""
import math

from colours import light, shade
from drawing import down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def platform(d):
    """The base, 10 units wide: the tortoise's feet, and mirrors in the middle."""
    d.contact(0, 4, 520, 20)
    for x in (-350, 350):
        d.form(smooth([(x - 74, -96), (x + 74, -96), (x + 84, -20), (x + 60, 0, 0.3), (x - 60, 0, 0.3), (x - 84, -20)]), "#8ccf72", 8)
        for toe in (-42, 0, 42):
            d.form(oval(x + toe, -10, 15, 11), "#fff3d0", 2)
    d.form(smooth([(470, -96), (560, -70, 0.2), (480, -44)]), "#8ccf72", 5)
    # Mirrors, each painted with a heart or a star.
    for i, x in enumerate((-138, -46, 46, 138)):
        d.path(box(x - 42, -680, 84, 558, 8), down("#f7a8c6", "#fbd0c8", "#fde6c8") if i % 2 else down("#9fd9dd", "#c6ebdd", "#eff6d6"))
        d.form(smooth([(x, -620), (x + 27, -580), (x + 27, -470), (x, -430), (x - 27, -470), (x - 27, -580)]), "#fff9ea", 4, glint=0)
        d.flat(heart(x, -526, 38) if i % 2 else star(x, -526, 24, 12), "#f2bd62")
    for x in (-184, -92, 0, 92, 184):
        d.form(box(x - 8, -684, 16, 564, 5), "#f2bd62", 4)


def deck(d):
    """The platform's front edge, 1.25 units high. It hides the lower ends of the animals' poles."""
    d.form(smooth([(-490, -110, 0.4), (490, -110, 0.4), (450, -34), (300, -20), (-300, -20), (-450, -34)]), "#f2bd62", 9)
    for i in range(13):
        d.form(oval(-420 + i * 70, -64, 17), ("#ff7ba3", "#fff6d8", "#66cfc4")[i % 3], 3)
    d.form(box(-500, -126, 1000, 24, 11), "#fff0dc", 5)


def head(d):
    """The tortoise's head, which looks to the left from under the roof. The pivot is where its neck begins."""
    d.form(smooth([(60, -46), (-20, -66), (-70, -130), (-66, -220), (20, -220), (34, -130), (80, -90), (90, 10), (40, 20)]), "#8ccf72", 9)
    d.form(smooth([(-30, -340), (62, -304), (74, -232), (20, -180), (-80, -176), (-128, -222), (-112, -306)]), "#8ccf72", 10)
    for x in (-92, -30):
        d.flat(oval(x, -262, 13, 17), "ink")
        d.flat(oval(x - 4, -268, 5.4), "white")
    d.path(oval(-8, -226, 22, 14), glow("#ff7b8c", 0.8))
    d.line(line((-98, -220), (-62, -202), (-28, -222)), "ink", 6)
    d.form(smooth([(-104, -312), (-20, -348), (58, -306), (40, -300), (-20, -316), (-86, -296)]), "#ff7ba3", 4)
    d.form(oval(-24, -360, 17), "#fff3d0", 3)


def roof(d):
    """The tortoise's shell, which is the carousel's roof. The pivot is on its lower edge."""
    shell = smooth([(-545, 8, 0.2), (-500, -110), (-320, -228), (0, -282), (320, -228), (500, -110), (545, 8, 0.2)])
    d.form(shell, "#4fb795", 14)
    with d.inside(shell):
        for x, y, r in ((0, -168, 96), (-212, -122, 88), (212, -122, 88), (-392, -46, 70), (392, -46, 70), (-110, 0, 62), (110, 0, 62)):
            hexagon = polygon([(x + math.cos(math.radians(60 * k)) * r, y + math.sin(math.radians(60 * k)) * r * 0.72) for k in range(6)], 16)
            d.form(hexagon, "#7fd3a4", 7)
            d.form(flower(x, y, r * 0.4, 6, 0.3), "#ffe08a", 3)
            d.flat(oval(x, y, r * 0.13), "#ff7ba3")
    d.form(star(0, -312, 48, 25, 5, r=7), "butter", 5)


def edge(phase):
    """The scallops that hang from the roof. Each `phase` moves them on a little, so that they seem to go round."""
    def draw(d):
        d.room(-550, -6, 1100, 74)
        with d.inside(box(-545, -20, 1090, 90)):
            for i in range(-3, 16):
                x = -545 + i * 78 + phase * 39
                d.form(smooth([(x, -8, 0), (x + 78, -8, 0), (x + 74, 40), (x + 39, 62), (x + 4, 40)]), ("#ff7ba3", "#fff3d8")[i % 2], 5)
        d.form(box(-548, -10, 1096, 20, 9), "#f2bd62", 4)
        for i in range(14):
            d.flat(oval(-520 + i * 80, 0, 6), "#fffbe0" if (i + phase) % 2 else "#ff9a6a")
    return draw


def steed(kind, fur, saddle):
    """An animal to ride on, which looks to the left. The pivot is on its pole, 0.45 units below the saddle."""
    def draw(d):
        d.form(box(-7, -560, 14, 755, 6), "#fff0c4", 4, glint=0)
        for y in range(-540, 180, 50):
            d.flat(polygon([(-6, y), (6, y - 12), (6, y + 6), (-6, y + 18)]), "#e9a64a", 0.8)
        tail = {"Hare": lambda: d.form(oval(106, -6, 24), "white", 4),
                "Fox": lambda: d.form(smooth([(84, 0), (140, -10), (164, -70), (150, -110, 0.2), (120, -60), (84, -36)]), fur, 5),
                "Zebra": lambda: d.line(smooth([(92, -14), (124, 4), (128, 44)], closed=False), saddle, 14)}[kind]
        tail()
        for x, lean in ((-66, -34), (-40, -8), (58, 8), (82, 38)):
            d.form(smooth([(x - 15, 14), (x + 15, 14), (x + lean * 0.6 + 14, 62), (x + lean + 14, 84, 0.3), (x + lean - 16, 84, 0.3), (x + lean * 0.6 - 12, 58)]), fur, 4)
        body = smooth([(-96, -10), (-60, -42), (40, -38), (96, -28), (104, 10), (66, 40), (-50, 44), (-98, 24)])
        d.form(body, fur, 8)
        with d.inside(body):
            if kind == "Zebra":
                for x in (-66, -20, 60, 92):
                    d.line(line((x, -50), (x + 10, 0), (x, 50)), "#8d78d8", 13)
        d.form(smooth([(-44, -48), (0, -38), (52, -48, 0.4), (48, 8), (0, 16), (-42, 8)]), saddle, 5)
        d.form(heart(2, -8, 26), "#fff3d0", 2)
        d.form(smooth([(-106, 6), (-60, 10), (-66, -60), (-96, -112), (-140, -96), (-126, -40)]), fur, 7)
        d.form(smooth([(-100, -158), (-64, -128), (-78, -86), (-122, -70), (-168, -78), (-174, -106), (-140, -122)]), fur, 7)
        ears = {"Hare": ((-104, -150, -6, 96), (-84, -146, 16, 90)), "Fox": ((-112, -140, -8, 44), (-80, -136, 14, 44)), "Zebra": ((-104, -146, -8, 34), (-82, -140, 14, 34))}[kind]
        for x, y, turn, high in ears:
            with d.placed(x, y, turn):
                d.form(smooth([(-13, 8), (-13, -high * 0.6), (0, -high, 0.4), (13, -high * 0.6), (13, 8)]), fur, 3)
                d.flat(smooth([(-6, 0), (-6, -high * 0.55), (0, -high * 0.75), (6, -high * 0.55), (6, 0)]), "#ffb6c6")
        if kind == "Zebra":
            for i in range(4):
                d.form(oval(-72 + i * 4, -126 + i * 26, 14, 17), saddle, 3)
        d.flat(oval(-124, -108, 6.5, 9), "ink")
        d.flat(oval(-126, -112, 2.6), "white")
        d.flat(oval(-168, -96, 7, 6), "#7b4160")
        d.flat(oval(-126, -88, 10, 7), "#ff7b8c", 0.5)
        d.line(line((-160, -84), (-146, -79), (-136, -84)), "#7b4160", 4)
    return draw


PICTURES = {"Carousel": platform, "CarouselDeck": deck, "Tortoise": head, "CarouselRoof": roof, "CarouselEdge1": edge(0), "CarouselEdge2": edge(1), "CarouselEdge3": edge(2), "CarouselEdge4": edge(3),
            "SteedHare": steed("Hare", "#f5e3d2", "#ff7ba3"), "SteedFox": steed("Fox", "#f59a56", "#4fb7c8"), "SteedZebra": steed("Zebra", "#fffaf2", "#ffb648")}
