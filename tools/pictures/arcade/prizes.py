"""The prize counter: a monster that eats tickets, a shelf behind glass, a tube from the ceiling and a chute."""
from arcade.parts import bulbs, neon
from drawing import down
from home.parts import gleams
from shapes import box, heart, line, oval, polygon, smooth, star


def back(d):
    d.contact(0, 0, 350, 14)
    d.form(box(-340, -600, 680, 600, (36, 36, 12, 12)), "plum", 9)
    inside = box(-318, -560, 512, 390, 20)
    d.path(inside, down("#fff1c9", "#ffd9a0"))
    with d.inside(inside):
        for x in range(-318, 200, 64):
            d.flat(box(x, -560, 32, 390), "marigold", 0.13)
        d.stamp(star(0, 0, 13, 6, 5, r=2), "white", [(-250, -500), (-120, -460), (20, -510), (120, -440), (-40, -400)])
    d.form(box(-322, -276, 520, 22, 6), "tangerine", 4)
    d.flat(box(-318, -254, 512, 84), "tangerine--", 0.45)
    # Where the prizes come out.
    d.flat(box(-20, -128, 330, 112, 22), "ink", 0.85)
    neon(d, box(-20, -128, 330, 112, 22), "butter", 5)


def head(d):
    """The top of the counter, above the shelf and in front of the tube."""
    d.form(polygon([(-352, -552, 12), (-330, -690, 34), (330, -690, 34), (352, -552, 12)]), "raspberry", 10, glint=0.35)
    d.form(star(0, -626, 56, 27, 5, r=6), "butter", 6, glint=0.5)
    for x, colour in ((-220, "mint"), (220, "sky")):
        d.form(box(x - 44, -644, 88, 62, 8), colour, 4)
        d.flat(box(x - 9, -644, 18, 62), "cherry")
        d.form(heart(x, -656, 36), "cherry", 3)


def lights(start):
    def draw(d):
        d.room(-350, -700, 700, 150)
        bulbs(d, [(-320 + i * 80 + start * 40, -566) for i in range(8 if start else 9)], ("butter", "white"), 11)
    return draw


def front(d):
    """The chin of the monster that eats tickets. The tickets vanish behind the chin."""
    d.form(box(-326, -124, 276, 118, (10, 10, 16, 16)), "leaf", 7)
    for x in (-292, -242, -192, -142, -92):
        d.form(polygon([(x - 13, -126, 2), (x + 13, -126, 2), (x, -152, 4)]), "white", 2)
    d.stamp(oval(0, 0, 8), "forest", [(-290, -54), (-250, -30), (-110, -40), (-84, -74)])


def monster(d):
    """The eyes and open mouth of the monster that eats tickets."""
    d.form(smooth([(-330, -110, 0.3), (-320, -204), (-188, -232), (-56, -204), (-46, -110, 0.3)]), "leaf", 7)
    for x in (-244, -132):
        d.form(oval(x, -226, 32), "white", 4, glint=0)
        d.flat(oval(x + 5, -220, 15), "ink")
        d.flat(oval(x, -226, 5), "white")
    d.flat(smooth([(-306, -116, 0.2), (-290, -176), (-188, -186), (-86, -176), (-70, -116, 0.2)]), "#5a1f3c")
    d.flat(oval(-188, -126, 66, 20), "rose")


def tube(d):
    """A glass tube that comes down from the ceiling. The pivot is its lower opening."""
    pipe = box(-34, -1000, 68, 966)
    d.path(pipe, down("#c9eefb", "#a9dcf2"), opacity=0.62)
    for y in range(-960, -60, 64):
        d.line(line((-34, y), (0, y + 9), (34, y)), "white", 5, 0.6)
    d.form(polygon([(-36, -64, 8), (36, -64, 8), (62, 0, 10), (-62, 0, 10)]), "teal", 6, glint=0.4)
    d.flat(oval(0, -2, 50, 9), "teal--")


def chute(d):
    """A glass chute, in front of the prizes that slide down in it."""
    pipe = smooth([(206, -560, 0), (326, -560, 0), (326, -130, 0), (206, -130, 0)])
    d.path(pipe, down("#c9eefb", "#8fd6f2"), opacity=0.45)
    gleams(d, pipe, 214, -540, 110, 0.4)
    for y in (-560, -350, -142):
        d.form(box(198, y, 136, 24, 10), "teal", 4)


PICTURES = {
    "Prizes": back, "PrizesHead": head, "PrizesFront": front, "PrizesMonster": monster, "PrizesTube": tube, "PrizesChute": chute,
    "PrizesLights1": lights(0), "PrizesLights2": lights(1),
}
