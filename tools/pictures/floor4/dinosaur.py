"""The big dinosaur in front of the playground. It sleeps with its chin on the floor; its open mouth is the doorway. All parts
share one pivot: the floor in the middle of its mouth."""
from colours import light, shade
from drawing import down, glow
from shapes import box, line, oval, polygon, smooth

SKIN, SPIKE = "lilac", "coral"
BACK = shade(SKIN, 0.1)      # darker than the skin, so that the head stands out
LIFT = 292      # how far the upper jaw rises, in pixels
FRAMES = 8


def spike(d, x, y, turn, size=1.0):
    with d.placed(x, y, turn, size):
        d.form(polygon([(-34, 12, 8), (0, -58, 12), (34, 12, 8)]), SPIKE, 5)


def body(d):
    """The dinosaur's back, on the left of the head."""
    d.contact(-190, 0, 330, 12)
    for x, y, turn, size in ((-404, -250, -52, 0.8), (-330, -352, -36, 0.95), (-236, -420, -20, 1.1), (-128, -452, -6, 1.2), (-10, -452, 6, 1.15)):
        spike(d, x, y, turn, size)
    d.form(smooth([(-440, -4, 0.4), (-446, -140), (-380, -290), (-250, -404), (-90, -446), (80, -430), (200, -330), (240, -150), (230, -4, 0.4)]), BACK, 14)
    for x, y, r in ((-330, -220, 30), (-262, -300, 22), (-170, -350, 34), (-250, -170, 20), (-60, -392, 24)):
        d.flat(oval(x, y, r, r * 0.86), shade(BACK, 0.12))
    d.form(smooth([(-400, 0, 0.3), (-392, -66), (-340, -96), (-282, -66), (-274, 0, 0.3)]), light(BACK, 0.08), 7)
    for x in (-376, -340, -304):
        d.form(smooth([(x - 15, 2, 0.3), (x - 12, -18), (x, -24), (x + 12, -18), (x + 15, 2, 0.3)]), "cream", 2)


def tail(swing):
    """The tail. The pivot is where it leaves the body."""
    def draw(d):
        d.room(-150, -190, 180, 200)
        with d.placed(0, 0, swing):
            for x, y, turn, size in ((-58, -52, -62, 0.5), (-92, -96, -50, 0.42)):
                spike(d, x, y, turn, size)
            d.form(smooth([(30, 0, 0.4), (-20, -2), (-74, -20), (-112, -76), (-118, -150, 0.3), (-84, -104), (-40, -74), (30, -96, 0.4)]), BACK, 8)
    return draw


def eyes(d, lift, shut):
    """Draws the eyes. `shut` goes from 0, wide awake, to 1, asleep."""
    for s in (-1, 1):
        x, y = s * 112, -298 - lift
        d.form(oval(x, y, 66, 62), light(SKIN, 0.16), 7)
        if shut < 0.95:
            ball = oval(x, y + 2, 43, 43 * (1 - shut * 0.8))
            d.flat(ball, "white")
            with d.inside(ball):
                d.flat(oval(x - s * 7, y + 6, 25, 29), "ink")
                d.flat(oval(x - s * 7 - 8, y - 6, 9), "white")
                d.flat(oval(x - s * 7 + 8, y + 18, 5), "white", 0.6)
        else:
            d.line(line((x - 36, y + 8), (x, y + 30), (x + 36, y + 8)), "ink", 8)
            for k in (-1, 0, 1):
                d.line(line((x + k * 22, y + 24 - abs(k) * 6), (x + k * 28, y + 38 - abs(k) * 6)), "ink", 5)


