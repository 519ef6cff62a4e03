"""Furniture of the supermarket in the shape of animals: a caterpillar as the till, a cow as the fridge, an elephant that pours
coffee, and a duck with shelves for the bathroom."""
import math

from colours import light, shade
from drawing import across, down, glow
from home.parts import gleams, leaf
from shapes import box, flower, heart, line, oval, polygon, smooth, star
from supermarket.building import face

GREEN, LIME = "#7cc653", "#b5dc5a"


# --- The caterpillar: a checkout, 7.2 units wide. Its chin is the drawer for money.

HEAD = 236  # x of the middle of its head, in pixels


def caterpillar(d):
    """The part behind everything else: body, boots and the open mouth."""
    d.contact(0, 0, 360, 12)
    for i, x in enumerate((-292, -208, -124, -40, 44, 128)):
        for dx in (-18, 18):
            d.form(smooth([(x + dx - 13, -28, 0), (x + dx + 9, -28, 0), (x + dx + 20, -8), (x + dx + 16, 0, 0.3), (x + dx - 13, 0, 0.3)]), "cherry", 3)
    d.form(smooth([(-352, -104), (-384, -132), (-398, -172), (-376, -162), (-340, -132)]), LIME, 4)
    for i, x in reversed(list(enumerate((-292, -208, -124, -40, 44, 128)))):
        d.form(oval(x, -86, 66, 70), (GREEN, LIME)[i % 2], 8)
        d.flat(flower(x, -78, 17, 5, 0.4), "#fff6d0", 0.9)
        d.flat(oval(x, -78, 6), "marigold")
    d.form(oval(HEAD, -96, 92, 92), GREEN, 8)
    for dx in (-36, 36):
        d.form(smooth([(HEAD + dx - 18, -28, 0), (HEAD + dx + 13, -28, 0), (HEAD + dx + 27, -8), (HEAD + dx + 22, 0, 0.3), (HEAD + dx - 18, 0, 0.3)]), "cherry", 3)
    d.flat(oval(HEAD, -192, 94, 44), "#6b2a44")
    d.flat(oval(HEAD, -164, 50, 18), "#f2788a")


def chin(d):
    """The caterpillar's chin, a drawer for money that opens downwards. The pivot is the middle of its lower edge."""
    d.form(smooth([(-106, -76, 0.2), (-56, -58), (0, -52), (56, -58), (106, -76, 0.2), (98, -30), (52, -2), (0, 5), (-52, -2), (-98, -30)]), LIME, 7)
    for x in (-30, 30):
        d.form(box(x - 12, -64, 24, 20, (3, 3, 8, 8)), "white", 2, glint=0)


def belt(d):
    """The checkout's conveyor belt with the scanner's glass, in front of the caterpillar's body."""
    d.form(box(-346, -172, 484, 26, 13), "slate", 4)
    for x in range(-326, 130, 38):
        d.form(oval(x, -159, 8), "pearl", 2)
    d.form(box(-340, -180, 472, 14, 7), "#5a5f80", 2)
    d.path(box(-164, -181, 116, 13, 5), down("#ffb3b3", "#f0606c"))
    d.line(line((-150, -176), (-62, -175.9)), "#fff0f0", 3)


