"""Faces: eyes, brows, nose or snout, cheeks and mouth. A sleeping face has the mouth of a calm one, so that only the eyes move
in a blink."""
from dataclasses import replace

from colours import mix, shade
from drawing import Drawing, glow
from figure.heads import SNOUTS
from figure.skeleton import EYES, EYE_X, MOUTH
from shapes import line, oval, smooth

MOODS = ("Normal", "Sleeping", "Happy")


def draw_face(who, mood):
    d = Drawing()
    if who.muzzle in SNOUTS:
        SNOUTS[who.muzzle](d, who)
    for side in (-1, 1):
        cheek(d, who, side, mood)
        if who.eyes > 1:
            eye(d, who, side, mood, side * (EYE_X + who.eye_apart + (9 if who.eyes == 3 else 0)), EYES - who.eye_lift)
        brow(d, who, side, mood)
    if who.eyes != 2:  # monsters: one large eye, or a third one above the others
        eye(d, replace(who, eye_size=who.eye_size * (1.65 if who.eyes == 1 else 1)), 1, mood, 0, EYES - (12 if who.eyes == 1 else 26))
    if who.wrinkles:
        for side in (-1, 1):
            x = side * (EYE_X + 20)
            d.line(line((x, EYES - 1), (x + side * 6, EYES - 4)), shade(who.skin, 0.22), 2)
            d.line(line((x, EYES + 5), (x + side * 6, EYES + 6)), shade(who.skin, 0.22), 2)
    mouth(d, who, mood)
    if who.moustache:
        lift = 0 if mood in ("Normal", "Sleeping") else -3
        for side in (-1, 1):
            d.form(smooth([(0, MOUTH - 9 + lift), (side * 13, MOUTH - 10 + lift), (side * 27, MOUTH + 1 + lift, 0),
                           (side * 12, MOUTH + 2 + lift), (0, MOUTH - 2 + lift)]),
                   who.brow, 2, glint=0.1)
    nose(d, who)
    return d


def cheek(d, who, side, mood):
    x, y = side * 48, EYES + (20 if mood != "Happy" else 17)
    d.path(oval(x, y, 15, 11), glow(who.blush, 0.5))
    if who.freckles:
        for dx, dy in ((-7, -4), (0, 1), (7, -4)):
            d.flat(oval(x - side * 3 + dx, y - 4 + dy, 1.7), shade(who.skin, 0.34), 0.8)


def eye(d, who, side, mood, x, y):
    size = who.eye_size
    if mood == "Sleeping":
        wide = 9 * max(1, size - 0.3)
        d.line(line((x - wide, y + 1), (x, y + 6.5), (x + wide, y + 1)), who.ink, 4)
        if who.lashes:
            d.line(line((x + side * 9, y + 1), (x + side * 14, y + 3)), who.ink, 3)
        return
    if who.eye_white:
        d.flat(oval(x, y, 14 * size, 15 * size), "white")
    rx, ry = 7.6 * size, 10 * size
    d.flat(oval(x, y, rx, ry), who.ink)
    d.flat(oval(x, y + ry * 0.45, rx * 0.68, ry * 0.42), who.iris, 0.75)
    d.flat(oval(x - rx * 0.3, y - ry * 0.4, rx * 0.37), "white")
    d.flat(oval(x + rx * 0.36, y + ry * 0.4, rx * 0.18), "white", 0.85)
    if who.lashes:
        for out, up in ((3.5, 0.95), (5, 0.5)):
            d.line(line((x + side * rx * 0.8, y - ry * (up - 0.35)), (x + side * (rx + out), y - ry * up)), who.ink,
                   2.6)
    if mood == "Happy":  # the raised cheek closes the eye a little from below
        d.line(line((x - 7, y + 14.5), (x, y + 12.8), (x + 7, y + 14.5)), shade(who.skin, 0.2), 2.2, 0.7)


def brow(d, who, side, mood):
    if not who.brow:
        return
    lift = {"Happy": 4, "Sleeping": -1}.get(mood, 0)
    x, y = side * EYE_X, EYES - 20 - lift - (who.eye_size - 1) * 10
    d.line(line((x - side * 8, y - 2), (x + side * 1, y - 5), (x + side * 10, y - 0.5)), who.brow, who.brow_width)


def nose(d, who):
    y = EYES + 13
    if who.nose == "button":
        d.path(oval(0, y, 7, 5.4), mix(shade(who.skin, 0.14), "coral", 0.25))
        d.flat(oval(-2, y - 1.8, 2.4, 1.4), "white", 0.35)
    elif who.nose == "round":
        d.form(oval(0, y, 11, 9), mix(who.skin, "coral", 0.22), 2.5)
    elif who.nose == "paw":  # a cat's, a fox's, a bear's
        d.flat(smooth([(-9, y - 5), (0, y - 7), (9, y - 5), (6, y + 2), (0, y + 5), (-6, y + 2)]), who.muzzle_ink)
        d.flat(oval(-3, y - 3.2, 3, 1.6), "white", 0.5)
        d.line(line((0, y + 4), (0, MOUTH - 1)), who.muzzle_ink, 2.6)
    elif who.nose == "nostrils":
        for side in (-1, 1):
            d.flat(oval(side * 8, y - 2, 2.6, 3.2), shade(who.skin, 0.42))
    elif who.nose == "beak":
        d.form(smooth([(-19, y + 1), (0, y - 12), (19, y + 1), (9, y + 10), (0, y + 15, 0.5), (-9, y + 10)]), "#ffa544", 4)
        d.line(line((-14, y + 3), (0, y + 6), (14, y + 3)), "#d9772e", 2.2)


def mouth(d, who, mood):
    y, w = MOUTH + who.mouth_drop, who.mouth_width
    if mood in ("Normal", "Sleeping"):
        if who.nose == "paw":
            d.line(line((-w, y - 2), (-w * 0.5, y + 3), (0, y - 1, 0), (w * 0.5, y + 3), (w, y - 2)), who.muzzle_ink, 3)
        else:
            d.line(line((-w, y - 2), (0, y + 4), (w, y - 2)), who.lips, 3.4)
        return
    hole = smooth([(-w - 6, y - 6, 0), (0, y - 3.5), (w + 6, y - 6, 0), (w * 0.75, y + 9), (0, y + 15), (-w * 0.75, y + 9)])
    d.flat(hole, "#6d2341")
    with d.inside(hole):
        d.flat(oval(0, y + 17, 13, 9), "#ff8b8b")
        d.flat(smooth([(-w - 7, y - 9), (w + 7, y - 9), (w, y - 0.5), (0, y + 1.5), (-w, y - 0.5)]), "white")
