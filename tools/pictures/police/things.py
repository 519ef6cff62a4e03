"""Things in the police station that can be carried."""
from colours import light, shade
from drawing import glow
from police.parts import BLUE, CREAM, GOLD, NAVY, badge
from shapes import box, heart, line, oval, polygon, smooth, star


def card(d):
    """A slate that friends hold in front of their tummy."""
    d.form(box(-46, -58, 92, 58, 8), NAVY, 5)
    d.flat(box(-39, -51, 78, 44, 5), "#52699f")
    d.flat(star(-22, -35, 9, 4.5, r=1), GOLD)
    for x, dots in ((-2, 1), (18, 3)):
        d.stamp(oval(0, 0, 3.2), "white", [(x, -40 + i * 7) for i in range(dots)])
    d.line(line((-28, -17), (28, -16.9)), "white", 4, 0.9)
    d.point("handLeft", -42, -20)
    d.point("handRight", 42, -20)


def key(d):
    """A big key with a star as its grip."""
    d.form(box(-7, -62, 14, 62, 4), GOLD, 3)
    d.form(box(4, -16, 20, 11, 3), GOLD, 2)
    d.form(box(4, -34, 15, 10, 3), GOLD, 2)
    d.path(star(0, -82, 30, 18, r=7), None, GOLD, 12)
    d.path(star(0, -84, 30, 18, r=7), None, light(GOLD, 0.5), 3)
    d.point("handLeft", 0, -60)
    d.point("handRight", 0, -60)


def poster(d):
    """A poster, 1.1 units wide. A face, 0.8 units wide, is shown on it at the point "picture"."""
    d.form(box(-55, -140, 110, 140, 5), "#f8e0ae", 4)
    d.line(line((-50, -4), (-20, -8), (50, -3)), "#e3bf82", 3)
    d.flat(box(-43, -113, 86, 86, 4), "#c99b63")
    d.flat(box(-40, -110, 80, 80, 3), "#fff3d6")
    for x in (-30, -10, 10, 30):
        d.flat(star(x, -126, 8, 4, r=1), "cherry")
    d.form(heart(0, -14, 17), "cherry", 2)
    d.point("picture", 0, -30)
    d.point("handLeft", -50, -40)
    d.point("handRight", 50, -40)


def cover(d):
    """Hides the photo on a wanted poster, and shrinks upwards while the photo is printed. The pivot is the middle of its upper
    edge."""
    d.flat(box(-40, 0, 80, 80, 3), "#fff3d6")
    d.flat(smooth([(-20, 72), (-16, 40), (0, 32), (16, 40), (20, 72)]), "#ecd3a4")
    d.flat(oval(0, 26, 16, 18), "#ecd3a4")


def megaphone(d):
    d.form(box(-12, -26, 12, 26, 5), NAVY, 3)
    d.form(polygon([(-34, -50, 6), (26, -74, 4), (26, -4, 4), (-34, -28, 6)]), "white", 5)
    d.form(polygon([(14, -69, 2), (30, -76, 4), (30, -2, 4), (14, -9, 2)]), "cherry", 3)
    d.form(oval(31, -39, 9, 37), "#c43b48", 3)
    d.form(box(-44, -49, 14, 20, 5), "cherry", 3)
    d.flat(star(-6, -39, 9, 4.5, r=1), BLUE)
    d.point("handLeft", -6, -14)
    d.point("handRight", -6, -14)


def water_gun(d):
    """A water pistol that squirts to the right, from the point "spout"."""
    d.form(smooth([(-30, -30, 0), (-34, -2, 0.3), (-14, 0, 0.3), (-8, -26, 0)]), "tangerine", 4)
    d.path(smooth([(-8, -24), (2, -12), (12, -24)], closed=False), None, "tangerine", 5)
    d.form(box(-38, -46, 72, 22, 9), "leaf", 4)
    d.form(box(32, -41, 18, 11, 3), "tangerine", 2)
    d.form(box(-22, -66, 38, 24, 10), "sky", 4)
    d.gleam(box(-15, -62, 22, 5, 2), 0.7)
    d.flat(star(14, -35, 7, 3.5, r=1), "white")
    d.point("handLeft", -18, -14)
    d.point("handRight", -18, -14)
    d.point("spout", 50, -36)


