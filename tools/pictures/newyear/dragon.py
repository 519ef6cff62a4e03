"""The paper dragon of the parade, on poles with wheels, and the lion costume in which somebody hides."""
import math

from colours import light, shade
from drawing import glow
from shapes import box, line, oval, smooth, star
from world.hiding import eyes

BODY, BELLY, FIN = "cherry", "butter", "marigold"


def flame(d, x, y, length, width, turn, colour):
    """Draws a lock of the dragon's mane."""
    with d.placed(x, y, turn=turn):
        d.form(smooth([(0, width * 0.5), (-length * 0.5, width * 0.62), (-length, width * 0.1, 0.3), (-length * 0.62, -width * 0.12), (-length * 0.5, -width * 0.5), (0, -width * 0.5)]), colour, 5)


def head(wide):
    """The dragon's head, which looks to the right. The pivot is where the neck ends. `wide` opens the mouth, from 0 to 1."""
    def draw(d):
        for x, y, length, width, turn, colour in (
                (-70, 60, 150, 70, -34, "teal"), (-80, -90, 170, 74, 36, "teal"), (-100, 20, 170, 78, -10, FIN), (-100, -40, 180, 80, 14, FIN),
                (-50, 96, 130, 62, -58, FIN), (-40, -130, 150, 66, 62, FIN)):
            flame(d, x, y, length, width, turn, colour)
        for shift, colour in ((46, shade("butter", 0.12)), (0, "butter")):
            d.line(smooth([(-50 + shift, -130), (-78 + shift, -190), (-70 + shift, -240), (-96 + shift, -276)], closed=False), colour, 24)
            d.line(smooth([(-74 + shift, -206), (-40 + shift, -232), (-30 + shift, -262)], closed=False), colour, 19)
        # The mouth: its inside, the lower jaw, the tongue.
        turn = 3 + wide * 20
        d.flat(smooth([(-30, 10), (120, -12), (210, -20), (190 - wide * 34, 30 + wide * 66), (90, 50 + wide * 54), (-20, 60)]), "#7a2450")
        with d.placed(-20, 34, turn=turn):
            d.form(smooth([(10, 14), (90, -2), (170, -10), (196, -4), (190, 20), (120, 30), (20, 36)]), "rose", 4)
            d.form(smooth([(-50, -10), (20, 16), (120, 12), (206, -14), (236, -8), (226, 26), (150, 52), (40, 66), (-50, 50)]), BODY, 8)
            d.line(smooth([(24, 52), (120, 44), (200, 22)], closed=False), BELLY, 9)
            for x in (60, 110, 158):
                d.form(smooth([(x - 12, 10 - x * 0.05, 0), (x, -12 - x * 0.05, 0.5), (x + 12, 10 - x * 0.06, 0)]), "white", 2, glint=0)
            for i, x in enumerate((10, 44, 78)):
                d.form(smooth([(x - 18, 56), (x + 16, 54), (x - 8, 108 - i * 10, 0.3)]), "teal", 4)
        skull = smooth([(-150, 24), (-146, -84), (-78, -156), (20, -164), (88, -122), (140, -92), (196, -108), (246, -80), (244, -28), (204, -2), (120, 10), (30, 26), (-30, 70), (-110, 78)])
        d.form(skull, BODY, 14)
        for x in (132, 176, 214):
            d.form(smooth([(x - 13, 4 - (x - 130) * 0.12, 0), (x + 13, 0 - (x - 130) * 0.14, 0), (x, 30 - (x - 130) * 0.14, 0.5)]), "white", 2, glint=0)
        d.line(smooth([(30, 26), (120, 9), (204, -3), (240, -26)], closed=False), BELLY, 12)
        # Nose, whiskers, cheek, eye.
        d.form(oval(216, -92, 30, 24), light(BODY, 0.14), 5)
        d.flat(oval(226, -92, 9, 7), "#7a2450")
        d.line(smooth([(196, -62), (262, -90), (300, -60), (326, -96)], closed=False), FIN, 10)
        d.line(smooth([(180, -50), (250, -36), (280, 8), (316, 6)], closed=False), FIN, 10)
        d.path(oval(-40, 8, 56, 40), glow("blush", 0.95))
        d.form(smooth([(-40, -96), (-10, -160), (60, -168), (104, -118), (78, -92), (20, -110)]), "teal", 5)
        d.form(oval(34, -82, 50, 48), "white", 5, glint=0)
        d.flat(oval(46, -80, 29, 32), "ink")
        d.flat(oval(36, -94, 11), "white")
        d.flat(oval(56, -66, 5), "white")
        d.stamp(oval(0, 0, 8), BELLY, [(-96, -70), (-112, -34), (-92, -8), (-74, -106)])
        d.room(-270, -300, 610, 480)
    return draw


def scales(d, outline, left, right, low, high):
    with d.inside(outline):
        row, y = 0, low
        while y > high:
            for x in range(int(left) - 20, int(right) + 20, 44):
                cx = x + (22 if row % 2 else 0)
                d.line(smooth([(cx - 20, y - 12), (cx, y + 6), (cx + 20, y - 12)], closed=False), light(BODY, 0.3), 5, 0.75)
            row, y = row + 1, y - 34


def segment(d):
    """A piece of the dragon's body, which the next piece overlaps. The pivot is its middle. A friend can ride on it."""
    for x in (-74, -8, 58):
        d.form(smooth([(x - 34, -70), (x - 20, -128, 0.3), (x + 8, -112), (x + 36, -70)]), FIN, 5)
    outline = smooth([(-130, -10), (-112, -72), (-40, -94), (50, -94), (116, -70), (130, -8), (112, 66), (40, 88), (-50, 88), (-114, 64)])
    d.form(outline, BODY, 14)
    scales(d, outline, -130, 130, 36, -90)
    with d.inside(outline):
        d.path(smooth([(-140, 62), (-60, 44), (60, 44), (140, 62), (140, 100, 0), (-140, 100, 0)]), BELLY)
        for x in range(-110, 130, 36):
            d.line(line((x, 48), (x + 3, 92)), shade(BELLY, 0.16), 4)
    d.point("seat", 0, -80)


