"""Patterns on clothes, cushions, wallpaper and wrapping. Call them within `Drawing.inside()`, which cuts them off at an outline."""
from shapes import flower, heart, line, oval, star


def spread(left, top, right, bottom, step, shift=0.5):
    """Yields the places of a pattern, with every second row moved by half a step."""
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
    d.stamp(oval(0, 0, size), colour, list(spread(*area, step)))


def hearts(d, area, colour, step=21, size=9):
    d.stamp(heart(0, 0, size), colour, list(spread(*area, step)))


def stars(d, area, colour, step=23, size=6.2):
    places = list(spread(*area, step))
    d.stamp(star(0, 0, size, r=1), colour, places[::2])
    d.stamp(star(0, 0, size * 0.85, turn=-68, r=1), colour, places[1::2])


def flowers(d, area, colour, step=24, size=7.5):
    places = list(spread(*area, step))
    d.stamp(flower(0, 0, size, 5, 0.3), colour, places)
    d.stamp(oval(0, 0, size * 0.33), "butter", places)


PRINTS = {f.__name__: f for f in (stripes, bars, checks, dots, hearts, stars, flowers)}
