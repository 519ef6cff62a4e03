"""A bloodhound in his basket, who lifts his head and sings. The pivot is at the basket's foot."""
from colours import light, shade
from police.parts import BLUE, GOLD, badge
from shapes import box, line, oval, smooth

FUR, DARK = "#c98550", "#8a5238"


def ear(d, x, y, turn, long=104):
    with d.placed(x, y, turn):
        d.form(smooth([(-10, -6), (16, -10), (34, long * 0.5), (20, long), (-12, long * 0.96), (-26, long * 0.5)]), DARK, 5)


def head(d, up):
    """Draws the head. `up` raises it, from 0, asleep, to 1, howling."""
    with d.placed(-52, -112 - 92 * up, -46 * up * up):
        ear(d, 62, -34, -18 - 20 * up, 112)
        d.form(smooth([(-20, -66), (46, -62), (78, -16), (60, 34), (0, 48), (-60, 42), (-96, 24), (-92, -8), (-54, -28)]), FUR, 8)
        d.form(smooth([(-54, -22), (-100, -12), (-108, 18), (-90, 40), (-30, 44), (-14, 12)]), light(FUR, 0.5), 5)
        d.form(oval(-102, -8, 18, 14), "ink", 3)
        d.gleam(oval(-107, -12, 5, 3), 0.7)
        if up > 0.6:
            d.flat(oval(-72, 36, 20, 15), "#7a3048")
            d.flat(oval(-70, 43, 12, 8), "#ff8f9d")
        else:
            d.line(smooth([(-92, 26), (-70, 34), (-40, 26)], closed=False), DARK, 5)
        if up > 0.2:
            d.flat(oval(-28, -22, 9, 11), "ink")
            d.flat(oval(-31, -26, 3.5), "white")
        else:
            d.line(smooth([(-42, -22), (-28, -14), (-14, -22)], closed=False), "ink", 5.5)
        d.line(smooth([(-44, -42), (-30, -50), (-14, -46)], closed=False), DARK, 6)
        ear(d, 22 + 22 * up, -52 + 6 * up, 4 + 14 * up, 116)  # the ear behind the eye, also while he howls


def dog(up):
    def draw(d):
        d.room(-190, -330, 380, 335)
        d.contact(0, 0, 178, 9)
        d.form(smooth([(-160, -78), (0, -112), (160, -78), (150, -30), (-150, -30)]), "#c9a07a", 5)
        d.form(smooth([(-70, -40), (-74, -104 - 40 * up), (10, -146 - 14 * up), (110, -134), (148, -70), (140, -30)]), FUR, 9)
        with d.placed(128, -88, 34 + 40 * up):
            d.form(smooth([(-10, 10), (-8, -52), (6, -86), (14, -50), (12, 10)]), FUR, 4)
        if up > 0.1:
            d.form(smooth([(-84, -40), (-88, -150 * (0.4 + 0.6 * up)), (-20, -160 * (0.4 + 0.6 * up)), (0, -40)]), FUR, 6)
        head(d, up)
        d.form(smooth([(-172, -66, 0.3), (-80, -52), (0, -48), (80, -52), (172, -66, 0.3), (160, -10), (130, 0), (-130, 0), (-160, -10)]), BLUE, 8)
        for x in range(-130, 140, 52):
            d.flat(box(x - 15, -34, 30, 11, 5), light(BLUE, 0.5), 0.7)
        badge(d, 0, -28, 19)
    return draw


PICTURES = {f"Dog{i + 1}": dog(up) for i, up in enumerate((0, 0.3, 0.65, 1))}
