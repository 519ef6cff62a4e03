"""The playground's walls: wooden ribs like the inside of a whale, and between them a painted valley at sunset, where the
dinosaurs live. Slices are 8 units wide and fit side by side."""
from colours import light, shade
from drawing import across, down, glow
from home.sky import moon
from shapes import box, line, oval, smooth, star

HALF, HIGH = 403, 1012  # half the width, and the height, of a piece of wall in pixels; pieces overlap, so that no seam shows
SKY = ("#ff9a6b", "#ffb877", "#ffd795", "#ffeec2")
KERB = (("tangerine", "butter"), ("#5c4a78", "#6b6290"))  # colours of the kerb by day and by night
NIGHT_SKY = ("#232a70", "#3d3f92", "#6c569f", "#b77aa0")


def frond(d, x, y, length, turn, colour):
    """Draws a fern's leaf. x and y are its lower end."""
    with d.placed(x, y, turn):
        d.path(smooth([(0, 0, 0), (length * 0.13, -length * 0.45), (length * 0.04, -length, 0), (-length * 0.13, -length * 0.5)]), colour)
        d.line(line((0, -4), (length * 0.03, -length * 0.86)), shade(colour, 0.14), 3)


def fern(d, x, y, size, colour):
    for turn in (-74, 74, -44, 44, -15, 17):
        frond(d, x, y, size * (1 if abs(turn) < 60 else 0.78), turn, colour)


def volcano(d, x, y, size, colour):
    d.path(smooth([(x - size * 1.2, y, 0), (x - size * 0.5, y - size * 0.55), (x - size * 0.2, y - size, 0.2), (x + size * 0.2, y - size, 0.2),
                   (x + size * 0.55, y - size * 0.5), (x + size * 1.25, y, 0)]), colour)
    d.path(smooth([(x - size * 0.2, y - size, 0), (x, y - size * 1.03), (x + size * 0.2, y - size, 0), (x + size * 0.16, y - size * 0.82),
                   (x + size * 0.06, y - size * 0.9), (x - size * 0.02, y - size * 0.72), (x - size * 0.1, y - size * 0.88)]), "#ff7d55")
    for i, (dx, dy, r) in enumerate(((0, 1.12, 0.1), (0.1, 1.26, 0.14), (0.02, 1.44, 0.18), (0.2, 1.54, 0.13))):
        d.flat(oval(x + size * dx, y - size * dy, size * r), "#fff2dc", 0.55 - i * 0.05)


def long_neck(d, x, y, size, colour, flip=False):
    """Draws a distant dinosaur with a long neck, which grazes."""
    with d.placed(x, y, scale=size, flip=flip):
        d.path(smooth([(-120, -20, 0), (-70, -44), (-38, -70), (6, -70), (30, -88), (44, -140), (58, -168), (88, -166), (92, -152), (72, -146),
                       (64, -110), (52, -54), (40, -34), (38, 0, 0), (22, 0, 0), (20, -26), (-22, -26), (-24, 0, 0), (-40, 0, 0), (-44, -34), (-80, -26)]), colour)


def wing(d, x, y, size, colour):
    with d.placed(x, y, scale=size):
        d.path(smooth([(0, 0, 0.3), (30, -22), (78, -10, 0), (44, -4), (10, 14, 0.3), (-30, 2), (-74, 8, 0), (-34, -18)]), colour)


def valley(detail, night=False):
    def draw(d):
        area = box(-HALF, -HIGH, HALF * 2, HIGH)
        d.path(area, down(*(NIGHT_SKY if night else SKY)))
        with d.inside(area):
            if night:
                d.stamp(star(0, 0, 9, 3.5, 4, r=1), "#fff3c4", [(-370 + (i * 293) % 740, -980 + (i * 171) % 400) for i in range(11)])
            detail(d, night)
            # The hills, which are the same in all slices, and the bushes in front of them.
            d.path(smooth([(-404, -238, 0), (-260, -300), (-60, -236), (150, -290), (300, -262), (404, -238, 0), (404, 4, 0), (-404, 4, 0)]), down("#63b79a", "#3f9a86"))
            for i, x in enumerate(range(-400, 401, 100)):
                fern(d, x, -118, 120 + (i * 37) % 50, ("#2f8577", "#3a9380")[i % 2])
            d.path(smooth([(-404, -118, 0), (-300, -150), (-180, -120), (-40, -152), (110, -118), (260, -150), (404, -118, 0), (404, 4, 0), (-404, 4, 0)]), down("#2c7f74", "#236b66"))
            if night:       # the hills are dark, and the sky above them glows a little
                d.path(box(-HALF, -470, HALF * 2, 474), down(("#262a68", 0), ("#262a68", 0.5), ("#262a68", 0.5)))
        # The padded kerb at the bottom.
        for i in range(8):
            d.form(box(-400 + i * 100, -46, 100, 52, 12), KERB[night][i % 2], 5)
    return draw


def far_volcano(d, night):
    if night:
        with d.placed(-180, -600, scale=1.1):
            moon(d)
        d.path(oval(140, -600, 190), glow("#ff9a6b", 0.6))
    else:
        d.path(oval(-180, -560, 150), glow("#fffbe0", 0.9))
        d.flat(oval(-180, -560, 62), "#fff4c4")
    volcano(d, 140, -210, 400, "#8a5f94" if night else "#d98a86")
    long_neck(d, -210, -262, 1.1, "#8d7f9c")


