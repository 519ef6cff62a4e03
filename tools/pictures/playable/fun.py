"""Television screens, piano, stereo, water tap, alarm clock and ride-on car."""
from colours import light, shade
from drawing import down
from home.household import alarm_face
from home.parts import board, gleams, panel
from shapes import box, flower, line, oval, polygon, smooth, star

SCREEN = box(-117, -168, 234, 130, 6)


def screen(paint):
    """A picture on the television's screen. It has the same pivot as the television, its foot."""
    def draw(d):
        with d.inside(SCREEN):
            paint(d)
        gleams(d, SCREEN, -70, -160, 90, 0.16)
    return draw


def screen_off(d):
    d.path(SCREEN, down("#4a4563", "#5d5a7c"))


def screen_sea(d):
    d.path(SCREEN, down("#7fd0ea", "#2f6fae"))
    d.form(smooth([(-130, -48), (-70, -62), (0, -50), (60, -64), (130, -50), (130, -30, 0), (-130, -30, 0)]), "sand", 4)
    for x, h, c in ((-96, 44, "leaf"), (-80, 30, "teal"), (88, 50, "leaf"), (104, 32, "coral")):
        d.line(line((x, -48), (x + 7, -48 - h * 0.4), (x - 5, -48 - h * 0.7), (x + 3, -48 - h)), c, 7)
    d.stamp(oval(0, 0, 4), "#d9f3fb", [(-50, -130), (-44, -146), (62, -118), (70, -140)])


def whale(d):
    d.form(smooth([(-44, 0), (-30, -22), (4, -26), (30, -10), (46, -20), (58, -32), (60, -14), (46, -2), (24, 14), (-20, 18)]), "ocean", 4)
    d.flat(smooth([(-40, 6), (-10, 10), (16, 8), (-4, 16), (-28, 15)]), "#d9f3fb")
    d.flat(oval(-24, -5, 3.4), "ink")
    d.line(line((-40, 4), (-32, 9), (-24, 6)), "navy", 2)
    for s in (-1, 1):
        d.line(line((-8, -28), (-8 + s * 3, -38), (-8 + s * 10, -41)), "#d9f3fb", 4)


def screen_space(d):
    d.path(SCREEN, down("#3b3a7a", "#7a4f9e"))
    d.stamp(star(0, 0, 4, r=1), "#fff3b0", [(-96, -150), (-60, -120), (-88, -84), (-30, -156), (44, -148), (96, -118), (70, -60), (20, -66)])
    d.form(oval(78, -140, 17), "butter", 4)
    d.form(oval(-80, -58, 20), "rose", 4)
    d.line(line((-108, -52), (-80, -60), (-52, -68)), "#ffe0ea", 5)


def rocket(d):
    d.form(smooth([(-7, 26), (0, 50, 0.3), (7, 26)]), "tangerine", 2)
    for s in (-1, 1):
        d.form(polygon([(s * 10, 4, 2), (s * 25, 26, 5), (s * 9, 24, 2)]), "coral", 2)
    d.form(smooth([(0, -40, 0.4), (15, -14), (13, 26, 0.2), (-13, 26, 0.2), (-15, -14)]), "white", 4, glint=0)
    d.form(oval(0, -8, 7.5), "sky", 2)


def screen_farm(d):
    d.path(SCREEN, down("#8ad3f2", "#e4f5ee"))
    d.form(oval(84, -142, 15), "butter", 3)
    d.form(smooth([(-130, -70), (-60, -92), (10, -70), (70, -88), (130, -66), (130, -30, 0), (-130, -30, 0)]), "leaf", 5)
    d.form(box(-96, -108, 46, 36, 2), "cherry", 3)
    d.form(polygon([(-102, -106, 3), (-73, -132, 3), (-44, -106, 3)]), "walnut", 3)
    d.flat(box(-80, -92, 14, 20, 2), "cream")
    d.stamp(flower(0, 0, 5, 5, 0.3), "white", [(-20, -56), (20, -48), (60, -58), (96, -50)])


def sheep(d):
    for x in (-12, 12):
        d.line(line((x, 8), (x, 22)), "ink", 5)
    d.form(flower(0, -2, 25, 9, 0.14), "white", 4, glint=0)
    d.form(oval(-22, -8, 10, 12), "#5b4a5e", 2)
    d.flat(oval(-25, -11, 2), "white")
    d.form(flower(-20, -19, 8, 6, 0.2), "white", 1, glint=0)


