"""Prints on clothes, cushions, wallpaper and wrapping: drawn inside an outline that the caller has opened."""
from shapes import flower, heart, line, oval, star


def spread(left, top, right, bottom, step, shift=0.5):
    """Places of a print, every second row moved by half a step."""
    row, y = 0, top
    while y <= bottom:
        x = left + (step * shift if row % 2 else 0)
        while x <= right:
            yield x, y
            x += step
        row, y = row + 1, y + step * 0.86


def stripes(d, area, colour, step=16, width=7):
    left, top, right, bottom = area
    y = top + step / 2
    while y < bottom:
        d.line(line((left, y - 2), ((left + right) / 2, y + 2), (right, y - 2)), colour, width)
        y += step


def bars(d, area, colour, step=16, width=7):
    left, top, right, bottom = area
    x = left + step / 2
    while x < right:
        d.line(line((x, top), (x + 0.1, bottom)), colour, width)
        x += step


def checks(d, area, colour, step=18, width=7):
    with d.faded(0.55):
        bars(d, area, colour, step, width)
        stripes(d, area, colour, step, width)


def dots(d, area, colour, step=17, size=3.6):
    for x, y in spread(*area, step):
        d.flat(oval(x, y, size), colour)


def hearts(d, area, colour, step=21, size=9):
    for x, y in spread(*area, step):
        d.flat(heart(x, y, size), colour)


def stars(d, area, colour, step=23, size=6):
    for i, (x, y) in enumerate(spread(*area, step)):
        d.flat(star(x, y, size, turn=-90 + (i % 3) * 14, r=1), colour)


def flowers(d, area, colour, step=23, size=6.5):
    for x, y in spread(*area, step):
        d.flat(flower(x, y, size, 5, 0.42), colour)
        d.flat(oval(x, y, size * 0.33), "butter")


PRINTS = {f.__name__: f for f in (stripes, bars, checks, dots, hearts, stars, flowers)}
