"""A wall of white wicker with a checked cloth over its rim, a picnic blanket as the floor, and windows like apples."""
from colours import light, shade
from drawing import across, down, glow
from home.parts import gleams, leaf, top
from shapes import box, line, oval, polygon, smooth

WALL, DEEP = 812, 190
APPLE = smooth([(0, -262), (60, -286), (140, -250), (160, -160), (126, -52), (62, -4), (0, -14), (-62, -4), (-126, -52), (-160, -160), (-140, -250), (-60, -286)])


def wall(d):
    """Strips of wicker that run in front of and behind the ribs in turn. 4 units wide."""
    d.slice()
    area = box(-203, -WALL, 406, WALL)
    d.path(area, "#eedab2")
    with d.inside(area):
        weave(d, -200, 200, -WALL, ("#f5e5c3", "#fff6e0", "#fffaeb", "#fff3d8", "#f2e0bb"))
        # The cloth over the rim.
        for layer, dy, colour in (("shade", 9, "#c9a678"), ("cloth", 0, "#fffaf0")):
            for x in range(-250, 251, 100):
                d.path(smooth([(x - 52, -WALL - 9, 0), (x + 52, -WALL - 9, 0), (x + 52, -706 + dy, 0.3), (x, -668 + dy), (x - 52, -706 + dy, 0.3)]), colour,
                       opacity=0.4 if dy else 1)
        for x in range(-250, 251, 100):
            with d.inside(smooth([(x - 51, -WALL - 9, 0), (x + 51, -WALL - 9, 0), (x + 51, -706, 0.3), (x, -668), (x - 51, -706, 0.3)])):
                for k in (-25, 25):
                    d.path(box(x + k - 12.5, -WALL, 25, 160), "cherry", opacity=0.42)
                for y in (-806, -756, -706):
                    d.path(box(x - 53, y, 106, 25), "cherry", opacity=0.42)
                d.path(box(x + 34, -WALL, 18, 160), across(("plum", 0), ("plum", 0.16)))
    d.path(box(-203, -40, 406, 40), down("#d9a869", "#bd8748"))
    for x in range(-200, 201, 50):      # a braid along the floor
        d.path(smooth([(x - 26, -8), (x - 8, -32), (x + 26, -32), (x + 8, -8)]), "#ebc48c", opacity=0.75)


def ground(d):
    """A picnic blanket in two shades of green. 4 units wide."""
    d.slice()
    area = box(-203, -DEEP, 406, DEEP + 2)
    d.path(area, down("#d3efc3", "#e6f7d5"))
    with d.inside(area):
        for x in (-200, 0, 200):
            d.path(box(x - 50, -DEEP, 100, DEEP + 4), "#8fd08a", opacity=0.4)
        for y, high in ((-DEEP, 36), (-104, 56)):
            d.path(box(-204, y, 408, high), "#8fd08a", opacity=0.4)
        d.stamp(oval(0, 0, 3), "white", [(x, y) for x in range(-190, 200, 20) for y in (-150, -108, -46)])
        d.path(box(-204, -DEEP, 408, 22), down(("#6d5a2e", 0.22), ("#6d5a2e", 0)))
    d.path(box(-203, 0, 406, 210), down("#6fb877", "#559c66"))
    d.stamp(box(-5, 0, 10, 26, 5), "#e6f7d5", [(x, -2) for x in range(-190, 200, 20)])


def weave(d, left, right, top_edge, colours, bottom=0):
    """Draws bands of wicker. Each runs in front of and behind the ribs in turn."""
    for row, y in enumerate(range(top_edge, bottom, 46)):
        for x in range(left - 50, right + 51, 100):
            at = x + (50 if row % 2 else 0)
            d.path(smooth([(at - 50, y + 8, 0.4), (at, y + 1), (at + 50, y + 8, 0.4), (at + 50, y + 39, 0.4), (at, y + 45), (at - 50, y + 39, 0.4)]), across(*colours))


