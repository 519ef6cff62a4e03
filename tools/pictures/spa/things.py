"""Things to hold in the spa. The pivot is where a thing stands. The points "handLeft" and "handRight" mark where it is held."""
from drawing import glow
from shapes import box, flower, heart, line, oval, smooth, star
from spa.building import awake, calm


def spa_brush(d):
    """A back brush: an otter whose belly is the bristles."""
    for x in range(-50, 54, 13):
        d.line(line((x, -22), (x + 0.1, -3)), "#fff3dc", 8)
    d.form(smooth([(-64, -26, 0.4), (-58, -48), (0, -56), (50, -46), (86, -44), (128, -50), (138, -40), (126, -30), (84, -26), (56, -22, 0.4), (0, -18)]), "#c98d57", 5)
    d.flat(oval(122, -40, 5), "#7a4a30")
    awake(d, -18, -38, 0.62)
    d.point("handLeft", 96, -38)
    d.point("handRight", 96, -38)


def spa_sponge(d):
    """A sea sponge like a cloud."""
    d.form(smooth([(-50, -10), (-54, -36), (-30, -54), (-6, -50), (18, -62), (46, -48), (54, -22), (40, 0), (-34, 1)]), "#ffd76a", 6)
    for x, y, r in ((-36, -38, 4), (-12, -10, 4), (34, -44, 4), (40, -16, 5), (-40, -16, 3), (10, -52, 3)):
        d.flat(oval(x, y, r), "#e8a93c")
    calm(d, 0, -28, 0.72)


def mask_bowl(d):
    """Half a coconut shell as a bowl for cream."""
    d.form(box(-30, -9, 60, 11, 5), "#edd08c", 2)
    d.form(smooth([(-58, -52, 0.2), (58, -52, 0.2), (48, -22), (22, -4), (-22, -4), (-48, -22)]), "#8f5a3c", 5)
    d.form(oval(0, -52, 58, 13), "#fff3dc", 2)
    d.flat(oval(0, -51, 49, 9), "#c9a27c")
    d.flat(flower(0, -27, 11, 5, 0.3), "#f3d6a6")


def mask_cream(d):
    """The cream in the bowl. White, because the game tints it."""
    d.form(smooth([(-48, -51), (-30, -66), (-8, -62), (8, -78, 0.5), (20, -64), (38, -62), (48, -51), (0, -44)]), "#ffffff", 4, glint=0)


def mask_stick(d):
    """The handle of a brush for face cream, upright. The hair is a separate picture."""
    d.form(box(-7, -82, 14, 82, 6), "#5fc3ea", 3)
    d.line(line((-5, -24), (5, -24)), "white", 4)
    d.form(box(-13, -96, 26, 20, 5), "butter", 3)
    d.point("handLeft", 0, -34)
    d.point("handRight", 0, -34)


def mask_hair(d):
    """The brush's hair with cream on it. White, because the game tints it."""
    d.form(smooth([(-13, -92, 0.3), (13, -92, 0.3), (18, -118), (5, -140), (-14, -134), (-18, -114)]), "#ffffff", 4, glint=0)


def candle(d):
    """A candle on a dish, with wax that runs down."""
    d.form(oval(0, -4, 42, 9), "#6cc08e", 3)
    d.form(box(-30, -60, 60, 56, (6, 6, 12, 12)), "#fff3dc", 5)
    d.form(smooth([(-31, -56, 0.3), (0, -64), (31, -56, 0.3), (28, -34), (18, -44), (8, -28), (-4, -46), (-18, -36)]), "#fbb2cf", 3)
    d.flat(heart(0, -18, 13), "#f79fc0")
    d.line(line((0, -60), (1, -70)), "#6a4234", 4)
    d.point("flame", 0, -68)


def flame(frame):
    def draw(d):
        lean = (-4, 3, 5)[frame]
        d.room(-46, -130, 92, 92)
        d.path(oval(0, -86, 44), glow("#ffd35c", 0.7))
        d.form(smooth([(0, -66), (-13, -80), (-8, -98), (lean, -118 - frame * 3, 0.2), (10, -96), (13, -80)]), "marigold", 2)
        d.flat(smooth([(0, -68), (-6, -78), (lean * 0.4, -96, 0.3), (6, -78)]), "#fff6c8")
    return draw


def aroma(d):
    """A lamp for scents, made of china, with holes like stars. The light in it is white, because the game tints it."""
    d.form(oval(0, -5, 46, 9), "#b8924e", 3)
    d.form(smooth([(-42, -8), (-58, -44), (-40, -84), (-12, -102), (-9, -122, 0.3), (9, -122, 0.3), (12, -102), (40, -84), (58, -44), (42, -8), (0, -2)]), "#f3eefc", 6, glint=0)
    d.flat(oval(0, -121, 9, 4), "#6d7493")
    for x, y, r in ((0, -56, 15), (-32, -42, 9), (32, -42, 9), (-20, -78, 8), (20, -78, 8)):
        d.flat(star(x, y, r, r=2), "#b9a9dd")
    d.point("steam", 0, -124)


def aroma_light(d):
    d.path(oval(0, -56, 74), glow("#ffffff", 0.75))
    for x, y, r in ((0, -56, 17), (-32, -42, 10), (32, -42, 10), (-20, -78, 9), (20, -78, 9)):
        d.flat(star(x, y, r, r=2), "#ffffff")


def trolley_back(d):
    """A trolley with two shelves, without its wheels. 2.4 units wide."""
    for x in (-92, 92):
        d.form(box(x - 8, -176, 16, 150, 7), "#edd08c", 3)
        for y in (-128, -82):
            d.line(line((x - 7, y), (x + 7, y)), "#b8924e", 3)
    d.line(smooth([(92, -170), (128, -186), (136, -168)], closed=False), "#edd08c", 12)
    for y in (-148, -52):
        d.form(box(-108, y, 216, 16, 7), "#fff3dc", 3)
        d.flat(box(-102, y + 1, 204, 5, 2), "white")
    d.point("top", 0, -146)
    d.point("low", 0, -50)


def trolley_front(d):
    """The front edges of the trolley's shelves, in front of the things on them."""
    for y in (-138, -42):
        d.form(box(-110, y, 220, 15, 7), "#5bbf9d", 3)
        for x in (-70, 0, 70):
            d.flat(flower(x, y + 7, 6, 5, 0.3), "white")


def wheel(d):
    d.form(oval(0, 0, 19), "#c7588f", 3)
    d.form(flower(0, 0, 13, 5, 0.3), "#ffd35c", 2)


PICTURES = {"SpaBrush": spa_brush, "SpaSponge": spa_sponge, "MaskBowl": mask_bowl, "MaskCream": mask_cream, "MaskStick": mask_stick, "MaskHair": mask_hair, "SpaCandle": candle,
            "Aroma": aroma, "AromaLight": aroma_light, "SpaTrolley": trolley_back, "SpaTrolleyFront": trolley_front, "SpaTrolleyWheel": wheel}
PICTURES |= {f"SpaFlame{frame + 1}": flame(frame) for frame in range(3)}
MIDDLE = {"SpaTrolleyWheel"}