KEYS = ("coral", "tangerine", "butter", "leaf", "teal", "sky", "ocean", "lilac")
KEY_WIDTH, KEY_HEIGHT = 37, 46


def key_shape(x=0):
    return box(x - KEY_WIDTH / 2 + 1, -KEY_HEIGHT, KEY_WIDTH - 2, KEY_HEIGHT, (1, 1, 6, 6))


def keyboard(d, bed="#4b2c36"):
    """Draws eight piano keys, wide enough for small fingers. They are at the same place on every piano, where the game expects
    them."""
    d.flat(box(-150, -152, 300, 50, 4), bed)
    for i, colour in enumerate(KEYS):
        x = (i - 3.5) * KEY_WIDTH
        with d.placed(0, -104):
            d.form(key_shape(x), "white", 2, glint=0)
        d.flat(oval(x, -114, 5), colour)
    for i in (0, 1, 3, 4, 5):
        d.form(box((i - 3) * KEY_WIDTH - 8, -151, 16, 24, (1, 1, 4, 4)), "ink", 2)
    d.point("top", 0, -240)
    d.point("keys", 0, -104)


def sheet_music(d):
    for s in (-1, 1):
        d.form(polygon([(s * 42, -162, 3), (0, -156, 1), (0, -204, 1), (s * 42, -210, 3)]), "cream", 2)
        d.line(line((s * 10, -186), (s * 32, -190)), "stone", 2)
        d.line(line((s * 10, -176), (s * 32, -180)), "stone", 2)


def piano(d):
    d.contact(0, 0, 166, 8)
    d.form(box(-150, -232, 300, 232, 8), "walnut", 7)
    d.form(box(-162, -246, 324, 20, 8), shade("walnut", 0.1), 3)
    panel(d, -128, -216, 256, 48, "walnut", 10)
    panel(d, -128, -76, 256, 54, "walnut", 10)
    d.form(box(-164, -158, 328, 66, 8), shade("walnut", 0.06), 4)
    keyboard(d)
    sheet_music(d)


def piano_key_down(colour):
    """A pressed piano key. The pivot is the middle of its lower edge."""
    def draw(d):
        d.flat(key_shape(), shade(colour, 0.1))
        d.flat(box(-KEY_WIDTH / 2 + 4, -KEY_HEIGHT + 5, KEY_WIDTH - 8, KEY_HEIGHT - 8, (1, 1, 5, 5)), light(colour, 0.35))
    return draw


def note(colour, double):
    def draw(d):
        places = [(-9, 12), (13, 8)] if double else [(-4, 12)]
        for x, y in places:
            d.line(line((x + 6, y), (x + 6.1, y - 30)), colour, 4)
            with d.placed(x, y, turn=-18):
                d.flat(oval(0, 0, 8.5, 6.5), colour)
        if double:
            d.line(line((-3, -18), (19, -22)), colour, 6)
        else:
            d.line(line((2, -18), (11, -12), (13, -4)), colour, 4)
    return draw


def stereo(bars):
    """The stereo. `bars` are the heights of its lights. None: it is off."""
    def draw(d):
        d.contact(0, 0, 96, 5)
        d.line(line((-50, -94), (-46, -116), (46, -116), (50, -94)), "slate", 8)
        d.form(box(-94, -100, 188, 98, 16), "teal", 6)
        for s in (-1, 1):
            with d.placed(s * 57, -46, scale=1 + (0.05 if bars and (bars[0] > 2) == (s > 0) else 0)):
                d.form(oval(0, 0, 30), "ink", 3)
                d.form(oval(0, 0, 21), "slate", 3)
                d.form(oval(0, 0, 9), "butter" if bars else "pearl", 2)
        d.form(box(-22, -84, 44, 34, 6), "#3b2c4b", 2)
        for i, height in enumerate(bars or (0,) * 4):
            for k in range(4):
                lit = k < height
                d.flat(box(-17 + i * 9, -57 - k * 7, 7, 5, 1.5), ("leaf", "leaf", "butter", "coral")[k] if lit else "#5a4a6c")
        for i, colour in enumerate(("coral", "butter", "leaf")):
            d.form(oval(-14 + i * 14, -26, 5.5), colour, 1.5)
    return draw


