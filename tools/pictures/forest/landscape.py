"""Toadstools as high as trees, one behind the other, in green and golden light. Pictures that are 20 units wide are repeated
side by side."""
from colours import light, mix, shade
from drawing import Gradient, down, glow
from horizon import OVERLAP, WIDE, endless, ridge, sky
from shapes import box, flower, line, oval, polygon, smooth


def toadstool(d, x, y, size, cap, stem, dots, flat=0.62):
    """Draws a distant, pale toadstool. y is its foot."""
    with d.placed(x, y, scale=size):
        d.path(smooth([(-15, -210, 0), (15, -210, 0), (14, -90), (30, 0, 0), (-30, 0, 0), (-14, -90)]), down(stem, light(stem, 0.3)))
        hat = smooth([(-110, -196, 0.25), (-92, -250 - 40 * flat), (0, -300 - 60 * flat), (92, -250 - 40 * flat), (110, -196, 0.25), (0, -184)])
        d.path(hat, down(light(cap, 0.35), cap))
        with d.inside(hat):
            for dx, dy, r in ((-56, -246, 17), (4, -284, 22), (62, -240, 15), (-16, -224, 11), (98, -206, 12)):
                d.flat(oval(dx, dy, r, r * 0.85), dots, 0.7)


def fir(d, x, y, size, colour):
    with d.placed(x, y, scale=size):
        d.path(box(-9, -40, 18, 40), shade(colour, 0.2))
        for top, wide, foot in ((-330, 58, -200), (-250, 80, -110), (-170, 100, -26)):
            d.path(smooth([(0, top, 0.3), (wide * 0.55, (top + foot) / 2), (wide, foot, 0.35), (0, foot + 12), (-wide, foot, 0.35), (-wide * 0.55, (top + foot) / 2)]), down(light(colour, 0.22), colour))


def wood(plants, edge, ground):
    """A row of plants on hilly ground. Each entry of `plants` is a drawing function and its arguments. Plants at the left
    or right edge are drawn at both, so that no seam shows."""
    def draw(d):
        with d.inside(box(-WIDE / 2 - OVERLAP, -1000, WIDE + 2 * OVERLAP, 1000)):
            for kind, x, y, *rest in plants:
                for at in (x - WIDE, x, x + WIDE):
                    if abs(at) < WIDE / 2 + 200:
                        kind(d, at, y, *rest)
            d.path(ridge(edge), down(light(ground, 0.3), ground))
    return draw


PALE = "#a9dcc4"
FAR = [(fir, -900, -60, 1.25, "#a5dbc6"), (toadstool, -700, -70, 1.5, "#f2c0b4", "#f6ecd2", "#fff8e6"), (fir, -520, -60, 1.5, "#9fd6c2"), (fir, -330, -70, 1.1, "#acdfc6"),
       (toadstool, -120, -60, 1.15, "#e9c6da", "#f3ead6", "#fff8f0"), (fir, 70, -70, 1.6, "#a2d9c4"), (toadstool, 300, -70, 1.75, "#f4c9a8", "#f6ecd2", "#fff8e6"),
       (fir, 520, -60, 1.2, "#9fd6c2"), (toadstool, 690, -70, 1.05, "#f2c0b4", "#f6ecd2", "#fff8e6"), (fir, 840, -60, 1.55, "#a8ddc6")]
NEAR = [(fir, -960, -30, 1.2, "#6dbb98"), (fir, -800, -40, 0.85, "#7cc69c"), (toadstool, -610, -30, 0.95, "#ee9c8c", "#f6e6c8", "#fff3df"), (fir, -380, -40, 1.05, "#66b593"),
        (toadstool, -225, -30, 0.6, "#f3b98a", "#f6e6c8", "#fff3df"), (fir, 180, -40, 0.8, "#7cc69c"), (fir, 430, -30, 1.25, "#66b593"), (toadstool, 610, -30, 0.8, "#ee9c8c", "#f6e6c8", "#fff3df"), (fir, 800, -40, 0.95, "#72c09a")]

TUFT = "M-9 0L-6 -13L-2 -3L2 -18L5 -3L10 -11L9 0Z"


def fern(d, x, y, size, colour):
    with d.placed(x, y, scale=size):
        for turn, high in ((-62, 62), (-34, 84), (-8, 96), (20, 90), (46, 72), (70, 54)):
            with d.placed(turn=turn):
                d.path(smooth([(-5, 0), (-13, -high * 0.45), (0, -high, 0.3), (13, -high * 0.45), (5, 0)]), down(light(colour, 0.25), colour))
                d.line(line((0, -6), (0.1, -high * 0.8)), shade(colour, 0.2), 2.5, 0.5)


