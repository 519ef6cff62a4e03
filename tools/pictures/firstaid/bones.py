"""Friendly skeletons, which the X-ray machine shows: round heads, a smile, and a heart that glows."""
from drawing import glow
from shapes import heart, line, oval, polygon, smooth

BONE, NIGHT = "#e3f8ff", "#2f4f8f"


def bone(d, *points, width=13):
    d.line(line(*points), BONE, width)
    for x, y in (points[0], points[-1]):
        d.flat(oval(x, y, width * 0.72), BONE)


def skull(d, x, y, r, beak=False):
    d.flat(oval(x, y, r, r * 0.88), BONE)
    for s in (-1, 1):
        d.flat(oval(x + s * r * 0.4, y - r * 0.02, r * 0.2, r * 0.26), NIGHT)
    if beak:
        d.flat(polygon([(x - r * 0.22, y + r * 0.28, 3), (x + r * 0.22, y + r * 0.28, 3), (x, y + r * 0.72, 5)]), "#ffd98a")
    else:
        d.line(line((x - r * 0.3, y + r * 0.4), (x, y + r * 0.56), (x + r * 0.3, y + r * 0.4)), NIGHT, r * 0.09)


def ribs(d, x, y, wide, count, step=20, width=9):
    for i in range(count):
        half = wide * (1 - 0.12 * abs(i - 1))
        d.line(line((x - half, y + i * step + 7), (x, y + i * step), (x + half, y + i * step + 7)), BONE, width)


def love(d, x, y, size=34):
    d.path(oval(x, y, size * 1.1), glow("coral", 0.6))
    d.flat(heart(x, y, size), "#ff8f88")


def friend(d):
    for s in (-1, 1):
        d.flat(oval(s * 52, -262, 25), BONE)
        d.flat(oval(s * 52, -262, 12), NIGHT)
        bone(d, (s * 40, -142), (s * 80, -92))
        bone(d, (s * 24, -62), (s * 28, -10))
    bone(d, (0, -160), (0.1, -70))
    skull(d, 0, -212, 68)
    ribs(d, 0, -136, 40, 3)
    d.flat(oval(0, -62, 38, 14), BONE)
    love(d, 16, -118)


def four_legs(d, horn=False, wings=False):
    d.line(line((100, -112), (150, -140), (142, -196)), BONE, 9)
    for x in (-62, -30, 62, 94):
        bone(d, (x, -84), (x, -12))
    d.line(smooth([(-70, -130), (0, -114), (100, -112)], closed=False), BONE, 13)
    for x in (-40, -12, 16, 44):
        d.line(line((x, -116), (x - 12, -90), (x - 2, -68)), BONE, 8)
    if wings:
        for s in (0, 1):
            d.line(smooth([(20 + s * 20, -118), (50 + s * 26, -220), (130 + s * 16, -236 + s * 50)], closed=False), BONE, 9)
        d.line(line((66, -212), (92, -150)), BONE, 6)
    for s in (-1, 1):
        d.flat(polygon([(-80 + s * 20, -208, 4), (-80 + s * 52, -264, 8), (-80 + s * 60, -186, 6)]), BONE)
    skull(d, -80, -176, 60)
    if horn:
        d.flat(polygon([(-96, -222, 4), (-80, -304, 5), (-64, -222, 4)]), "#ffd98a")
    love(d, 8, -88, 28)


def crab(d):
    for s in (-1, 1):
        for i in range(3):
            d.line(line((s * 60, -84 + i * 18), (s * 118, -80 + i * 26), (s * 128, -34 + i * 14)), BONE, 9)
        bone(d, (s * 56, -130), (s * 112, -170))
        d.flat(oval(s * 122, -206, 32, 36), BONE)
        d.flat(polygon([(s * 110, -246), (s * 134, -246), (s * 122, -204)]), NIGHT)
        d.line(line((s * 26, -150), (s * 28, -184)), BONE, 8)
    d.flat(oval(0, -104, 88, 62), BONE)
    for s in (-1, 1):
        d.flat(oval(s * 30, -190, 19), BONE)
        d.flat(oval(s * 30, -190, 8, 10), NIGHT)
    d.line(line((-26, -104), (0, -90), (26, -104)), NIGHT, 7)
    love(d, 0, -68, 24)


def chicken(d):
    for s in (-1, 1):
        d.line(line((s * 24, -60), (s * 26, -10)), BONE, 9)
        d.line(line((s * 26 - 20, -8), (s * 26 + 20, -8)), BONE, 9)
        d.line(line((s * 40, -136), (s * 96, -112), (s * 84, -72)), BONE, 9)
    bone(d, (0, -170), (0.1, -70))
    ribs(d, 0, -140, 46, 4, 18)
    for x in (-22, 0, 22):
        d.flat(oval(x, -276, 15, 19), "#ff8f88")
    skull(d, 0, -218, 56, beak=True)
    love(d, 14, -112, 30)


def bird(d):
    for s in (-1, 1):
        d.line(smooth([(s * 16, -140), (s * 78, -200), (s * 140, -190)], closed=False), BONE, 11)
        for i in range(4):
            d.line(line((s * (60 + i * 24), -188 - (6 if i else -4)), (s * (52 + i * 28), -116 + i * 10)), BONE, 7)
        d.line(line((s * 14, -60), (s * 18, -18)), BONE, 8)
    for x in (-18, 0, 18):
        d.line(line((0, -66), (x, -26)), BONE, 7)
    bone(d, (0, -160), (0.1, -66))
    ribs(d, 0, -136, 32, 3, 18, 8)
    skull(d, 0, -208, 50, beak=True)
    love(d, 10, -110, 28)


def snake(d):
    way = [(-70, -196), (-20, -140), (70, -150), (110, -90), (40, -50), (-60, -70), (-120, -24)]
    d.line(smooth(way, closed=False), BONE, 13)
    for (x, y), (dx, dy) in zip(((-20, -140), (26, -148), (92, -128), (104, -74), (50, -52), (-6, -60), (-62, -70)), ((12, 20), (2, 24), (20, 14), (22, -8), (4, -22), (0, -22), (-6, -22))):
        d.line(line((x - dx, y - dy), (x + dx, y + dy)), BONE, 8)
    skull(d, -84, -218, 54)
    love(d, 62, -104, 28)


# Each skeleton by the name of its picture.
KINDS = {"Animal": friend, "Pet": four_legs, "Crab": crab, "Chicken": chicken, "Unicorn": lambda d: four_legs(d, horn=True),
         "Dragon": lambda d: four_legs(d, wings=True), "Bird": bird, "Snake": snake}
