"""A yellow submarine shaped like an anglerfish, 13 units wide, with a lamp in front of its forehead. Friends sit in its belly."""
from colours import light, shade
from drawing import down, glow
from shapes import box, line, oval, polygon, smooth, star

SKIN, TRIM = "#ffcf4a", "#ff7f5c"
HULL = [(-560, -330), (-470, -540), (-250, -660), (60, -690), (350, -640), (560, -480), (620, -310), (560, -150), (330, -50), (-20, -24), (-330, -70), (-500, -190)]
WINDOW = smooth([(-400, -330), (-370, -520), (-230, -602), (-40, -616), (150, -602), (280, -520), (306, -330), (270, -232), (-50, -214), (-360, -232)])


def back(d):
    """The hull with the room inside."""
    d.contact(0, 0, 420, 15)
    for x in (-240, 240):
        d.form(smooth([(x - 60, -90), (x + 60, -90), (x + 100, -4, 0.4), (x - 100, -4, 0.4)]), shade(SKIN, 0.2), 5)
    d.form(smooth([(-140, -640), (-150, -760, 0.4), (-30, -770), (60, -730), (110, -650)]), TRIM, 9)   # a fin
    for x in (-90, -30, 30):
        d.line(line((x, -660), (x - 16, -744)), light(TRIM, 0.3), 8)
    d.form(smooth(HULL), SKIN, 20)
    d.path(WINDOW, None, shade(SKIN, 0.22), 30)
    with d.inside(WINDOW):
        d.path(box(-420, -630, 760, 430), down("#9fe8e0", "#55b9bd"))
        for x in range(-380, 320, 70):
            d.flat(box(x, -640, 7, 430), shade("#9fe8e0", 0.1), 0.6)
        d.flat(box(-420, -290, 760, 90), "#3a8f98")
        for x, colour in ((-345, "coral"), (-115, "butter"), (118, "coral")):    # dials between the seats
            d.form(oval(x, -470, 29), "white", 3, glint=0)
            d.line(line((x, -470), (x + 13, -486)), colour, 6)
            d.path(oval(x, -470, 29), None, "#ffc94f", 7)
        for x in (-230, 0):
            d.form(smooth([(x - 84, -250, 0.3), (x - 90, -380), (x, -410), (x + 90, -380), (x + 84, -250, 0.3)]), "coral", 6)
        d.form(box(188, -330, 44, 130, 8), "#ffc94f", 4)
        d.form(oval(210, -336, 34, 13), "#ffc94f", 3)
    d.point("seat1", -230, -262)
    d.point("seat2", 0, -262)
    d.point("pin", 210, -340)


def front(d):
    """The chin and the window's lower edge, in front of the friends inside."""
    lower = smooth([(-410, -262, 0.3), (-360, -238), (-50, -222), (270, -238), (316, -262, 0.3), (420, -200), (330, -64), (-20, -36), (-330, -80), (-430, -170)])
    d.path(lower, down(light(SKIN, 0.1), SKIN, shade(SKIN, 0.1)))
    d.line(smooth([(-404, -262), (-360, -240), (-50, -224), (270, -240), (312, -262)], closed=False), shade(SKIN, 0.22), 17)
    for x in (-330, -190, -50, 90, 230):
        d.flat(oval(x, -186 + abs(x + 50) * 0.03, 10), shade(SKIN, 0.25))
    d.form(smooth([(-160, -150), (-40, -168), (60, -130), (20, -70), (-90, -50, 0.4), (-180, -96)]), TRIM, 8)   # a side fin
    for y in (-134, -108, -82):
        d.line(line((-130, y), (10, y - 4)), light(TRIM, 0.3), 7)
    d.gleam(smooth([(-360, -480), (-330, -540), (-290, -566), (-300, -520), (-336, -450)]), 0.4)