def moss(d):
    edge = ridge((352, 334, 358, 330, 348))
    with d.inside(box(-WIDE / 2 - OVERLAP, -460, WIDE + 2 * OVERLAP, 460)):
        for x, y, size, colour in ((-860, -336, 0.95, "#5fb17a"), (-470, -338, 0.75, "#6fbd7c"), (-60, -340, 1, "#5fb17a"), (350, -330, 0.8, "#6fbd7c"), (740, -342, 0.95, "#5fb17a")):
            fern(d, x, y, size, colour)
        d.path(edge, down("#a5d77e", "#78c272", "#55a76b", "#4a9c68"))
        with d.inside(edge):
            for x, y, rx in ((-760, -262, 190), (-240, -216, 240), (330, -276, 200), (800, -226, 170)):
                d.path(oval(x, y, rx, rx * 0.15), Gradient([("#fff7b8", 0.5), ("#fff7b8", 0.34), ("#fff7b8", 0)], radial=True))
    d.stamp(TUFT, "#58a96a", [(-960 + i * 79, -300 + (i * 97) % 150) for i in range(25)])
    places = [(-905, -210), (-690, -282), (-395, -190), (-150, -290), (120, -206), (260, -238), (545, -262), (690, -190), (935, -250)]
    d.stamp(flower(0, 0, 8, 5, 0.3), "#fff3f0", places)
    d.stamp(oval(0, 0, 2.8), "marigold", places)


def path(d):
    """Soft earth with fallen leaves."""
    low = ridge((142, 150, 138, 152, 144))
    with d.inside(box(-WIDE / 2 - OVERLAP, -180, WIDE + 2 * OVERLAP, 181)):
        d.path(ridge((156, 164, 152, 166, 158)), "#4c9a62")
        d.path(low, down("#e9c795", "#dcb17e", "#cb9a6c"))
        with d.inside(low):
            for x, y, r in ((-800, -74, 130), (-330, -40, 170), (120, -86, 120), (520, -44, 160), (880, -90, 90)):
                d.path(oval(x, y, r, r * 0.11), "#f6ddb0", opacity=0.6)
            d.stamp(oval(0, 0, 6, 3), "#b98a60", [(-960 + i * 91, -112 + (i * 41) % 100) for i in range(21)])
    for i, colour in enumerate(("tangerine", "butter", "coral", "marigold", "#d9c65a", "tangerine", "butter", "coral")):
        with d.placed(-900 + i * 247, -100 + (i * 37) % 80, i * 47):
            d.form(smooth([(0, -13, 0.3), (9, -2), (0, 11, 0.3), (-9, -2)]), mix(colour, "#dcb17e", 0.25), 2)


def canopy(d):
    """Leaves that hang down into the view. The pivot is at the view's upper edge."""
    clumps = ((-900, 20, 92), (-770, 4, 74), (-640, 30, 98), (-500, 0, 70), (-380, 16, 88), (-240, -8, 66), (-120, 12, 84), (20, 34, 104), (170, 6, 76), (300, 18, 90), (430, -6, 66),
              (550, 14, 86), (690, 34, 100), (830, 4, 74), (950, 12, 80))
    with d.inside(box(-WIDE / 2 - OVERLAP, -30, WIDE + 2 * OVERLAP, 260)):
        for colour, shift, lift, scale in (("#7ccaa0", 70, -4, 0.95), ("#56b088", 0, 16, 0.9), ("#3c9a75", 40, 46, 0.86)):
            for x, y, r in clumps:
                for at in (x + shift - WIDE, x + shift, x + shift + WIDE):
                    if abs(at) < WIDE / 2 + 130:
                        d.form(flower(at, y - lift, r * scale, 9, 0.09), colour, 7, glint=0.12)
    d.room(-WIDE / 2, -20, WIDE, 60)


def rays(d):
    """Slanting rays of light."""
    for x, wide in ((-560, 120), (-260, 70), (60, 150), (430, 90)):
        d.path(polygon([(x, -780), (x + wide, -780), (x + wide * 1.9 - 330, 0), (x - 330, 0)]), Gradient([("#fff6c0", 0.5), ("#fff6c0", 0.26), ("#fff6c0", 0)]))


def firefly(d):
    d.path(oval(0, 0, 30), glow("#fff08a", 0.75))
    d.flat(oval(0, 0, 7), "#fffbe0")


PICTURES = {
    "SkyForest": sky("#74cfc0", "#aee6cc", "#e3f5c6", "#fff0bd"), "SkyForestNight": sky("#1b2457", "#2c4a86", "#3f7c98", "#86c2ab"),
    "WoodFar": endless(wood(FAR, (92, 110, 88, 104, 96), "#b7e2c0")), "WoodNear": endless(wood(NEAR, (60, 74, 56, 78, 62), "#8fd09c")),
    "Moss": endless(moss), "Path": endless(path), "Canopy": endless(canopy), "Rays": rays, "Firefly": firefly,
}
MIDDLE = ("Firefly",)