def star_badge(d):
    badge(d, 0, -32, 28)
    d.flat(heart(0, -31, 13), "cherry")


def walkie_talkie(d):
    d.form(box(8, -94, 9, 40, 4), "ink", 2)
    d.form(oval(12, -95, 7), "cherry", 2)
    d.form(box(-23, -66, 46, 66, 10), BLUE, 5)
    d.form(box(-15, -58, 30, 17, 4), "#cff2d8", 2)
    d.flat(oval(-6, -50, 2.6), "ink")
    d.flat(oval(6, -50, 2.6), "ink")
    d.stamp(oval(0, 0, 2.8), NAVY, [(-9 + i * 9, -29 + k * 8) for i in range(3) for k in range(3)])
    d.form(box(-27, -50, 6, 20, 3), GOLD, 1.5)


def walkie_talkie_on(d):
    """The lit display of the walkie-talkie when somebody answers. It is drawn over the walkie-talkie."""
    d.form(box(-15, -58, 30, 17, 4), "#fff6b0", 2)
    for s in (-1, 1):
        d.flat(oval(s * 6, -52, 2.4), "ink")
        d.path(smooth([(12 + s * 16, -104, 0), (12 + s * 21, -95), (12 + s * 16, -86)], closed=False), None, GOLD, 4)
    d.line(smooth([(-6, -47), (0, -44), (6, -47)], closed=False), "ink", 2.2)


def torch(d):
    """A torch that shines to the right, from the point "lens"."""
    d.form(box(-42, -27, 52, 20, 7), BLUE, 4)
    d.form(polygon([(6, -27, 2), (28, -37, 5), (28, 3, 5), (6, -7, 2)]), NAVY, 3)
    d.form(box(25, -37, 10, 40, 5), "#fff0ae", 2)
    d.form(box(-22, -31, 16, 7, 3), GOLD, 2)
    d.flat(star(-28, -17, 6, 3, r=1), "white")
    d.point("handLeft", -20, -17)
    d.point("handRight", -20, -17)
    d.point("lens", 33, -17)


def gold_bar(step):
    """A gold bar. A gleam moves over it with each `step`."""
    def draw(d):
        d.room(-46, -44, 92, 46)
        face = polygon([(-44, 0, 5), (-34, -30, 5), (34, -30, 5), (44, 0, 5)])
        d.form(polygon([(-34, -28, 4), (-24, -40, 4), (24, -40, 4), (34, -28, 4)]), light(GOLD, 0.5), 1)
        d.form(face, GOLD, 4)
        d.flat(star(0, -15, 9, 4.5, r=1), "#d98a2b")
        if 0 < step < 6:
            x = -58 + step * 22
            with d.inside(face):
                d.flat(polygon([(x, 4), (x + 14, 4), (x + 26, -34), (x + 12, -34)]), "white", 0.75)
            if step in (3, 4):
                d.flat(star(27, -33, 15 if step == 3 else 10, 3.5, 4, r=1), "white")
    return draw


def magnifier(d):
    with d.placed(0, 0, 24):
        d.form(box(-7, -46, 14, 46, 6), "cherry", 3)
        d.path(oval(0, -70, 27), ("#d7f3ff"), opacity=0.6)
        d.path(oval(0, -70, 27), None, GOLD, 9)
        d.gleam(smooth([(-15, -76), (-8, -86), (2, -88), (-6, -80)]), 0.9)
    d.point("handLeft", 5, -18)
    d.point("handRight", 5, -18)


def money_bag(d):
    d.form(smooth([(0, -60), (32, -46), (46, -18), (34, 0), (-34, 0), (-46, -18), (-32, -46)]), "#d8a468", 6)
    d.form(smooth([(-22, -60), (-27, -84, 0.3), (-8, -78), (8, -85), (27, -82, 0.3), (22, -60)]), "#e3b47c", 4)
    d.line(line((-23, -60), (0, -56), (23, -60)), "cherry", 8)
    d.form(oval(0, -26, 17), GOLD, 3)
    d.flat(star(0, -26, 9, 4.5, r=1), "#fff2b8")