def caterpillar_head(d):
    """The upper half of the face. The display on its cap is at the point "display". The pivot is the middle of the mouth."""
    for s in (-1, 1):
        d.line(smooth([(s * 52, -150), (s * 78, -206), (s * 104, -218)], closed=False), "#4f9448", 9)
        d.form(oval(s * 108, -220, 17), "marigold", 4)
    d.form(smooth([(-106, 14, 0.2), (-120, -46), (-100, -122), (0, -168), (100, -122), (120, -46), (106, 14, 0.2), (56, 0), (0, -6), (-56, 0)]), GREEN, 9)
    for s in (-1, 1):
        d.form(oval(s * 45, -62, 31, 36), "white", 3, glint=0)
        d.flat(oval(s * 45 - 9, -56, 16, 20), "ink")
        d.flat(oval(s * 45 - 15, -65, 6.5), "white")
        d.flat(oval(s * 88, -24, 16, 11), "coral", 0.6)
    d.flat(oval(-7, -20, 3.5), "#4f9448")
    d.flat(oval(7, -20, 3.5), "#4f9448")
    d.form(smooth([(-106, -112, 0.3), (-92, -190), (0, -212), (92, -190), (106, -112, 0.3), (0, -126)]), "cherry", 7)
    d.form(smooth([(-126, -100), (-96, -126), (0, -138), (96, -126), (126, -100), (0, -112)]), "#b8323f", 3)
    d.form(box(-76, -196, 152, 64, 14), "white", 3, glint=0)
    d.flat(box(-68, -188, 136, 48, 8), "#22343c")
    d.point("display", 0, -164)


def blink(d):
    """The caterpillar's eyelids while it blinks. They have the same pivot as the head."""
    for s in (-1, 1):
        d.form(oval(s * 45, -62, 33, 38), GREEN, 3)
        d.line(line((s * 45 - 22, -52), (s * 45, -42), (s * 45 + 22, -52)), "#4f9448", 5)


def nothing(d):
    d.room(-80, -100, 160, 76)
    d.flat(oval(0, -62, 1), "white", 0.01)


# --- The cow: a fridge, 4.6 units wide and 5.6 high

def spots(d, outline, places):
    with d.inside(outline):
        for x, y, r in places:
            d.flat(smooth([(x - r, y), (x - r * 0.5, y - r * 0.7), (x + r * 0.4, y - r * 0.6), (x + r, y), (x + r * 0.4, y + r * 0.7), (x - r * 0.6, y + r * 0.5)]), "#6c5a80")


def cow(d):
    """The fridge's inside with three shelves, and the cow's head on top."""
    d.contact(0, 0, 236, 11)
    for x in (-150, 150):
        d.form(box(x - 44, -34, 88, 34, (4, 4, 14, 14)), "#6c5a80", 4)
    for s in (-1, 1):
        d.form(smooth([(s * 92, -506, 0.3), (s * 126, -520), (s * 138, -566, 0.3), (s * 150, -510), (s * 118, -478)]), "sand", 4)
        d.form(smooth([(s * 110, -470), (s * 168, -506), (s * 208, -486), (s * 186, -446), (s * 118, -438)]), "white", 5, glint=0)
        d.flat(smooth([(s * 130, -464), (s * 168, -486), (s * 190, -476), (s * 174, -456)]), "blush")
    body = box(-226, -444, 452, 420, 44)
    d.form(body, "white", 10, glint=0)
    spots(d, body, ((-204, -330, 62), (206, -120, 74), (190, -404, 48), (-196, -60, 52)))
    head = smooth([(-96, -540), (0, -566), (96, -540), (128, -462), (96, -400), (0, -384), (-96, -400), (-128, -462)])
    d.form(head, "white", 8, glint=0)
    spots(d, head, ((74, -524, 60),))
    d.form(smooth([(-86, -444), (0, -466), (86, -444), (92, -406), (0, -378), (-92, -406)]), "blush", 6)
    for s in (-1, 1):
        d.flat(oval(s * 44, -496, 11, 15), "ink")
        d.flat(oval(s * 44 - 4, -502, 4), "white")
        d.flat(oval(s * 28, -428, 9, 6), "raspberry", 0.55)
    d.line(line((-22, -404), (0, -396), (22, -404)), "raspberry", 4)
    inside = box(-178, -362, 356, 320, 22)
    d.path(inside, down("#d5f3fd", "#9fdcf2"))
    d.path(oval(0, -330, 150, 50), glow("white", 0.9))
    for name, y in (("shelf1", -254), ("shelf2", -154), ("shelf3", -54)):
        d.form(box(-178, y, 356, 12, 4), "white", 2, glint=0)
        d.point(name, 0, y + 3)


