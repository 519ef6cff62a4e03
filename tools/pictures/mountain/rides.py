"""Sledges and the snowmobile, which all head to the right."""
from colours import light, shade
from mountain.land import snowy
from shapes import box, heart, line, oval, polygon, smooth, star


def sledge(colour):
    """A long wooden board with a curled nose."""
    def draw(d):
        d.line(smooth([(-128, -9), (96, -9), (146, -18), (164, -52), (146, -80), (122, -72)], closed=False), shade("oak", 0.22), 22)
        d.line(smooth([(-128, -12), (94, -12), (142, -21), (159, -52), (144, -76), (124, -70)], closed=False), "oak", 14)
        for x in (-96, -8, 80):
            d.form(box(x - 7, -36, 14, 22, 4), "walnut", 2)
        d.form(box(-134, -48, 244, 18, 9), colour, 4)
        d.form(polygon([(-122, -58, 6), (96, -58, 6), (108, -44, 5), (-132, -44, 5)]), light(colour, 0.25), 1)
        d.line(smooth([(128, -70), (112, -44), (84, -58), (58, -66)], closed=False), "cream", 5)
        d.line(line((48, -68), (68, -65)), "walnut", 8)
        d.point("seat", -24, -50)
        d.point("handLeft", -20, -40)
        d.point("handRight", -20, -40)
    return draw


def disc(colour):
    """A round sledge with two handles and a star of snow."""
    def draw(d):
        for s in (-1, 1):
            d.line(smooth([(s * 84, -32), (s * 106, -44), (s * 98, -22), (s * 80, -24)], closed=False), "cream", 8)
        d.form(smooth([(-104, -34, 0.6), (-70, -6), (0, 0), (70, -6), (104, -34, 0.6), (0, -18)]), shade(colour, 0.08), 5)
        d.form(oval(0, -34, 104, 22), colour, 3)
        d.path(oval(0, -32, 82, 14), shade(colour, 0.14), opacity=0.8)
        d.point("seat", 0, -32)
        d.point("handLeft", 0, -20)
        d.point("handRight", 0, -20)
    return draw


def snowmobile_back(colour):
    """The part of the snowmobile behind the rider."""
    def draw(d):
        d.form(smooth([(96, -150), (118, -226, 0.4), (140, -222, 0.4), (142, -140)]), "#bfeaf7", 3)
        d.line(line((90, -150), (66, -176)), "slate", 11)
        d.line(line((50, -176), (80, -178)), "ink", 13)
        d.form(smooth([(-176, -80), (-186, -152, 0.6), (-158, -168), (-140, -130), (-40, -112), (60, -112), (60, -60), (-160, -60)]), shade(colour, 0.28), 6)
        d.point("seat", -56, -104)
    return draw


def snowmobile_front(colour, mark):
    def draw(d):
        # The track.
        track = smooth([(-186, -52), (-160, -74), (20, -74), (52, -46), (30, -10), (-150, -2), (-190, -22)])
        d.form(track, "#4b4a78", 8)
        for x in (-142, -92, -42, 8):
            d.form(oval(x, -36, 18), "stone", 4)
            d.flat(oval(x, -36, 6), "slate")
        # The ski in front.
        d.line(line((116, -76), (124, -16)), "slate", 13)
        d.line(smooth([(54, -6), (160, -6), (198, -20), (208, -42)], closed=False), shade("butter", 0.25), 15)
        d.line(smooth([(54, -9), (158, -9), (195, -22), (205, -42)], closed=False), "butter", 9)
        hull = smooth([(-190, -94, 0.5), (-120, -88), (-20, -92, 0.5), (36, -148), (104, -166), (168, -132), (190, -88, 0.6), (150, -58), (40, -56), (-170, -58)])
        d.form(hull, colour, 11, glint=0.2)
        with d.inside(hull):
            d.line(smooth([(-200, -74), (0, -72), (90, -96), (210, -98)], closed=False), "white", 13)
        d.form(oval(160, -112, 16, 18), "butter", 3)
        d.gleam(oval(155, -118, 5), 0.9)
        d.flat(mark, "white")
    return draw


def stand(d):
    """The stand for sledges: a low beam with a sign."""
    d.contact(0, 2, 190, 12)
    d.form(box(-186, -22, 372, 24, 10), "oak", 5)
    for x in (-160, 160):
        d.form(box(x - 9, -98, 18, 98, 6), "walnut", 4)
        d.form(oval(x, -100, 13), "white", 3, glint=0)
    d.path(smooth([(-170, -20, 0.3), (-90, -31), (20, -25), (110, -32), (170, -20, 0.3)]), "white")


def garage(d):
    """The snowmobile's garage: a roof full of snow on four posts."""
    d.contact(0, 2, 240, 13)
    for x in (-196, 196):
        d.form(box(x - 11, -250, 22, 252, 6), "walnut", 5)
    d.form(box(-210, -18, 420, 20, 9), "oak", 5)


def garage_roof(d):
    with d.placed(0, 42):
        d.form(polygon([(-250, -272, 8), (-190, -352, 8), (190, -352, 8), (250, -272, 8)]), "ocean", 8)
        snowy(d, smooth([(-236, -300, 0.4), (-196, -368), (0, -384), (196, -368), (236, -300, 0.4), (170, -322), (110, -300), (40, -326), (-40, -304), (-120, -326), (-180, -302)]), 6)
        d.form(polygon([(-66, -296, 10), (66, -296, 10), (66, -236, 10), (-66, -236, 10)]), "#fffdf8", 4, glint=0)
        d.line(line((-40, -252), (24, -252)), "cherry", 9)
        d.line(smooth([(24, -252), (38, -256), (42, -268)], closed=False), "cherry", 8)
        d.form(smooth([(-30, -264), (-6, -266), (8, -284), (28, -264)]), "cherry", 2)


PICTURES = {
    "SledgeCherry": sledge("cherry"), "SledgeTeal": sledge("teal"), "SledgeMarigold": sledge("marigold"),
    "DiscOcean": disc("ocean"), "DiscRose": disc("rose"), "DiscLeaf": disc("leaf"),
    "SnowmobileBackCherry": snowmobile_back("cherry"), "SnowmobileFrontCherry": snowmobile_front("cherry", star(66, -112, 24, 11, 5, r=4)),
    "SnowmobileBackPlum": snowmobile_back("plum"), "SnowmobileFrontPlum": snowmobile_front("plum", heart(66, -112, 40)),
    "SledgeStand": stand, "Garage": garage, "GarageRoof": garage_roof,
}
