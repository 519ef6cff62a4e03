"""The litter tray for pets, and the shovel for their droppings."""
from colours import light, shade
from shapes import line, oval, smooth


def tray(d):
    """The tray's back wall with a cat's ears, and the litter."""
    d.contact(0, 0, 150, 9)
    d.form(smooth([(-140, -34, 0.2), (-140, -100, 0.3), (-118, -142, 0.2), (-72, -108, 0.3), (0, -112), (72, -108, 0.3), (118, -142, 0.2), (140, -100, 0.3), (140, -34, 0.2)]), "lilac", 7)
    for s in (-1, 1):
        d.flat(smooth([(s * 126, -104, 0.2), (s * 115, -126, 0.2), (s * 92, -106, 0.2)]), "blush")
        d.line(smooth([(s * 22 - 13, -82), (s * 22, -74), (s * 22 + 13, -82)], closed=False), shade("lilac", 0.42), 5)
        for y in (-68, -56):
            d.line(line((s * 52, y), (s * 82, y + (y + 62) * 0.7)), light("lilac", 0.6), 4)
    d.form(smooth([(-6, -66), (6, -66), (0, -59)]), "rose", 1.5)
    d.form(smooth([(-136, -30), (-80, -46), (-20, -40), (40, -47), (100, -42), (136, -30), (120, -4), (-120, -4)]), "sand", 4)
    d.stamp(oval(0, 0, 3.4, 2.4), "white", [(-110, -30), (-84, -37), (-60, -30), (-32, -35), (-8, -31), (20, -36), (48, -31), (74, -38), (104, -31)])
    d.stamp(oval(0, 0, 3, 2.2), shade("sand", 0.2), [(-98, -35), (-70, -34), (-44, -38), (-18, -27), (6, -37), (34, -30), (62, -40), (90, -34), (116, -29)])


def tray_front(d):
    d.form(smooth([(-146, -32, 0.2), (0, -21), (146, -32, 0.2), (136, -4, 0.4), (-136, -4, 0.4)]), "plum", 5)
    d.line(smooth([(-144, -31), (0, -20), (144, -31)], closed=False), "lilac", 8)
    for x in (-84, 0, 84):
        d.flat(smooth([(x - 6, -5), (x - 4, -10), (x, -12), (x + 4, -10), (x + 6, -5), (x, -3)]), light("lilac", 0.5))


def shovel(d):
    """The shovel, which stands on its blade."""
    d.line(line((0, -44), (0.1, -112)), "butter", 12)
    d.path(oval(0, -122, 11, 10), None, "butter", 8)
    d.form(smooth([(-27, -52, 0.3), (0, -57), (27, -52, 0.3), (31, -14), (19, 0, 0.5), (-19, 0, 0.5), (-31, -14)]), "teal", 5)
    d.flat(smooth([(-20, -44, 0.3), (0, -48), (20, -44, 0.3), (23, -14), (14, -7, 0.5), (-14, -7, 0.5), (-23, -14)]), light("teal", 0.35))
    for x in (-11, 0, 11):
        d.line(line((x, -37), (x, -17)), shade("teal", 0.2), 4.5)
    d.point("handRight", 0, -92)


PICTURES = {"LitterBox": tray, "LitterBoxFront": tray_front, "Shovel": shovel}
