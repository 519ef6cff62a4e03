"""The police station seen from the street. The pivot is where it stands. The door is in front of it."""
from colours import light, shade
from drawing import down, glow
from home.parts import gleams
from police.parts import BLUE, CREAM, GOLD, NAVY, badge, dome, ribbon, shield
from shapes import box, line, oval, star


def front(night):
    def draw(d):
        d.contact(0, 0, 420, 14)
        d.form(box(-390, -520, 780, 518, (16, 16, 4, 4)), "#8fa6da" if night else "#cfe6f8", 13)
        with d.inside(box(-390, -520, 780, 518, 16)):
            for i in range(9):
                d.flat(box(-370 + (i * 173) % 700, -450 + (i * 97) % 330, 76, 32, 9), "white", 0.14 if night else 0.4)
            d.path(box(-400, -96, 800, 100), down(BLUE, NAVY))
            ribbon(d, -400, -140, 800, 22)
        d.form(box(-420, -556, 840, 50, 12), NAVY, 7)
        for i in range(9):
            d.flat(star(-360 + i * 90, -531, 14, 7, r=2), GOLD)
        for x in (-262, 262):
            glass = shield(x, -176, 170, 200)
            d.path(glass, None, NAVY, 22)
            d.path(glass, down("#ffe9a0", "#ffc96a") if night else down("#9bdcf8", "#e8f8ff"))
            if night:
                d.path(oval(x, -270, 190), glow("#ffdf8a", 0.32))
            else:
                gleams(d, glass, x - 60, -350, 110, 0.5)
            d.path(glass, None, GOLD, 8)
        # The gable, with a big badge above the door.
        d.form(box(-150, -660, 300, 116, (60, 60, 4, 4)), "#a5b8e4" if night else "#e3f1fb", 7)
        badge(d, 0, -590, 48)
        d.form(box(-128, -672, 256, 26, 10), NAVY, 5)
        dome(d, 0, -672, 62, BLUE, night)
        for x in (-170, 170):
            d.form(box(x - 8, -150, 16, 150, 5), "#7d8cc0", 3)
            if night:
                d.path(oval(x, -172, 84), glow("#9be4ff", 0.8))
            d.form(oval(x, -172, 27), "#d9f5ff" if night else "#a9dcf8", 4)
    return draw


def lights(d):
    """The lights of the front at night."""
    for x in (-262, 262):
        glass = shield(x, -176, 154, 182)
        d.path(oval(x, -266, 190), glow("#ffcf70", 0.36))
        d.path(glass, down("#d89a50", "#b8763c"), opacity=0.8)
        d.path(glass, None, GOLD, 8)
    for x in (-170, 170):
        d.path(oval(x, -172, 84), glow("#5fa8d8", 0.6))
        d.flat(oval(x, -172, 26), "#7fb8dc")
    d.path(oval(0, -706, 130), glow("#4f9fe0", 0.7))


PICTURES = {"FrontLight": lights, "Front": front(False), "FrontNight": front(True)}
