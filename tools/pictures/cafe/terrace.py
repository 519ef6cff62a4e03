"""Below the giant teapot's spout: a cup as a bath, a cup that rocks, a toadstool as a table, and a sugar bowl to hide in."""
from cafe.land import GOLD, LILAC, MINT, rose
from colours import light, shade
from drawing import down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth

CHINA = "#fff4ea"


def bath(d):
    """The part of the bath behind the friends who stand in it. 5.6 units wide."""
    d.contact(0, 4, 300, 15)
    d.form(smooth([(-316, -8), (-200, -26), (200, -26), (316, -8), (200, 10), (-200, 10)]), "#f9b4cb", 6)
    d.line(smooth([(258, -190), (370, -206), (372, -92), (222, -60)], closed=False), LILAC, 30)
    d.path(oval(0, -210, 280, 42), shade(CHINA, 0.2))
    d.path(oval(0, -192, 262, 34), down("#f7c9ee", "#c9c2fb", "#aee0ee"))


def bath_front(d):
    d.path(smooth([(-262, -190, 0), (-140, -166), (0, -158), (140, -166), (262, -190, 0), (230, -120), (-230, -120)]), down(("#e9c7f6", 0.85), ("#b9d2f8", 0.95)))
    front = smooth([(-280, -208, 0), (-262, -182, 0.4), (-140, -150), (0, -142), (140, -150), (262, -182, 0.4), (280, -208, 0), (264, -110), (176, -22), (-176, -22), (-264, -110)])
    d.form(front, CHINA, 12, glint=0)
    d.line(smooth([(-279, -204), (-140, -152), (0, -143), (140, -152), (279, -204)], closed=False), GOLD, 9)
    for x, y, r, colour in ((-170, -100, 30, LILAC), (-84, -78, 38, "#f6a2c0"), (14, -74, 30, "#ffc9a8"), (104, -82, 37, LILAC), (184, -106, 26, "#f6a2c0")):
        rose(d, x, y, r, colour)


def saucer(d):
    """The saucer under the rocking cup."""
    d.contact(0, 4, 250, 13)
    d.form(smooth([(-256, -26, 0.3), (256, -26, 0.3), (170, 4), (-170, 4)]), MINT, 8)
    d.path(oval(0, -27, 250, 17), light(MINT, 0.5))
    d.path(oval(0, -27, 120, 9), shade(MINT, 0.14))


def ride(d):
    """The back of the rocking cup, in which two friends sit. The pivot is at its foot."""
    d.line(smooth([(-196, -200), (-300, -214), (-296, -98), (-160, -64)], closed=False), GOLD, 30)
    d.path(oval(0, -230, 216, 32), shade("#8f79d8", 0.25))


def ride_front(d):
    front = smooth([(-216, -230, 0), (-110, -204), (0, -198), (110, -204), (216, -230, 0), (206, -130), (130, -20), (70, 0), (-70, 0), (-130, -20), (-206, -130)])
    d.form(front, "#a893ea", 13)
    d.line(smooth([(-215, -228), (-110, -204), (0, -198), (110, -204), (215, -228)], closed=False), GOLD, 10)
    with d.inside(front):
        d.line(smooth([(-240, -96), (-120, -62), (0, -52), (120, -62), (240, -96)], closed=False), "#fff3e2", 16, 0.85)
    for s in (-1, 1):
        d.flat(oval(s * 60, -136, 13, 16), "ink")
        d.flat(oval(s * 60 - 4, -142, 5), "white")
        d.path(oval(s * 106, -112, 26, 17), glow("coral", 0.6))
    d.line(line((-26, -116), (0, -100), (26, -116)), "ink", 7)


def table(d):
    """A toadstool as a table. It is 3.6 units wide and 1.6 high."""
    d.contact(0, 2, 90, 9)
    d.form(smooth([(-46, 0, 0.2), (-30, -50), (-38, -130, 0.3), (38, -130, 0.3), (30, -50), (46, 0, 0.2)]), "#fbeede", 8)
    d.form(smooth([(-186, -140, 0.4), (-150, -170), (150, -170), (186, -140, 0.4), (110, -112), (-110, -112)]), "#ee7f98", 9)
    d.path(oval(0, -162, 158, 13), light("#ee7f98", 0.4))
    for x, y, r in ((-120, -138, 13), (-54, -128, 16), (20, -130, 14), (92, -134, 17)):
        d.path(oval(x, y, r, r * 0.7), "white", opacity=0.85)


def stool(colour):
    """A macaroon as a stool. Friends sit 0.85 units high."""
    def draw(d):
        d.contact(0, 2, 78, 9)
        d.form(smooth([(-84, -26, 0.5), (-66, 0), (66, 0), (84, -26, 0.5), (60, -38), (-60, -38)]), colour, 6)
        d.form(box(-78, -48, 156, 18, 9), "#fff3e2", 3, glint=0)
        d.form(smooth([(-84, -52, 0.5), (-70, -82), (0, -94), (70, -82), (84, -52, 0.5), (56, -42), (-56, -42)]), colour, 7)
        d.path(oval(-18, -80, 30, 7), "white", opacity=0.4)
    return draw


