"""The animals that work in the spa: a swan with a shower, an octopus that massages, a snail with a sauna, and a butterfly with a
mirror."""
import math

from colours import light, shade
from drawing import down, glow, slant
from home.parts import gleams, top
from playable.doors import drawer_front, drawer_inside, frames
from shapes import box, flower, line, oval, smooth
from spa.building import awake, calm

PURPLE, SHELL = "#8f7fe0", "#ffb25e"


# --- The swan, 4.8 units wide and 5.9 high. Water comes from its beak, at the point "spout".

def swan(d):
    d.contact(20, 0, 220, 11)
    d.form(oval(-100, -8, 122, 20), "#6cc08e", 4)
    d.form(oval(-100, -13, 104, 14), "#a9e3bd", 2)
    d.stamp(oval(0, 0, 7, 3), "#4e9c86", [(-150, -12), (-118, -16), (-82, -16), (-50, -12), (-100, -8)])
    d.form(smooth([(160, -150), (238, -236), (244, -160), (214, -80)]), "white", 7, glint=0)
    neck = smooth([(84, -120), (108, -270), (128, -420), (84, -532), (-10, -560), (-78, -508)], closed=False)
    d.line(neck, shade("white", 0.1), 84)
    with d.placed(-5, -4):
        d.line(neck, "white", 72)
    d.form(smooth([(-26, -110), (30, -190), (130, -210), (214, -158), (226, -70), (150, -8), (40, -6), (-16, -40)]), "white", 10, glint=0)
    for i, (x, y) in enumerate(((96, -158), (84, -116), (78, -76))):
        d.form(smooth([(x - 32, y + 18), (x + 16, y - 18), (x + 112 - i * 12, y - 6), (x + 132 - i * 14, y + 26), (x + 44, y + 38)]), ("#fffdf8", "#f6f3fa", "#ece8f5")[i], 5, glint=0)
    # The swan's head, which looks down.
    d.form(smooth([(-16, -552), (-72, -574), (-128, -540), (-132, -488), (-92, -462), (-38, -480)]), "white", 6, glint=0)
    d.form(smooth([(-124, -516, 0.4), (-80, -474, 0.4), (-106, -430), (-134, -416, 0.4), (-152, -440), (-146, -484)]), "tangerine", 5)
    d.flat(smooth([(-126, -520), (-80, -476), (-98, -472), (-128, -500)]), "ink")
    d.line(line((-86, -522), (-72, -512), (-58, -524)), "ink", 6)
    d.flat(oval(-54, -498, 13, 9), "rose", 0.55)
    d.form(smooth([(-90, -566, 0.3), (-92, -604, 0.3), (-66, -586), (-46, -614, 0.3), (-28, -586), (-4, -596, 0.3), (-12, -558, 0.3), (-48, -574)]), "butter", 4)
    d.point("spout", -134, -420)


def rainbow(d):
    """A rainbow in the swan's shower."""
    for i, colour in enumerate(("coral", "tangerine", "butter", "leaf", "sky", "lilac")):
        r = 150 - i * 15
        d.line(smooth([(-r, 0), (-r * 0.72, -r * 0.72), (0, -r), (r * 0.72, -r * 0.72), (r, 0)], closed=False), colour, 16, 0.72)
    for s in (-1, 1):
        for dx, y, r in ((-30, -2, 24), (0, -14, 32), (30, -2, 25)):
            d.flat(oval(s * 112 + dx, y, r, r * 0.8), "white", 0.95)


# --- The octopus behind its bench, 6.4 units wide and 5.8 high