def head(open_, shut):
    """The head. `open_` opens the mouth, from 0 to 1."""
    def draw(d):
        lift = LIFT * open_ - 32 * (1 - open_)
        d.room(-262, -640, 524, 650)
        if open_ > 0.02:
            mouth = smooth([(-196, -26, 0.4), (-204, -60 - lift * 0.5), (-176, -78 - lift), (0, -96 - lift), (176, -78 - lift), (204, -60 - lift * 0.5), (196, -26, 0.4)])
            d.path(mouth, down(shade("raspberry", 0.35), shade("raspberry", 0.15)))
            with d.inside(mouth):
                # The lit entrance deep in the mouth.
                high = max(20, lift * 0.8)
                door = box(-104, -40 - high, 208, high + 20, (104, 104, 0, 0))
                d.path(oval(0, -40 - high / 2, 170, high * 0.8), glow("#fff3b8", 0.8))
                d.path(door, down("#8fd3f5", "#d9f3f5"))
                with d.inside(door):
                    d.flat(oval(0, -10, 150, 66), "leaf")
                    d.line(line((-46, -24 - high * 0.62), (-46.1, -50)), "ocean", 10)
                    d.line(smooth([(-46, -24 - high * 0.62), (-6, -30 - high * 0.44), (14, -74), (58, -60)], closed=False), "coral", 20)
                d.path(door, None, "butter", 9)
                d.form(smooth([(-150, 10), (-120, -42), (0, -58), (120, -42), (150, 10)]), "rose", 6)
                d.line(line((0, -54), (0.1, -20)), shade("rose", 0.16), 5)
        # The lower jaw, which lies on the floor.
        d.form(smooth([(-232, 0, 0.4), (-238, -34), (-200, -52, 0.6), (0, -34), (200, -52, 0.6), (238, -34), (232, 0, 0.4)]), light(SKIN, 0.24), 8)
        if open_ > 0.1:
            for x in (-160, -84, 84, 160):
                d.form(polygon([(x - 17, -38, 3), (x + 17, -38, 3), (x, -70, 7)]), "white", 2)
        # The upper jaw.
        for x in (-150, -70, 70, 150):
            if open_ > 0.1:
                d.form(polygon([(x - 20, -84 - lift, 3), (x + 20, -84 - lift, 3), (x, -84 - lift + 40, 8)]), "white", 2)
        for x, y, turn, size in ((-36, -270, -8, 0.8), (36, -270, 8, 0.8)):
            spike(d, x, y - lift, turn, size)
        eyes(d, lift, shut)
        d.form(smooth([(-222, -54 - lift), (-244, -120 - lift), (-214, -194 - lift), (-120, -250 - lift), (0, -262 - lift), (120, -250 - lift), (214, -194 - lift),
                       (244, -120 - lift), (222, -54 - lift), (110, -74 - lift), (0, -80 - lift), (-110, -74 - lift)]), light(SKIN, 0.16), 12)
        for s in (-1, 1):
            d.flat(oval(s * 44, -176 - lift, 13, 17), shade(SKIN, 0.4))
            d.flat(oval(s * 176, -112 - lift, 34, 22), "rose", 0.5)
        for x, y, r in ((-150, -186, 14), (-122, -208, 9), (146, -190, 12)):
            d.flat(oval(x, y - lift, r), shade(SKIN, 0.12))
    return draw


def bubble(d):
    """The bubble at the nose of the sleeping dinosaur. The pivot is the nostril."""
    d.room(-70, -150, 150, 160)
    ball = oval(10, -62, 58)
    d.flat(polygon([(-8, -8, 4), (14, -14, 3), (2, 2, 3)]), "#bfe8f8", 0.8)
    d.path(ball, glow("#e6f8ff", 0.5))
    d.path(ball, "#c9ecfb", "white", 5, 0.62)
    d.gleam(smooth([(-28, -74), (-18, -98), (4, -108), (-8, -92), (-18, -70)]), 0.9)


def burst(size):
    def draw(d):
        import math
        d.room(-70, -150, 150, 160)
        for i in range(9):
            a = math.radians(i * 40 + 10)
            x, y = 10 + math.cos(a) * 58 * size, -62 + math.sin(a) * 58 * size
            d.flat(oval(x, y, 11 - size * 5), "#c9ecfb", 0.95)
    return draw


def gone(d):
    d.room(-70, -150, 150, 160)


PICTURES = {"DinosaurBody": body, "Bubble1": bubble, "Bubble2": burst(0.8), "Bubble3": burst(1.1), "Bubble4": gone}
PICTURES |= {f"Mouth{i + 1}": head(i / (FRAMES - 1), max(0, 1 - i / 4)) for i in range(FRAMES)}
PICTURES |= {"Awake": head(1, 0), "Blink1": head(1, 0.6), "Blink2": head(1, 1)}
PICTURES |= {f"Tail{i + 1}": tail(swing) for i, swing in enumerate((0, 9, 16))}
