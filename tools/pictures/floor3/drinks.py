"""Juice machine, soda tap, coffee machine and popcorn machine. Each stands on a counter of its own."""
import math

from drawing import down
from floor3.parts import CREAM, GOLD, HIGH, counter, glass, lamp_row, round_button, shine
from shapes import box, line, oval, polygon, smooth

STEPS = 16                       # number of pictures in which the juice rises
JAR_LOW, JAR_HIGH = -262, -452   # y of the jar's inside, at its bottom and its top

MIDDLE = {"JuiceLever", "SodaBubble", "CornPop"}
JAR = smooth([(-92, -456, 0.1), (92, -456, 0.1), (86, -330), (64, -262, 0.5), (-64, -262, 0.5), (-86, -330)], pull=0.9)


def juicer(d):
    """The machine without the front of its jar. The glass stands at the point "glass", below the tap for the juice."""
    counter(d, 260, "#f2786a")
    d.form(box(-122, -HIGH - 26, 244, 24, 8), "slate", 4)
    d.flat(box(-48, -HIGH - 20, 96, 8, 4), "#4a4f6e")
    d.form(box(66, -276, 44, 130, 10), "#e45f56", 5)
    d.form(box(-110, -276, 44, 130, 10), "#e45f56", 5)
    d.form(box(-116, -282, 232, 36, 14), "#ff8f7d", 6)
    d.form(polygon([(-17, -250, 3), (17, -250, 3), (11, -222, 4), (-11, -222, 4)]), GOLD, 3)
    glass(d, JAR, "#c9e9f6", 0.75)
    d.point("glass", 0, -HIGH - 26)
    d.point("jar", 0, -270)
    d.point("spout", 0, -222)


def juicer_front(d):
    """The front half of the jar, and its lid, which is open for fruit."""
    shine(d, JAR, -70, -440, 120)
    d.form(smooth([(-106, -458, 0.2), (106, -458, 0.2), (94, -438, 0.4), (-94, -438, 0.4)]), GOLD, 4)
    for s in (-1, 1):
        d.form(box(s * 100 - 8, -300, 16, 40, 6), GOLD, 3)
    # Two happy eyes.
    for s in (-1, 1):
        d.flat(oval(s * 26, -264, 6, 7.5), "ink")
        d.flat(oval(s * 26 - 2, -267, 2.2), "white")
        d.flat(oval(s * 46, -257, 8, 5), "#ffc0b0", 0.8)
    d.line(line((-10, -258), (0, -253), (10, -258)), "ink", 3.5)


def juice_lever(d):
    """The lever, which points to the right. The pivot is the middle of the picture."""
    d.room(-96, -34, 192, 68)
    d.line(line((0, 0), (62, 0.1)), "pearl", 14)
    d.form(oval(0, 0, 19), "slate", 4)
    d.form(oval(70, 0, 24), "leaf", 5)
    d.gleam(oval(63, -9, 7, 4.5), 0.7)


def juice(step, front):
    """The juice in the jar, with waves on it. `step` tells how high it stands. White, because the game tints it."""
    def draw(d):
        d.room(-92, -458, 184, 200)
        high = JAR_LOW + (JAR_HIGH + 34 - JAR_LOW) * (step + 1) / STEPS
        wave = [(x, high + math.sin(x / 26 + step * 1.3 + (2 if front else 0)) * 6 + (5 if front else 0)) for x in range(-100, 101, 20)]
        body = smooth(wave + [(100, -240, 0), (-100, -240, 0)])
        with d.inside(JAR):
            d.path(body, "white" if front else "#eeeeee", opacity=0.55 if front else 1)
            if front:
                d.line(smooth(wave, closed=False), "white", 6, 0.9)
                for i in range(4):
                    x, y = -54 + i * 36, -270 - (step * 23 + i * 47) % 150
                    if y > high + 12:
                        d.path(oval(x, y, 5 + i % 3), "white", opacity=0.75)
    return draw


def soda_tap(d):
    """The soda tap. A cup stands below it, at the point "cup"."""
    counter(d, 190, "#3f8fd2")
    d.form(box(-62, -HIGH - 22, 124, 20, 8), "slate", 4)
    d.form(box(-58, -400, 116, 118, (46, 46, 16, 16)), "#58b7ee", 7)
    d.form(box(30, -300, 30, 152, 8), "#3c95d2", 5)
    d.path(oval(0, -340, 36), "white", GOLD, 6)
    for x, y, r in ((-12, -330, 9), (8, -346, 12), (14, -324, 6), (-8, -352, 5)):
        d.form(oval(x, y, r), "#4cb2ee", 2)
    d.form(polygon([(-16, -286, 3), (16, -286, 3), (10, -256, 4), (-10, -256, 4)]), GOLD, 3)
    d.form(box(-6, -430, 12, 34, 4), "pearl", 2)
    d.form(oval(0, -434, 17), "cherry", 4)
    d.point("cup", 0, -HIGH - 22)
    d.point("spout", 0, -256)


def coffee_counter(d):
    counter(d, 230, "#a8684a")


