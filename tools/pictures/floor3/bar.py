"""The checkout."""
from drawing import down, glow
from floor3.parts import CREAM, GOLD, counter
from shapes import box, line, oval, polygon, star

WIDE = 400


def checkout(d):
    """The counter of the checkout. Goods lie on the left, on the scanner's glass. The till stands on the right, above its
    drawer."""
    counter(d, WIDE, "#7a62c0", 150)
    d.flat(box(62, -116, 124, 62, 8), "#3c2d66")


def checkout_top(d):
    """The upper part of the counter, in front of the open drawer."""
    d.form(box(54, -156, 140, 46, 7), CREAM, 4, glint=0)
    d.form(box(-176, -163, 216, 16, 7), "slate", 3)
    d.path(box(-164, -160, 192, 9, 4), down("#9ff0d8", "#4fc9ae"))


def till(d):
    """The till. Its display is at the point "display"."""
    d.form(polygon([(-58, -62, 8), (58, -62, 8), (66, 0, 6), (-66, 0, 6)]), "#ffb63d", 5)
    for i in range(8):
        x, y = -34 + i % 4 * 22.5, -44 + i // 4 * 20
        d.form(box(x - 8, y - 7, 18, 14, 4), ("white", "#ff9a8a", "#8fdcf0", "#b8e68c")[(i + i // 4) % 4], 2, glint=0)
    d.form(box(-9, -80, 18, 22, 2), "slate", 2)
    d.form(box(-76, -146, 152, 70, 14), "#ffb63d", 5)
    d.flat(box(-64, -136, 128, 50, 8), "#22343c")
    for s in (-1, 1):
        d.form(oval(s * 34, -152, 12), "#ffb63d", 3)
    d.point("display", 0, -111)


def drawer(d):
    """The till's drawer, with its tray behind its front. The pivot is the middle of the front's lower edge."""
    d.form(polygon([(-50, -74, 3), (50, -74, 3), (56, -42, 2), (-56, -42, 2)]), "#6b4736", 3)
    for x in (-17, 17):
        d.line(line((x, -72), (x * 1.08, -44)), "#4d3227", 3)
    d.form(box(-59, -48, 118, 48, 8), "#9d87de", 4)
    d.form(oval(0, -24, 15), GOLD, 3)
    d.flat(star(0, -24, 10, r=1), "#fff3c4")


def scan_light(d):
    d.path(oval(0, 0, 116, 30), glow("#5dffd2", 0.75))
    d.line(line((-84, 0), (84, 0.1)), "#d8fff4", 5)


def cloud(d):
    """A puff of gold dust, which appears when something is paid."""
    d.form(oval(0, 0, 17), "#ffd25e", 4)
    d.flat(star(0, 0, 10, 4.6, r=1), "#fff3c4")


PICTURES = {"Checkout": checkout, "CheckoutTop": checkout_top, "CheckoutTill": till, "CheckoutDrawer": drawer,
            "ScanLight": scan_light, "PaidCoin": cloud}
MIDDLE = {"ScanLight", "PaidCoin"}