def cow_doors(step):
    """The fridge's two glass doors, which swing outwards. `step` 0 is shut, and 5 is wide open."""
    def draw(d):
        turn = math.radians(step * 21)
        wide, lean = 180 * math.cos(turn), 26 * math.sin(turn)
        d.room(-200, -400, 400, 380)
        for s in (-1, 1):
            near, far = s * 182, s * (182 - wide)
            pane = polygon([(near, -366, 10), (far, -366 - lean, 10), (far, -38 + lean, 10), (near, -38, 10)])
            d.path(pane, "#e9fbff", opacity=0.3)
            gleams(d, pane, min(near, far) + 10, -350, wide * 0.8, 0.4)
            d.path(pane, None, "#6fc3e4", 13)
            d.line(line((far + s * wide * 0.14, -236), (far + s * wide * 0.14 + 0.1, -160)), "butter", 11)
    return draw


# --- The elephant, which pours coffee from its trunk. The pivot is the middle of its lower edge, on the counter.

def elephant(d):
    skin, dark = "#8fb2e2", "#6f8fc9"
    for s in (-1, 1):
        d.form(smooth([(s * 60, -266), (s * 130, -316), (s * 186, -262), (s * 176, -168), (s * 112, -142), (s * 62, -186)]), dark, 8)
        d.flat(smooth([(s * 82, -250), (s * 128, -284), (s * 160, -246), (s * 152, -186), (s * 112, -170)]), "rose", 0.5)
    d.form(smooth([(-104, 0, 0.2), (-118, -60), (-84, -120), (0, -140), (84, -120), (118, -60), (104, 0, 0.2)]), skin, 8)
    d.form(box(-74, -8, 148, 14, 6), "slate", 3)
    d.stamp(oval(0, 0, 4), "#4a4f70", [(x, -4) for x in range(-56, 60, 16)])
    d.form(smooth([(-92, -230), (-60, -308), (0, -326), (60, -308), (92, -230), (70, -162), (0, -142), (-70, -162)]), skin, 9)
    for s in (-1, 1):
        d.flat(oval(s * 40, -240, 9, 12), "ink")
        d.flat(oval(s * 40 - 3, -245, 3.6), "white")
        d.flat(oval(s * 60, -214, 13, 8), "rose", 0.6)
    trunk = smooth([(-25, -236), (0, -246), (25, -236), (27, -176), (23, -126, 0.2), (-23, -126, 0.2), (-27, -176)])
    d.flat(oval(5, -170, 32, 60), "#4a64a3", 0.2)
    d.form(trunk, skin, 6)
    for y in (-206, -184, -162):
        d.line(line((-18, y), (0, y + 6), (18, y)), dark, 3.4)
    d.form(box(-27, -134, 54, 14, 6), dark, 3)
    # A cap like a jar of coffee beans.
    d.form(smooth([(-66, -306, 0.3), (-58, -352), (0, -366), (58, -352), (66, -306, 0.3), (0, -322)]), "cherry", 5)
    d.form(box(-60, -368, 120, 15, 7), "walnut", 3)
    d.point("spout", 0, -120)


def bean(d):
    """A big button with a coffee bean."""
    d.form(oval(0, 0, 31), "cherry", 5)
    d.flat(oval(0, 0, 25), "cream")
    with d.placed(0, 0, turn=58):
        d.form(oval(0, 0, 13, 19), "walnut", 3)
        d.line(smooth([(2, -15), (-3, -5), (3, 5), (-2, 15)], closed=False), "#f0c79a", 2.6)


