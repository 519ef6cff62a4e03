"""Things to carry about in the forest: the net, the pot, the extinguisher and the swimming ring."""
from colours import light, shade
from drawing import Gradient
from shapes import box, line, oval, smooth

BAG = smooth([(-88, -240, 0.3), (88, -240, 0.3), (84, -176), (46, -112), (0, -92), (-46, -112), (-84, -176)])


def net(d):
    """The net's handle, and the far side of its bag. The things in the net are in front of it."""
    d.form(box(-8, -232, 16, 232, 8), "oak", 4)
    d.form(box(-11, -54, 22, 44, 9), "coral", 4)
    d.path(BAG, Gradient([("#f2fbff", 0.75), ("#cfeaf7", 0.8)]))
    d.path(oval(0, -240, 88, 24), None, shade("marigold", 0.22), 10)


def net_front(d):
    with d.inside(BAG):
        for i in range(-5, 6):
            d.line(line((i * 24 - 50, -250), (i * 22, -170), (i * 14 + 50, -80)), "white", 3, 0.85)
            d.line(line((i * 24 + 50, -250), (i * 22, -170), (i * 14 - 50, -80)), "white", 3, 0.85)
        d.path(smooth([(-80, -230), (-56, -230), (-52, -160), (-20, -112), (-60, -140)]), "white", opacity=0.4)
    d.line(smooth([(-88, -240), (-62, -224), (0, -216), (62, -224), (88, -240)], closed=False), "marigold", 11)
    d.line(smooth([(-80, -238), (-50, -226), (-14, -221)], closed=False), "white", 4, 0.6)


POT = smooth([(-104, -118, 0.3), (104, -118, 0.3), (112, -70), (92, -20), (50, -2), (-50, -2), (-92, -20), (-112, -70)])


def pot(d):
    """The inside of the pot and the far half of its rim. Food floats in front of it, and PotFront hides the food's lower half."""
    d.line(smooth([(-98, -116), (-88, -196), (0, -226), (88, -196), (98, -116)], closed=False), "slate", 9)
    d.line(line((-30, -222), (0, -227), (30, -222)), "oak", 15)
    d.form(oval(0, -118, 108, 25), "slate", 4)
    d.flat(oval(0, -116, 96, 19), shade("slate", 0.4))


def soup(d):
    """The soup in the pot. It is white, so that the game can tint it."""
    d.flat(oval(0, -113, 93, 17), "#ffffff")


def soup_shine(d):
    d.path(oval(-26, -116, 44, 5), "#ffffff", opacity=0.5)
    d.path(oval(48, -109, 18, 3), "#ffffff", opacity=0.4)
    d.room(-93, -130, 186, 34)


def bubble(step):
    """A bubble that rises from the soup and bursts. It is white, so that the game can tint it like the soup."""
    def draw(d):
        size, y = (0, 7, 11, 15, 17, 0, 0)[step], (0, -3, -6, -10, -15, -18, 0)[step]
        if size:
            d.path(oval(0, y, size), "#ffffff", opacity=0.92)
            d.path(oval(-size * 0.3, y - size * 0.3, size * 0.28), "#ffffff")
        if step == 5:
            d.stamp(oval(0, 0, 3.4), "#ffffff", [(-18, -22), (-7, -33), (8, -33), (19, -21)])
        d.room(-24, -40, 48, 44)
    return draw


def pot_front(d):
    lip = 20
    with d.inside(smooth([(-130, -118, 0), (-96, -118, 0.3), (-50, -102), (0, -98), (50, -102), (96, -118, 0.3), (130, -118, 0), (130, 10, 0), (-130, 10, 0)])):
        d.form(POT, "#ef6f5e", 13)
        d.gleam(smooth([(-92, -92), (-78, -98), (-74, -58), (-60, -32), (-80, -46)]), 0.35)
        for x, size in ((-54, 15), (0, 20), (54, 15)):
            d.form(smooth([(x - size * 1.5, -50), (x, -50 - size * 1.5), (x + size * 1.5, -50), (x, -43)]), "#fff3dc", 2, glint=0)
            d.flat(box(x - size * 0.42, -46, size * 0.84, size * 0.9, 4), "#ffe0b0")
            d.stamp(oval(0, 0, 3), "coral", [(x - size * 0.55, -53), (x + size * 0.2, -61), (x + size * 0.7, -52)])
    d.line(smooth([(-103, -115), (-50, -98), (0, -94), (50, -98), (103, -115)], closed=False), light("slate", 0.15), 10)
    for s in (-1, 1):
        d.form(oval(s * 100, -114, 11), "slate", 3)
    d.room(-112, -118, 224, lip)


