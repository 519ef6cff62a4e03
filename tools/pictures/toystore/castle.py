"""The toy store's building, a castle of giant toy blocks: yellow halls below, and a green terrace under a paper sky above."""
import math

from colours import light, mix, shade
from drawing import across, down, glow
from home.furniture import bookcase
from shapes import box, flower, heart, line, oval, polygon, smooth, star

BLOCKS = ("cherry", "ocean", "marigold", "leaf")
WALL = "#ffd976"
NIGHT_SKY, DAY_SKY = ("#2b2f74", "#5a5ba8", "#8c7fc0"), ("#6fc6f5", "#b4e5fb", "#eefaf4")


def masonry(d, high, tone, dents=()):
    """Draws rows of big blocks, 4 units wide, which can be repeated side by side."""
    d.path(box(-203, -high, 406, high), tone)
    row, y = 0, -high
    while y < -1:
        tall = min(92, -y)
        for i, x in enumerate(range(-300, 300, 200)):
            left = max(-203, x + (100 if row % 2 else 0))
            right = min(203, x + 200 + (100 if row % 2 else 0))
            if right - left < 10:
                continue
            # Neighbouring blocks in a row have slightly different colours. The half blocks at both ends have the same colour, as
            # they form one block where two pictures meet.
            odd = (row + i % 2) % 3
            block = mix(tone, ("white", "marigold", "white")[odd], (0.16, 0.13, 0.03)[odd])
            d.path(box(left, y, right - left, tall), block)
            d.path(box(left, y, right - left, 7), "white", opacity=0.32)
            d.path(box(left, y + tall - 5, right - left, 5), "tangerine", opacity=0.13)
            if left > -203:
                d.path(box(left, y, 5, tall), "tangerine", opacity=0.13)
        row, y = row + 1, y + tall
    for shape in dents:
        d.flat(shape, shade(tone, 0.1), 0.55)
        d.line(shape, "white", 2.5, 0.5)


def wall(number):
    def draw(d):
        dents = ((star(0, -322, 26, r=4), heart(-100, -138, 44)), (oval(0, -138, 23), flower(-100, -414, 27)))[number]
        d.slice()
        masonry(d, 464, WALL, dents)
        d.path(box(-203, -460, 406, 130), down(("tangerine", 0.2), ("tangerine", 0)))
        d.path(box(-203, -22, 406, 22), "ocean")
        d.path(box(-203, -22, 406, 6), light("ocean", 0.35))
    return draw


