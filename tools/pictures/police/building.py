"""The police station: walls with a chequered ribbon, a street as its floor, windows like shields, and lamps like helmets. Slices
are 8 units wide."""
from colours import light, shade
from drawing import down, glow
from police.parts import BLUE, CREAM, GOLD, NAVY, badge, ribbon, shield
from shapes import box, line, oval, polygon, smooth, star

HALF, HIGH, DEEP = 403, 812, 190
SIDES = (-402, 804)  # left edge and width of wall and ground in pixels; more is painted, but cut off, so that no seam shows


def wall(d):
    d.sides = SIDES
    area = box(-HALF, -HIGH, HALF * 2, HIGH)
    d.path(area, down("#c4e2f7", "#d8edfa", "#e9f4f8"))
    with d.inside(area):
        for row in range(7):                                   # a few large stones
            for k in range(3):
                if (row * 3 + k) % 4 == 1:
                    d.flat(box(-390 + k * 270 + (row % 2) * 110, -690 + row * 62, 118, 52, 12), "white", 0.32)
                elif (row * 5 + k) % 6 == 2:
                    d.flat(box(-390 + k * 270 + (row % 2) * 110, -690 + row * 62, 118, 52, 12), "#a9d0ee", 0.35)
        d.path(box(-HALF, -232, HALF * 2, 236), down("#5c9fdf", "#4583c9"))
        for x in range(-400, 401, 100):
            d.flat(box(x + 10, -196, 80, 150, 12), "#6fb0ea", 0.55)
        ribbon(d, -450, -268, 900, 25)
        d.flat(box(-HALF, -274, HALF * 2, 8), NAVY)
        d.flat(box(-HALF, -218, HALF * 2, 8), NAVY)
        d.path(box(-HALF, -28, HALF * 2, 30), down(NAVY, "#2a3f74"))
        # the cornice
        d.path(box(-HALF, -HIGH, HALF * 2, 74), down("#2d4580", NAVY))
        for i in range(10):
            x = -450 + i * 100
            d.flat(oval(x, -738, 50, 26), NAVY)
            d.flat(star(x, -756, 17, 8.5, r=2), GOLD)
        d.flat(box(-HALF, -782, HALF * 2, 5), BLUE)


def ground(d):
    """A street with a kerb at its back, for the patrol car."""
    d.sides = SIDES
    area = box(-HALF, -DEEP, HALF * 2, DEEP + 2)
    d.path(area, down("#aab4da", "#bcc6e6"))
    with d.inside(area):
        for i in range(10):
            d.form(box(-500 + i * 100, -DEEP - 6, 100, 26, 5), ("white", "#8fc3ee")[i % 2], 3)
        d.path(box(-HALF, -DEEP + 20, HALF * 2, 20), down("#7f8abb", ("#aab4da", 0)), opacity=0.7)
        for x in (-300, -100, 100, 300):
            d.flat(polygon([(x - 52, -84), (x + 48, -84), (x + 54, -68), (x - 50, -68)], 6), "#fff3d2", 0.9)
        for x, y in ((-350, -40), (-190, -128), (60, -30), (250, -130)):
            d.flat(oval(x, y, 34, 6), "#d2d9f0", 0.7)
        d.flat(box(-HALF, -9, HALF * 2, 12), "#8f9ac8")


def crossing(d):
    """A zebra crossing in front of the door, flat on the street."""
    for i in range(4):
        x = -150 + i * 86
        d.flat(polygon([(x + 10, -144), (x + 54, -144), (x + 46, -22), (x - 8, -22)], 5), "white", 0.92)


