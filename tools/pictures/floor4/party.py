"""The balloon terrace: a cart with limp balloons, the pump, the hat, and the table to which blown-up balloons are tied."""
from colours import light, shade
from shapes import box, heart, line, oval, polygon, smooth, star


def wheel(d, x, r=30):
    d.form(oval(x, -r, r), "coral", 4)
    d.flat(oval(x, -r, r * 0.72), "cream")
    for turn in range(0, 180, 45):
        with d.placed(x, -r, turn):
            d.line(line((-r * 0.7, 0), (r * 0.7, 0.1)), "coral", 5)
    d.form(oval(x, -r, r * 0.26), "butter", 2)


def cart(d):
    """The cart with two trays under a striped roof."""
    d.contact(0, 0, 172, 8)
    for x in (-142, 132):
        d.form(box(x, -440, 12, 420, 4), "white", 3)
    d.form(box(-150, -236, 300, 20, 8), "oak", 4)
    d.path(box(-146, -216, 292, 66), "#d9f3ec")
    for i, c in enumerate(("cherry", "marigold", "ocean", "leaf", "tangerine")):
        with d.placed(-108 + i * 54, -158, scale=0.34):
            d.flat(smooth([(0, -156), (40, -143), (58, -104), (46, -56), (12, -16), (-12, -16), (-46, -56), (-58, -104), (-40, -143)]), c, 0.5)
    for x in (-104, 104):
        wheel(d, x)
    d.form(box(-164, -152, 328, 96, 16), "teal", 7)
    d.form(box(-172, -162, 344, 22, 9), "oak", 4)
    d.stamp(star(0, 0, 13, 6, r=2), "butter", [(x, -98) for x in (-116, -58, 0, 58, 116)])
    for i in range(6):
        d.form(polygon([(-138 + i * 46, -492, 2), (-92 + i * 46, -492, 2), (-117 + i * 58.5, -432, 2), (-175.5 + i * 58.5, -432, 2)]),
               ("coral", "white")[i % 2], 3, glint=0.1)
        d.form(box(-175.5 + i * 58.5, -436, 58.5, 34, (0, 0, 26, 26)), ("coral", "white")[i % 2], 3, glint=0.1)
    d.form(box(-146, -502, 292, 16, 8), "butter", 3)
    d.point("tray", 0, -160)
    d.point("shelf", 0, -236)


def pump(d):
    """The pump. Its nozzle points to the right. The handle is a separate picture, as it moves up and down."""
    d.contact(0, 0, 96, 7)
    d.line(smooth([(40, -60), (92, -62), (104, -110), (92, -156), (112, -186), (136, -190)], closed=False), "slate", 15)
    d.line(smooth([(40, -63), (90, -65), (100, -110), (88, -156), (110, -189), (134, -193)], closed=False), light("slate", 0.3), 4)
    d.form(box(-88, -24, 176, 24, 11), "navy", 4)
    d.form(box(-58, -210, 116, 192, 24), "coral", 8)
    d.path(box(-58, -170, 116, 16), "butter")
    d.path(box(-58, -60, 116, 16), "butter")
    d.flat(oval(0, -112, 33), "white")
    for i, c in enumerate(("leaf", "marigold", "cherry")):
        d.flat(oval(-17 + i * 17, -126 + abs(i - 1) * 7, 5.5), c)
    d.line(line((0, -98), (13, -114)), "ink", 5)
    d.flat(oval(0, -98, 6), "ink")
    d.gleam(box(-46, -150, 10, 74, 5), 0.35)
    d.form(box(-26, -224, 52, 22, 8), "navy", 3)
    d.form(polygon([(128, -202, 3), (150, -198, 4), (150, -182, 4), (128, -178, 3)]), "marigold", 2.5)
    d.point("nozzle", 148, -190)


def pump_handle(d):
    """The pump's handle. The pivot is where its rod goes into the pump."""
    d.form(box(-7, -96, 14, 140, 4), "pearl", 3)
    d.form(box(-74, -122, 148, 36, 18), "ocean", 5)
    d.gleam(box(-56, -115, 60, 8, 4), 0.45)


HAT = [(-92, -232, 0), (-84, -150), (-76, -116), (0, -104), (76, -116), (84, -150), (92, -232, 0)]


def hat_back(d):
    """The upside-down hat on a little round table, with its dark inside."""
    d.contact(0, 0, 70, 6)
    d.form(box(-9, -74, 18, 70, 4), "butter", 3)
    d.form(oval(0, -8, 58, 10), "marigold", 3)
    d.form(oval(0, -238, 122, 26), "plum", 4)
    d.flat(oval(0, -237, 92, 17), shade("plum", 0.55))
    d.point("inside", 0, -226)


def hat_front(d):
    d.form(smooth([(-98, -104), (-60, -112), (60, -112), (98, -104), (104, -70, 0.4), (70, -60), (38, -74), (0, -58), (-38, -74), (-70, -60), (-104, -70, 0.4)]), "raspberry", 4)
    d.form(smooth(HAT + [(62, -218), (0, -211), (-62, -218)]), "plum", 8)
    d.form(smooth([(-81, -142), (0, -126), (81, -142), (77, -114), (0, -100), (-77, -114)]), "butter", 3)
    d.form(smooth([(-122, -238, 0.4), (-84, -220), (0, -212), (84, -220), (122, -238, 0.4), (92, -206), (0, -194), (-92, -206)]), light("plum", 0.15), 4)
    for x, y, r in ((-48, -172, 14), (6, -160, 18), (54, -176, 11)):
        d.form(star(x, y, r, r * 0.45, r=2), "butter", 1.5)


def table(d):
    """The table. Balloons are tied to three rings on its edge."""
    d.contact(0, 0, 216, 9)
    for x in (-186, 170):
        d.form(box(x, -110, 16, 108, 5), "oak", 3)
    cloth = smooth([(-212, -126, 0), (212, -126, 0), (214, -58, 0.3), (178, -36), (142, -58, 0), (107, -36), (71, -58, 0), (36, -36), (0, -58, 0),
                    (-36, -36), (-71, -58, 0), (-107, -36), (-142, -58, 0), (-178, -36), (-214, -58, 0.3)])
    d.form(cloth, "lilac", 6)
    d.stamp(heart(0, 0, 18), "white", [(x, -86) for x in (-178, -107, -36, 36, 107, 178)])
    d.form(box(-220, -138, 440, 22, 10), "white", 4, glint=0)
    for i, x in enumerate((-146, 0, 146)):
        d.form(heart(x, -126, 40), ("coral", "marigold", "teal")[i], 3)
        d.path(oval(x, -146, 8), None, "slate", 4)
        d.point(f"ring{i + 1}", x, -150)


PICTURES = {"Cart": cart, "Pump": pump, "PumpHandle": pump_handle, "HatBack": hat_back, "HatFront": hat_front, "BalloonTable": table}