def octopus(d):
    for s in (-1, 1):
        arm(d, [(s * 110, -200), (s * 214, -180), (s * 268, -110), (s * 236, -30), (s * 286, -4)], 46)
        arm(d, [(s * 130, -270), (s * 250, -286), (s * 300, -370), (s * 262, -440)], 42)
    d.form(smooth([(-138, -180), (-176, -300), (-172, -440), (-100, -546), (0, -574), (100, -546), (172, -440), (176, -300), (138, -180)]), PURPLE, 12)
    for x, y, r in ((-96, -500, 15), (-60, -530, 9), (104, -478, 12), (-128, -450, 8)):
        d.flat(oval(x, y, r), light(PURPLE, 0.3), 0.8)
    for s in (-1, 1):
        d.form(oval(s * 62, -384, 38, 42), "white", 3, glint=0)
        d.flat(oval(s * 58, -372, 21, 25), "ink")
        d.flat(oval(s * 58 - 7, -382, 7.5), "white")
        d.flat(oval(s * 122, -330, 25, 17), "rose", 0.6)
    d.line(line((-34, -318), (0, -300), (34, -318)), "ink", 7)
    d.form(smooth([(-134, -478), (0, -520), (134, -478), (142, -448), (0, -488), (-142, -448)]), "white", 4, glint=0)
    d.form(flower(0, -504, 26, 5, 0.3), "#f79fc0", 3)
    d.form(oval(0, -504, 9), "butter", 2)


def arm(d, points, width, colour=PURPLE):
    """Draws an arm of the octopus, thick below the shoulder, and thin and round at its end."""
    left, right = [], []
    for k in range(13):
        t = k / 12
        x, y = along(points, t)
        ahead, behind = along(points, min(1, t + 0.02)), along(points, max(0, t - 0.02))
        dx, dy = ahead[0] - behind[0], ahead[1] - behind[1]
        r = width / 2 * min(1, 0.2 + t * 5) * (1 - 0.4 * t) / (math.hypot(dx, dy) or 1)
        left.append((x - dy * r, y + dx * r))
        right.append((x + dy * r, y - dx * r))
    end, before = along(points, 1), along(points, 0.97)
    reach = width * 0.3 / (math.hypot(end[0] - before[0], end[1] - before[1]) or 1)
    tip = (end[0] + (end[0] - before[0]) * reach, end[1] + (end[1] - before[1]) * reach)
    d.form(smooth([points[0]] + left[1:] + [tip] + right[:0:-1]), colour, 5)


def along(points, t):
    """Returns a point on the smooth curve through `points`. `t` goes from 0, its beginning, to 1."""
    count = len(points) - 1
    i = min(int(t * count), count - 1)
    t = t * count - i
    a, b, c, e = (points[max(0, min(count, i + k))] for k in (-1, 0, 1, 2))
    return tuple(0.5 * (2 * b[k] + (c[k] - a[k]) * t + (2 * a[k] - 5 * b[k] + 4 * c[k] - e[k]) * t * t + (3 * b[k] - a[k] - 3 * c[k] + e[k]) * t ** 3) for k in (0, 1))


def bench(d):
    """A bamboo bench in front of the octopus, 5.2 units wide, with a pillow at its left end."""
    d.contact(0, 0, 262, 11)
    for x in (-206, 206):
        d.form(box(x - 17, -112, 34, 112, 12), "#e2c078", 5)
        for y in (-78, -40):
            d.line(line((x - 15, y), (x + 15, y)), "#b8924e", 4)
    d.form(box(-262, -136, 524, 34, 15), "#edd08c", 5)
    for x in range(-220, 240, 74):
        d.line(line((x, -133), (x, -106)), "#b8924e", 4)
    d.form(smooth([(-250, -132, 0.2), (-252, -160), (-200, -168), (0, -164), (200, -168), (252, -160), (250, -132, 0.2)]), "white", 5, glint=0)
    d.form(smooth([(-256, -150), (-246, -188), (-196, -196), (-146, -186), (-138, -154), (-196, -144)]), "#8fe0d2", 5)
    d.point("crown", -252, -154)


def massage(step):
    """The two arms with which the octopus massages the friend on the bench. At `step` 0 they are folded."""
    def draw(d):
        d.room(-250, -460, 500, 330)
        for s, lift in zip((-1, 1), ((0, 0), (96, 0), (48, 48), (0, 96))[step]):
            hand = (s * 96, -250 - lift) if step else (s * 40, -258)
            elbow = [(s * 206, -300 - lift * 0.4), (s * 170, -352 - lift * 0.6)] if step else [(s * 132, -236), (s * 84, -242)]
            arm(d, [(s * (150 if step else 178), -232), *elbow, hand], 56, "#a596f2")
            d.flat(oval(hand[0], hand[1] + 2, 13, 10), "#cfc6fb")
            if step and not lift:
                for turn in (-64, 0, 64):
                    with d.placed(*hand, turn=180 + turn):
                        d.line(line((0, -34), (0.1, -50)), "white", 7, 0.95)
    return draw


