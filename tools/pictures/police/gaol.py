"""The prison tower with its barred gate, 4.8 units wide, and the big padlock. The tower's pivot is where it stands."""
from colours import light, shade
from drawing import down, glow
from police.parts import BLUE, GOLD, NAVY, badge, dome
from shapes import box, heart, line, oval, polygon, smooth, star

STONE, HALF, TOP = "#f3dcb4", 240, 440
OPENING = box(-HALF, -TOP, HALF * 2, TOP - 14, (150, 150, 4, 4))


def stones(d, places, colour, opacity=0.6):
    for x, y, w in places:
        d.flat(box(x, y, w, 40, 12), colour, opacity)


def cell_window(night):
    """The barred window in the cell."""
    def draw(d):
        hole = box(-46, -372, 92, 104, (46, 46, 6, 6))
        d.path(hole, down("#2a3374", "#5b62ad") if night else down("#8ed7f7", "#e2f7ff"))
        for x in (-16, 16):
            d.line(line((x, -372), (x + 0.1, -270)), NAVY, 7)
        d.path(hole, None, "#d9c2e6", 9)
    return draw


def tower(d):
    d.contact(0, 0, 400, 15)
    body = box(-330, -610, 660, 606, (10, 10, 8, 8))
    d.form(body, STONE, 14)
    with d.inside(body):
        stones(d, ((-310, -560, 96), (-290, -400, 70), (-320, -250, 66), (-300, -96, 52), (250, -520, 80), (262, -330, 90), (256, -110, 66), (-120, -574, 80)), light(STONE, 0.6))
        stones(d, ((-318, -484, 66), (-306, -170, 50), (170, -576, 90), (270, -420, 60), (262, -206, 60), (40, -584, 70)), shade(STONE, 0.12), 0.45)
    d.form(box(-376, -34, 752, 36, 10), shade(STONE, 0.1), 6)
    # The battlements, with a blue light.
    d.form(box(-372, -668, 744, 74, 12), light(STONE, 0.15), 8)
    for x in (-372, -224, 104, 252):
        d.form(box(x, -742, 120, 92, 14), light(STONE, 0.15), 7)
    d.flat(box(-372, -606, 744, 10, 4), shade(STONE, 0.25))
    for x in (-300, 300):
        with d.placed(x, -634):
            d.flat(star(0, 0, 17, 8.5, r=2), GOLD)
    # The cell, furnished like a home.
    d.path(OPENING, None, NAVY, 34)
    d.path(OPENING, down("#6a5aa0", "#8f78b8", "#b493c4"))
    with d.inside(OPENING):
        stones(d, ((-220, -350, 90), (90, -390, 90), (-60, -180, 80), (140, -230, 90), (-230, -210, 80)), "#c3a6d6", 0.3)
        cell_window(False)(d)
        for i in range(4):                                         # days in this cell, as marks on the wall
            d.line(line((-168 + i * 15, -300), (-170 + i * 15, -262)), "#fff2dc", 5, 0.85)
        d.line(line((-182, -268), (-108, -294)), "#fff2dc", 5, 0.85)
        d.flat(heart(150, -290, 40), "#ffb3c2", 0.9)
        d.path(polygon([(-260, -10), (260, -10), (222, -62), (-222, -62)]), "#d8b98c")
        # A bench for two friends.
        for x in (-170, 170):
            d.form(box(x - 12, -92, 24, 60, 5), "walnut", 3)
        d.form(box(-206, -112, 412, 24, 10), "wood", 4)
        d.form(box(-200, -126, 186, 20, 9), "coral", 4)
        d.form(box(14, -126, 186, 20, 9), "teal", 4)
    d.path(OPENING, None, light(STONE, 0.5), 9)


def light_on(lit):
    """The blue light on the battlements. The pivot is its foot."""
    def draw(d):
        d.room(-150, -190, 300, 200)
        dome(d, 0, 0, 74, BLUE, lit)
    return draw


def gate(up):
    """The gate. `up` tells how far it has been raised, from 0 to 1."""
    def draw(d):
        d.room(-HALF, -TOP, HALF * 2, TOP - 14)
        with d.inside(OPENING):
            with d.placed(0, -up * 356):
                for y in (-330, -180):
                    d.form(box(-260, y - 11, 520, 22, 8), "#7d8cc0", 4)
                for i in range(7):
                    x = -204 + i * 68
                    d.form(box(x - 11, -480, 22, 446, 8), "#8e9dd0", 4)
                    d.form(polygon([(x - 11, -42, 3), (x + 11, -42, 3), (x, -16, 3)]), GOLD, 2)
                    d.stamp(oval(0, 0, 6), "#dfe6fa", [(x, -330), (x, -180)])
    return draw


def hasp(d):
    """The ring for the padlock, beside the gate. The pivot is where the padlock hangs."""
    d.form(box(-34, -34, 68, 62, 16), NAVY, 5)
    d.stamp(oval(0, 0, 5), GOLD, [(-21, -20), (21, -20)])
    d.path(oval(0, 8, 15, 17), None, "#b9c4e8", 8)


def lever(on):
    """The button for the gate. Green means that the way is free. The pivot is its middle."""
    def draw(d):
        d.form(oval(0, 3, 46), NAVY, 6)
        d.form(oval(0, 0, 36), "leaf" if on else "cherry", 6)
        d.gleam(oval(-12, -14, 11, 8), 0.6)
        if on:
            d.path(smooth([(-14, 12, 0), (-14, -6, 0), (14, -6, 0), (14, 12, 0)], closed=False), None, "white", 6)
            d.line(line((-10, -8), (-8, -19), (6, -20)), "white", 5)
            d.flat(box(-17, -4, 34, 22, 5), "white")
        else:
            d.path(smooth([(-10, -4, 0.6), (-9, -18), (0, -22), (9, -18), (10, -4, 0.6)], closed=False), None, "white", 5.5)
            d.flat(box(-17, -5, 34, 24, 5), "white")
    return draw


def lock(open_part):
    """The big padlock, 1.2 units high. Its shackle rises and then swings aside. The pivot is the top of the shut shackle."""
    def draw(d):
        d.room(-54, -32, 118, 154)
        rise, turn = min(open_part * 2, 1) * 22, max(0, open_part * 2 - 1) * 26
        with d.placed(20, 52 - rise, turn):
            d.path(smooth([(-40, 10, 0), (-40, -30), (-20, -48), (0, -30), (0, 40, 0)], closed=False, pull=1.1), None, "#8592c4", 14)
            d.path(smooth([(-42, 6, 0), (-42, -28), (-24, -48)], closed=False), None, "#d5ddf6", 4)
        d.form(box(-48, 42, 96, 78, (18, 18, 26, 26)), GOLD, 7)
        d.form(box(-48, 42, 96, 15, (10, 10, 3, 3)), light(GOLD, 0.35), 2)
        d.flat(oval(0, 80, 12), "#6b3b55")
        d.flat(polygon([(-5, 82), (5, 82), (9, 106), (-9, 106)], 2), "#6b3b55")
        for x in (-33, 33):
            d.flat(star(x, 86, 8, 4, r=1), "white", 0.8)
    return draw


PICTURES = {"Tower": tower, "TowerNight": cell_window(True), "Hasp": hasp, "Beacon": light_on(False), "BeaconOn": light_on(True), "LeverShut": lever(False), "LeverOpen": lever(True)} \
    | {f"Gate{i + 1}": gate(i / 6) for i in range(7)} | {f"Lock{i + 1}": lock(i / 5) for i in range(6)}
