"""A rocket, a seat that climbs up its hull, and the big button that makes it climb."""
from arcade.parts import bulbs, neon
from shapes import box, line, oval, polygon, smooth, star


def rocket(d):
    d.contact(0, 0, 150, 12)
    for s in (-1, 1):
        d.form(smooth([(s * 70, -230, 0), (s * 168, -110), (s * 172, 0, 0), (s * 70, -46, 0)]), "coral", 8)
    d.form(box(-64, -40, 128, 40, 10), "slate", 5)
    hull = smooth([(0, -690, 0.7), (92, -560), (116, -330), (104, -40, 0), (-104, -40, 0), (-116, -330), (-92, -560)])
    d.form(hull, "pearl", 12)
    with d.inside(hull):
        d.form(smooth([(-130, -560, 0.5), (0, -536), (130, -560, 0.5), (130, -720, 0), (-130, -720, 0)]), "coral", 8)
        d.flat(box(-130, -100, 260, 26), "teal")
    d.form(oval(0, -700, 18), "butter", 4)
    # The rail that the seat climbs.
    d.flat(box(-17, -540, 34, 470, 17), "slate")
    for y in range(-510, -80, 48):
        d.line(line((-11, y), (11, y + 0.1)), "lilac", 7)
    d.form(star(0, -588, 40, 19, 5, r=4), "butter", 4, glint=0.5)


def lights(step):
    """Bulbs on both sides of the hull. Every third one is lit; `step` tells which, from 0 to 2."""
    def draw(d):
        d.room(-130, -560, 260, 480)
        for i in range(9):
            for s in (-1, 1):
                at = (s * (84 - (i > 6) * (i - 6) * 9), -116 - i * 50)
                if i % 3 == step:
                    bulbs(d, [at], ("butter",), 10)
                else:
                    d.flat(oval(*at, 10), "lilac")
    return draw


def seat(d):
    """The seat. A friend sits at the point "seat"."""
    d.form(box(-62, -118, 124, 120, (40, 40, 12, 12)), "teal", 6)
    d.form(box(-74, -34, 148, 36, 16), "marigold", 6, glint=0.4)
    d.point("seat", 0, -30)


def console(d):
    """The board for the coin slot, and in front of it the ring around the button."""
    d.contact(0, 0, 110, 9)
    board = box(-92, -318, 184, 300, (44, 44, 10, 10))
    d.form(board, "coral", 8)
    neon(d, box(-80, -306, 160, 280, (36, 36, 6, 6)), "butter", 4)
    d.form(smooth([(0, -190, 0), (15, -156), (15, -136, 0), (-15, -136, 0), (-15, -156)]), "white", 3)
    d.form(polygon([(-92, 0, 8), (-78, -92, 14), (78, -92, 14), (92, 0, 8)]), "plum", 7)
    neon(d, line((-72, -16), (72, -15.9)), "teal", 4)
    d.form(oval(0, -96, 84, 24), "slate", 4)


def button(colour, height, glows=False):
    """The dome of the button. The pivot is the middle of the ring around it."""
    def draw(d):
        d.room(-80, -80, 160, 92)
        if glows:
            d.flat(oval(0, -20, 80, 54), colour, 0.22)
        d.form(smooth([(-66, 0, 0.6), (-52, -height * 0.8), (0, -height - 6), (52, -height * 0.8), (66, 0, 0.6), (0, 14)]), colour, 6, glint=0.5)
        d.gleam(oval(-26, -height * 0.68, 12, 7), 0.6)
    return draw


PICTURES = {
    "Rocket": rocket, "RocketSeat": seat, "RocketConsole": console,
    "RocketButton": button("#b06a78", 48), "RocketButtonLit": button("cherry", 50, True), "RocketButtonPressed": button("coral", 18, True),
} | {f"RocketLights{i + 1}": lights(i) for i in range(3)}
