"""The owl that checks tickets, two stalls, the bell that a mouse rings, and a drum in which somebody hides."""
import math

from colours import light, mix, shade
from drawing import down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth, star


def owl(d):
    """The ticket office: an owl, 7.2 units high, with the counter in its belly."""
    d.contact(0, 4, 300, 16)
    for s in (-1, 1):
        d.form(polygon([(s * 120, -610, 14), (s * 236, -740, 22), (s * 244, -540, 16)]), "#8a5fc4", 7)
    d.form(smooth([(-290, 0, 0.15), (-306, -260), (-280, -520), (-150, -670), (150, -670), (280, -520), (306, -260), (290, 0, 0.15)]), "#9d74d8", 13)
    for s in (-1, 1):
        d.form(smooth([(s * 288, -400), (s * 352, -260), (s * 330, -90), (s * 284, -60), (s * 270, -240)]), "#8156ba", 8)
        d.form(oval(s * 112, -520, 108), "#f6e3ff", 7, glint=0)
        d.form(oval(s * 112, -520, 78), "white", 4, glint=0)
    window = box(-206, -372, 412, 230, (90, 90, 14, 14))
    d.path(window, None, "#ffd45e", 22)
    d.path(window, down("#5b4a9c", "#a277c0", "#e7a4c0"))
    with d.inside(window):
        for i in range(5):
            d.flat(polygon([(-206 + i * 92, -380), (-160 + i * 92, -380), (-170 + i * 92, -330), (-196 + i * 92, -330)], 6), "#ff86a8")
        for i, x in enumerate((-140, -70, 0, 70, 140)):
            d.form(box(x - 25, -214, 50, 34, 5), ("#ff86a8", "#ffd45e", "#6fe0cf")[i % 3], 3)
            d.flat(star(x, -197, 10, 5), "white")
        d.line(line((-200, -178), (200, -178)), "#ffd9a0", 7)


def owl_front(d):
    """The owl's feet, which hide the legs of the friend who sells the tickets."""
    d.form(smooth([(-246, -2, 0.15), (-240, -140, 0.2), (240, -140, 0.2), (246, -2, 0.15)]), "#a982e0", 9)
    for y in (-100, -52):
        d.stamp(smooth([(-24, -12), (24, -12), (0, 20)]), "#c9a6ee", [(x + (30 if y == -52 else 0), y) for x in range(-210, 200, 60)])
    d.form(box(-250, -150, 500, 32, 12), "#ffd45e", 6)
    for s in (-1, 1):
        for toe in (-30, 0, 30):
            d.form(oval(s * 130 + toe, -8, 18, 12), "#ff9a4a", 3)


def owl_eyes(openness, x=0):
    def draw(d):
        d.room(-195, -605, 390, 170)
        for s in (-1, 1):
            if openness:
                d.flat(oval(s * 112 + x, -520, 42, 50 * openness), "ink")
                d.flat(oval(s * 112 + x - 12, -520 - 18 * openness, 15), "white")
            else:
                d.form(oval(s * 112, -520, 80), "#b48be4", 4)
                d.line(line((s * 112 - 44, -516), (s * 112, -488), (s * 112 + 44, -516)), "ink", 9)
        d.form(polygon([(-32, -478, 10), (32, -478, 10), (0, -408, 9)]), "#ff9a4a", 5)
    return draw


def stamper(step):
    """A frog on a spring that bobs when it gets a ticket. `step` 0 is its highest position, and 2 its lowest."""
    def draw(d):
        d.room(-90, -292, 180, 294)
        d.contact(0, 2, 84, 9)
        d.form(box(-82, -76, 164, 76, (12, 12, 8, 8)), "#ff7ba3", 6)
        d.form(box(-90, -88, 180, 20, 9), "#fff0dc", 4)
        y = (-60, -34, -8)[step]
        coils, low, high = 4, -92, y - 146
        for i in range(coils):
            top, rise = low + (high - low) * (i + 1) / coils, (high - low) / coils
            d.line(line((22, top - rise * 0.5), (-22, top)), "#d99a3a", 7)
            d.line(line((-22, top - rise), (22, top - rise * 0.5)), "#ffc95a", 9)
        with d.placed(0, y):
            for s in (-1, 1):
                d.form(oval(s * 27, -218, 19), "#7ecf6a", 3)
                d.flat(oval(s * 27, -219, 8), "ink")
            d.form(smooth([(0, -218), (56, -194), (50, -154), (0, -144), (-50, -154), (-56, -194)]), "#7ecf6a", 5)
            d.line(line((-26, -180), (0, -168), (26, -180)), "ink", 5)
    return draw