def skyline(d, night):
    far, near, lamp = ("#56609f", "#3c4886", "#ffdf8a") if night else ("#c7c5ec", "#f0b9a8", "#fff6e4")
    for x, w, h in ((-190, 70, 110), (-112, 52, 168), (-40, 84, 96), (50, 60, 84), (124, 80, 60)):
        d.flat(box(x, -64 - h, w, h + 70, 6), far)
    for i, (x, w, h) in enumerate(((-200, 84, 84), (-108, 78, 118), (-22, 66, 76), (50, 86, 104), (142, 70, 70))):
        d.flat(box(x, -40 - h, w, h + 60, 8), near if i % 2 else shade(near, 0.08))
        d.stamp(box(0, 0, 13, 16, 3), lamp, [(x + 14 + k * 24, -26 - h + r * 30) for k in range(2) for r in range(2) if (i + k + r) % 3])
    d.flat(oval(-90, 16, 220, 66), "#2f5f70" if night else "#8fcf7a")
    d.flat(oval(120, 22, 200, 62), "#2a5366" if night else "#7cc069")


def window(night):
    """A window like a shield, 3.8 units wide and 4.2 high, with the town behind it. At night, a light in the sky calls for help."""
    def draw(d):
        glass = shield(0, 0, 360, 400)
        d.path(glass, None, NAVY, 40)
        d.path(glass, down("#2a3374", "#5b62ad", "#a07ab4") if night else down("#7fcdf6", "#c9eefc", "#ffeecb"))
        with d.inside(glass):
            if night:
                d.stamp(star(0, 0, 6, 2.6, 4, r=1), "#fff6cf", [(-140, -330), (-70, -290), (-130, -230), (140, -250), (20, -350), (-20, -240)])
                d.path(polygon([(-60, -110), (-50, -110), (118, -300), (34, -330)]), "#fff2b8", opacity=0.35)
                d.path(oval(78, -312, 62, 48), glow("#fff2b8", 0.95))
                d.flat(oval(78, -312, 50, 38), "#fff2b8")
                d.flat(star(78, -312, 30, 15, r=2), "#5b62ad")
            else:
                d.path(oval(104, -300, 80), glow("white", 0.9))
                d.flat(oval(104, -300, 32), "#fff4c4")
                for x, y in ((-90, -300), (10, -246)):
                    for dx, r in ((-26, 15), (0, 23), (28, 16)):
                        d.flat(oval(x + dx, y - r * 0.3, r + 4, r), "white", 0.95)
            with d.placed(0, -60):
                skyline(d, night)
            d.line(line((-130, -370), (-190, -250)), "white", 20, 0.22)
            d.line(line((-96, -370), (-176, -210)), "white", 8, 0.22)
        d.path(glass, None, GOLD, 15)
        d.path(glass, None, "#fff0c2", 4)
        badge(d, 0, -392, 30)
    return draw


def lamp(d):
    """A lamp like a constable's helmet. The pivot is where it hangs."""
    d.line(line((0, 0), (0.1, 70)), "ink", 6)
    d.path(oval(0, 190, 130), glow("#fff0b0", 0.55))
    d.form(oval(0, 178, 30, 28), "#fff8d8", 3, glint=0)
    d.form(smooth([(-88, 176, 0.2), (-62, 150), (-56, 110), (-30, 76), (0, 66), (30, 76), (56, 110), (62, 150), (88, 176, 0.2), (0, 166)]), NAVY, 8)
    d.form(smooth([(-66, 146, 0), (0, 136), (66, 146, 0), (70, 160, 0), (0, 150), (-70, 160, 0)], pull=0.8), "#24386d", 2)
    d.form(oval(0, 66, 11, 9), GOLD, 2)
    badge(d, 0, 110, 21)


def pillar(d):
    """A pole with a blue light, between two slices of the wall."""
    d.form(box(-26, -706, 52, 706, (8, 8, 4, 4)), CREAM, 6)
    with d.inside(box(-26, -706, 52, 706, 8)):
        for y in range(-720, 0, 92):
            d.flat(polygon([(-30, y + 38), (30, y), (30, y + 42), (-30, y + 80)]), "#ff8a70", 0.92)
    d.form(box(-44, -36, 88, 40, (12, 12, 3, 3)), NAVY, 5)
    d.form(box(-44, -708, 88, 34, (4, 4, 14, 14)), NAVY, 5)


PICTURES = {"Wall": wall, "Ground": ground, "Crossing": crossing, "Window": window(False), "WindowNight": window(True), "Lamp": lamp, "Pillar": pillar}
