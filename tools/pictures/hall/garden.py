"""Plants and rolling things in the hall."""
from colours import light, shade
from home.parts import leaf, pot
from shapes import box, line, oval, smooth

STAGES = 6


def bloom(open_by):
    """A big flower in a tub. `open_by` opens its petals, from 0 to 1."""
    def draw(d):
        d.contact(0, 0, 46, 7)
        d.line(smooth([(0, -60), (-6, -130), (4, -196)], closed=False), "forest", 10)
        for x, y, turn in ((-2, -90, -58), (0, -104, 52), (-4, -136, -40), (0, -150, 46)):
            leaf(d, x, y, 66, turn)
        pot(d, "teal", 44, 62)
        with d.placed(4, -204):
            for i in (0, 6, 1, 5, 2, 4, 3):
                turn = (i - 3) * (8 + 26 * open_by)
                with d.placed(0, 0, turn):
                    d.form(smooth([(0, 6, 0), (20, -34), (0, -78 - 8 * open_by, 0.3), (-20, -34)]), ("rose", "raspberry")[i % 2], 4)
            if open_by > 0.5:
                d.form(oval(0, -14, 13 * open_by), "butter", 3)
            d.form(smooth([(-17, -6), (0, 10), (17, -6), (0, -14)]), "forest", 2)
    return draw


WAY = [(-118, -366), (-30, -322), (58, -262), (20, -196), (-62, -160), (-86, -104), (-10, -62), (96, -40)]


def slide(d):
    """A slide for goods, from the upper left down to the tray. The points "way1" and so on tell the game its course."""
    d.contact(10, 0, 140, 9)
    for x, top in ((-112, -350), (66, -250), (-70, -130)):
        d.line(line((x, top), (x + 0.1, -4)), "white", 13)
        d.line(line((x + 4, top), (x + 4.1, -4)), "pearl", 4)
    d.form(box(44, -32, 124, 32, 10), "marigold", 5)
    for colour, width in ((shade("ocean", 0.25), 62), ("ocean", 54), (light("ocean", 0.3), 34)):
        d.line(smooth(WAY, closed=False), colour, width)
    d.form(box(-160, -388, 56, 30, 10), "coral", 4)
    for i, (x, y) in enumerate(WAY[1:], 1):
        d.point(f"way{i}", x, y + 14)


PICTURES = {f"Bloom{i + 1}": bloom(i / (STAGES - 1)) for i in range(STAGES)}
PICTURES["GoodsSlide"] = slide
