"""The building that stands for the park on the map, and its sign."""
import home.outside
from colours import light
from drawing import down
from hub.parts import drawn, ground
from hub.signs import sticker
from shapes import oval, smooth


def building(d):
    ground(d, 360)
    d.path(oval(0, -30, 350, 74), down(light("leaf", 0.3), "leaf"))
    d.add(drawn(home.outside, "TreeRound"), -230, -40, scale=1.05)
    d.add(drawn(home.outside, "TreeBlossom"), 236, -44, scale=1.2)
    with d.placed(0, -20, scale=0.95):
        home.outside.fountain(d)
    d.add(drawn(home.outside, "FlowerBed"), -210, 16, scale=0.7)
    d.add(drawn(home.outside, "Bench"), 226, 16, scale=0.62)
    d.point("sign", 0, -430)


def sign(d):
    d.form(smooth([(-104, 10), (-80, 72), (0, 90), (84, 66), (98, 6), (70, -14), (10, 2), (-60, 4)]), "butter", 9)
    d.form(oval(38, -42, 52, 50), "butter", 8)
    d.form(smooth([(80, -48), (116, -40), (118, -26), (84, -18)]), "tangerine", 3)
    d.flat(oval(54, -54, 8, 11), "ink")
    d.flat(oval(51, -58, 3), "white")
    d.form(smooth([(-40, 30), (0, 18), (34, 30), (10, 58), (-26, 56)]), "marigold", 4)


ON_MAP = {"Park": building, "SignPark": sticker(sign)}