def sugar(look):
    """The sugar bowl: its lid lifts, and somebody looks out."""
    def draw(d):
        d.room(-130, -262, 260, 264)
        d.contact(0, 2, 96, 9)
        for s in (-1, 1):
            d.line(smooth([(s * 92, -130), (s * 132, -134), (s * 128, -76), (s * 88, -66)], closed=False), GOLD, 13)
        up = 0 if look == "Shut" else 26
        if up:
            d.flat(box(-88, -184, 176, 50, 10), "#4a3566")
            if look != "Blink":
                for s in (-1, 1):
                    d.flat(oval(s * 26, -164, 13, 12), "white")
                    d.flat(oval(s * 26 + {"Left": -6, "Right": 6}.get(look, 0), -163, 6.4), "ink")
        d.form(smooth([(-100, -150, 0.2), (100, -150, 0.2), (110, -90), (70, -8, 0.5), (-70, -8, 0.5), (-110, -90)]), "#9cc7f4", 9)
        d.form(smooth([(-50, -8, 0.2), (50, -8, 0.2), (58, 0, 0.2), (-58, 0, 0.2)]), GOLD, 2)
        for x in (-46, 6):
            d.form(box(x, -104, 42, 42, 7), "white", 5, glint=0)
        with d.placed(0, -up, turn=-5 if up else 0):
            d.form(smooth([(-108, -148, 0.2), (-84, -184), (0, -206), (84, -184), (108, -148, 0.2), (0, -140)]), "#f9b4cb", 8)
            d.form(oval(0, -216, 18), GOLD, 4)
    return draw


def sugar_open(d):
    """The sugar bowl after the hidden friend was found. It can hold things now."""
    d.contact(0, 2, 96, 9)
    for s in (-1, 1):
        d.line(smooth([(s * 92, -130), (s * 132, -134), (s * 128, -76), (s * 88, -66)], closed=False), GOLD, 13)
    d.path(oval(0, -150, 100, 18), "#5d7fae")


def sugar_front(d):
    d.form(smooth([(-100, -150, 0), (-50, -134), (50, -134), (100, -150, 0), (110, -90), (70, -8, 0.5), (-70, -8, 0.5), (-110, -90)]), "#9cc7f4", 9)
    d.form(smooth([(-50, -8, 0.2), (50, -8, 0.2), (58, 0, 0.2), (-58, 0, 0.2)]), GOLD, 2)
    for x in (-46, 6):
        d.form(box(x, -104, 42, 42, 7), "white", 5, glint=0)


def dormouse(step):
    """A dormouse that sleeps in a small cup. `step` 0 shows only the cup; at 3 the dormouse is awake."""
    def draw(d):
        d.room(-80, -160, 160, 162)
        up = (-8, 22, 46, 62)[step]
        with d.inside(box(-80, -170, 160, 120)):
            for s in (-1, 1):
                d.form(oval(s * 32, -72 - up, 17), "#c99a72", 4)
                d.flat(oval(s * 32, -71 - up, 9), "#ffc3b8")
            d.form(oval(0, -44 - up, 42, 38), "#d9ac82", 6)
            for s in (-1, 1):
                if step == 3:
                    d.flat(oval(s * 16, -50 - up, 6, 7.5), "ink")
                else:
                    d.line(line((s * 16 - 7, -50 - up), (s * 16, -46 - up), (s * 16 + 7, -50 - up)), "ink", 3.6)
            d.flat(oval(0, -38 - up, 5, 4), "#a5506a")
            d.form(box(-40, -18 - up, 80, 90, 20), "#8f79d8", 4)
        d.form(smooth([(44, -46), (74, -50), (72, -16), (40, -12), (42, -20), (60, -24), (60, -40), (44, -36)]), GOLD, 2)
        d.form(smooth([(-54, -62, 0.2), (54, -62, 0.2), (46, -22), (24, 0, 0.4), (-24, 0, 0.4), (-46, -22)]), MINT, 6)
        d.line(line((-53, -60), (0, -52), (53, -60)), GOLD, 4)
        d.flat(flower(0, -28, 12, 5, 0.3), "white")
    return draw


def spoon(d):
    """A giant's spoon that stands in the tablecloth like a tree. A bird sits on it."""
    d.contact(0, 2, 40, 8)
    d.form(smooth([(-11, 0, 0.2), (-9, -260), (-14, -380), (14, -380), (9, -260), (11, 0, 0.2)]), "#dcdff0", 4)
    d.form(smooth([(0, -372, 0.4), (62, -440), (72, -530), (40, -604), (0, -620), (-40, -604), (-72, -530), (-62, -440)]), "#dcdff0", 10)
    d.path(oval(0, -510, 48, 82), down("#c2c8e4", "#f2f3fb"))
    d.gleam(oval(-22, -552, 10, 26), 0.8)


def sugar_cubes(d):
    """Sugar cubes, piled up as stairs."""
    d.contact(0, 2, 150, 9)
    for x, y, s in ((-110, 0, 96), (-2, 0, 100), (-52, -94, 90)):
        d.form(box(x, y - s, s, s, 12), "white", 11, glint=0)
        d.flat(heart(x + s * 0.46, y - s * 0.48, s * 0.3), "#f3c3d8", 0.6)


PICTURES = {"Bath": bath, "BathFront": bath_front, "Saucer": saucer, "Ride": ride, "RideFront": ride_front, "Table": table, "StoolMint": stool("#9fdcc6"),
            "StoolLilac": stool("#bfa6ee"), "SugarOpen": sugar_open, "SugarFront": sugar_front, "Spoon": spoon, "SugarCubes": sugar_cubes,
            **{f"Sugar{look}": sugar(look) for look in ("Shut", "Peep", "Left", "Right", "Blink")}, **{f"Dormouse{i + 1}": dormouse(i) for i in range(4)}}
