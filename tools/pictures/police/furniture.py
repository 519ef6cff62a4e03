"""The station's furniture. The pivot is where a piece stands or hangs."""
from colours import light, shade
from drawing import down, glow
from home.parts import gleams, top
from police.parts import BLUE, CREAM, GOLD, NAVY, SKY, badge, dome, ribbon, shield
from shapes import box, heart, line, oval, polygon, smooth, star


DOORWAY = box(-104, -392, 208, 392, (84, 84, 2, 2))


def street(night):
    """The view through the open door from inside."""
    def draw(d):
        d.path(DOORWAY, down("#2a3374", "#5b62ad", "#a07ab4") if night else down("#9bdcf8", "#fdeccb"))
        with d.inside(DOORWAY):
            d.flat(oval(-40, 10, 150, 96), "#2f5f70" if night else "#8fcf7a")
            d.flat(polygon([(-40, 0), (90, 0), (44, -84), (16, -84)]), "#7c7aa6" if night else "#e7dcc4")
            d.flat(box(40, -210, 80, 130, 6), "#3c4886" if night else "#f0b9a8")
            d.stamp(box(0, 0, 15, 18, 3), "#ffdf8a" if night else "#fff6e4", [(54, -190), (54, -150), (84, -190), (84, -150)])
    return draw


def station(d):
    """The duty desk in front of a wall with a shield."""
    d.path(box(-104, -392, 208, 392), down("#8fa3d4", "#c3cfec", "#e3e9f7"))
    d.flat(box(-104, -70, 208, 70), "#eadfc8")
    d.path(oval(30, -250, 120, 130), glow("#fff2cf", 0.7))
    badge(d, 32, -246, 32)
    d.form(box(-20, -128, 160, 84, 6), BLUE, 4)
    top(d, -30, -140, 180, "oak", 14, 8)


def door(is_open, view=None):
    """A door, 2.2 units wide and 3.9 high, below a shield with a blue light. `view` draws what is seen through the open door. Without
    it, the open door is a hole that shows the picture behind it."""
    def draw(d):
        frame = box(-128, -418, 256, 418, (100, 100, 4, 4))
        if is_open and not view:
            with d.inside(box(-130, 0, 260, 8)):
                d.contact(0, 0, 130, 8)
            with d.inside(polygon([(-128, 0), (-128, -418), (128, -418), (128, 0), (104, 0), (104, -392, 84), (-104, -392, 84), (-104, 0)])):
                d.form(frame, CREAM, 8)
        else:
            d.contact(0, 0, 130, 8)
            d.form(frame, CREAM, 8)
        if is_open:
            if view:
                with d.inside(DOORWAY):
                    view(d)
            d.form(polygon([(-104, -392, 40), (-52, -372, 20), (-52, 0, 4), (-104, 0, 2)]), NAVY, 6)
            d.form(oval(-62, -176, 6, 9), GOLD, 2)
        else:
            d.form(DOORWAY, NAVY, 8)
            with d.inside(DOORWAY):
                ribbon(d, -104, -136, 208, 26, BLUE)
            glass = shield(0, -172, 132, 150)
            d.path(glass, down("#bfe9fb", "#eaf9ff"))
            gleams(d, glass, -50, -300, 90, 0.6)
            d.path(glass, None, GOLD, 8)
            d.form(oval(76, -108, 11), GOLD, 3)
            d.form(box(-88, -44, 176, 26, 6), GOLD, 3)
        d.path(DOORWAY, None, "#e6cfa6", 5)
        dome(d, 0, -418, 44)
    return draw


def desk(d):
    """The duty desk, 4.4 units wide and 1.62 high, with two shelves behind a shutter in its middle."""
    d.contact(0, 0, 232, 11)
    d.form(box(-216, -140, 432, 138, 14), BLUE, 11)
    d.flat(box(-96, -122, 192, 108, 8), "#2c3f78")
    d.flat(box(-96, -68, 192, 8), "#7fa8e0")
    for s in (-1, 1):
        d.form(box(s * 154 - 46, -122, 92, 106, 12), SKY, 4)
        badge(d, s * 154, -68, 31)
    ribbon(d, -216, -148, 432, 12)
    top(d, -232, -174, 464, "oak", 18, 12)


def shutter(part):
    def draw(d):
        d.room(-98, -124, 196, 112)
        high = 110 * (1 - part)
        if high > 14:
            d.form(box(-97, -123, 194, high, 5), "#cfd9f2", 3)
            y = -108
            while y < -123 + high - 8:
                d.line(line((-92, y), (92, y + 0.1)), "#9fb0dc", 3)
                y += 16
        d.form(box(-97, -126 + high, 194, 14, 6), GOLD, 2)
    return draw


