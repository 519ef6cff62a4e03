"""The pet store's counter: a log, with a mushroom that grows on its till."""
from colours import light, shade
from home.parts import leaf
from playable import shop
from shapes import box, line, oval, smooth


def bark(d):
    with d.inside(box(-206, -148, 412, 136, 8)):
        for i, y in enumerate((-126, -104, -80, -56, -34)):
            d.line(line((-210 + i * 9, y), (-120, y + 6), (-20, y - 3), (92, y + 4)), shade("wood", 0.16), 4)
    d.form(oval(-132, -76, 46, 44), "oak", 5)
    for r in (32, 19):
        d.path(oval(-132, -76, r, r * 0.95), None, shade("oak", 0.18), 4)
    d.form(oval(-8, -62, 24, 19), "cream", 4)
    for x, y in ((-36, -84), (-18, -98), (3, -98), (20, -84)):
        d.form(oval(x, y, 9.5, 12), "cream", 3)
    for x, turn in ((62, -36), (68, 4), (74, 42)):
        leaf(d, x, -18, 48, turn)


def mushroom(d):
    d.form(box(-17, -138, 34, 32, 8), "cream", 3)
    d.form(smooth([(-50, -134, 0.4), (-42, -164), (0, -184), (42, -164), (50, -134, 0.4), (0, -128)]), "cherry", 5)
    d.stamp(oval(0, 0, 7), "white", [(-24, -150), (0, -166), (24, -149)])


PICTURES = {"Counter": shop.counter("wood", bark), "CounterTop": shop.counter_top("wood", "leaf"), "TillDrawer": shop.drawer("moss"),
            "Till": shop.till("forest", ("cream", "butter"), mushroom)}