def face(state):
    """The face, at the right end. The pivot is the middle of the eye. `state` 0: awake. 1: it blinks. 2: it laughs."""
    def draw(d):
        d.room(-150, -120, 330, 370)
        if state == 1 or state == 2:
            d.line(smooth([(-44, 4), (0, -24 if state == 2 else 20), (44, 4)], closed=False), "ink", 12)
        else:
            d.form(oval(0, 0, 60, 66), "white", 5, glint=0)
            d.flat(oval(10, 4, 36, 43), "ink")
            d.flat(oval(-2, -14, 13), "white")
            d.flat(oval(22, 20, 6), "white", 0.7)
        d.flat(oval(-36, 98, 34, 21), TRIM, 0.5)
        if state == 2:
            d.form(smooth([(-90, 140, 0.3), (40, 128), (130, 80, 0.3), (90, 190), (0, 214)]), "#8a3350", 4)
            d.flat(polygon([(-50, 138), (-20, 136), (-34, 166)], 4), "white")
            d.flat(polygon([(50, 124), (80, 112), (70, 146)], 4), "white")
        else:
            d.line(smooth([(-100, 136), (-20, 170), (70, 150), (128, 92)], closed=False), "#8a3350", 11)
            d.flat(polygon([(-58, 158), (-26, 168), (-46, 128)], 4), "white")
            d.flat(polygon([(44, 160), (76, 146), (50, 120)], 4), "white")
    return draw


def lamp(on):
    """The lantern on its rod. The pivot is where the rod begins."""
    def draw(d):
        d.room(-40, -270, 520, 420)
        d.line(smooth([(0, 0), (60, -150), (190, -200), (280, -130), (292, -70)], closed=False), shade(SKIN, 0.2), 17)
        d.line(smooth([(-2, -4), (57, -154), (188, -205), (278, -134)], closed=False), light(SKIN, 0.3), 5)
        if on:
            d.path(oval(294, -14, 180), glow("#fff3a0", 0.75))
        d.form(oval(294, -14, 54), "#fffbd6" if on else "#b9d6d4", 6)
        d.form(box(266, -80, 56, 24, 9), TRIM, 3)
        for s in (-1, 1):
            d.flat(oval(294 + s * 17, -16, 5, 7), "ink")
        d.line(line((286, 2), (294, 7), (302, 2)), "ink", 4)
    return draw


def propeller(step):
    """The propeller at the tail. The pivot is its axle."""
    def draw(d):
        d.room(-70, -160, 110, 320)
        wide = (40, 22, 7)[step]
        for s in (-1, 1):
            d.form(smooth([(-20, 0), (-20 - wide, s * 60), (-20 - wide * 0.7, s * 140), (-20 + wide * 0.5, s * 146), (-20 + wide * 0.7, s * 60)]), TRIM, 5)
        d.form(smooth([(-48, 0), (-30, -28), (40, -36, 0.3), (40, 36, 0.3), (-30, 28)]), "#ffc94f", 5)
    return draw


def rudder(d):
    """A steering wheel like a starfish, 1.2 units wide, which can be carried. The pivot is on its lower edge."""
    for k in range(6):
        with d.placed(0, -62, turn=k * 60):
            d.form(smooth([(-7, -20), (-8, -52), (0, -64), (8, -52), (7, -20)]), TRIM, 2)
    d.path(oval(0, -62, 41), None, shade("#c98a52", 0.15), 15)
    d.path(oval(-1, -63, 41), None, "#dfa063", 11)
    d.form(star(0, -62, 27, 14, 5, r=5), "#ffe07a", 3)
    for s in (-1, 1):
        d.flat(oval(s * 6, -64, 2.6), "ink")
    d.point("handLeft", 0, -62)
    d.point("handRight", 0, -62)


PICTURES = {"Submarine": back, "SubmarineFront": front, "LampOff": lamp(False), "LampOn": lamp(True), "Rudder": rudder}
PICTURES |= {f"Face{i + 1}": face(i) for i in range(3)}
PICTURES |= {f"Propeller{i + 1}": propeller(i) for i in range(3)}
