"""Small pictures that fly around things for a moment. Their pivot is their middle. The game tints the white ones."""
from drawing import Gradient
from shapes import heart, line, oval, smooth, star


def steam(d):
    """A soft puff of steam. Several of them make a cloud."""
    puff = smooth([(-34, 6), (-30, -16), (-10, -22), (8, -32), (28, -20), (36, 2), (24, 22), (0, 24), (-22, 24)])
    d.path(puff, Gradient([("white", 0.95), ("white", 0.8), ("#dfe6f6", 0.12)], radial=True))


def drop(d):
    body = smooth([(0, -20, 0), (6, -8), (11, 4), (7, 14), (0, 17), (-7, 14), (-11, 4), (-6, -8)])
    d.form(body, "sky", 2.5, glint=0.5)
    d.gleam(oval(-4, 4, 2.4, 4), 0.85)


def sparkle(d):
    d.path(oval(0, 0, 30), Gradient([("#fff3b0", 0.6), ("#fff3b0", 0.2), ("#fff3b0", 0)], radial=True))
    d.path(star(0, 0, 27, 7, 4, r=2), "white")
    d.path(star(0, 0, 14, 6, 4, turn=-45, r=2), "#fff3b0")


def paper(colour):
    """A curled scrap of wrapping paper."""
    def draw(d):
        d.form(smooth([(-14, -6, 0.3), (-2, -9), (13, -4, 0.3), (15, 7, 0.3), (1, 3), (-12, 8, 0.3)]), colour, 2)
    return draw


def little_heart(d):
    d.form(heart(0, 0, 30), "rose", 2.5)
    d.gleam(oval(-6, -7, 3.4, 2.4), 0.7)


def ribbon_star(d):
    d.form(star(0, 0, 18, 9, r=3), "butter", 2)


def dream(d):
    """A soft Z that rises from a sleeping friend. Its pale rim makes it visible in front of every wall."""
    z = [(-13, -16), (14, -16), (-12, 15), (14, 15)]
    d.line(line(*z), "white", 17)
    d.line(line(*z), "ocean", 9)


def mud(d):
    d.form(smooth([(0, -14), (11, -8), (14, 4), (5, 13), (-8, 12), (-14, 2), (-9, -9)]), "walnut", 2.5, glint=0.3)


def shadow(d):
    """The shadow on the ground below a friend or thing."""
    d.contact(0, 0, 50, 12, 0.5)


PICTURES = {
    "Steam": steam, "Drop": drop, "Sparkle": sparkle, "PaperRose": paper("rose"), "PaperTeal": paper("mint"),
    "Heart": little_heart, "Star": ribbon_star, "Dream": dream,
    "Mud": mud, "Shadow": shadow,
}