def puzzle_floor(d):
    """Soft mats that fit together like pieces of a jigsaw."""
    d.slice()
    one, other = "#a9ddf3", "#c9ecf7"
    d.path(box(-203, -100, 406, 103), one)
    y, row = -100, 0
    for high in (42, 61):
        for i in range(5):
            x = -300 + i * 100 + (0 if row % 2 else 100)
            if i % 2 == 0:
                left, right = max(x, -203), min(x + 100, 203)
                if right > left:
                    d.path(box(left, y, right - left, high), other)
        row, y = row + 1, y + high
    for x in range(-200, 201, 100):
        for middle, size, side in ((-80, 8, 1), (-28, 12, -1)):
            here = other if ((x // 100) % 2 == 0) == (side > 0) else one
            if abs(x) < 200:
                d.flat(oval(x + side * size * 0.7, middle, size * 1.2, size * 0.75), here)
    for x in range(-150, 200, 100):
        tone = other if (x + 50) // 100 % 2 == 0 else one
        d.flat(oval(x, -54, 15, 7), tone)
    d.path(box(-203, -100, 406, 26), down(("ink", 0.14), ("ink", 0)))


def studs(d, y, colour, count=4, width=406, size=15, tall=9):
    step = width / count
    for i in range(count):
        x = -width / 2 + (i + 0.5) * step
        d.path(box(x - size, y - tall, size * 2, tall + 2, (4, 4, 0, 0)), across(light(colour, 0.3), colour, shade(colour, 0.14)))
        d.flat(oval(x, y - tall, size, size * 0.3), light(colour, 0.42))


def terrace(d):
    """The upper floor: a green building plate with studs, seen from above at a low angle."""
    d.slice()
    d.path(box(-203, -100, 406, 103), down(shade("leaf", 0.16), "leaf", light("leaf", 0.16)))
    for y, count, size in ((-82, 10, 9), (-57, 8, 12), (-24, 8, 14)):
        step = 400 / count
        places = [(-200 + (i + 0.5) * step, y) for i in range(count)]
        d.stamp(oval(0, 3, size, size * 0.36), shade("leaf", 0.22), places)
        d.stamp(oval(0, 0, size, size * 0.36), light("leaf", 0.26), places)


def storey_edge(d):
    """The front edge of the upper floor, made of bricks. The pivot is its lower edge."""
    d.path(box(-200, 0, 400, 20), down(("ink", 0.2), ("ink", 0)))
    for i, colour in enumerate(BLOCKS):
        x = -200 + i * 100
        d.path(box(x, -36, 100.6, 36), colour)
        d.path(box(x, -36, 100.6, 8), light(colour, 0.4))
        d.path(box(x, -6, 100.6, 6), shade(colour, 0.25))
        d.path(box(x + 97, -36, 3.6, 36), shade(colour, 0.25))


def pillar(d):
    """A column of rings on a stick, as high as the lower wall. It is behind all furniture."""
    d.path(box(-9, -464, 18, 464), "oak")
    y = -22
    for i, (wide, colour) in enumerate(zip((62, 56, 51, 47, 44, 44, 47), ("ocean", "leaf", "marigold", "tangerine", "cherry", "raspberry", "lilac"))):
        d.form(box(-wide, y - 60, wide * 2, 60, 26), colour, 7)
        y -= 60


def alcove(colour, wide=190, high=400):
    """An arch of blocks with a painted sky in it, which looks like a stage for the furniture in front."""
    def draw(d):
        inner = box(-wide, -high, wide * 2, high, (wide, wide, 0, 0))
        thick = 42
        steps = 9
        radius = wide + thick / 2
        for s in (-1, 1):
            y = -22
            i = 0
            while y > -(high - wide):
                tall = min(74, y + high - wide)
                d.form(box(s * radius - thick / 2, y - tall, thick, tall, 4), BLOCKS[(i + (s > 0)) % 4], 4)
                y -= tall
                i += 1
        for i in range(steps):
            a, b = (math.radians(180 + 180 * (i + k) / steps) for k in (0.02, 0.98))
            ring = []
            for r, angles in ((wide, (a, (a + b) / 2, b)), (wide + thick, (b, (a + b) / 2, a))):
                ring += [(math.cos(t) * r, -(high - wide) + math.sin(t) * r) for t in angles]
            d.form(polygon(ring, 3), BLOCKS[i % 4], 4)
        d.path(inner, down(shade(colour, 0.1), colour, light(colour, 0.2)))
        with d.inside(inner):
            d.path(box(-wide, -high, wide * 2, high), glow("white", 0.25))
            d.stamp(star(0, 0, 11, r=2), light(colour, 0.6), [(x, y) for x, y in ((-wide * 0.55, -high * 0.5), (wide * 0.5, -high * 0.62), (-wide * 0.1, -high * 0.85), (wide * 0.7, -high * 0.3))])
    return draw


def cloud(d, x, y, size, colour="white", opacity=0.9):
    with d.placed(x, y, 0, size):
        d.flat(smooth([(-62, 20), (-66, -4), (-38, -16), (-18, -42), (18, -44), (38, -20), (66, -8), (62, 20)]), colour, opacity)


def sky(night, number):
    """The sky behind the terrace, 4 units wide and as high as the view."""
    def draw(d):
        d.slice()
        d.path(box(-203, -480, 406, 484), down(*(NIGHT_SKY if night else DAY_SKY)))
        if night:
            places = (((-150, -430), (-60, -330), (30, -440), (120, -370), (170, -250), (-110, -240)), ((-170, -370), (-90, -440), (10, -300), (80, -420), (150, -330), (-40, -210)))
            d.stamp(star(0, 0, 8, r=1), "#ffe9a3", places[number])
        else:
            cloud(d, (-60, 70)[number], (-330, -250)[number], (1.0, 0.75)[number])
            cloud(d, (110, -100)[number], (-215, -400)[number], (0.6, 0.55)[number], opacity=0.7)
        far = "#47549c" if night else "#a5dcc0"
        near = "#34407f" if night else "#86cfa0"
        d.flat(smooth([(-206, 4, 0), (-203, -200, 0), (-100, -232), (0, -200), (100, -176), (203, -200, 0), (206, 4, 0)]), far)
        d.flat(smooth([(-206, 4, 0), (-203, -176, 0), (-90, -150), (10, -172), (110, -190), (203, -176, 0), (206, 4, 0)]), near)
    return draw


def battlement(d):
    """The terrace's edge, made of blocks with gaps to look through."""
    d.slice()
    for i, x in enumerate((-200, 0)):
        d.form(box(x + 36, -168, 128, 70, 7), WALL, 6)
        d.flat((star(x + 100, -132, 19, r=3), heart(x + 100, -132, 32))[i], shade(WALL, 0.14), 0.7)
    d.path(box(-203, -106, 406, 106), down(light(WALL, 0.2), WALL))
    d.path(box(-203, -106, 406, 9), light(WALL, 0.6))
    for x in (-200, -100, 0, 100):
        d.path(box(x, -97, 4, 97), shade(WALL, 0.14))
    d.path(box(-203, -12, 406, 12), shade(WALL, 0.16))


def tower(night):
    """The tower at each end, from the ground to the top of the view. The pivot is the middle of its foot."""
    def draw(d):
        half, top = 150, 770
        d.path(box(-half, -top, half * 2, top), across(light("cherry", 0.22), "cherry", "cherry", shade("cherry", 0.26)))
        for row, y in enumerate(range(-top, 0, 77)):
            d.path(box(-half, y, half * 2, 6), light("cherry", 0.3), opacity=0.6)
            d.path(box(-half, y + 71, half * 2, 6), shade("cherry", 0.3), opacity=0.45)
            for x in (range(-100, 150, 100) if row % 2 else range(-50, 100, 100)):
                d.path(box(x, y, 5, 77), shade("cherry", 0.3), opacity=0.4)
        for y in (-680, -330):
            d.form(box(-48, y, 96, 148, (48, 48, 8, 8)), "white", 4)
            d.path(box(-36, y + 12, 72, 126, (36, 36, 4, 4)), down(*(("#ffd97a", "#ffedb0") if night else ("#3f6fb5", "#7cc4ee"))))
            d.line(line((0, y + 12), (0.1, y + 138)), "white", 7)
            d.line(line((-36, y + 76), (36, y + 76.1)), "white", 7)
        for x in range(-158, 160, 80):
            d.form(box(x - 2, -top - 66, 58, 66, 7), "cherry", 5)
        d.form(box(-168, -top - 14, 336, 34, 9), "marigold", 5)
        d.form(polygon([(-132, -top - 60, 8), (132, -top - 60, 8), (0, -top - 316, 10)]), "ocean", 10)
        for i, y in enumerate((-top - 92, -top - 150)):
            d.stamp(star(0, 0, 14, r=2), "butter", [(x, y) for x in ((-66, 0, 66), (-34, 34))[i]])
    return draw


def rainbow(d):
    """Wooden arches inside each other, around the rocket."""
    legs, wide = 70, 35
    d.contact(0, 0, 385, 12)
    for i, colour in enumerate(("cherry", "tangerine", "butter", "leaf", "ocean", "plum")):
        outer = 378 - i * (wide + 3)
        inner = outer - wide
        ring = [(outer, 0, 4), (outer, -legs, 0)]
        ring += [(math.cos(t) * outer, -legs - math.sin(t) * outer, 0) for t in (math.pi * k / 40 for k in range(41))]
        ring += [(-outer, 0, 4), (-inner, 0, 4)]
        ring += [(math.cos(t) * inner, -legs - math.sin(t) * inner, 0) for t in (math.pi * (1 - k / 40) for k in range(41))]
        d.form(polygon(ring + [(inner, 0, 4)]), colour, 5)


def volcano(d):
    d.contact(0, 0, 120, 8)
    d.form(smooth([(-116, 0, 0), (-72, -130), (-38, -286, 0.3), (38, -286, 0.3), (72, -130), (116, 0, 0)]), "#b98a6a", 9)
    d.form(smooth([(-42, -272, 0.4), (-38, -298), (38, -298), (42, -272, 0.4), (32, -214), (14, -250), (-4, -196), (-22, -254)]), "tangerine", 4)
    for x, y, r in ((0, -340, 22), (22, -374, 28), (-6, -408, 20)):
        d.flat(oval(x, y, r, r * 0.8), "white", 0.85)


def lava_drop(d):
    d.form(oval(0, 0, 14), "tangerine", 3, glint=0.2)


def jungle(d):
    """Felt palms, with room for the dinosaur between them."""
    for x, high, lean in ((-345, 350, -12), (322, 376, -10)):
        d.form(smooth([(x - 17, 0, 0), (x - 10 + lean, -high / 2), (x + lean * 2 - 9, -high, 0), (x + lean * 2 + 9, -high, 0), (x + 12 + lean, -high / 2), (x + 17, 0, 0)]), "oak", 4)
        for turn in (-168, -128, -52, -12, 20, -200):
            with d.placed(x + lean * 2, -high, turn):
                d.form(smooth([(0, -9, 0.3), (50, -24), (104, 6, 0.2), (50, 14), (0, 9, 0.3)]), "forest" if turn % 8 else "leaf", 4)
        for s in (-1, 1):
            d.form(oval(x + lean * 2 + s * 11, -high + 9, 11), "walnut", 2)


def shelf_tower(d):
    """A wall for shelves on the terrace, where there is only sky."""
    d.contact(0, 0, 176, 8)
    d.form(box(-166, -440, 332, 440, 8), "ocean", 9)
    for y, high in ((-430, 118), (-300, 108), (-180, 113)):
        d.path(box(-146, y, 292, high, 10), down("#ffdf9a", "#fff1cc"))
    d.flat(box(-146, -40, 292, 26, 8), light("ocean", 0.3))
    d.form(box(-180, -456, 360, 26, 8), "marigold", 4)


def train_land(d):
    """A painted landscape that hangs above the toy train's rails, 12.8 units wide."""
    frame = box(-632, -136, 1264, 144, 14)
    d.form(box(-640, -146, 1280, 158, 20), "white", 4)
    d.path(frame, down("#8ad3f7", "#dff5f8"))
    with d.inside(frame):
        d.flat(oval(250, -108, 20), "butter")
        for x, y, size in ((-330, -108, 0.5), (-90, -114, 0.42), (110, -104, 0.45), (400, -110, 0.5)):
            cloud(d, x, y, size)
        d.flat(smooth([(-700, 20, 0), (-700, -50), (-440, -84), (-180, -52), (90, -80), (340, -54), (700, -76), (700, 20, 0)]), "#a8dfa0")
        d.flat(smooth([(-700, 20, 0), (-700, -28), (-330, -42), (0, -24), (330, -44), (700, -30), (700, 20, 0)]), "leaf")
        for x, colour in ((-250, "coral"), (-30, "marigold"), (200, "raspberry")):
            d.flat(box(x - 14, -62, 28, 28, 3), "cream")
            d.flat(polygon([(x - 20, -60, 2), (x + 20, -60, 2), (x, -82, 3)]), colour)
        d.stamp(oval(0, 0, 11, 15), "forest", [(-296, -50), (-212, -46), (-76, -44), (16, -42), (156, -52), (246, -54)])


def toy_bays(d):
    """An arch for each wind-up toy, above the cabinet. Their middles are 1.55 units apart."""
    for i, colour in enumerate(("cherry", "marigold", "plum", "ocean")):
        x = -232 + i * 155
        d.form(box(x - 74, -176, 148, 176, (70, 70, 0, 0)), colour, 5)
        d.path(box(x - 60, -162, 120, 162, (58, 58, 0, 0)), down(light(colour, 0.72), light(colour, 0.88)))


def stairs(d):
    """Stairs of blocks up to the right, one storey high."""
    steps, rise, run = 10, 56, 44.8
    left = -steps * run / 2
    d.contact(10, 0, 224, 9)
    for i in range(steps):
        x, top = left + i * run, -(i + 1) * rise
        colour, wide = BLOCKS[i % 4], -left - x
        d.form(box(x, top, wide, rise + 0.5, 4), colour, 4)
        d.stamp(oval(0, 0, 8), light(colour, 0.35), [(x + 22 + k * run, top + rise * 0.55) for k in range(steps - i)])
        d.form(box(x - 3, top - 5, run + 6, 12, 5), "cream", 2.5)
    for i in range(0, steps, 3):
        x, y = left + (i + 0.5) * run, -(i + 1) * rise
        d.line(line((x, y - 4), (x + 0.1, y - 96)), "white", 10)
        d.form(oval(x, y - 104, 15), BLOCKS[(i // 3) % 4], 3)
    d.line(line((left + 0.5 * run, -rise - 88), (left + 9.5 * run, -steps * rise - 88)), "white", 9)


def gate(is_open):
    """The exit: a castle gate with a teddy's window. Its open leaf is on the left, as with other doors."""
    def draw(d):
        d.form(box(-122, -396, 244, 396, (118, 118, 4, 4)), "marigold", 6)
        for a in range(0, 181, 30):
            t = math.radians(180 + a)
            d.flat(oval(math.cos(t) * 112, -280 + math.sin(t) * 106, 7), "cream")
        inner = box(-102, -376, 204, 376, (100, 100, 0, 0))
        if not is_open:
            d.form(inner, "cherry", 6)
            with d.inside(inner):
                for x in (-52, 0, 52):
                    d.line(line((x, -380), (x + 0.1, 0)), shade("cherry", 0.25), 4)
            for y in (-58, -180):
                d.form(box(-102, y, 204, 20, 4), "ocean", 3)
            for s in (-1, 1):
                d.form(oval(s * 38, -316, 20), "butter", 3)
            d.form(oval(0, -276, 56, 50), "butter", 4)
            d.path(oval(0, -274, 43, 38), down("#8fd8f8", "#d8f3fb"))
            d.form(oval(68, -128, 12), "butter", 3)
            return
        d.path(inner, down("#7fd0f7", "#e8f9f4"))
        with d.inside(inner):
            cloud(d, 46, -270, 0.6)
            d.flat(smooth([(-110, 10, 0), (-110, -110), (0, -136), (110, -100), (110, 10, 0)]), "leaf")
            d.flat(polygon([(-10, 0), (70, 0), (46, -116), (30, -116)]), "sand")
        leaf = polygon([(-102, -290, 0), (-86, -326, 4), (-44, -300, 6), (-44, 14, 5), (-102, 0, 0)])
        d.form(leaf, "cherry", 5)
        for y in (-52, -176):
            d.flat(polygon([(-102, y), (-44, y + 6), (-44, y + 26), (-102, y + 20)]), "ocean")
        d.form(oval(-54, -122, 8, 11), "butter", 2)
    return draw


def bunting(d):
    """A string of flags across the sky, 4 units wide."""
    d.line(line((-200, 0), (0, 34), (200, 0)), "white", 4)
    for i in range(7):
        u = (i + 0.5) / 7
        x, y = -200 + 400 * u, 68 * u * (1 - u) * 2
        d.form(polygon([(x - 21, y, 2), (x + 21, y, 2), (x, y + 42, 4)]), (*BLOCKS, "lilac", "tangerine", "teal")[i], 3)


def sun(night):
    """The sun, which hangs from the sky on a string. A tap turns day into night."""
    def draw(d):
        d.line(line((0, -170), (0.1, -50)), "white", 3.5)
        for turn in range(0, 360, 30):    # the moon has rays, too, because it is drawn over the sun
            with d.placed(0, 0, turn):
                d.form(polygon([(-13, -62, 3), (13, -62, 3), (0, -92, 4)]), "lilac" if night else "tangerine", 2)
        d.form(oval(0, 0, 62), "#fff2cd" if night else "butter", 6)
        if night:
            for x, y, r in ((-22, -34, 10), (28, 34, 9), (30, -34, 6)):
                d.flat(oval(x, y, r), "#ecd9ac")
        for s in (-1, 1):
            if night:
                d.line(line((s * 22 - 9, -4), (s * 22, 3), (s * 22 + 9, -4)), "ink", 4)
            else:
                d.flat(oval(s * 20, -8, 5.5, 7.5), "ink")
            d.flat(oval(s * 36, 12, 9, 6), "blush")
        d.line(line((-14, 14), (0, 24), (14, 14)), "ink", 4.5)
    return draw


PICTURES = {
    "Wall1": wall(0), "Wall2": wall(1), "Floor": puzzle_floor, "Terrace": terrace, "StoreyEdge": storey_edge, "Pillar": pillar,
    "AlcoveTown": alcove("#62b9ea", 250, 430), "Sky1": sky(False, 0), "Sky2": sky(False, 1), "Sky1Night": sky(True, 0), "Sky2Night": sky(True, 1),
    "Battlement": battlement, "Tower": tower(False), "TowerNight": tower(True), "Rainbow": rainbow, "Jungle": jungle, "Volcano": volcano, "LavaDrop": lava_drop, "ShelfTower": shelf_tower, "TrainLand": train_land, "ToyBays": toy_bays,
    "Stairs": stairs, "ShelvesBlue": bookcase("ocean"), "ShelvesRed": bookcase("cherry"), "Gate": gate(False), "GateOpen": gate(True), "Bunting": bunting, "Sun": sun(False), "SunNight": sun(True)}
MIDDLE = {"LavaDrop"}