# --- The snail, 6.4 units wide and 5.9 high. Friends sit in its house

def snail(d):
    """The snail's house with its bench. The head is a separate picture."""
    d.contact(10, 0, 300, 12)
    d.form(smooth([(-262, -74), (-170, -92), (180, -96), (262, -54), (308, -4, 0.2), (-250, 0, 0.3)]), "#ffd9a3", 8)
    d.form(oval(40, -292, 250, 262), SHELL, 14)
    for r, wide in ((206, 22), (166, 0)):
        if wide:
            d.path(oval(40, -296, r + 12, r + 22), None, light(SHELL, 0.35), wide, 0.8)
    for turn in range(-150, -20, 26):
        a = math.radians(turn)
        d.flat(oval(40 + math.cos(a) * 222, -296 + math.sin(a) * 234, 14), "#ff8f6b", 0.8)
    room = smooth([(-128, -70, 0.2), (-146, -250), (-100, -398), (40, -452), (180, -398), (226, -250), (208, -70, 0.2)])
    d.path(room, None, "#e38743", 26)
    d.path(room, down("#c2733f", "#eaa868"))
    with d.inside(room):
        for y in range(-440, -60, 42):
            d.line(line((-160, y), (240, y)), "#8d5433", 3.5, 0.5)
        d.path(oval(40, -360, 190, 130), glow("#ffb95c", 0.6))
        d.form(box(-160, -150, 400, 24, 6), "#f0c388", 4)
        d.flat(box(-160, -126, 400, 70), "#b9774a")
        d.path(box(-160, -126, 400, 22), down(("#5a3326", 0.45), ("#5a3326", 0)))
    # A chimney like a teapot's lid.
    d.form(box(8, -590, 64, 54, (12, 12, 4, 4)), "#ff8f6b", 5)
    d.form(box(-4, -600, 88, 19, 9), "#ffd9a3", 3)
    d.point("chimney", 40, -602)


def snail_front(d):
    """The step in front of the snail's door, and a bucket of hot stones."""
    d.form(smooth([(-148, -84, 0.3), (40, -94), (230, -84, 0.3), (222, -46), (40, -36), (-140, -46)]), "#ffe6c2", 6)
    for x, y in ((-96, -66), (-30, -62), (110, -62), (176, -66)):
        d.flat(oval(x, y, 12, 7), "#f3bd7d", 0.8)


def snail_head(step):
    """The snail's head, which whistles. The pivot is where the neck begins."""
    def draw(d):
        d.room(-150, -330, 260, 350)
        d.form(smooth([(84, 6), (-30, 10), (-96, -34), (-112, -120), (-84, -186), (-20, -196), (26, -150), (24, -90), (90, -66)]), "#ffd9a3", 8)
        for dx, dy, lean in ((-78, -182, -22 - step * 7), (-16, -190, 14 + step * 8)):
            d.line(smooth([(dx, dy), (dx + lean * 0.4, dy - 44), (dx + lean, dy - 80)], closed=False), "#ffd9a3", 17)
            d.form(oval(dx + lean, dy - 92, 27), "white", 3, glint=0)
            if step:
                d.flat(oval(dx + lean - 4, dy - 90, 14, 17), "ink")
                d.flat(oval(dx + lean - 9, dy - 97, 5), "white")
            else:
                d.flat(smooth([(dx + lean - 28, dy - 90), (dx + lean, dy - 120), (dx + lean + 28, dy - 90), (dx + lean, dy - 80)]), "#ffd9a3")
                d.line(line((dx + lean - 20, dy - 88), (dx + lean, dy - 78), (dx + lean + 20, dy - 88)), "ink", 5)
        d.flat(oval(-14, -112, 19, 13), "rose", 0.7)
        if step:
            d.flat(oval(-74, -104, 9 + step * 2, 11 + step * 3), "#7a2f52")
        else:
            d.line(line((-92, -114), (-72, -100), (-46, -110)), "ink", 6)
    return draw


