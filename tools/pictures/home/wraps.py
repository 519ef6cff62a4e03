"""Gift wrapping that is shown in place of the wrapped thing. It is large enough to hide most things."""
import patterns
from colours import light, shade
from shapes import box, flower, heart, line, oval, polygon, smooth


def bow(d, x, y, colour, size=1.0):
    with d.placed(x, y, scale=size):
        for s in (-1, 1):
            d.form(smooth([(0, 0), (s * 12, 10), (s * 26, 30, 0.4), (s * 34, 22, 0.4), (s * 18, 4)]), shade(colour, 0.1), 2)
        for s in (-1, 1):
            d.form(smooth([(0, -2), (s * 14, -24), (s * 40, -27), (s * 42, -6), (s * 16, 3)]), colour, 3.5)
            d.flat(smooth([(s * 10, -5), (s * 20, -16), (s * 32, -16), (s * 31, -8), (s * 18, -3)]), shade(colour, 0.25))
        d.form(oval(0, -3, 9, 8), light(colour, 0.15), 2.5)


def gift_box(colour, ribbon, pattern):
    """A box with a lid."""
    def draw(d):
        body = box(-58, -92, 116, 92, 7)
        d.form(body, colour, 6)
        with d.inside(body):
            patterns.PRINTS[pattern](d, (-50, -64, 56, 4), light(colour, 0.55))
            d.flat(box(-60, -92, 120, 10), "ink", 0.12)
        d.form(box(-10, -92, 20, 92, 1), ribbon, 2.5)
        d.form(box(-65, -112, 130, 28, 8), light(colour, 0.12), 4)
        d.form(box(-11, -112, 22, 28, 2), light(ribbon, 0.1), 2)
        bow(d, 0, -111, ribbon, 1.1)
    return draw


def gift_parcel(colour, ribbon, pattern):
    """Soft paper that is tied up at the top like a sweet."""
    def draw(d):
        tuft = smooth([(-9, -98), (-32, -134, 0.3), (-14, -128), (0, -140, 0.3), (14, -128), (32, -134, 0.3), (9, -98)])
        d.form(tuft, light(colour, 0.2), 3)
        for x in (-8, 0, 8):
            d.line(line((x * 0.5, -104), (x * 1.6, -122)), shade(colour, 0.12), 2.4)
        body = smooth([(0, -102), (30, -90), (58, -52), (56, -14), (38, 0), (-38, 0), (-56, -14), (-58, -52), (-30, -90)])
        d.form(body, colour, 7)
        with d.inside(body):
            patterns.PRINTS[pattern](d, (-50, -70, 56, 0), light(colour, 0.55))
            for s in (-1, 1):
                d.line(line((s * 5, -98), (s * 18, -84), (s * 24, -66)), shade(colour, 0.14), 2.6)
        bow(d, 0, -98, ribbon, 0.85)
    return draw


def takeaway_box(d):
    """A box of thick folded paper, with a wire handle."""
    d.line(line((-44, -94), (0, -142), (44, -94)), "stone", 4)
    d.form(polygon([(-50, -90, 4), (-34, -112, 4), (34, -112, 4), (50, -90, 4)]), light("sand", 0.35), 3)
    d.form(polygon([(-60, -92, 5), (60, -92, 5), (48, 0, 6), (-48, 0, 6)]), "sand", 6)
    d.flat(polygon([(-60, -92, 3), (0, -62, 4), (60, -92, 3), (58, -84, 2), (0, -53, 4), (-58, -84, 2)]), shade("sand", 0.14))
    d.form(oval(0, -32, 19), "coral", 2.5)
    d.flat(heart(0, -31, 19), "white")


def paper_bag(d):
    d.line(line((-18, -118), (0, -142), (18, -118)), "walnut", 4.5)
    body = polygon([(-50, -118, 4), (50, -118, 4), (54, 0, 5), (-54, 0, 5)])
    d.form(body, "sand", 6)
    with d.inside(body):
        d.flat(polygon([(-54, 0), (-28, -30), (28, -30), (54, 0)]), shade("sand", 0.08))
        d.flat(box(-56, -120, 112, 17), light("sand", 0.4))
        d.line(line((-30, -103), (-29.9, -32)), shade("sand", 0.12), 2.4)
    d.form(flower(4, -66, 21, 5), "leaf", 2.5)
    d.flat(oval(4, -66, 7), "cream")


PICTURES = {
    "TakeAwayBox": takeaway_box, "TakeAwayBag": paper_bag,
    "GiftBlueBox": gift_box("ocean", "butter", "stars"), "GiftBlueParcel": gift_parcel("sky", "white", "dots"),
    "GiftGreenBox": gift_box("leaf", "cream", "flowers"), "GiftGreenParcel": gift_parcel("mint", "coral", "hearts"),
    "GiftOrangeBox": gift_box("tangerine", "cream", "dots"), "GiftOrangeParcel": gift_parcel("marigold", "raspberry", "stars"),
    "GiftYellowBox": gift_box("butter", "coral", "hearts"), "GiftYellowParcel": gift_parcel("butter", "teal", "flowers"),
}