def stall(roof, counter, top=lambda d: None):
    """A stall, 5.4 units wide and 6 high. Its counter is 1.6 units high, and the shelf behind that 3.3."""
    def draw(d):
        d.contact(0, 4, 280, 14)
        d.path(box(-236, -470, 472, 440), down(mix(roof, "#5b4a9c", 0.6), mix(roof, "#f7cbd0", 0.5)))
        for x in (-244, 228):
            d.form(box(x, -500, 18, 500, 6), "#fff3e0", 4, glint=0)
        d.form(box(-228, -334, 456, 20, 8), "#ffd9a0", 4)
        d.form(box(-262, -148, 524, 148, (6, 6, 16, 16)), counter, 8)
        for i in range(5):
            d.form(oval(-196 + i * 98, -72, 30), light(counter, 0.5), 4)
            d.flat(heart(-196 + i * 98, -70, 30), roof)
        d.form(box(-280, -166, 560, 28, 12), "#fff3e0", 5)
        outline = smooth([(-230, -640, 0.2), (230, -640, 0.2), (300, -500, 0.1), (-300, -500, 0.1)])
        d.form(outline, "#fff6ea", 6, glint=0)
        with d.inside(outline):
            for i in range(-3, 4, 2):
                d.flat(polygon([(i * 66 - 33, -660), (i * 66 + 33, -660), (i * 86 + 43, -490), (i * 86 - 43, -490)]), roof)
        for i in range(7):
            x = -258 + i * 86
            d.form(smooth([(x - 43, -504, 0), (x + 43, -504, 0), (x + 40, -470), (x, -452), (x - 40, -470)]), ("#fff6ea", roof)[(i + 1) % 2], 4)
        top(d)
    return draw


def ice(d):
    for x, y, r, colour in ((-54, -716, 62, "#ffb3c9"), (54, -716, 62, "#fff0b8"), (0, -790, 64, "#9fe3d0")):
        d.form(oval(x, y, r), colour, 7)
    for s in (-1, 1):
        d.flat(oval(s * 22, -796, 6, 9), "ink")
    d.line(line((-14, -774), (0, -765), (14, -774)), "ink", 5)
    d.form(box(-130, -676, 260, 40, 16), "#e8a25c", 5)
    d.form(oval(6, -862, 18), "cherry", 3)


def gift(step):
    """A gift box on a stall's roof. `step` opens it, from 0 to 3, and a small figure jumps out."""
    def draw(d):
        d.room(-96, -300, 200, 302)
        up = (0, 0, 62, 96)[step]
        if step:
            d.flat(box(-70, -112, 140, 30, 8), "#b0742f")
        if up:
            d.path(smooth([(-13, -70), (-20, -84 - up * 0.3), (14, -92 - up * 0.5), (-14, -100 - up * 0.7), (0, -108 - up)], closed=False), None, "#fff6ea", 10)
            for s in (-1, 1):
                d.form(oval(s * 31, -178 - up, 17), "#e0a467", 3)
                d.flat(oval(s * 31, -177 - up, 9), "#f8d3a0")
            d.form(smooth([(0, -188 - up), (42, -166 - up), (42, -130 - up), (0, -108 - up), (-42, -130 - up), (-42, -166 - up)]), "#e0a467", 5)
            d.flat(oval(0, -132 - up, 19, 14), "#f8d3a0")
            d.flat(oval(0, -139 - up, 7, 5), "ink")
            for s in (-1, 1):
                d.flat(oval(s * 18, -152 - up, 5, 7), "ink")
                d.flat(oval(s * 30, -138 - up, 7, 5), "rose", 0.7)
            d.line(smooth([(-8, -129 - up), (0, -124 - up), (8, -129 - up)], closed=False), "ink", 3)
        d.form(box(-74, -104, 148, 104, 10), "#ffd45e", 7)
        d.form(box(-15, -104, 30, 104, 4), "#f7719c", 3)
        for s in (-1, 1):
            d.flat(oval(s * 40, -60, 6, 9), "ink")
        if step:
            d.line(smooth([(-12, -34), (0, -26), (12, -34)], closed=False), "ink", 4)
        with d.placed(*((0, 0), (8, -16), (66, 4), (74, 30))[step], turn=(0, 10, 52, 66)[step]):
            d.form(box(-86, -132, 172, 40, 10), "#ffdf7a", 5)
            d.form(box(-15, -132, 30, 40, 4), "#f7719c", 3)
            for s in (-1, 1):
                d.form(smooth([(0, -134), (s * 30, -184), (s * 78, -182), (s * 66, -140)]), "#f7719c", 4)
    return draw