def lockers(d):
    """A tall locker for uniforms, 2.4 units wide and 3.9 high."""
    d.contact(0, 0, 130, 8)
    d.form(box(-124, -394, 248, 386, 14), BLUE, 9)
    for x in (-104, 84):
        d.form(box(x, -12, 20, 14, 4), NAVY, 2)
    d.path(box(-106, -376, 212, 352, 8), down("#2c3f78", "#46609f"))
    d.form(box(-106, -296, 212, 11, 3), "#9fb0dc", 2)
    d.line(line((-100, -268), (100, -267.9)), "#c5d0f0", 8)


def locker_doors(part):
    def draw(d):
        d.room(-210, -384, 420, 368)
        for s in (-1, 1):
            wide = 106 * (1 - part * 1.35)
            x = s * 106 - s * wide
            near, far = min(x, s * 106), max(x, s * 106)
            d.form(box(near, -378, max(far - near, 10), 356, 7), SKY, 5)
            if part < 0.5:
                k = wide / 106
                for i in range(4):
                    d.line(line((s * 106 - s * 78 * k, -346 + i * 13), (s * 106 - s * 30 * k, -345.9 + i * 13)), NAVY, 5, 0.6)
                d.flat((star if s < 0 else heart)(s * (106 - 54 * k), -250, *((22 * k, 11 * k) if s < 0 else (44 * k,))), GOLD if s < 0 else "coral")
                d.form(box(s * (106 - 92 * k) - 5, -220, 10, 44, 5), GOLD, 2)
    return draw


def board(d):
    """A pinboard, 5.2 units wide, with nails for three posters. The pivot is the middle of its lower edge."""
    d.form(box(-264, -300, 528, 304, 16), "oak", 8)
    cork = box(-244, -280, 488, 264, 8)
    d.path(cork, down("#eec28c", "#e2b07a"))
    with d.inside(cork):
        d.stamp(oval(0, 0, 5, 4), "#cf9a63", [((i * 97) % 480 - 240, -270 + (i * 61) % 250) for i in range(34)])
        d.line(line((-150, -236), (0, -222), (150, -236)), "cherry", 4.5)
        d.line(line((0, -222), (206, -60)), "cherry", 4.5)
        d.line(line((-150, -236), (-212, -64)), "cherry", 4.5)
    for x, y in ((-150, -238), (0, -224), (150, -238), (206, -60), (-212, -64)):
        d.form(oval(x, y, 9), "cherry", 2.5)


def traffic_light(lit):
    """The traffic light at the crossing, 3.9 units high. Each light is a face."""
    colours = ("#ff6f63", "#ffc93f", "#64cf74")
    def draw(d):
        if lit < 0:
            d.contact(0, 0, 54, 7)
            d.form(box(-11, -200, 22, 196, 6), "#7d8cc0", 4)
            d.form(box(-40, -20, 80, 22, (12, 12, 4, 4)), NAVY, 4)
            d.form(box(-56, -392, 112, 228, 34), NAVY, 8)
        for i, colour in enumerate(colours):
            y = -348 + i * 70
            if lit < 0:
                d.form(oval(0, y, 28), shade(colour, 0.45), 4)
            elif i == lit:
                d.path(oval(0, y, 78), glow(colour, 0.75))
                d.form(oval(0, y, 29), light(colour, 0.18), 4)
                for s in (-1, 1):
                    d.flat(oval(s * 9, y - 5, 3.4, 4.6), "ink")
                d.line(smooth([(-9, y + 7), (0, y + 13 if i else y + 7), (9, y + 7)], closed=False), "ink", 3.5)
    return draw


def phone(d):
    """The red telephone. The receiver lies on its fork."""
    d.form(smooth([(-52, 0, 0.2), (-44, -34), (-26, -54), (26, -54), (44, -34), (52, 0, 0.2)]), "cherry", 6)
    d.form(oval(0, -24, 21), "white", 3, glint=0)
    d.flat(star(0, -24, 11, 5.5, r=1), "cherry")
    for x in (-26, 16):
        d.form(box(x, -66, 10, 18, 3), "cherry-", 2)


PICTURES = {"Door": door(False), "DoorOpen": door(True), "DoorToStation": door(True, station), "DoorStreet": street(False), "DoorStreetNight": street(True), "Desk": desk, "Lockers": lockers, "Board": board, "TrafficLight": traffic_light(-1),
            "LightRed": traffic_light(0), "LightYellow": traffic_light(1), "LightGreen": traffic_light(2), "Telephone": phone} \
    | {f"Shutter{i + 1}": shutter(i / 5) for i in range(6)} | {f"LockerDoors{i + 1}": locker_doors(i / 5) for i in range(6)}
