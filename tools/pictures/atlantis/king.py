"""The king: a head of stone as high as the view, half in the sand. His crown is a palace with four holes in it."""
from atlantis.sea import tower
from colours import light, mix, shade
from drawing import down, glow
from shapes import box, heart, line, oval, polygon, smooth, star

SKIN = mix("mint", "sky", 0.35)
FOAM = light(mix("sky", "white", 0.55), 0.1)
HAIR = mix("teal", "ocean", 0.4)
SHAPES = {"Ractangle": "coral", "Triangle": "leaf", "Circle": "lilac", "Star": "butter"}
NICHES = {"Ractangle": -237, "Triangle": -79, "Circle": 79, "Star": 237}


def shape(kind, x, y, size):
    """A shape for one of the holes in the crown. `size` is half its height; x and y are its middle."""
    if kind == "Ractangle":
        return box(x - size * 0.94, y - size * 0.94, size * 1.88, size * 1.88, size * 0.26)
    if kind == "Triangle":
        return polygon([(x, y - size * 1.06), (x + size * 1.1, y + size * 0.94), (x - size * 1.1, y + size * 0.94)], size * 0.24)
    if kind == "Circle":
        return oval(x, y, size)
    return star(x, y + size * 0.08, size * 1.14, size * 0.62, 5, r=size * 0.2)


def curl(d, x, y, size, colour, flip=False):
    """A round lock of hair."""
    with d.placed(x, y, scale=size, flip=flip):
        d.form(oval(0, -30, 60, 56), colour, 9)
        d.line(smooth([(-44, -14), (-14, 8), (28, -6), (32, -40), (4, -58), (-20, -40), (-6, -22), (10, -30)], closed=False), light(colour, 0.4), 8, 0.8)


def crown(d):
    gold = "marigold"
    for x, wide, high, roof in ((-262, 92, 78, "coral"), (262, 92, 78, "coral"), (-138, 108, 112, "rose"), (138, 108, 112, "rose"), (0, 136, 104, "coral")):
        tower(d, x, -672, wide, high, light("mint", 0.3) if x else "cream", roof)
    d.form(smooth([(-346, -692, 0.2), (-180, -668), (0, -660), (180, -668), (346, -692, 0.2), (330, -512, 0.2), (170, -494), (0, -488), (-170, -494), (-330, -512, 0.2)]), gold, 14)
    d.line(smooth([(-336, -676), (-180, -652), (0, -645), (180, -652), (336, -676)], closed=False), light("butter", 0.4), 11)
    d.line(smooth([(-324, -526), (-170, -508), (0, -502), (170, -508), (324, -526)], closed=False), shade(gold, 0.12), 9)
    for kind, x in NICHES.items():
        y = -578 - abs(x) * 0.045
        d.flat(shape(kind, x, y, 62), shade(gold, 0.18))
        d.flat(shape(kind, x, y + 3, 55), mix("navy", SHAPES[kind], 0.5))


def eyes(d, look):
    for s in (-1, 1):
        x, y = s * 132, -356
        if look in ("asleep", "blink", "glad"):
            d.form(oval(x, y + 4, 66, 50), light(SKIN, 0.15), 6)
            bow = -30 if look == "glad" else 24
            d.line(line((x - 48, y + 6), (x, y + 6 + bow), (x + 48, y + 6)), "navy", 12)
            for k in (-1, 0, 1):
                if look == "asleep":
                    d.line(line((x + k * 30, y + 28 - abs(k) * 8), (x + k * 38, y + 44 - abs(k) * 10)), "navy", 7)
        else:
            d.form(oval(x, y, 66, 62), "white", 6, glint=0)
            d.flat(oval(x - s * 6, y + 2, 36, 42), "ocean")
            d.flat(oval(x - s * 6, y + 4, 22, 28), "ink")
            d.flat(oval(x - s * 6 - 12, y - 14, 11), "white")
        lift = 22 if look in ("awake", "glad") else 0
        with d.placed(x + s * 10, y - 74 - lift, s * 6):
            d.form(smooth([(-74, 10), (-50, -14), (0, -26), (52, -16), (78, 8), (40, 14), (0, 6), (-44, 14)]), FOAM, 6)


