"""Parts that the furniture of the coffee bar shares: cream and walnut with golden trim, in front of a dark wall."""
from colours import light, shade
from drawing import down
from home.parts import gleams
from shapes import box, line, oval, star

GOLD, CREAM, WOOD = "#f0b54a", "#fff0d4", "#9a5f42"
HIGH = 130          # height of a counter in pixels


def counter(d, width, colour, high=HIGH):
    """Draws a counter whose foot is at 0, 0. Machines stand on its top."""
    d.contact(0, 0, width / 2 + 8, 9)
    d.flat(box(-width / 2 + 12, -14, width - 24, 14, 3), "#4c3350")
    d.form(box(-width / 2, -high + 8, width, high - 20, 10), colour, 7)
    count = max(1, round(width / 95))
    step = (width - 20) / count
    for i in range(count):
        d.path(box(-width / 2 + 10 + i * step + 7, -high + 36, step - 14, high - 64, 12), light(colour, 0.16), light(GOLD, 0.1), 3.5)
    d.form(box(-width / 2 - 8, -high - 6, width + 16, 24, 9), CREAM, 4, glint=0)
    d.flat(box(-width / 2 - 2, -high + 13, width + 4, 5, 2), GOLD)


def glass(d, outline, back="#dff4fb", opacity=0.5):
    """Draws a glass vessel. Its contents are drawn after it."""
    d.path(outline, back, opacity=opacity)


def shine(d, outline, x, y, length):
    gleams(d, outline, x, y, length, 0.5)
    d.path(outline, None, "white", 6, 0.85)


def round_button(colour, sign, lit=False):
    """A button, 0.62 units wide, that shines while its machine runs. The pivot is its middle."""
    def draw(d):
        if lit:
            d.flat(oval(0, 1, 41), "#fff09a", 0.8)
        d.form(oval(0, 4, 33), shade(GOLD, 0.25), 3)
        d.form(oval(0, -1, 28), colour, 5)
        d.gleam(oval(-9, -13, 8, 5), 0.6)
        sign(d)
    return draw


def lamp_row(d, x, y, width, count, size=8):
    for i in range(count):
        d.flat(oval(x + width * (i + 0.5) / count, y, size), ("#fffbe2", "#ffe08a")[i % 2])


def screen(d, x, y, width, height):
    d.form(box(x - 7, y - 7, width + 14, height + 14, 10), "slate", 3)
    d.path(box(x, y, width, height, 6), down("#26384f", "#1f2c42"))


def sparkle(d, x, y, r, colour="white"):
    d.flat(star(x, y, r, r * 0.36, 4, r=1), colour)


def pipe(d, points, colour, width=14):
    d.line(line(*points), colour, width)
