"""Lamps like hot-air balloons. The pivot is where they hang."""
from colours import light
from shapes import box, line, oval, smooth


def lamp(colour, lit):
    def draw(d):
        d.line(line((0, 0), (0, -2)), "slate", 5)
        d.flat(box(-2.5, 0, 5, 26), "slate")
        ball = smooth([(0, 24), (44, 38), (58, 76), (38, 112), (14, 130), (-14, 130), (-38, 112), (-58, 76), (-44, 38)])
        d.form(ball, light(colour, 0.45) if lit else colour, 6)
        with d.inside(ball):
            for x in (-36, 0, 36):
                d.flat(smooth([(x * 0.2, 20), (x + 10, 76), (x * 0.4 + 3, 134), (x * 0.4 - 3, 134), (x - 10, 76)]), "#fff6c4" if lit else "cream", 1 if lit else 0.75)
        for s in (-1, 1):
            d.line(line((s * 12, 130), (s * 9, 146)), "walnut", 2.5)
        d.form(box(-14, 145, 28, 17, (3, 3, 7, 7)), "wood", 2.5)
        d.form(oval(0, 140, 7), "#fff09a" if lit else "stone", 1)
    return draw


PICTURES, MIDDLE = {}, set()
for name, colour in {"Red": "coral", "Blue": "ocean", "Green": "teal"}.items():
    PICTURES |= {f"Lamp{name}": lamp(colour, False), f"Lamp{name}On": lamp(colour, True)}