def bar(d):
    """The coffee bar, 4.4 units wide: a flat wafer on two rolled ones, with a shelf between them."""
    d.contact(0, 0, 220, 10)
    for x in (-168, 168):
        d.form(box(x - 32, -142, 64, 142, 12), "#e8b476", 6)
        for k in range(4):
            d.line(line((x - 30, -112 + k * 32), (x + 30, -128 + k * 32)), "#c98d4e", 6)
    d.form(box(-200, -128, 400, 120, 12), "#fff0d4", 5, glint=0)
    d.path(box(-186, -118, 372, 100, 10), down("#f3c9a0", "#ffe6c8"))  # the shelf, on which cupcakes stand
    d.form(box(-190, -26, 380, 14, 5), "#f0c388", 3)
    d.form(box(-222, -156, 444, 32, 10), "#f0c388", 4)
    d.form(box(-216, -166, 432, 16, 7), "#fbdfae", 2)
    for x in range(-200, 210, 36):
        d.line(line((x, -146), (x + 12, -132)), "#d29a5c", 3.5)
    d.point("top", 0, -158)


# --- The duck: shelves for the bathroom, 5 units wide

def duck(d):
    d.contact(0, 0, 236, 11)
    d.form(smooth([(150, -190), (230, -246), (258, -200), (244, -110), (190, -70)]), "#ffca4a", 7)
    d.form(smooth([(-236, -120), (-214, -206), (-150, -250), (0, -246), (140, -238), (220, -176), (230, -90), (176, -14), (0, 2), (-160, -8), (-220, -56)]), "#ffd95e", 12)
    inside = box(-152, -222, 318, 196, 40)
    d.path(inside, None, "#ffeaa0", 14)
    d.path(inside, down("#7fcfd8", "#bdeeed"))
    with d.inside(inside):
        for x, y, r in ((-120, -190, 12), (120, -200, 15), (60, -204, 7), (136, -110, 10), (-128, -96, 9), (20, -150, 6)):
            d.path(oval(x, y, r), None, "white", 3, 0.7)
    for name, y in (("shelf1", -130), ("shelf2", -40)):
        d.form(box(-152, y, 318, 13, 5), "white", 2, glint=0)
        d.point(name, 7, y + 3)


def duck_head(d):
    """The duck's head, which nods. The pivot is where it sits on the neck."""
    d.form(smooth([(-96, -8), (-118, -90), (-84, -168), (0, -196), (84, -168), (112, -90), (92, -6), (0, 14)]), "#ffd95e", 10)
    for s in (-1, 1):
        d.flat(oval(s * 42 - 12, -104, 12, 17), "ink")
        d.flat(oval(s * 42 - 17, -111, 5), "white")
        d.flat(oval(s * 66 - 10, -70, 16, 10), "coral", 0.5)
    d.form(smooth([(-72, -62), (-40, -84), (-12, -90), (16, -84), (48, -62), (10, -44), (-12, -42), (-34, -44)]), "tangerine", 5)
    d.line(line((-56, -62), (-12, -54), (32, -62)), "#c65a26", 4)
    # A shower cap.
    d.form(smooth([(-112, -128), (-96, -196), (0, -232), (96, -196), (108, -128), (0, -148)]), "#9fe0ee", 7)
    for x, y in ((-60, -174), (0, -196), (58, -174)):
        d.flat(flower(x, y, 13, 5, 0.4), "white")
        d.flat(oval(x, y, 4), "rose")
    for i in range(8):
        x = -104 + i * 30
        d.form(oval(x, -132 - 18 * math.sin(math.pi * (i + 0.2) / 7.4), 19, 13), "#c9f1f7", 3)


PICTURES = {"Caterpillar": caterpillar, "Chin": chin, "Belt": belt, "CaterpillarHead": caterpillar_head, "Blink": blink, "Awake": nothing, "Cow": cow,
            "Elephant": elephant, "ButtonBean": bean, "Bar": bar, "Duck": duck, "DuckHead": duck_head}
PICTURES |= {f"CowDoors{step + 1}": cow_doors(step) for step in range(6)}
MIDDLE = {"ButtonBean"}
