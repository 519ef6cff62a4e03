"""Letters and parcels. Each comes without and with a stamp."""
from colours import light, shade
from shapes import box, heart, line, oval, polygon, star


def stamp(d, x, y, colour, size=1.0):
    """A postage stamp with its toothed edge, and the waves of a postmark."""
    with d.placed(x, y, 4, size):
        d.flat(box(-15, -18, 32, 38, 2), "ink", 0.14)
        d.flat(box(-16, -19, 32, 38, 2), "white")
        d.stamp(oval(0, 0, 2), "white", [(sx * 16, -15 + 7.5 * k) for sx in (-1, 1) for k in range(5)])
        d.form(box(-12, -15, 24, 30, 2), colour, 2)
        d.flat(heart(0, 0, 15), "white")
    for k in range(3):
        d.line(line((x - 44 * size, y + k * 8 - 8), (x - 33 * size, y + k * 8 - 12), (x - 22 * size, y + k * 8 - 8), (x - 10 * size, y + k * 8 - 12)), "navy", 2.6, 0.6)


def parcel(paper, string, mark, stamped):
    def draw(d):
        body = box(-62, -100, 124, 100, 7)
        d.form(body, paper, 6)
        with d.inside(body):
            d.flat(polygon([(-62, -100), (62, -100), (48, -84), (-48, -84)]), light(paper, 0.4))
            for s in (-1, 1):
                d.line(line((s * 48, -84), (s * 62, -100)), shade(paper, 0.16), 2.6)
        d.line(line((-26, -98), (-26, -2)), string, 7)
        d.line(line((-60, -40), (60, -39.9)), string, 7)
        for s in (-1, 1):
            d.path(oval(-26 + s * 15, -108, 14, 8), None, string, 5.5)
        d.form(oval(-26, -103, 7), string, 2)
        if stamped:
            stamp(d, 36, -64, mark, 0.95)
        else:
            d.path(box(20, -82, 30, 36, 3), None, shade(paper, 0.22), 3)
        d.flat(box(4, -24, 44, 5, 2.5), shade(paper, 0.35))
        d.flat(box(4, -14, 30, 5, 2.5), shade(paper, 0.35))
    return draw


def letter(paper, seal, stamped):
    """A letter with a coloured edge, seen from the front."""
    def draw(d):
        body = box(-56, -76, 112, 76, 7)
        d.form(body, paper, 5)
        with d.inside(body):
            for i in range(-8, 14):
                colour = ("cherry", "ocean")[i % 2]
                for y in (-76, -8):
                    d.flat(polygon([(i * 13 - 4, y), (i * 13 + 4, y), (i * 13 - 1, y + 8), (i * 13 - 9, y + 8)]), colour)
        if stamped:
            stamp(d, 34, -44, seal, 0.85)
        else:
            d.path(box(21, -62, 26, 32, 3), None, shade(paper, 0.18), 2.6)
        d.line(line((-40, -42), (-4, -41.9)), "slate", 4, 0.7)
        d.line(line((-40, -30), (-12, -29.9)), "slate", 4, 0.7)
        d.flat(heart(-34, -56, 14) if seal == "rose" else star(-34, -56, 8), seal)
    return draw


PICTURES = {}
for name, draw, look in (("ParcelBrown", parcel, ("oak", "cherry", "teal")), ("ParcelBlue", parcel, ("sky", "white", "cherry")),
                         ("Letter", letter, ("white", "marigold")), ("LetterRose", letter, ("#ffe3e4", "rose"))):
    PICTURES[name] = draw(*look, False)
    PICTURES[name + "Stamped"] = draw(*look, True)