def far_herd(d, night):
    volcano(d, -250, -210, 230, "#94689a" if night else "#e3a08e")
    d.path(smooth([(-404, -232, 0), (-100, -330), (120, -420), (260, -400), (404, -232, 0), (404, 0, 0), (-404, 0, 0)]), "#7f6298" if night else "#c9939a")
    long_neck(d, 60, -268, 1.3, "#8d7f9c", True)
    long_neck(d, 220, -270, 0.7, "#9a8aa3", True)
    wing(d, -60, -640, 1.1, "#a6809a")
    wing(d, 70, -700, 0.7, "#b48fa3")


def far_falls(d, night):
    d.path(smooth([(-404, -232, 0), (-330, -420), (-240, -520, 0.5), (-40, -540, 0.4), (80, -520, 0.4), (180, -380), (300, -290), (404, -232, 0), (404, 0, 0), (-404, 0, 0)]), down(*(("#86609a", "#735a94") if night else ("#cf9199", "#b98a9c"))))
    d.path(smooth([(-130, -532, 0), (-60, -536, 0), (-40, -380), (-20, -220, 0), (-150, -220, 0), (-136, -380)]), down("#f2fbff", "#bfe6f2"))
    for x, y, r in ((-150, -236, 34), (-90, -230, 44), (-30, -234, 36)):
        d.flat(oval(x, y, r), "white", 0.7)
    wing(d, 220, -610, 0.9, "#a6809a")


def rib(d):
    """A wooden beam from the floor to the roof, where it bends to both sides and forms arches."""
    body = smooth([(-26, 0, 0), (-22, -500), (-26, -720), (-70, -880), (-200, -1012, 0), (-128, -1012, 0), (-40, -930), (0, -830),
                   (40, -930), (128, -1012, 0), (200, -1012, 0), (70, -880), (26, -720), (22, -500), (26, 0, 0)])
    d.path(body, across(shade("oak", 0.1), light("oak", 0.3), "oak", shade("oak", 0.18)))
    d.line(line((-8, -60), (-6, -400), (-8, -740)), shade("oak", 0.12), 3)
    d.line(line((9, -90), (7, -420), (9, -700)), shade("oak", 0.12), 3)
    d.form(box(-40, -70, 80, 74, (14, 14, 4, 4)), "teal", 5)
    for y in (-420, -436, -452):
        d.line(line((-25, y), (25, y + 5)), "cream", 9)


def canopy(d):
    """Leaves and a rope with flags along the upper edge of the wall. The pivot is on that edge."""
    for i, x in enumerate(range(-400, 401, 67)):
        frond(d, x, -26, 120 + (i * 53) % 70, 180 + (i * 31) % 50 - 25, ("#3a9380", "#58b07a", "#2f8577")[i % 3])
    d.path(box(-HALF, -6, HALF * 2, 40), "#2c7f74")
    d.line(line((-400, 40), (0, 104), (400, 40)), "cream", 6)
    for i in range(9):
        x = -360 + i * 90
        y = 40 + 64 * (1 - (x / 400) ** 2) - 2
        d.form(smooth([(x - 26, y, 0), (x + 26, y, 0), (x, y + 52, 0)]), ("coral", "butter", "teal", "cream")[i % 4], 3)


def canopy_bulbs(d):
    """Lamps between the flags, which shine at night."""
    for x in range(-315, 316, 90):
        y = 106 - 64 * (x / 400) ** 2
        d.path(oval(x, y, 62), glow("#ffd27a", 0.5))
        d.path(oval(x, y + 4, 11), "#fff0b8")


def ground(d):
    d.slice(800)
    area = box(-HALF, -192, HALF * 2, 198)
    d.path(area, down("#a8cf78", "#bddc86"))
    with d.inside(area):
        for x, y, wide in ((-230, -120, 150), (60, -50, 190), (250, -140, 120)):
            d.flat(oval(x, y, wide, wide * 0.24), "#cfe79b", 0.75)
        # Footprints of a large dinosaur.
        for i, (x, y) in enumerate(((-230, -60), (-150, -96), (-60, -122), (40, -140), (190, -70), (270, -36))):
            with d.placed(x, y, 62, 0.8 + (y + 190) / 400):
                d.flat(oval(0, 4, 15, 12), "#8fbb66")
                d.stamp(oval(0, 0, 5, 9), "#8fbb66", [(-13, -12), (0, -17), (13, -12)])
        d.path(box(-HALF, -190, HALF * 2, 26), down("#6f9f5a", ("#a8cf78", 0)), opacity=0.6)
        d.flat(box(-HALF, -10, HALF * 2, 16), "#82b062")


PICTURES = {"WallVolcano": valley(far_volcano), "WallHerd": valley(far_herd), "WallFalls": valley(far_falls),
            "WallVolcanoNight": valley(far_volcano, True), "WallHerdNight": valley(far_herd, True), "WallFallsNight": valley(far_falls, True),
            "Rib": rib, "Canopy": canopy, "CanopyLight": canopy_bulbs, "Ground": ground}
