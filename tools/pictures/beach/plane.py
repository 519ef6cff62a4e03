"""The toy plane that really flies, and its stand. It looks to the right."""
from colours import light, shade
from drawing import down
from shapes import box, heart, line, oval, polygon, smooth, star


def plane(d):
    """The part of the plane behind the pilot."""
    d.form(smooth([(-196, -126), (-238, -214, 0.6), (-206, -236, 0.6), (-170, -222), (-132, -142)]), "teal", 6)
    d.form(star(-194, -190, 18, 9, 5, r=3), "butter", 2)
    d.form(smooth([(-64, -160), (-70, -214), (-34, -226), (-16, -150)]), "walnut", 4)   # the seat's back
    d.path(box(-66, -150, 116, 84, 18), down(shade("coral", 0.6), shade("coral", 0.45)))
    d.point("seat", -8, -84)


def plane_front(d):
    for x in (-6, 86):
        d.line(line((x + 10, -50), (x + (22 if x > 0 else -10), -6)), "stone", 11)
    for x in (-18, 110):
        d.form(oval(x, 4, 29), "ink", 4)
        d.form(oval(x, 4, 15), "butter", 3)
    body = smooth([(-232, -138, 0.4), (-150, -150, 0.6), (-76, -156, 0.2), (-62, -124, 0.5), (-8, -108), (44, -122, 0.5), (58, -154, 0.2),
                   (130, -150), (184, -120, 0.6), (190, -92), (180, -66, 0.6), (120, -40), (0, -32), (-110, -62), (-220, -112, 0.4)])
    d.form(body, "coral", 10)
    with d.inside(body):
        d.line(smooth([(-240, -118), (-110, -102), (40, -84), (200, -92)], closed=False), "white", 17)
    d.form(smooth([(152, -144, 0.3), (186, -122, 0.5), (194, -92), (184, -62, 0.5), (152, -48, 0.3)]), "butter", 5)
    d.form(smooth([(58, -152, 0.2), (66, -192, 0.4), (80, -196, 0.4), (104, -152, 0.2)]), "#bfeaf7", 3)
    d.flat(oval(126, -104, 6.5, 9), "ink")
    d.flat(oval(124, -108, 2.4), "white")
    d.line(line((116, -76), (128, -68), (140, -76)), "ink", 4)
    d.form(smooth([(-76, -70), (-118, -34), (-94, -12), (10, -22), (66, -52), (50, -78)]), "teal", 7)
    d.form(heart(-30, -48, 36), "white", 2, glint=0)
    d.form(smooth([(-216, -128), (-262, -118), (-262, -98), (-178, -98)]), "teal", 4)


def propeller(d):
    """The propeller, which turns around its middle."""
    for s in (-1, 1):
        d.form(smooth([(0, 0), (-13, s * 34), (0, s * 72), (13, s * 34)]), "cream", 3)
    d.form(oval(0, 0, 12), "cherry", 3)


def propeller_fast(d):
    d.path(oval(0, 0, 15, 74), "white", opacity=0.55)
    d.path(oval(0, 0, 9, 60), "sky", opacity=0.5)
    d.form(oval(0, 0, 12), "cherry", 3)


def stand(d):
    """A ramp of planks with a wind sock, as high as a child."""
    d.contact(0, 2, 260, 16)
    for x in (-180, -60, 60, 180):
        d.form(box(x - 13, -120, 26, 122, 6), shade("oak", 0.18), 5)
    for a, b in ((-180, -60), (60, 180)):
        d.line(line((a, -8), (b, -96)), shade("oak", 0.1), 13)
    d.form(polygon([(-234, -142, 8), (234, -142, 8), (250, -112, 8), (-250, -112, 8)]), "oak", 5)
    for i in range(9):
        d.line(line((-208 + i * 52, -140), (-220 + i * 55, -116)), shade("oak", 0.22), 4)
    d.form(box(-250, -116, 500, 24, 8), "wood", 5)
    for i in range(8):
        d.flat(polygon([(-226 + i * 60, -112), (-200 + i * 60, -112), (-212 + i * 60, -96), (-238 + i * 60, -96)]), "white", 0.85)
    d.form(star(0, -52, 42, 20, 5, r=7), "marigold", 5)


def wind_sock(d):
    """The wind sock. The pivot is where it hangs from its pole."""
    for i, colour in enumerate(("coral", "white", "coral", "white", "coral")):
        x, half = i * 30, 27 - i * 3.4
        d.form(polygon([(x, -half, 2), (x + 31, -half + 3.4, 2), (x + 31, half - 3.4, 2), (x, half, 2)]), colour, 3, glint=0.1)
    d.form(oval(0, 0, 8, 27), shade("coral", 0.3), 2)


def pole(d):
    d.contact(0, 0, 26, 6)
    d.form(box(-7, -420, 14, 420, 6), "white", 4, glint=0)
    d.form(oval(0, -424, 13), "butter", 3)


PICTURES = {"Plane": plane, "PlaneFront": plane_front, "Propeller": propeller, "PropellerFast": propeller_fast, "Stand": stand,
            "WindSock": wind_sock, "Pole": pole}
MIDDLE = ()
