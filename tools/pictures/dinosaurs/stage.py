"""The small dinosaurs' stage: a volcano, cut open, with a jungle by night in it."""
from colours import shade
from drawing import down, glow
from shapes import box, line, oval, polygon, smooth, star

ROCK = "#b8647a"
OPENING = [(-186, -66, 0), (-182, -190), (-130, -286), (0, -318), (130, -286), (182, -190), (186, -66, 0)]


def palm(d, x, y, size, colour):
    with d.placed(x, y, 0, size):
        d.line(smooth([(0, 0), (8, -60), (-2, -122)], closed=False), shade(colour, 0.1), 13)
        for turn in (-104, -62, -22, 22, 62, 104):
            with d.placed(-2, -120, turn):
                d.flat(smooth([(0, 4, 0), (18, -30), (4, -86, 0), (-14, -34)]), colour)


def stage(d):
    d.contact(0, 0, 262, 12)
    d.form(smooth([(-262, -4, 0.4), (-226, -150), (-160, -320), (-98, -420, 0.5), (98, -420, 0.5), (160, -320), (226, -150), (262, -4, 0.4)]), ROCK, 12)
    for points in (((-206, -60), (-196, -130), (-172, -196)), ((214, -80), (200, -150), (178, -210)), ((-120, -356), (-92, -392), (-86, -404))):
        d.line(smooth(list(points), closed=False), shade(ROCK, 0.14), 7)
    # Lava that runs over the volcano's edge.
    d.form(smooth([(-104, -424), (-60, -440), (0, -434), (60, -440), (104, -424), (96, -396), (74, -352), (54, -392), (28, -380), (8, -338), (-14, -384), (-44, -388), (-66, -362), (-90, -396)]), "tangerine", 6)
    d.flat(smooth([(-78, -424), (0, -420), (76, -424), (40, -410), (-40, -410)]), "butter")

    opening = smooth(OPENING)
    d.path(opening, None, shade(ROCK, 0.22), 16)
    d.path(opening, down("#27336b", "#3c5a94", "#3f8a94"))
    with d.inside(opening):
        d.path(oval(78, -238, 72), glow("#fff3b8", 0.5))
        d.flat(oval(78, -238, 28), "#fff3c4")
        for x, y, r in ((-106, -236, 6), (-60, -278, 5), (-16, -246, 6), (16, -292, 4), (-136, -186, 5), (134, -190, 5)):
            d.flat(star(x, y, r * 1.6, r * 0.7, 4), "#fff3c4")
        d.flat(smooth([(-200, -110), (-110, -150), (-20, -118), (80, -148), (200, -108), (200, -50, 0), (-200, -50, 0)]), "#2f7f86")
        palm(d, -134, -84, 0.95, "#2a6f74")
        palm(d, 140, -84, 0.8, "#2a6f74")
        d.flat(smooth([(-200, -92), (-120, -108), (0, -92), (120, -108), (200, -92), (200, -50, 0), (-200, -50, 0)]), "#3f9f86")
    # The stage's boards, seen a little from above, and the lights in front of them.
    d.form(polygon([(-190, -92, 6), (190, -92, 6), (216, -48, 6), (-216, -48, 6)]), "oak", 4, drop=0)
    for x in (-120, -40, 40, 120):
        d.line(line((x * 0.98, -88), (x * 1.1, -52)), shade("oak", 0.12), 3)
    d.form(box(-222, -52, 444, 40, 12), "walnut", 5)
    for x in range(-180, 181, 60):
        d.path(oval(x, -46, 30, 22), glow("#fff0a0", 0.75))
        d.form(smooth([(x - 15, -38, 0.4), (x - 13, -54), (x, -62), (x + 13, -54), (x + 15, -38, 0.4)]), "butter", 3)


def large(d):
    with d.placed(scale=1.14):
        stage(d)


PICTURES = {"Stage": large}