def coffee_machine(d):
    """A coffee machine for the counter. A cup stands at the point "cup"."""
    d.form(box(-104, -26, 208, 26, 8), "slate", 4)
    d.flat(box(-70, -20, 100, 7, 3), "#4a4f6e")
    d.form(box(44, -170, 56, 148, 8), "#2f9a8c", 5)
    d.form(box(-106, -258, 212, 100, (34, 34, 14, 14)), "#39b3a2", 8)
    d.form(box(-112, -174, 224, 18, 7), GOLD, 4)
    d.form(polygon([(-44, -158, 3), (4, -158, 3), (-4, -132, 4), (-36, -132, 4)]), GOLD, 3)
    d.path(oval(-62, -212, 24), CREAM, "slate", 5)
    d.line(line((-62, -212), (-51, -223)), "cherry", 5)
    d.form(oval(-74, -264, 22, 10), "pearl", 3)
    for x in (24, 66):
        d.form(box(x - 19, -290, 38, 34, (4, 4, 14, 14)), ("#ffb9b5", "white")[x > 30], 3, glint=0)
        d.line(smooth([(x + 18, -284), (x + 29, -276), (x + 16, -266)], closed=False), ("#ffb9b5", "#f2ece6")[x > 30], 6)
    d.point("cup", -20, -26)
    d.point("spout", -20, -132)
    d.point("steam", -74, -268)


def bean_sign(d):
    d.form(smooth([(-9, 8), (-12, -4), (0, -13), (12, -8), (11, 5), (0, 12)]), "#6f3e2a", 2)
    d.line(smooth([(-7, 8), (1, 0), (7, -9)], closed=False), "#c08a62", 3.5)


def corn_sign(d):
    d.form(smooth([(-14, 2), (-9, -11), (3, -14), (14, -4), (9, 10), (-7, 11)]), "#fff6d6", 2)


def kernel(d, x, y, size, colour):
    d.form(smooth([(x - size, y), (x - size * 0.5, y - size * 0.9), (x + size * 0.4, y - size), (x + size, y - size * 0.1),
                   (x + size * 0.5, y + size * 0.8), (x - size * 0.5, y + size * 0.7)]), colour, 2)


BOWL = oval(0, -348, 98, 92)


def popcorn_machine(d):
    """The popcorn machine. A box stands below its glass ball, at the point "box"."""
    counter(d, 240, "#c9405a")
    d.form(box(-86, -HIGH - 20, 172, 20, 8), GOLD, 4)
    for s in (-1, 1):
        d.form(box(s * 84 - 14, -300, 28, 152, 8), "#e5556a", 5)
    d.form(box(-106, -284, 212, 36, 14), "#e5556a", 6)
    d.form(polygon([(-26, -250, 3), (26, -250, 3), (15, -228, 4), (-15, -228, 4)]), GOLD, 3)
    d.path(BOWL, down("#fff3cf", "#ffd88c"))
    d.point("box", 0, -HIGH - 20)
    d.point("bowl", 0, -348)


def corn(step):
    """The popcorn that jumps about in the glass ball. At `step` 0 it lies still."""
    def draw(d):
        d.room(-98, -440, 196, 186)
        with d.inside(BOWL):
            for i in range(34):
                x = -90 + (i * 41) % 182
                y = -262 - (i * 17) % 62
                jump = 0 if step == 0 else max(0.0, math.sin(step * 1.26 + i * 1.7)) * (20 + (i * 37) % 96)
                kernel(d, x, y - jump, 13, ("#fff6d2", "#ffe7a3", "#fff0bd")[i % 3])
    return draw


def popcorn_front(d):
    shine(d, BOWL, -74, -420, 110)
    for s in range(-2, 3):
        d.form(box(s * 40 - 20, -466, 40, 40, (0, 0, 18, 18)), ("cherry", "cream")[s % 2], 3, glint=0.1)
    d.form(box(-110, -478, 220, 20, 9), GOLD, 4)
    lamp_row(d, -100, -266, 200, 7, 7)


def on_sign(d):
    d.line(smooth([(-8, -7), (-11, 2), (0, 11), (11, 2), (8, -7)], closed=False), "cream", 5)
    d.line(line((0, -12), (0.1, -1)), "cream", 5)


def bubble(d):
    d.path(oval(0, 0, 11), "white", opacity=0.8)


def corn_pop(d):
    kernel(d, 0, 0, 12, "#fff3c4")


def stream(d):
    """A drop of the drink that is poured. White, because the game tints it."""
    d.path(smooth([(0, -16, 0.3), (8, 0), (6, 10), (0, 14), (-6, 10), (-8, 0)]), "white")


PICTURES = {
    "Juicer": juicer, "JuicerFront": juicer_front, "JuiceLever": juice_lever, "SodaTap": soda_tap,
    "CoffeeCounter": coffee_counter, "CoffeeMachine": coffee_machine, "ButtonBean": round_button("marigold", bean_sign),
    "PopcornMachine": popcorn_machine, "PopcornFront": popcorn_front, "ButtonOn": round_button("forest-", on_sign), "ButtonOnLit": round_button("leaf", on_sign, lit=True),
    "CornPop": corn_pop, "Stream": stream,
} | {f"JuiceBack{i + 1}": juice(i, False) for i in range(STEPS)} | {f"JuiceFront{i + 1}": juice(i, True) for i in range(STEPS)} \
  | {f"Corn{i + 1}": corn(i) for i in range(6)}
MIDDLE |= {"ButtonBean", "ButtonOn", "ButtonOnLit", "Stream"}
