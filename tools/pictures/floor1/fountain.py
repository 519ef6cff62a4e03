"""The fountain in front of the big window: a whale and four fish that spout when they are tapped."""
from colours import shade
from drawing import down
from shapes import line, oval, smooth

WIDE = 330      # half the basin's width in pixels
TILES = ("#ffd27a", "#ff9f8a", "#7fd3c4", "#8fc9f2")


def basin(d):
    """The basin's far rim, and the water."""
    d.contact(0, 0, WIDE + 14, 15)
    d.form(oval(0, -86, WIDE, 48), "cream", 6)
    d.path(oval(0, -84, WIDE - 20, 37), down("#3fb2d8", "#9be8ee"))
    for x, y, r in ((-220, -84, 40), (-110, -98, 30), (90, -100, 34), (230, -86, 38), (0, -66, 50)):
        d.path(oval(x, y, r, r * 0.2), None, "white", 3, 0.6)


def basin_front(d):
    """The basin's near side, in front of everything that swims in it."""
    outline = smooth([(-WIDE, -86, 0), (-240, -54), (0, -40), (240, -54), (WIDE, -86, 0), (WIDE - 18, -22, 0.5), (210, 4), (0, 12), (-210, 4), (-WIDE + 18, -22, 0.5)])
    d.form(outline, "teal", 9)
    with d.inside(outline):
        for i in range(15):
            x = -308 + i * 44
            y = -24 + 20 * (1 - (x / WIDE) ** 2)
            d.form(oval(x, y, 15, 13), TILES[i % 4], 3)
    d.line(smooth([(-WIDE + 3, -86), (-240, -53), (0, -39), (240, -53), (WIDE - 3, -86)], closed=False), "cream", 20)
    d.line(smooth([(-WIDE + 3, -90), (-240, -57), (0, -43), (240, -57), (WIDE - 3, -90)], closed=False), "white", 6)


def whale(d):
    """The whale. Its water comes out at the point "spout"."""
    d.form(smooth([(96, -34), (128, -84), (104, -126, 0.3), (140, -112), (162, -134, 0.3), (160, -78), (126, -10)]), "#4f9fd8", 5)
    body = smooth([(-118, 6), (-124, -62), (-70, -114), (0, -120), (70, -92), (112, -40), (126, 6)])
    d.form(body, "#62b3e8", 9)
    with d.inside(body):
        d.form(smooth([(-140, -12), (-80, -26), (20, -22), (90, 12), (-130, 20)]), "#e9f6fb", 3)
        for i in range(5):
            d.line(line((-84 + i * 26, -20), (-92 + i * 26, 8)), "#b6dcef", 4)
    d.flat(oval(-78, -56, 10, 12), "ink")
    d.flat(oval(-81, -60, 4), "white")
    d.line(line((-114, -34), (-96, -28), (-74, -36)), "#2f6f9f", 4)
    d.flat(oval(-56, -40, 11, 7), "coral", 0.55)
    d.form(smooth([(0, -30), (34, -24), (46, 4), (18, 2)]), "#4f9fd8", 3)
    d.form(oval(-6, -119, 24, 7), "#3f86bd", 2)
    d.point("spout", -6, -120)


def fish(colour, stripe):
    """A fish that stands on its tail, with its mouth up."""
    def draw(d):
        d.form(smooth([(-8, -4), (-38, 12, 0.4), (0, 6), (38, 12, 0.4), (8, -4)]), shade(colour, 0.12), 3)
        for s in (-1, 1):
            d.form(smooth([(s * 24, -52), (s * 50, -62), (s * 44, -32), (s * 22, -28)]), stripe, 3)
        body = smooth([(0, 4), (-30, -30), (-32, -68), (-17, -98), (17, -98), (32, -68), (30, -30)])
        d.form(body, colour, 6)
        with d.inside(body):
            for y in (-16, -38):
                d.line(line((-40, y), (0, y + 10), (40, y)), stripe, 9)
        d.form(oval(0, -100, 18, 7), shade(colour, 0.25), 2)
        for s in (-1, 1):
            d.flat(oval(s * 16, -72, 8, 9), "white")
            d.flat(oval(s * 15, -74, 4.5, 5.5), "ink")
    return draw


def jet(high, open_, shift):
    """A column of water that opens at its top like a palm tree, at most 3 units high."""
    def draw(d):
        d.room(-130, -330, 260, 340)
        if high < 8:
            return d.path(oval(0, -3, 14, 5), "white", opacity=0.6)
        d.path(smooth([(-13, 0, 0.2), (-9, -high * 0.6), (0, -high), (9, -high * 0.6), (13, 0, 0.2)]), down("white", "#c4ecf8"), opacity=0.92)
        for s in (-1, 1):
            for far, width, tone in ((1, 13, "#bfe9f7"), (0.6, 10, "#e6f8fd")):
                reach = 104 * open_ * far
                fall = -high + high * 0.78 * open_
                d.line(smooth([(0, -high + 4), (s * reach * 0.4, -high - 22 * open_), (s * reach * 0.85, -high * 0.82), (s * reach, fall)], closed=False), tone, width, 0.9)
                for i in range(3):
                    t = ((i + shift / 4) / 3) % 1
                    d.flat(oval(s * reach * (1 + 0.08 * t), fall + t * high * 0.2 * open_, 7 - 3 * t, 10 - 4 * t), "white", 0.9)
        for i in range(4):
            y = -high * ((i + shift / 4) / 4 % 1)
            d.flat(oval((-4, 4)[i % 2], y, 4, 12), "white")
        d.path(oval(0, -2, 26, 7), "white", opacity=0.75)
    return draw


def rising(i):
    return jet((0, 70, 150, 230, 290, 300)[i], (0, 0.05, 0.15, 0.4, 0.7, 0.9)[i], i)


def sinking(i):
    return jet((290, 240, 170, 100, 40, 0)[i], (0.9, 0.7, 0.5, 0.3, 0.1, 0)[i], i)


PICTURES = {
    "Fountain": basin, "FountainFront": basin_front, "Whale": whale, "FishOrange": fish("tangerine", "cream"),
    "FishRose": fish("#f57fa5", "butter"),
} | {f"JetUp{i + 1}": rising(i) for i in range(6)} | {f"Jet{i + 1}": jet(300 + (0, 8, 14, 8)[i], 1, i) for i in range(4)} \
  | {f"JetDown{i + 1}": sinking(i) for i in range(6)}
