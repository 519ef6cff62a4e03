"""The milkshake bar: three buttons with fruit, a jar in which the milkshake whirls, and a tap."""
from colours import light, shade
from drawing import across, down
from home.parts import leaf, top
from shapes import box, line, oval, polygon, smooth

FLAVOURS = {"Strawberry": "#fa9fb4", "Orange": "#ffc06a", "Chocolate": "#b98262"}
JAR = polygon([(-104, -316, 20), (104, -316, 20), (78, 0, 26), (-78, 0, 26)])


def back(d):
    """The sunshade behind the counter."""
    d.contact(0, 0, 340, 20)
    d.line(line((196, -10), (196, -600)), "#fff3dc", 18)
    shape = smooth([(-6, -520, 0.2), (40, -620), (196, -700, 0.6), (352, -620), (398, -520, 0.2), (330, -496), (262, -524), (196, -498), (130, -524), (62, -496)])
    d.form(shape, "#fff6e6", 12)
    with d.inside(shape):
        for a, b in ((-6, 62), (130, 196), (262, 330)):
            d.path(smooth([(196, -704, 0), (196 + (a - 196) * 0.8, -610), (a, -490, 0), (b, -490, 0), (196 + (b - 196) * 0.8, -610)]), "#43bfc0", opacity=0.9)
    d.form(oval(196, -704, 15), "coral", 4)


def counter(d):
    front = box(-330, -156, 660, 158, (6, 6, 22, 22))
    d.form(front, "#fffaf0", 9, glint=0)
    with d.inside(front):
        for i in range(9):
            x = -330 + i * 82
            d.form(smooth([(x, 4, 0), (x + 6, -30), (x + 34, -46), (x + 60, -38), (x + 66, -22), (x + 50, -16), (x + 60, 2, 0)]), ("#45bcd6", "#f7a9bd")[i % 2], 3)
    top(d, -346, -178, 692, "#ffc58a", 20, 12)
    d.point("top", 0, -172)


def fruit_button(draw_fruit):
    """A round button. The fruit on it shows which milkshake it makes."""
    def draw(d):
        d.form(oval(0, 5, 52), shade("#ffe3b8", 0.2), 3)
        d.form(oval(0, 0, 47), "#fff6e2", 6, glint=0)
        draw_fruit(d)
    return draw


def strawberry(d):
    d.form(smooth([(0, 36), (-28, 8), (-30, -16), (-12, -26), (0, -22), (12, -26), (30, -16), (28, 8)]), "#f2506a", 5)
    d.stamp(oval(0, 0, 2.4, 3.4), "#ffdf9a", [(-16, -6), (0, -8), (16, -6), (-9, 8), (9, 8), (0, 21)])
    for turn in (-70, -25, 25, 70):
        leaf(d, 0, -22, 20, turn, "#5fb65c", 0.4, vein=False)


def orange(d):
    d.form(oval(0, 3, 30), "#ff9d33", 5)
    d.flat(oval(0, 3, 23), "#fff0c8")
    for i in range(8):
        with d.placed(0, 3, turn=i * 45):
            d.flat(smooth([(0, -3, 0), (-6, -17), (0, -20), (6, -17)]), "#ffb04a")
    leaf(d, 6, -26, 20, 55, "#5fb65c", 0.45, vein=False)


def chocolate(d):
    with d.placed(turn=-12):
        d.form(box(-26, -26, 52, 54, 7), "#8d5539", 4)
        for x in (-21, 2):
            for y in (-21, 3):
                d.form(box(x, y, 19, 20, 4), "#a76a49", 3)


def base(look):
    """The lower part of the mixer, with a face and the tap. It stands on the counter."""
    def draw(d):
        d.form(smooth([(70, -176), (140, -186), (190, -172), (194, -132, 0.3), (164, -132, 0.3), (156, -152), (90, -146)]), "#c3cfe6", 6)
        d.form(smooth([(-112, 0, 0.3), (-122, -100), (-84, -192, 0.4), (84, -192, 0.4), (122, -100), (112, 0, 0.3)]), "#3fb9b6", 12)
        if look == "glad":
            for x in (-38, 38):
                d.line(line((x - 15, -100), (x, -122), (x + 15, -100)), "ink", 8)
            d.flat(smooth([(-30, -76), (30, -76), (0, -36)]), "#a83f5e")
        else:
            for x in (-38, 38):
                d.flat(oval(x, -108, 13, 17), "ink")
                d.flat(oval(x - 5, -114, 5.4), "white")
            d.line(line((-24, -70), (0, -55), (24, -70)), "ink", 7)
        for x in (-76, 76):
            d.path(oval(x, -74, 18, 12), "#ff8fa8", opacity=0.6)
        d.room(-126, -196, 326, 198)
    return draw


def jar(d):
    """The clear, empty jar. The milkshake is drawn behind it."""
    d.path(JAR, across(("#dff9fb", 0.5), ("white", 0.12), ("#bfeef4", 0.42)))
    d.line(JAR, "#ffffff", 7, 0.75)
    with d.inside(JAR):
        d.line(line((-66, -290), (-50, -40)), "white", 15, 0.55)
        d.line(line((-40, -290), (-30, -120)), "white", 6, 0.5)
    for y in (-230, -160, -90):
        d.line(line((70, y), (88 + (-y - 160) * 0.06, y)), "white", 6, 0.8)
    # The lid, with a straw and a cherry as large as a head.
    d.line(line((60, -330), (118, -500)), "#fff6e6", 24)
    for k in range(5):
        d.line(line((67 + k * 11, -360 - k * 30), (75 + k * 11, -366 - k * 32)), "coral", 22)
    d.form(smooth([(-118, -306, 0.4), (-108, -344), (-60, -392), (0, -408), (60, -392), (108, -344), (118, -306, 0.4)]), "#fff8ea", 12)
    for y, w in ((-336, 92), (-370, 62)):
        d.line(line((-w, y), (0, y + 14), (w, y - 4)), "#f3dcc4", 8)
    d.form(oval(-10, -430, 34), "cherry", 7)
    d.gleam(oval(-22, -442, 8, 10), 0.7)
    d.line(smooth([(-8, -460), (0, -494), (26, -512)], closed=False), "#6d9c4a", 7)


def shake(colour):
    """The milkshake in the jar."""
    def draw(d):
        with d.inside(JAR):
            d.path(smooth([(-120, -262), (-60, -276), (0, -258), (60, -274), (120, -262), (120, 10, 0), (-120, 10, 0)]), down(light(colour, 0.35), colour))
            for y, w in ((-210, 62), (-150, 56), (-92, 50), (-40, 42)):
                d.line(line((-w, y), (0, y + 24), (w, y - 8)), light(colour, 0.62), 13, 0.85)
            d.stamp(oval(0, 0, 8), light(colour, 0.7), [(-50, -240), (24, -226), (48, -176), (-40, -120), (30, -66)])
        d.room(-106, -318, 212, 320)
    return draw


def stream(d):
    """The milkshake that runs from the tap into the cup. The game gives it its colour."""
    d.form(smooth([(-9, 0, 0), (9, 0, 0), (8, 60), (11, 96, 0), (-11, 96, 0), (-8, 60)]), "white", 3, glint=0)


PICTURES = {
    "BarBack": back, "BarCounter": counter, "MixerBase": base("calm"), "MixerJar": jar, "MixerStream": stream,
    "ButtonStrawberry": fruit_button(strawberry), "ButtonOrange": fruit_button(orange), "ButtonChocolate": fruit_button(chocolate),
    **{f"Mixer{name}": shake(colour) for name, colour in FLAVOURS.items()},
}