def water_tap(d):
    """An outdoor tap above a grating."""
    d.contact(0, 0, 62, 6)
    d.form(oval(22, -5, 46, 9), "stone", 3)
    d.flat(oval(22, -6, 36, 6), "slate")
    for x in (4, 16, 28, 40):
        d.line(line((x, -10), (x, -2)), "stone", 3)
    board(d, -34, -150, 24, 150, "oak", 6)
    d.line(line((-22, -120), (2, -124), (24, -120), (27, -104)), "stone", 15)
    d.line(line((-16, -124), (2, -128), (22, -124)), "white", 3.5, 0.8)
    d.form(box(18, -106, 18, 10, 3), "slate", 2)
    d.line(line((4, -130), (4.1, -142)), "slate", 5)
    d.form(flower(4, -146, 17, 5, 0.2), "coral", 3)
    d.point("spout", 27, -97)


def running_alarm(d):
    """The running alarm clock. Its hands are separate pictures, which turn around the point "hands"."""
    alarm_face(d)
    d.point("hands", 0, -34)


def alarm_hand(length, width):
    def draw(d):
        d.line(line((0, 0), (0.1, -length)), "ink", width)
        d.flat(oval(0, 0, width), "coral")
    return draw


def car(d):
    """The far side of the car with seat and steering wheel. The near side hides the lower half of the driver."""
    d.form(smooth([(-92, -40, 0), (-98, -96), (-80, -122), (-58, -116), (-50, -44, 0)]), shade("cherry", 0.12), 4)
    d.flat(box(-62, -70, 96, 36, 4), "#5d2f48")
    d.line(line((36, -66), (22, -88)), "slate", 6)
    d.line(line((12, -84), (22, -90), (33, -94)), "ink", 8)
    d.point("seat", -34, -60)


def car_front(d):
    body = smooth([(-112, -26, 0.2), (-112, -66), (-88, -84, 0.6), (-52, -74), (-20, -60), (18, -62), (44, -82, 0.7), (92, -78), (116, -52),
                   (118, -26, 0.2)], pull=0.8)
    d.form(body, "cherry", 7)
    with d.inside(body):
        d.flat(box(-130, -40, 260, 8, 0), "white", 0.85)
    d.form(oval(-78, -58, 13), "white", 2, glint=0)
    d.flat(star(-78, -58, 9, r=1.5), "marigold")
    d.form(oval(106, -56, 8, 9), "butter", 2)
    d.form(box(104, -36, 22, 12, 6), "pearl", 2)
    d.form(box(-124, -36, 20, 12, 6), "pearl", 2)
    for x in (-66, 66):
        d.flat(oval(x, -24, 30), shade("cherry", 0.42))


def wheel(d):
    """A wheel of the car. The pivot is its hub."""
    d.form(oval(0, 0, 25), "ink", 3)
    d.form(oval(0, 0, 14), "pearl", 2)
    for i in range(5):
        with d.placed(turn=i * 72):
            d.flat(oval(0, -8, 2.8, 3.6), "slate")
    d.flat(oval(0, 0, 4), "coral")


def hint(d):
    """An arrow that points down to a spot for a friend."""
    arrow = polygon([(-15, -62, 7), (15, -62, 7), (15, -32, 2), (32, -32, 8), (0, 2, 9), (-32, -32, 8), (-15, -32, 2)])
    d.path(arrow, "white", "white", 9)
    d.form(arrow, "marigold", 4)


PICTURES = {
    "furniture/ScreenOff": screen(screen_off), "furniture/ScreenSea": screen(screen_sea), "furniture/ScreenWhale": whale,
    "furniture/ScreenSpace": screen(screen_space), "furniture/ScreenRocket": rocket,
    "furniture/ScreenFarm": screen(screen_farm), "furniture/ScreenSheep": sheep,
    "furniture/Piano": piano, **{f"furniture/PianoKey{i + 1}": piano_key_down(colour) for i, colour in enumerate(KEYS)},
    "effects/Note1": note("coral", False), "effects/Note2": note("ocean", True), "effects/Note3": note("teal", False),
    "furniture/Stereo": stereo(None),
    **{f"furniture/StereoOn{i + 1}": stereo(bars) for i, bars in enumerate(((3, 1, 4, 2), (1, 3, 2, 4), (4, 2, 1, 3), (2, 4, 3, 1)))},
    "furniture/WaterTap": water_tap,
    "things/AlarmClockFace": running_alarm, "things/AlarmClockHour": alarm_hand(12, 4), "things/AlarmClockMinute": alarm_hand(17, 3),
    "things/RideOnCar": car, "things/RideOnCarFront": car_front, "things/RideOnCarWheel": wheel,
    "effects/Hint": hint,
}
