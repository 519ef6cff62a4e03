"""Crumbs, drops and foam that fly when somebody eats, drinks or brushes their teeth. The game tints the white ones."""
from drawing import Gradient
from shapes import line, oval, smooth


def crumb(d):
    d.form(smooth([(0, -9), (8, -6), (10, 2), (3, 9), (-7, 7), (-10, -2)]), "white", 2, glint=0)


def splash(d):
    d.form(smooth([(0, -17, 0.2), (6, -6), (10, 4), (6, 12), (0, 14), (-6, 12), (-10, 4), (-6, -6)]), "white", 2, glint=0)


def bubble(d):
    d.path(oval(0, 0, 17), Gradient([("white", 0.1), ("white", 0.25), ("white", 0.8)], radial=True))
    d.path(oval(0, 0, 17), None, "white", 2, 0.9)
    d.gleam(oval(-6, -7, 4, 3), 0.95)


def snowflake(d):
    for turn in (0, 60, 120):
        with d.placed(turn=turn):
            d.line(line((0, -17), (0.1, 17)), "white", 3.6)
            for s in (-1, 1):
                d.line(line((-5, s * 14), (0, s * 9), (5, s * 14)), "white", 2.6)


def foam(d):
    for x, y, r in ((-9, 3, 10), (8, 4, 11), (0, -8, 10)):
        d.form(oval(x, y, r), "white", 2, glint=0)
    d.gleam(oval(-3, -11, 3, 2), 0.9)


PICTURES = {"Crumb": crumb, "Splash": splash, "Bubble": bubble, "Snowflake": snowflake, "Foam": foam}