def ring(d):
    d.path(oval(0, -16, 16), None, GOLD, 8)
    d.path(smooth([(-16, -18), (-9, -29), (3, -32)], closed=False), None, "#fff2c9", 3)
    d.form(box(-9, -37, 18, 8, 3), GOLD, 1.5)


def stone(shape, colour):
    """A jewel on a ring. The pivot is the middle of its lower edge."""
    def draw(d):
        d.form(shape, colour, 4)
        d.gleam(smooth([(-12, -22), (-4, -28), (0, -24), (-8, -16)]), 0.85)
        d.gleam(oval(9, -12, 2.5), 0.8)
    return draw


STONES = ((polygon([(0, 2, 2), (-22, -18, 3), (-13, -32, 3), (13, -32, 3), (22, -18, 3)]), "#7fd6f7"), (heart(0, -16, 38), "#ff6f8a"),
          (oval(0, -16, 18), "#b07fe6"), (box(-17, -32, 34, 33, 8), "#53c98a"), (star(0, -16, 23, 12, r=3), "#ffd23f"),
          (smooth([(0, -42, 0.1), (15, -14), (0, 1), (-15, -14)]), "#ff9a4a"))


def to_the_left(draw):
    """Returns a function that draws a thing for a friend's left hand, pointing left. The game mirrors it in the right hand."""
    def flipped(d):
        with d.placed(flip=True):
            draw(d)
    return flipped


def donut_box(is_open):
    """A box of doughnuts, 1.7 units wide. Its open lid is behind them, and the front hides their lower halves."""
    def draw(d):
        if is_open:
            d.form(polygon([(-84, -30, 4), (84, -30, 4), (76, -108, 10), (-76, -108, 10)]), "#ffb7c6", 5)
            d.flat(polygon([(-72, -38, 4), (72, -38, 4), (66, -98, 8), (-66, -98, 8)]), "#ffd9e1")
            d.form(heart(0, -68, 36), "raspberry", 3)
            d.flat(polygon([(-84, -28), (84, -28), (80, -44), (-80, -44)]), "#b0567a")
        else:
            d.form(box(-84, -50, 168, 50, (8, 8, 10, 10)), "#ff9fb4", 6)
            d.form(box(-88, -62, 176, 22, 8), "#ffb7c6", 4)
            with d.placed(0, -25):
                d.form(oval(0, 0, 19, 17), "#c98550", 3)
                d.form(oval(0, -3, 17, 13), "raspberry", 2)
                d.flat(oval(0, -1, 6, 5), "#ff9fb4")
                d.stamp(oval(0, 0, 1.8), "white", [(-11, -6), (-4, -12), (6, -11), (12, -3), (-9, 3)])
    return draw


def donut_front(d):
    d.form(box(-84, -34, 168, 34, (4, 4, 10, 10)), "#ff9fb4", 5)
    d.stamp(heart(0, 0, 15), "white", [(-52, -17), (0, -17), (52, -17)])


def beam(d):
    """The light of the torch, which gets fainter to the right. The pivot is at the lens."""
    for wide in (104, 72):
        with d.inside(polygon([(0, -12), (0, 12), (334, wide), (334, -wide)])):
            d.path(oval(0, 0, 334), glow("#fff2b0", 0.45))
    d.room(0, -104, 334, 208)


PICTURES = {"PrisonerCard": card, "PrisonKey": key, "Poster": poster, "PosterCover": cover, "Megaphone": to_the_left(megaphone), "WaterGun": to_the_left(water_gun), "Badge": star_badge,
            "WalkieTalkie": walkie_talkie, "WalkieTalkieOn": walkie_talkie_on, "Torch": torch, "MagnifyingGlass": magnifier, "MoneyBag": money_bag, "Ring": ring, "DonutsBox": donut_box(False),
            "DonutsBoxOpen": donut_box(True), "DonutsBoxFront": donut_front, "Beam": beam} \
    | {f"GoldBar{i + 1}": gold_bar(i) for i in range(8)} | {f"Diamond0{i + 1}": stone(*look) for i, look in enumerate(STONES)}