def king(look):
    """The king. The pivot is on the ground below his chin. His mouth is open while he is awake."""
    wake = look != "asleep" and look != "snore"

    def draw(d):
        d.contact(0, 4, 460, 26)
        for s in (-1, 1):
            for x, y, size in ((368, -470, 1.2), (392, -340, 1.35), (400, -200, 1.5), (412, -60, 1.5)):
                curl(d, s * x, y, size, HAIR, flip=s < 0)
            d.form(smooth([(s * 318, -400), (s * 420, -440, 0.3), (s * 408, -372, 0.5), (s * 446, -330, 0.3), (s * 396, -300, 0.5), (s * 400, -250, 0.3), (s * 316, -270)]), "coral", 9)
        face = smooth([(-330, -540), (-346, -380), (-330, -200), (-250, -40), (250, -40), (330, -200), (346, -380), (330, -540), (0, -590)])
        d.form(face, SKIN, 18)
        for s in (-1, 1):
            d.flat(oval(s * 232, -262, 54, 36), mix("rose", SKIN, 0.3))
        eyes(d, "asleep" if look in ("asleep", "snore") else look)
        # beard of foam, with his mouth in it
        beard = [(0, -196), (110, -222), (226, -202), (318, -240), (350, -150), (400, -60), (360, 10), (250, 4), (130, 14), (0, 6), (-130, 14), (-250, 4), (-360, 10), (-400, -60), (-350, -150), (-318, -240),
                 (-226, -202), (-110, -222)]
        d.form(smooth(beard), FOAM, 16)
        for s in (-1, 1):
            for x, high in ((206, 150), (258, 170), (312, 160)):
                d.line(smooth([(s * x, -10 - high), (s * (x + 22), -10 - high * 0.66), (s * (x - 4), -10 - high * 0.33), (s * (x + 16), -12)], closed=False), shade(FOAM, 0.1), 9)
        if wake:
            mouth = smooth([(-176, -150, 0.4), (0, -164), (176, -150, 0.4), (168, -50), (90, -6), (-90, -6), (-168, -50)])
            d.form(mouth, light("coral", 0.2), 3)
            with d.inside(mouth):
                d.flat(smooth([(-160, -142, 0.4), (0, -154), (160, -142, 0.4), (150, -50), (80, -16), (-80, -16), (-150, -50)]), "#6b2c5c")
                d.form(oval(0, 6, 150, 58), "rose", 7)
        elif look == "snore":
            d.form(oval(0, -106, 40, 34), light("coral", 0.2), 3)
            d.flat(oval(0, -104, 27, 22), "#6b2c5c")
        else:
            d.line(line((-50, -112), (0, -92), (50, -112)), shade("coral", 0.35), 13)
        for s in (-1, 1):
            d.form(smooth([(0, -196), (s * 70, -222), (s * 160, -196), (s * 236, -214), (s * 250, -168), (s * 200, -136), (s * 104, -146), (0, -164)]), light(FOAM, 0.6), 9)
        d.form(smooth([(-58, -230), (-40, -330), (0, -362), (40, -330), (58, -230), (0, -190)]), light(SKIN, 0.12), 10)
        crown(d)
    return draw


def glowing(kind):
    """A glow that shows the shape of a hole in the king's crown."""
    def draw(d):
        d.path(oval(0, 0, 104), glow("cream", 0.85))
        d.path(shape(kind, 0, 0, 60), None, "white", 12)
    return draw


def statue(kind):
    """A small stone figure for a hole in the king's crown."""
    def draw(d):
        colour = SHAPES[kind]
        d.form(shape(kind, 0, -52, 52), colour, 7)
        low = 8 if kind in ("Triangle", "Star") else 0
        for s in (-1, 1):
            d.flat(oval(s * 16, -56 + low, 6.5, 8.5), "ink")
            d.flat(oval(s * 16 - 2.5, -59 + low, 2.6), "white")
            d.flat(oval(s * 27, -42 + low, 7, 5), "coral" if colour != "coral" else "cherry", 0.55)
        d.line(line((-8, -43 + low), (0, -36 + low), (8, -43 + low)), "ink", 4)
        d.room(-58, -108, 116, 108)
    return draw


PICTURES = {"KingAsleep": king("asleep"), "KingSnore": king("snore"), "KingAwake": king("awake"), "KingBlink": king("blink"), "KingGlad": king("glad"),
            **{f"Glow{k}": glowing(k) for k in SHAPES}, **{f"Statue{k}": statue(k) for k in SHAPES}}
MIDDLE = ()