def tail(d):
    for x, y, length, width, turn, colour in ((-150, -60, 120, 60, 34, FIN), (-160, -30, 130, 60, -6, "teal"), (-140, -10, 110, 56, -44, FIN)):
        flame(d, x, y, length, width, turn, colour)
    outline = smooth([(130, -70), (40, -72), (-50, -74), (-140, -66), (-176, -40), (-140, -14), (-40, 20), (40, 66), (130, 76)])
    d.form(outline, BODY, 12)
    scales(d, outline, -160, 130, 30, -80)


def poles(d):
    """The bars on a long board that carry the dragon. The body moves up and down on them."""
    d.contact(-30, 0, 560, 10)
    for x in (-520, -360, -200, -40, 120, 280, 440):
        d.form(box(x - 8, -410, 16, 380, 6), "oak", 4)
        d.form(box(x - 13, -64, 26, 30, 6), "butter", 3)
    d.form(box(-590, -46, 1110, 24, 10), "teal", 5)
    d.line(line((-570, -39), (500, -38.9)), "butter", 4)


def wheel(d):
    """A wheel. The pivot is its axle. Its petals show that it turns."""
    d.form(oval(0, 0, 34), "plum", 5)
    for i in range(5):
        d.flat(oval(19 * math.cos(i * math.tau / 5), 19 * math.sin(i * math.tau / 5), 9), "butter" if i else "rose")
    d.form(oval(0, 0, 9), "marigold", 2)


def lion(look):
    """A lion costume. Somebody who hides looks out of its mouth. `look` tells where; "shut": the eyes are shut, "none": nobody
    is there."""
    def draw(d):
        d.contact(0, 0, 140, 9)
        # The cloth over the lion's back, which reaches the ground.
        back = smooth([(20, -160), (110, -176), (176, -130), (196, -40), (190, 2, 0.2), (150, -8), (110, 4), (70, -8), (20, 4, 0.2)])
        d.form(back, "tangerine", 10)
        with d.inside(back):
            for x in (60, 112, 164):
                d.line(smooth([(x - 30, -170), (x, -90), (x - 4, 10)], closed=False), "butter", 12)
        d.form(smooth([(180, -126), (206, -176), (232, -170), (222, -130), (196, -104)]), "white", 5, glint=0)
        # Mane, head, mouth.
        mane = [(-60 + 116 * dx, -110 + 112 * dy) for dx, dy in ((0, -1), (0.5, -0.87), (0.87, -0.5), (1, 0), (0.87, 0.5), (0.5, 0.87), (-0.5, 0.87), (-0.87, 0.5), (-1, 0), (-0.87, -0.5), (-0.5, -0.87))]
        for x, y in mane:
            d.form(oval(x, y, 36), "white", 7, glint=0)
        face = smooth([(-164, -120), (-140, -196), (-60, -218), (20, -196), (44, -120), (34, -34), (-20, -4), (-100, -4), (-154, -34)])
        d.form(face, "cherry", 10)
        for s in (-1, 1):
            d.form(oval(-60 + s * 82, -212, 27, 24), "cherry", 5)
            d.form(oval(-60 + s * 82, -210, 14, 12), "rose", 2)
            d.form(oval(-60 + s * 44, -150, 31, 30), "butter", 4)
            d.flat(oval(-60 + s * 44, -148, 21), "white")
            d.flat(oval(-60 + s * 40, -146, 13), "ink")
            d.flat(oval(-64 + s * 40, -152, 4.5), "white")
            d.line(smooth([(-60 + s * 78, -184), (-60 + s * 46, -196), (-60 + s * 14, -182)], closed=False), "white", 12)
        d.form(star(-60, -204, 22, 11, r=4), "butter", 3)
        d.form(oval(-60, -112, 20, 15), "marigold", 4)
        mouth = smooth([(-138, -86, 0.4), (-60, -98), (18, -86, 0.4), (6, -34), (-60, -16), (-126, -34)])
        d.form(mouth, "butter", 3)
        d.flat(smooth([(-126, -80, 0.4), (-60, -90), (6, -80, 0.4), (-6, -38), (-60, -24), (-114, -38)]), "#5b2348")
        if look != "none":
            eyes(d, -60, -58, look if look != "shut" else None, 0.9)
        else:
            d.form(smooth([(-96, -40), (-60, -52), (-24, -40), (-60, -26)]), "rose", 2)
        for x in range(-110, 20, 26):
            d.form(smooth([(x - 10, -86, 0), (x + 10, -86, 0), (x, -68, 0.5)]), "white", 1, glint=0)
        d.room(-214, -262, 450, 270)
    return draw


def lit(width, height):
    """The light of the candle that burns in a lantern at night."""
    def draw(d):
        d.path(oval(0, 0, width, height), glow("#ff9a48", 0.4))
    return draw


PICTURES = {
    "DragonHead1Light": lit(260, 200), "DragonSegmentLight": lit(140, 110), "DragonTailLight": lit(170, 90),
    "DragonHead1": head(0), "DragonHead2": head(0.5), "DragonHead3": head(1), "DragonSegment": segment, "DragonTail": tail, "DragonPoles": poles, "DragonWheel": wheel,
    "LionPeep": lion(0), "LionPeepLeft": lion(-1), "LionPeepRight": lion(1), "LionBlink": lion("shut"), "LionEmpty": lion("none"),
}