def tower(d):
    """The tower of the strength game. A mouse climbs it when the cushion is hit."""
    d.contact(0, 2, 110, 10)
    d.form(box(-46, -660, 92, 656, (20, 20, 8, 8)), "#ffc95a", 8)
    d.form(box(-20, -640, 40, 580, 12), "#fff6ea", 3, glint=0)
    for i, colour in enumerate(("#6fc2f0", "#6fd39a", "#ffd45e", "#ff9a4a", "#ff6f8c")):
        d.flat(box(-20, -170 - i * 106, 40, 26, 4), colour)
    d.form(box(-100, -50, 200, 50, (14, 14, 8, 8)), "#a48be6", 6)
    d.form(smooth([(-84, -48), (-60, -72), (60, -72), (84, -48)]), "#ff7ba3", 5)


def bell(d):
    d.form(smooth([(-62, 0, 0.3), (-46, -30), (-36, -84), (0, -108), (36, -84), (46, -30), (62, 0, 0.3)]), "#ffd45e", 7)
    d.form(oval(0, 4, 15), "#e8914a", 3)
    d.gleam(oval(-18, -62, 7, 18), 0.6)


def mouse(d):
    for s in (-1, 1):
        d.form(oval(s * 25, -58, 19), "mouse", 3)
        d.flat(oval(s * 25, -57, 10), "blush")
    d.form(smooth([(0, -62), (34, -40), (30, -6), (0, 4), (-30, -6), (-34, -40)]), "mouse", 5)
    for s in (-1, 1):
        d.flat(oval(s * 12, -32, 4, 6), "ink")
    d.flat(oval(0, -18, 5, 4), "raspberry")


def drum(d, lid):
    d.contact(0, 2, 120, 10)
    d.form(box(-112, -150, 224, 150, (8, 8, 26, 26)), "#5fc7c0", 8)
    for i in range(5):
        x = -112 + i * 45
        d.line("M" + " L".join(f"{a:g} {b:g}" for a, b in ((x, -132), (x + 22, -24), (x + 45, -132))), "#fff6ea", 6)
    d.form(box(-120, -32, 240, 24, 10), "#ffc95a", 4)
    with d.placed(0, lid, turn=-lid * 0.1):
        d.form(box(-122, -172, 244, 36, 14), "#ffc95a", 5)
        d.form(oval(0, -172, 108, 12), "#fff0dc", 3)


def drum_shut(d):
    drum(d, 0)


def drum_peep(look, open=True):
    def draw(d):
        d.room(-130, -230, 260, 232)
        drum(d, -34)
        d.flat(box(-104, -172, 208, 30, 8), "#3d2b5f")
        for s in (-1, 1):
            if open:
                d.flat(oval(s * 30, -157, 16, 13), "white")
                d.flat(oval(s * 30 + look, -157, 7, 9), "ink")
            else:
                d.line(line((s * 30 - 14, -158), (s * 30 + 14, -158)), "#b79be0", 5)
    return draw


PICTURES = {"Owl": owl, "OwlFront": owl_front, "OwlEyes1": owl_eyes(1), "OwlEyes2": owl_eyes(1, 20), "OwlEyes3": owl_eyes(1, -20), "OwlEyes4": owl_eyes(0), "Stamper1": stamper(0), "Stamper2": stamper(1), "Stamper3": stamper(2),
            "IceStall": stall("#ff7ba3", "#6fd0c4", ice), "GiftStall": stall("#4f9fe0", "#ffb04f"), "Gift1": gift(0), "Gift2": gift(1), "Gift3": gift(2), "Gift4": gift(3), "BellTower": tower, "Bell": bell, "BellMouse": mouse,
            "Drum": drum_shut, "DrumPeep": drum_peep(0), "DrumPeepLeft": drum_peep(-6), "DrumPeepRight": drum_peep(6), "DrumBlink": drum_peep(0, False)}