def extinguisher(spraying=False):
    """A fire extinguisher like a little dragon. Its head is the nozzle and points to the left."""
    def draw(d):
        d.line(smooth([(26, -128), (58, -130), (60, -90), (46, -62)], closed=False), "ink", 9)
        d.form(box(-38, -116, 76, 116, (34, 34, 14, 14)), "cherry", 10)
        d.form(box(-40, -14, 80, 14, 6), shade("cherry", 0.2), 3)
        d.gleam(smooth([(-26, -92), (-18, -104), (-12, -92), (-14, -40), (-24, -40)]), 0.35)
        d.form(oval(0, -54, 25, 27), "white", 3, glint=0)
        d.flat(smooth([(0, -76, 0.3), (15, -50), (0, -34), (-15, -50)]), "sky")
        d.form(box(-13, -134, 26, 24, 6), "slate", 3)
        # The dragon's head.
        d.form(smooth([(24, -146), (10, -166), (-18, -168), (-40, -158), (-62, -152), (-64, -136), (-38, -130), (4, -128)]), "#ffb63d", 5)
        for x in (2, 17):
            d.form(smooth([(x - 7, -160), (x + 4, -180, 0.4), (x + 10, -154)]), "coral", 2)
        if spraying:
            d.line(line((-24, -150), (-17, -157), (-10, -150)), "ink", 4)
            d.flat(oval(-62, -143, 6, 8), "ink")
        else:
            d.flat(oval(-17, -151, 5.5, 7), "ink")
            d.flat(oval(-19, -154, 2), "white")
        d.path(oval(-30, -140, 7, 5), "#ff8060", opacity=0.7)
        d.form(smooth([(14, -138), (46, -150), (60, -140), (44, -130), (16, -128)]), "slate" if not spraying else "stone", 3)
        d.point("spray", -66, -143)
    return draw


def foam(d):
    d.path(oval(0, 0, 22), Gradient([("white", 0.95), ("white", 0.75), ("#dff2ff", 0)], radial=True))


# The swimming ring, a frog. Its back half comes first.

def ring(d):
    d.form(smooth([(-150, -46), (-120, -84), (0, -98), (120, -84), (150, -46), (100, -18), (-100, -18)]), "leaf", 10)
    d.flat(smooth([(-92, -52), (-64, -70), (0, -76), (64, -70), (92, -52), (50, -34), (-50, -34)]), shade("leaf", 0.42))
    # The frog's head, above the left end of the ring.
    d.form(smooth([(-206, -92), (-198, -134), (-158, -148), (-112, -140), (-96, -100), (-116, -62), (-180, -60)]), "leaf", 9)
    for x in (-186, -128):
        d.form(oval(x, -146, 23), "leaf", 5)
        d.form(oval(x, -149, 15), "white", 2, glint=0)
        d.flat(oval(x - 3, -148, 8, 9.5), "ink")
        d.flat(oval(x - 6, -152, 3), "white")
    d.line(smooth([(-194, -104), (-176, -90), (-146, -88), (-122, -102)], closed=False), shade("leaf", 0.5), 5)
    for x in (-194, -116):
        d.path(oval(x, -112, 9, 7), "#ff9d7c", opacity=0.7)
    d.point("seat", 8, -34)


def ring_front(d):
    body = smooth([(-154, -56, 0.4), (-90, -34), (0, -28), (90, -34), (154, -56, 0.4), (150, -16), (96, 8), (0, 14), (-96, 8), (-150, -16)])
    d.form(body, "leaf", 13)
    with d.inside(body):
        for x in (-116, -38, 40, 118):
            d.path(smooth([(x - 17, -70), (x + 17, -70), (x + 20, -20), (x + 12, 24), (x - 20, 24), (x - 18, -20)]), "#fff6d8", opacity=0.85)
    d.gleam(smooth([(-126, -34), (-70, -20), (-10, -16), (-70, -12), (-124, -24)]), 0.45)
    for s in (-1, 1):
        d.form(smooth([(s * 62 - 30, 2), (s * 62 - 18, -14), (s * 62 + 18, -14), (s * 62 + 30, 2), (s * 62, 12)]), light("leaf", 0.2), 3)


PICTURES = {
    "Net": net, "NetFront": net_front, "Pot": pot, "Soup": soup, "SoupShine": soup_shine, "PotFront": pot_front, **{f"Bubble{i + 1}": bubble(i) for i in range(7)},
    "Extinguisher": extinguisher(), "ExtinguisherSprays": extinguisher(True), "SwimRing": ring, "SwimRingFront": ring_front, "Foam": foam,
}
MIDDLE = ("Foam",)
