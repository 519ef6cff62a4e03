"""Balls with a toy inside: the striped shell, and the toys that come out at the first tap."""
from colours import light, shade
from shapes import box, oval, smooth, star

R = 31


def shell(colour, other):
    """The shell's two halves, with a question mark that invites a tap."""
    def draw(d):
        disc = oval(0, -R, R)
        d.form(disc, colour, 5)
        with d.inside(disc):
            d.flat(box(-40, -R, 80, 60), other)
            d.flat(box(-40, -R - 4, 80, 8), "white")
        d.form(oval(0, -R, 10), "white", 2, glint=0)
        d.flat(star(0, -R, 6, 3, r=1), colour)
        d.gleam(smooth([(-20, -44), (-13, -54), (-4, -57), (-10, -48), (-16, -40)]), 0.75)
    return draw


def head(colour, ears, muzzle, nose):
    def draw(d):
        ears(d, colour)
        d.form(oval(0, -R, R), colour, 5)
        for s in (-1, 1):
            d.flat(oval(s * 12, -R - 5, 4, 5.4), "ink")
            d.flat(oval(s * 12 - 1.4, -R - 7, 1.5), "white")
            d.flat(oval(s * 20, -R + 6, 5, 3.6), "coral", 0.55)
        muzzle(d)
        nose(d)
    return draw


def tuft(d, colour):
    d.form(smooth([(-13, -58, 0.3), (-16, -76), (-3, -68), (3, -82), (8, -68), (19, -74), (13, -57, 0.3)]), "plum", 3)


def pointed(d, colour):
    for s in (-1, 1):
        d.form(smooth([(s * 26, -42, 0.3), (s * 27, -72, 0.2), (s * 5, -58, 0.3)]), colour, 3)
        d.flat(smooth([(s * 22, -50, 0.3), (s * 23, -64, 0.2), (s * 12, -57, 0.3)]), "blush")


def folded(d, colour):
    for s in (-1, 1):
        d.form(smooth([(s * 8, -58, 0.3), (s * 26, -72), (s * 31, -50, 0.3), (s * 20, -48)]), shade(colour, 0.12), 3)


def smile(d):
    d.path(smooth([(-9, -R + 5, 0.3), (9, -R + 5, 0.3), (0, -R + 16)]), "#8d2f45")


def whiskers(d):
    for s in (-1, 1):
        for y in (0, 5):
            d.path(f"M{s * 10} {-R + 8 + y * 0.4}L{s * 27} {-R + 4 + y * 1.6}", None, "white", 2)
    d.path(f"M-6 {-R + 9}Q-3 {-R + 13} 0 {-R + 9}Q3 {-R + 13} 6 {-R + 9}", None, "ink", 2.2)


def snout(d):
    d.form(oval(0, -R + 5, 12, 9), "rose", 2)


def nostrils(d):
    for s in (-1, 1):
        d.flat(oval(s * 4, -R + 5, 2, 3), "raspberry")


def button(d):
    d.flat(oval(0, -R + 3, 3.4, 2.6), "raspberry")


def star_ball(d):
    d.form(star(0, -R - 1, R + 7, 22, r=9), "butter", 5)
    for s in (-1, 1):
        d.flat(oval(s * 8, -R - 2, 3.4, 4.8), "ink")
        d.flat(oval(s * 15, -R + 5, 4, 3), "coral", 0.6)
    d.path(f"M-5 {-R + 5}Q0 {-R + 11} 5 {-R + 5}", None, "ink", 2.4)


PICTURES = {
    "ToyBallBrollo": shell("plum", "mint"), "ToyBallCat": shell("tangerine", "cream"), "ToyBallPig": shell("rose", "butter"), "ToyBallStar": shell("ocean", "butter"),
    "ToyBallBrolloOpen": head("mint", tuft, smile, lambda d: None), "ToyBallCatOpen": head("ginger", pointed, whiskers, button),
    "ToyBallPigOpen": head("piglet", folded, snout, nostrils), "ToyBallStarOpen": star_ball}
