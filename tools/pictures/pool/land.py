"""Sky, jungle, garden wall and deck. Pictures that are 20 units wide are repeated side by side."""
from colours import light, shade
from drawing import down
from home.parts import leaf
from horizon import WIDE, sky
from shapes import box, flower, line, oval, smooth


def endless(draw):
    """Returns a function that draws the same picture, but cuts it off within its colours. A soft edge would show as a seam."""
    def cut(d):
        with d.inside(box(-WIDE / 2 - 8, -900, WIDE + 16, 1000)):
            draw(d)
        d.sides = (-WIDE // 2 - 2, WIDE + 4)
    return cut


def everywhere(x, reach):
    """Returns where to draw an object: at x, and if an edge of the picture cuts it off, also at the opposite edge. The picture is
    repeated side by side."""
    return [at for at in (x - WIDE, x, x + WIDE) if abs(at) < WIDE / 2 + reach]


def jungle_far(d):
    """Distant, pale trees with round crowns."""
    d.room(-WIDE / 2, -470, WIDE, 470)
    for i in range(12):
        r, high = 120 + (i * 37) % 60, 250 + (i * 71) % 110
        colour = ("#a5e0cf", "#b5e6c6", "#98d8ce")[i % 3]
        for x in everywhere(-920 + i * 167, 200):
            d.path(smooth([(x - r, 0, 0), (x - r, -high + 60), (x - r * 0.6, -high - 20), (x, -high - 50), (x + r * 0.6, -high - 20), (x + r, -high + 60), (x + r, 0, 0)]),
                   down(light(colour, 0.3), colour))


def jungle(d):
    """Banana leaves and palms, which show above the wall."""
    d.room(-WIDE / 2, -480, WIDE, 480)
    for i, (x, size) in enumerate(((-880, 1), (-560, 0.8), (-260, 1.1), (90, 0.85), (400, 1.05), (720, 0.9))):
        green = ("#57b87c", "#6cc47a", "#4fae86")[i % 3]
        for at in everywhere(x, 360):
            for turn, length in ((-72, 250), (70, 250), (-44, 330), (44, 320), (-16, 390), (14, 400)):
                leaf(d, at, 0, length * size, turn, shade(green, 0.1) if abs(turn) > 60 else green, 0.25)
    for i, x in enumerate((-720, -400, -60, 250, 570, 900)):
        colour = ("#ff9d8a", "#ffc35c", "#f58fb4")[i % 3]
        for at in everywhere(x, 80):
            d.line(line((at, 0), (at + 8, -150), (at, -210)), "#4a9f6c", 8)
            d.form(flower(at, -220, 40, 6, 0.35), colour, 6)
            d.form(oval(at, -220, 12), "butter", 2)


def wall(d):
    """The wall, with waves of blue tiles along it. The pivot is its lower edge."""
    d.path(box(-WIDE / 2 - 8, -150, WIDE + 16, 152), down("#fffaf0", "#fdeedd"))
    d.path(box(-WIDE / 2 - 8, -104, WIDE + 16, 62), "#bfeef0")
    for i in range(-11, 12):
        x = i * 100
        d.form(smooth([(x - 50, -44, 0), (x - 44, -78), (x - 12, -98), (x + 22, -90), (x + 30, -70), (x + 14, -64), (x + 22, -50), (x + 50, -44, 0)]), ("#45bcd6", "#5ccbd4")[i % 2], 4, glint=0.15)
    for y in (-108, -44):
        d.path(box(-WIDE / 2 - 8, y, WIDE + 16, 8), "#f7a9bd")
    d.path(box(-WIDE / 2 - 8, -162, WIDE + 16, 20), down("#ffc9d3", "#f59bb3"))
    d.path(box(-WIDE / 2 - 8, -142, WIDE + 16, 6), shade("#fdeedd", 0.16))


def deck(d):
    """Large warm tiles, which are smaller towards the back."""
    d.path(box(-WIDE / 2 - 8, -342, WIDE + 16, 362), down("#fff0d2", "#ffe6bd", "#fbd9a4"))
    rows = (-342, -310, -262, -190, -90, 30)
    for row, (y, below) in enumerate(zip(rows, rows[1:])):
        step = (100, 125, 200, 250, 400)[row]
        for k in range(-WIDE // 2 // step - 1, WIDE // 2 // step + 2):
            if (k + row) % 2 == 0:
                d.path(box(k * step, y, step, below - y), "#ffd7b0", opacity=0.5)
        d.path(box(-WIDE / 2 - 8, y - 1.5, WIDE + 16, 3 + row * 0.6), "#fffaf0", opacity=0.9)
        for k in range(-WIDE // 2 // step - 1, WIDE // 2 // step + 2):
            d.path(box(k * step - 1.5, y, 3 + row * 0.4, below - y), "#fffaf0", opacity=0.9)
    d.path(box(-WIDE / 2 - 8, -342, WIDE + 16, 22), down(("#8a5a80", 0.28), ("#8a5a80", 0)))


def puddle(d):
    d.path(smooth([(-92, -6), (-50, -18), (20, -14), (74, -20), (96, -4), (50, 10), (-20, 8), (-70, 12)]), down("#c9f0ee", "#a6e2ea"), opacity=0.8)
    d.line(line((-50, -6), (-20, -9), (10, -6)), "white", 4, 0.8)


def toucan(beak):
    """A toucan on the wall, whose beak opens."""
    def draw(d):
        d.form(smooth([(-10, -6), (-46, 60), (-30, 76), (4, 20)]), "#3c3560", 4)
        d.form(smooth([(-34, -20), (-30, -74), (4, -104), (40, -84), (40, -30), (14, 4), (-18, 4)]), "#4a4175", 8)
        d.form(smooth([(4, -74), (36, -72), (40, -34), (16, -18), (4, -40)]), "#fff3d8", 4)
        d.form(smooth([(-24, -26), (-16, -60), (6, -46), (0, -10), (-20, 6)]), "#5d5390", 4)
        d.form(oval(16, -112, 34), "#4a4175", 6)
        d.form(oval(28, -108, 20), "#fff3d8", 3)
        open_ = 10 if beak == "open" else 0
        d.form(smooth([(40, -104 + open_), (100, -88 + open_, 0.5), (70, -82 + open_), (38, -92 + open_)]), "#ff8f4a", 3)
        d.form(smooth([(38, -126 - open_ / 2), (86, -134 - open_), (122, -104 - open_ / 2), (110, -92), (88, -106), (38, -102)]), "#ffb640", 5)
        d.flat(smooth([(100, -124 - open_), (122, -104 - open_ / 2), (110, -92), (100, -104)]), "#e8574f")
        d.flat(oval(25, -116, 7.5, 9), "ink")
        d.flat(oval(22, -119, 2.8), "white")
        for x in (-4, 14):
            d.line(line((x, 0), (x + 2, 10)), "#ffb640", 6)
        d.room(-50, -152, 178, 232)
    return draw


def ape(up):
    """An ape from the jungle who would like to bathe, too. It comes up from behind the wall. The pivot is the wall's upper edge."""
    def draw(d):
        with d.inside(box(-90, -210, 180, 210)):
            with d.placed(0, 216 * (1 - up)):
                fur = "#9a6a4a"
                for s in (-1, 1):
                    d.form(oval(s * 62, -112, 24, 26), fur, 4)
                    d.form(oval(s * 62, -112, 14, 16), "#f3c9a0", 2)
                d.form(smooth([(-54, 10), (-46, -60), (46, -60), (54, 10)]), fur, 5)
                d.form(oval(0, -112, 60, 56), fur, 9)
                d.form(smooth([(-42, -112), (-34, -142), (0, -134), (34, -142), (42, -112), (30, -72), (0, -62), (-30, -72)]), "#f3c9a0", 5)
                for s in (-1, 1):
                    d.flat(oval(s * 18, -114, 7, 9), "ink")
                    d.flat(oval(s * 18 - 2, -117, 2.6), "white")
                d.line(line((-16, -86), (0, -76), (16, -86)), "#8a4a3c", 5)
                d.form(smooth([(-50, -132, 0.3), (-30, -168), (0, -176), (30, -168), (50, -132, 0.3), (0, -148)]), "#ff8a80", 5)
                d.form(smooth([(-8, -172), (0, -204), (26, -196), (12, -170)]), "#5fc9cf", 3)
        d.room(-90, -210, 180, 210)
    return draw


PICTURES = {
    **{f"Ape{i + 1}": ape(up) for i, up in enumerate((0, 0.35, 0.7, 1))},
    "SkyPool": sky("#5cc4ee", "#9be4ee", "#dcf7e4", "#fff0cf"), "SkyPoolNight": sky("#241f63", "#45408f", "#7c64a8", "#c58fb0"),
    "JungleFar": endless(jungle_far), "Jungle": endless(jungle), "Wall": endless(wall), "Deck": endless(deck), "Puddle": puddle,
    "Toucan": toucan("shut"), "ToucanCalls": toucan("open"),
}
