"""The photo corner: a little stage, the camera in front of it, and the printer on its table."""
from colours import light, shade
from drawing import down, glow
from shapes import box, heart, line, oval, polygon, smooth, star

PHOTO = box(-35, -93, 70, 70, 3)


def photo(d):
    """The paper of a photo. Its picture is 0.7 units wide and begins 0.23 units above the lower edge."""
    d.form(box(-42, -100, 84, 100, 5), "white", 2, glint=0)
    d.flat(PHOTO, "pearl")
    d.flat(heart(0, -12, 11), "rose")


def photo_cover(d):
    """Covers a photo's picture until the printer has printed it. The pivot is the cover's upper edge."""
    area = box(-35, 0, 70, 70, 3)
    d.path(area, down("#e6dcf6", "#cdbce9"))
    d.flat(oval(0, 35, 15), "white", 0.7)
    d.flat(oval(0, 35, 7), "lilac")


def stage(d):
    """The stage. Friends who stand on it, at the point "top", are in the picture."""
    d.contact(0, 0, 214, 12)
    back = smooth([(-178, -30, 0), (-178, -300), (-120, -392), (0, -420), (120, -392), (178, -300), (178, -30, 0)], pull=0.9)
    d.form(back, "#f7a8c4", 8)
    inner = smooth([(-158, -30, 0), (-158, -294), (-106, -374), (0, -398), (106, -374), (158, -294), (158, -30, 0)], pull=0.9)
    d.path(inner, down("#8fd3f5", "#cdeffb", "#fff1d6"))
    with d.inside(inner):
        for i, colour in enumerate(("#ff9a9a", "#ffc37a", "#ffe88f", "#b4e6a0", "#9ed6f6", "#ccb4f0")):
            d.path(oval(0, -70, 172 - i * 14, 236 - i * 14), None, colour, 15)
        for x, y, size in ((-92, -92, 34), (-58, -82, 28), (-128, -80, 28), (96, -92, 34), (62, -80, 26), (130, -80, 30)):
            d.flat(oval(x, y, size), "white")
        for x, y in ((-112, -292), (108, -306), (0, -346)):
            d.flat(star(x, y, 15, 7, r=2), "white", 0.9)
    d.form(box(-206, -44, 412, 44, (14, 14, 5, 5)), "#b98be0", 6)
    d.form(box(-212, -56, 424, 24, 11), "#d9bcf2", 4)
    for i in range(9):
        d.flat(oval(-176 + i * 44, -16, 8), ("#fff3c4", "#ffd9e6")[i % 2])
    d.point("top", 0, -46)


def camera(d):
    """The camera on three legs, seen from behind. Its display is 0.96 units wide, with its middle 2.36 units above the ground."""
    d.contact(0, 0, 66, 7)
    for x in (-58, 58, 0):
        d.line(line((x * 0.22, -180), (x, -6)), "slate", 10)
        d.form(oval(x, -7, 9, 7), "ink", 2)
    d.form(box(-22, -196, 44, 24, 8), "slate", 4)
    d.form(box(-78, -298, 156, 110, 22), "#ff8fb0", 7)
    d.form(box(-34, -322, 68, 34, (14, 14, 4, 4)), light("#ff8fb0", 0.12), 5)
    d.flat(box(-53, -289, 106, 106, 10), "ink")
    d.flat(box(-48, -284, 96, 96, 6), "#6d84a8")
    for s in (-1, 1):
        d.flat(heart(s * 66, -206, 14), "white")


def shutter(d):
    """The button on top of the camera."""
    d.flat(oval(0, 0, 24, 11), shade("marigold", 0.3))
    d.form(smooth([(-19, -2), (-15, -18), (0, -23), (15, -18), (19, -2), (0, 5)]), "cherry", 4)
    d.gleam(oval(-6, -15, 5, 3), 0.7)


def printer_table(d):
    """The printer's table. Photos land on the right half of its top, 1.4 units above the ground."""
    d.contact(0, 0, 158, 9)
    for x in (-126, 126):
        d.form(polygon([(x - 12, -120, 2), (x + 12, -120, 2), (x + 8, 0, 5), (x - 8, 0, 5)]), "#9d74c9", 4)
    d.form(box(-148, -128, 296, 34, 8), "#b98be0", 5)
    d.form(box(-156, -146, 312, 28, 12), "#ecd9fb", 4, glint=0)
    d.flat(heart(0, -110, 20), "#ffd9e6")


def printer(d):
    """The printer. Photos come out from behind its right side."""
    d.form(box(-66, -118, 132, 118, (22, 22, 10, 10)), "#6cc9c4", 7)
    d.form(box(-54, -134, 108, 26, (12, 12, 4, 4)), "white", 3, glint=0)
    d.flat(box(48, -96, 10, 78, 5), shade("#6cc9c4", 0.45))
    d.flat(box(-46, -98, 76, 44, 9), "ink")
    for s in (-1, 1):
        d.flat(oval(-8 + s * 17, -80, 7, 9), "#a8fff0")
    d.line(line((-17, -67), (-8, -61), (1, -67)), "#a8fff0", 4)
    for i, colour in enumerate(("butter", "rose", "white")):
        d.form(oval(-34 + i * 26, -32, 8), colour, 2)


def flash(d):
    d.path(oval(0, 0, 60), glow("white", 0.95))
    d.flat(star(0, 0, 54, 9, 8, r=1), "white", 0.9)


PICTURES = {"Photo": photo, "PhotoCover": photo_cover, "Stage": stage, "Camera": camera, "Shutter": shutter,
            "PrinterTable": printer_table, "Printer": printer, "Flash": flash}
MIDDLE = ("Flash",)
