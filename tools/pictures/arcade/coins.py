"""The machine that gives coins: pull the lever, and one falls into the tray."""
from functools import partial

from arcade.parts import bulbs, cabinet, coin, neon
from drawing import Drawing, down
from home.parts import gleams
from shapes import box, line, oval, star


def body(d, coins=True):
    d.contact(0, 0, 135, 12)
    cabinet(d, box(-128, -250, 256, 250, (30, 30, 12, 12)), "raspberry", "butter")
    globe = oval(0, -338, 112, 106)
    d.flat(oval(0, -338, 120, 114), "raspberry-")
    d.path(globe, down("#dff4ff", "#a9dcf2"))
    one = Drawing()
    coin(one)
    with d.inside(globe):
        for row, (y, count) in enumerate(((-238, 5), (-264, 5), (-290, 4), (-314, 3)) if coins else ()):
            for i in range(count):
                d.add(one, (i - (count - 1) / 2) * 46 + (row % 2) * 9, y, turn=(i * 37 + row * 20) % 50 - 25, scale=0.86)
    gleams(d, globe, -84, -428, 120, 0.5)
    d.form(box(-66, -462, 132, 30, 14), "marigold", 4)
    d.form(star(0, -478, 34, 16, 5, r=4), "butter", 4)
    # The chute and the tray behind the coins.
    d.flat(box(-44, -214, 88, 56, 20), "ink")
    d.flat(box(-104, -132, 208, 112, 16), "#4a1f4f")
    neon(d, box(-104, -132, 208, 112, 16), "teal", 4)
    bulbs(d, [(-104, -186), (-78, -186), (78, -186), (104, -186)], ("butter", "sky"), 7)


def tray_front(d):
    d.form(box(-112, -44, 224, 40, 14), "raspberry", 5, glint=0.35)
    d.line(line((-90, -34), (90, -33.9)), "rose", 5, 0.8)


def lever(d):
    """The machine's lever. The pivot is its joint."""
    d.line(line((0, 0), (0.1, -104)), "slate", 20)
    d.line(line((-3, -8), (-2.9, -98)), "pearl", 6)
    d.form(oval(0, -122, 36), "marigold", 8, glint=0.6)
    d.gleam(oval(-11, -134, 8))


def joint(d):
    d.form(oval(0, 0, 30), "teal", 5)
    d.flat(oval(0, 0, 12), "teal--")


PICTURES = {"Coins": body, "CoinsEmpty": partial(body, coins=False), "CoinTray": tray_front, "Lever": lever, "LeverJoint": joint}