def front(night):
    """The supermarket from the street, 8.6 units wide: a basket with the door in its middle, and goods that show above the rim."""
    def draw(d):
        d.contact(0, 0, 430, 12)
        handle = smooth([(-352, -540, 0), (-330, -760), (-180, -890), (0, -920), (180, -890), (330, -760), (352, -540, 0)], closed=False)
        d.path(handle, None, "#b98649", 46)
        d.path(handle, None, "#e3b677", 30)
        # a carrot, an apple, bread, grapes and a pear
        for turn in (-20, 4, 26):
            leaf(d, -262, -704, 84, turn, "forest")
        d.form(smooth([(-314, -690), (-262, -712), (-212, -690), (-230, -560), (-296, -560)]), "tangerine", 8)
        d.form(smooth([(-140, -700), (-90, -716), (-16, -670), (-30, -560), (-196, -560), (-206, -670)]), "cherry", 9)
        d.line(line((-112, -694), (-104, -744)), "walnut", 12)
        leaf(d, -104, -716, 70, 62, "leaf")
        d.form(box(4, -760, 92, 240, 44), "#e0a05c", 8)
        for y in (-730, -680, -630):
            d.line(line((24, y + 18), (76, y)), "#f9dca6", 12)
        for x, y in ((130, -640), (180, -664), (226, -640), (156, -600), (206, -604), (180, -560)):
            d.form(oval(x, y, 34), "plum", 6)
        d.form(smooth([(300, -720), (326, -690), (332, -650), (362, -590), (320, -540), (262, -560), (258, -620), (276, -690)]), "#c7da62", 7)
        body = smooth([(-424, -560, 0), (424, -560, 0), (410, -260), (388, 0, 0.1), (-388, 0, 0.1), (-410, -260)], pull=0.7)
        d.form(body, "#eedab2", 9)
        with d.inside(body):
            weave(d, -450, 450, -562, ("#f0dcb4", "#fff6e0", "#fffaeb", "#fff3d8", "#eed9b0"))
            d.path(box(250, -560, 180, 560), across(("#7d5a3a", 0), ("#7d5a3a", 0.22)))
        for x in (-265, 265):
            hole = oval(x, -250, 88, 100)
            d.path(hole, None, "#b8323f", 32)
            d.path(hole, down("#ffe9a3", "#ffd27c") if night else down("#a9e0f6", "#e4f8ff"))
            with d.inside(hole):
                for y in (-216, -146):
                    d.flat(box(x - 90, y, 180, 10), "oak")
                for i, colour in enumerate(("cherry", "tangerine", "leaf", "butter", "plum", "coral", "moss", "tangerine")):
                    d.form(oval(x - 60 + i % 4 * 40, (-236, -166)[i // 4], 19), colour, 4)
            d.path(hole, None, "cherry", 18)
        for x in range(-400, 401, 100):
            cloth = smooth([(x - 52, -584, 0), (x + 52, -584, 0), (x + 52, -508, 0.3), (x, -470), (x - 52, -508, 0.3)])
            d.path(smooth([(x - 52, -574, 0), (x + 52, -574, 0), (x + 52, -498, 0.3), (x, -460), (x - 52, -498, 0.3)]), "#c9a678", opacity=0.4)
            d.path(cloth, "#fffaf0")
            with d.inside(cloth):
                for k in (-25, 25):
                    d.path(box(x + k - 12.5, -590, 25, 130), "cherry", opacity=0.42)
                for y in (-584, -534, -484):
                    d.path(box(x - 53, y, 106, 25), "cherry", opacity=0.42)
        d.form(box(-456, -606, 912, 34, 16), "#d9a869", 6)
        for x in range(-430, 440, 44):
            d.path(smooth([(x - 20, -580), (x - 6, -598), (x + 20, -598), (x + 6, -580)]), "#ebc48c", opacity=0.8)
    return draw


def window(night):
    """A window, 3.2 units wide. The pivot is the middle of its lower edge."""
    def draw(d):
        d.path(APPLE, None, "#b8323f", 40)
        d.path(APPLE, down("#2b3a78", "#6d83c8") if night else down("#86d2f7", "#e4f8ff"))
        with d.inside(APPLE):
            if night:
                d.path(oval(-60, -190, 66), glow("#fff2b8", 0.7))
                d.flat(oval(-60, -190, 27), "#fff2b8")
                d.stamp(oval(0, 0, 3.5), "#fff6cf", [(40, -220), (100, -170), (10, -150), (-120, -130), (84, -110)])
            else:
                for x, y in ((-70, -190), (74, -150)):
                    for dx, r in ((-24, 15), (0, 23), (26, 16)):
                        d.flat(oval(x + dx, y - r * 0.3, r + 4, r), "white", 0.9)
            # The houses on the other side of the street.
            for x, wide, high, colour, roof in ((-96, 70, 74, "cream", "coral"), (-10, 84, 92, "sky", "navy"), (90, 74, 66, "butter", "teal")):
                colour = shade(colour, 0.55) if night else colour
                d.flat(box(x - wide / 2, -high, wide, high), colour)
                d.path(smooth([(x - wide * 0.6, -high, 0), (x, -high - 44, 0), (x + wide * 0.6, -high, 0)]), shade(roof, 0.5) if night else roof)
                d.flat(box(x - 11, -high + 18, 22, 24, 5), "#ffe08a" if night else "white")
        d.path(APPLE, None, "cherry", 24)
        d.line(line((0, -262), (0.1, -14)), "cherry", 10)
        d.line(line((-158, -150), (158, -149.9)), "cherry", 10)
        gleams(d, APPLE, -124, -240, 110, 0.25)
        d.line(line((2, -268), (6, -300), (20, -326)), "walnut", 13)
        leaf(d, 12, -302, 76, 66, "leaf")
    return draw


ARCH = box(-118, -390, 236, 390, (90, 90, 0, 0))


def door_back(night):
    """The view through the door from inside."""
    def draw(d):
        d.path(ARCH, down("#2b3a78", "#6d83c8") if night else down("#a5def8", "#e6f8ff"))
        with d.inside(ARCH):
            for shape, colour in ((oval(-40, -96, 140, 60), "#9bd67c"), (box(-130, -84, 260, 90), "#f1d9b0")):
                d.flat(shape, shade(colour, 0.55) if night else colour)
            for x in (-90, -20, 50):
                d.line(line((x, -60), (x + 40, -59.9)), shade("#e0bf8e", 0.55) if night else "#e0bf8e", 5)
    return draw


def door_inside(d):
    """The view through the open door from the street: shelves with fruit."""
    d.path(ARCH, down("#f7c98b", "#fdeccb"))
    with d.inside(ARCH):
        d.path(polygon([(-130, 0), (130, 0), (80, -66), (-80, -66)]), "#e6bd8c")
        d.path(oval(0, -250, 120, 130), glow("#fff6dc", 0.7))
        for y, colours in ((-92, ("cherry", "leaf", "tangerine")), (-180, ("tangerine", "plum", "leaf"))):
            for i in range(7):
                d.flat(oval(-90 + 30 * i, y - 13, 14), colours[i % 3])
            d.flat(box(-130, y, 260, 12), "#b8763c")


def door_leaf(grip):
    """One of the door's four panes, 0.6 units wide. The pivot is on its left edge. The open door's panes lie behind the frame."""
    def draw(d):
        pane = box(0, -296, 60, 296)
        d.path(pane, "#d9f2fb", opacity=0.86)
        d.line(line((36, -262), (22, -150)), "white", 11, 0.7)
        d.flat(box(0, -72, 60, 72), "cherry")
        d.flat(box(12, -58, 36, 40, 8), light("cherry", 0.2))
        for x in (0, 54):
            d.flat(box(x, -296, 6, 296), "cherry")
        d.flat(box(0, -296, 60, 8), "cherry")
        if grip:
            d.line(line((46, -210), (46.1, -140)), "butter", 9)
    return draw


def door_frame(d):
    """The frame around the panes, with a window above them and an apple on top."""
    with d.inside(ARCH):
        above = box(-118, -400, 236, 104)
        d.path(above, "#d9f2fb", opacity=0.86)
        d.line(line((-40, -372), (-56, -318)), "white", 11, 0.7)
        d.line(line((0, -400), (0.1, -296)), "cherry", 10)
        d.flat(box(-118, -306, 236, 18), "cherry")
    d.path(ARCH, None, "#b8323f", 42)
    d.path(ARCH, None, "cherry", 20)
    d.form(oval(0, -440, 54, 48), "cherry", 6)
    d.gleam(oval(-26, -452, 9, 13), 0.55)
    d.line(line((0, -478), (5, -508)), "walnut", 9)
    leaf(d, 6, -486, 48, 66, "leaf")


def shut_door(d):
    """The whole shut door, as the building on the map has it."""
    door_back(False)(d)
    for x, grip in ((-118, False), (-59, True), (1, False), (60, False)):
        with d.placed(x, 0):
            door_leaf(grip)(d)
    door_frame(d)


def shelf(d):
    """A shelf on two carrots for the wall, 3.2 units wide."""
    for x in (-104, 104):
        leaf(d, x - 3, 16, 26, -158, "forest")
        d.form(smooth([(x - 17, 8, 0.4), (x + 17, 8, 0.4), (x + 9, 44), (x, 74, 0.3), (x - 9, 44)]), "tangerine", 3)
        for y, wide in ((24, 9), (40, 6)):
            d.line(line((x - wide, y), (x - 1, y + 1)), shade("tangerine", 0.2), 2.5)
    top(d, -160, -20, 320, "#e8bd83", 18, 9)
    d.point("top", 0, -14)


def lamp(on):
    """A lamp like a pear. The pivot is where it hangs."""
    def draw(d):
        d.line(line((0, 0), (0.1, 66)), "#8a6a48", 6)
        leaf(d, 2, 72, 46, 74, "leaf")
        leaf(d, -2, 72, 38, -80, "forest")
        if on:
            d.path(oval(0, 134, 130), glow("#ffe9a0", 0.55))
        d.form(smooth([(0, 66), (24, 78), (30, 108), (56, 144), (44, 188), (0, 202), (-44, 188), (-56, 144), (-30, 108), (-24, 78)]),
               "#fff0a6" if on else "#d3d68c", 7, glint=0.3)
        d.gleam(oval(-26, 146, 8, 18), 0.75 if on else 0.4)
    return draw


def poster(colour, draw_on):
    """A poster for the wall, 1.6 units wide. The pivot is its middle."""
    def draw(d):
        d.flat(box(-77, -97, 160, 200, 10), "ink", 0.1)
        d.form(box(-80, -100, 160, 200, 10), "white", 3, glint=0)
        d.flat(box(-70, -90, 140, 180, 6), colour)
        draw_on(d)
    return draw


def happy_carrot(d):
    for turn in (-24, 0, 24):
        leaf(d, 0, -38, 44, turn, "forest")
    d.form(smooth([(-32, -34), (0, -44), (32, -34), (24, 20), (0, 74, 0.3), (-24, 20)]), "tangerine", 5)
    face(d, 0, -8)


def happy_egg(d):
    d.form(smooth([(0, -62), (38, -20), (42, 26), (0, 56), (-42, 26), (-38, -20)]), "white", 6, glint=0)
    face(d, 0, 4)


def face(d, x, y, size=1.0):
    """Draws eyes, cheeks and a smile."""
    with d.placed(x, y, scale=size):
        for s in (-1, 1):
            d.flat(oval(s * 13, -4, 4.6, 6), "ink")
            d.flat(oval(s * 13 - 1.6, -6.4, 1.7), "white")
            d.flat(oval(s * 24, 7, 6, 4), "rose", 0.65)
        d.line(line((-7, 6), (0, 12), (7, 6)), "ink", 3)


def front_light(d):
    """The lights of the front at night."""
    for x in (-265, 265):
        d.path(oval(x, -250, 175), glow("#ffcf70", 0.42))
        d.path(oval(x, -250, 80, 91), down("#d89a50", "#b8763c"), opacity=0.6)
    d.path(oval(0, -250, 190, 260), glow("#ffcf70", 0.4))


PICTURES = {"FrontLight": front_light, "Wall": wall, "Ground": ground, "Window": window(False), "WindowNight": window(True), "Front": front(False), "FrontNight": front(True), "Shelf": shelf, "Lamp": lamp(False),
            "LampOn": lamp(True), "PosterCarrot": poster("#ffe9a8", happy_carrot), "PosterEgg": poster("#bfe8f7", happy_egg)}
PICTURES |= {"DoorBack": door_back(False), "DoorBackNight": door_back(True), "DoorInside": door_inside, "DoorLeaf": door_leaf(False), "DoorGrip": door_leaf(True), "DoorFrame": door_frame}
MIDDLE = {"PosterCarrot", "PosterEgg"}