# --- The butterfly, which opens its wings and shows a mirror. The table below it is 5.4 units wide and 1.5 high

def vanity(d):
    d.contact(0, 0, 240, 10)
    for s in (-1, 1):
        d.form(smooth([(s * 214, -142), (s * 238, -70), (s * 204, 0, 0.3), (s * 176, 0, 0.3), (s * 196, -70), (s * 176, -142)]), "#5bbf9d", 5)
    d.form(box(-170, -138, 340, 70, (4, 4, 22, 22)), "#7dd6b5", 6)
    top(d, -272, -160, 544, "#fff3dc", 16, 12)
    d.point("top", 0, -152)


def butterfly(step):
    """A mirror with butterfly wings as doors, shut at `step` 0 and open at 4. The pivot is the middle of its lower edge."""
    def draw(d):
        d.room(-262, -440, 524, 445)
        glass = oval(0, -200, 108, 150)
        d.form(box(-56, -44, 112, 44, (8, 8, 16, 16)), "butter", 5)
        d.path(glass, None, "#e8a93c", 28)
        d.path(glass, None, "butter", 18)
        d.path(glass, slant("#d6f4fb", "#f4fdff", "#bfe6f5"))
        gleams(d, glass, -70, -310, 130, 0.7)
        wide = (0.58, 0.66, 0.78, 0.92, 1.0)[step]
        for s in (-1, 1):
            hinge = s * (6 + 112 * step / 4)

            def wing(x, y):
                return (hinge + s * x * wide, y)
            turn = 0.58 if step == 4 else 0.8 if step == 3 else 1
            upper = smooth([wing(0, -210), wing(10, -322), wing(96 * turn, -410), wing(226 * turn, -400), wing(232 * turn, -270), wing(120 * turn, -186)])
            lower = smooth([wing(0, -196), wing(110 * turn, -208), wing(214 * turn, -150), wing(166 * turn, -36), wing(70 * turn, -34), wing(0, -110)])
            d.form(lower, "#ffb25e", 7)
            d.form(upper, "#5fc3ea", 8)
            for x, y, r, colour in ((150, -330, 40, "#fff3dc"), (150, -330, 22, "#f79fc0"), (68, -290, 15, "#fff3dc"), (112, -110, 28, "#fff3dc"), (112, -110, 14, "#f0656c"), (204, -372, 10, "#fff3dc")):
                px, py = wing(x * turn, y)
                d.flat(oval(px, py, r * wide * turn, r), colour)
        # The butterfly's head, above the mirror.
        for s in (-1, 1):
            d.line(smooth([(s * 14, -400), (s * 30, -428), (s * 54, -434)], closed=False), "#7a5aa8", 6)
            d.flat(oval(s * 56, -433, 8), "#f79fc0")
        d.form(oval(0, -374, 46, 40), "#b48be0", 6)
        awake(d, 0, -374, 1.2) if step else calm(d, 0, -372, 1.2)
        if step == 0:
            d.form(box(-17, -336, 34, 270, 17), "#b48be0", 5)
            for y in (-280, -220, -160, -100):
                d.line(line((-14, y), (14, y)), shade("#b48be0", 0.2), 4)
    return draw


PICTURES = {"Swan": swan, "Rainbow": rainbow, "Octopus": octopus, "Bench": bench, "Snail": snail, "SnailFront": snail_front, "Vanity": vanity,
            "DrawerInside": drawer_inside(144, 44), **frames("Drawer", 4, drawer_front(144, 44, "#7dd6b5"))}
PICTURES |= {f"Massage{step + 1}": massage(step) for step in range(4)}
PICTURES |= {f"SnailHead{step + 1}": snail_head(step) for step in range(3)}
PICTURES |= {f"Butterfly{step + 1}": butterfly(step) for step in range(5)}
