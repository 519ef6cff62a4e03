"""The harbour on the title screen: a white ship, its bow wave, luggage, and a plane's banner."""
from colours import light, shade
from drawing import down
from shapes import box, heart, line, oval, polygon, smooth, star

FLAGS = ("coral", "butter", "teal", "ocean", "rose")


def liner(d):
    """A white ship. Its bow is on the right, and the pivot is at the water's surface."""
    for x, high in ((-150, 150), (40, 166)):
        d.form(polygon([(x, -420), (x + 104, -420), (x + 92, -420 - high), (x + 4, -420 - high)], 12), "coral", 8)
        d.flat(polygon([(x + 2, -480), (x + 101, -480), (x + 97, -520), (x + 3, -520)]), "white")
        d.form(heart(x + 51, -448, 40), "butter", 3)
    d.form(box(-270, -430, 520, 112, 26), "white", 8, glint=0)
    d.form(box(-390, -336, 800, 122, 26), "white", 8, glint=0)
    for i in range(8):
        d.flat(oval(-232 + i * 64, -374, 19), "#3aa6cf")
        d.flat(oval(-236 + i * 64, -379, 8), "white", 0.6)
    for i in range(9):
        d.form(box(-352 + i * 82, -300, 54, 52, 12), "#6fcdec", 3)
        d.gleam(polygon([(-342 + i * 82, -258), (-330 + i * 82, -258), (-312 + i * 82, -294), (-324 + i * 82, -294)]), 0.5)
    hull = smooth([(-520, -226, 0.2), (-420, -222, 0.2), (420, -222, 0.2), (610, -262, 0.1), (560, -110), (470, 30, 0.3), (-430, 30, 0.3), (-500, -80)])
    d.form(hull, "ocean", 12)
    with d.inside(hull):
        d.flat(box(-600, -6, 1300, 60), "coral")
        d.line(smooth([(-520, -186), (0, -180), (440, -184), (640, -232)], closed=False), "white", 16)
        for i in range(10):
            d.flat(oval(-400 + i * 86, -110, 21), "butter")
            d.flat(oval(-400 + i * 86, -110, 14), "#2c6fae")
    ropes = (((-470, -226), (-200, -470), (0, -620)), ((0, -620), (330, -500), (592, -268)))
    for rope in ropes:
        d.line(line(*rope), "stone", 4)
    d.line(line((0, -420), (0, -626)), "stone", 9)
    for i in range(12):
        t = (i + 0.5) / 12
        a, m, b = ropes[t > 0.5]
        u = t * 2 % 1
        x, y = ((1 - u) ** 2 * a[k] + 2 * u * (1 - u) * (m[k] * 2 - (a[k] + b[k]) / 2) + u * u * b[k] for k in (0, 1))
        d.form(polygon([(x - 17, y + 4, 3), (x + 17, y + 4, 3), (x, y + 44, 5)]), FLAGS[i % 5], 3)


def bow_wave(d):
    """The waves in front of the ship's hull."""
    d.path(smooth([(-620, 60, 0), (-560, 8), (-470, 26), (-380, 4), (-280, 24), (-180, 6), (-80, 24), (20, 4), (120, 24), (220, 6), (320, 22),
                   (420, 2), (520, -14), (590, 14), (680, 60, 0)]), down("#b4f0dc", "#58cdd0"))
    d.line(smooth([(-560, 8), (-470, 26), (-380, 4), (-280, 24), (-180, 6), (-80, 24), (20, 4), (120, 24), (220, 6), (320, 22), (420, 2), (520, -14),
                   (590, 14)], closed=False), "white", 9)


def luggage(d):
    d.contact(0, 0, 130, 12)
    for x, y, width, height, colour in ((-40, 0, 150, 96, "coral"), (70, 0, 84, 74, "teal"), (-44, -98, 108, 68, "marigold")):
        d.line(line((x - 20, y - height), (x, y - height - 26), (x + 20, y - height)), shade(colour, 0.4), 9)
        d.form(box(x - width / 2, y - height, width, height, 14), colour, 6)
        for s in (-1, 1):
            d.flat(box(x + s * width * 0.3 - 6, y - height + 1, 12, height - 3, 2), light(colour, 0.45))
    d.form(star(-40, -46, 22, 11, 5, r=4), "white", 2, glint=0)
    d.form(heart(70, -36, 26), "white", 2, glint=0)


def plane_banner(d):
    """The banner that the plane pulls to the right."""
    d.line(smooth([(-100, 0), (-170, 14), (-230, 0)], closed=False), "stone", 4)
    d.form(smooth([(-230, -42, 0.1), (-330, -54), (-440, -34), (-560, -48, 0.1), (-530, 0, 0.1), (-560, 44, 0.1), (-440, 56), (-330, 36), (-230, 44, 0.1)]),
           "butter", 5)
    for i, colour in enumerate(("coral", "teal", "ocean")):
        d.form(heart(-300 - i * 84, 2 - (i % 2) * 6, 44), colour, 3)


PICTURES = {"Liner": liner, "BowWave": bow_wave, "Luggage": luggage, "Banner": plane_banner}
