"""Big toy eggs in two halves, and their nest. The pivot of a half is its lowest point. The upper half belongs at the lower one's
point "rim"."""
from colours import light, shade
from drawing import down
from shapes import flower, line, oval, polygon, smooth, star

RIM = -92  # y of the broken edge
SHELL = smooth([(0, -212), (46, -184), (74, -122), (76, -66), (50, -16), (0, 0), (-50, -16), (-76, -66), (-74, -122), (-46, -184)])
CRACK = [(-80, -96), (-58, -112), (-38, -86), (-14, -110), (12, -84), (36, -110), (58, -88), (80, -106)]
LOOKS = {1: ("#8fe0c6", "#3fb39a", lambda d, c: d.stamp(oval(0, 0, 13, 15), c, [(-44, -60), (4, -44), (46, -72), (-16, -132), (34, -140), (-50, -118), (6, -184)])),
         2: ("#c9aef0", "#8d62c4", lambda d, c: [d.line(smooth([(-84, y), (-42, y - 15), (0, y), (42, y - 15), (84, y)], closed=False), c, 13) for y in (-38, -70, -132, -164)]),
         3: ("#ffe08a", "#f58a5b", lambda d, c: d.stamp(star(0, 0, 17, 8, r=3), c, [(-42, -52), (8, -40), (50, -64), (-10, -134), (40, -134), (-48, -126), (4, -182)]))}


def shell(d, number):
    colour, mark, pattern = LOOKS[number]
    d.form(SHELL, colour, 11)
    with d.inside(SHELL):
        pattern(d, mark)
    d.gleam(smooth([(-50, -120), (-38, -166), (-22, -184), (-28, -150), (-40, -112)]), 0.5)


def bottom(number):
    """The front of the lower half, which hides what is in it."""
    def draw(d):
        area = polygon(CRACK + [(84, 6), (-84, 6)], 3)
        with d.inside(area):
            with d.inside(SHELL):
                shell(d, number)
                d.line(polygon(CRACK + [(84, 40), (-84, 40)], 3), light(LOOKS[number][0], 0.6), 7)
        d.point("rim", 0, RIM)
    return draw


def hollow(number):
    """The inside of the egg's lower half, and the far side of its broken edge."""
    def draw(d):
        colour = LOOKS[number][0]
        d.path(smooth([(-73, -96, 0), (-52, -118), (0, -126), (52, -118), (73, -96, 0), (62, -40), (0, -20), (-62, -40)]), down(shade(colour, 0.34), shade(colour, 0.5)))
        d.flat(oval(0, -4, 40, 4), "ink", 0.12)
    return draw


def top(number):
    def draw(d):
        with d.placed(0, -RIM - 8):
            area = polygon(CRACK + [(90, -230), (-90, -230)], 3)
            with d.inside(area):
                with d.inside(SHELL):
                    shell(d, number)
                    d.line(polygon(CRACK + [(90, -260), (-90, -260)], 3), shade(LOOKS[number][0], 0.25), 4)
    return draw


def twigs(d, low, high, colours, count, wide):
    for i in range(count):
        x = -wide + (i * 2 * wide) / (count - 1)
        y = low + (high - low) * ((i * 37) % 10) / 10
        d.line(line((x - 44, y + (i * 13) % 17 - 8), (x, y - 9), (x + 44, y + (i * 29) % 19 - 9)), colours[i % len(colours)], 9)


def nest(d):
    d.flat(oval(0, 0, 252, 20), "ink", 0.14)
    d.form(smooth([(-236, -58), (-120, -80), (0, -84), (120, -80), (236, -58), (228, -18), (0, 0), (-228, -18)]), "walnut", 6)
    twigs(d, -70, -50, ("wood", "oak", "#a9703f"), 19, 200)
    d.point("top", 0, -40)


def nest_front(d):
    body = smooth([(-244, -56), (-200, -40), (-100, -28), (0, -26), (100, -28), (200, -40), (244, -56), (226, -14), (120, 6), (0, 10), (-120, 6), (-226, -14)])
    d.form(body, "wood", 7)
    with d.inside(body):
        twigs(d, -22, 2, ("oak", "#a9703f", "#f0cf95", "wood"), 26, 232)
    for x, y, turn in ((-196, -34, -30), (-176, -26, 10), (190, -34, 34), (60, -8, 60)):
        with d.placed(x, y, turn):
            d.form(smooth([(0, 0, 0), (12, -22), (0, -48, 0), (-12, -22)]), "leaf", 2)
    d.form(flower(-90, -10, 15, 5), "rose", 2)
    d.flat(oval(-90, -10, 5), "butter")


PICTURES = {"Nest": nest, "NestFront": nest_front}
for number in LOOKS:
    PICTURES |= {f"Egg{number}": bottom(number), f"Egg{number}Hollow": hollow(number), f"Egg{number}Top": top(number)}
