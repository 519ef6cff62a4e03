"""The building that stands for Atlantis on the map, and its sign."""
import atlantis.king as atlantis_king
from drawing import glow
from hub.signs import sticker
from hub.parts import drawn, water
from shapes import line, oval, smooth


def building(d):
    d.path(oval(0, -190, 360, 270), glow("#c9f4ff", 0.7))
    d.add(drawn(atlantis_king, "KingAsleep"), 0, 10, scale=0.55)
    for x, y, r in ((-270, -260, 18), (-246, -330, 11), (262, -300, 20), (286, -230, 10), (250, -430, 13)):
        d.path(oval(x, y, r), None, "white", 6)
    water(d, 390, 0, 34)
    d.point("sign", 0, -500)


def sign(d):
    d.form(smooth([(-104, -6), (-84, -70), (-36, -100), (0, -104), (36, -100), (84, -70), (104, -6), (40, 76), (34, 98), (-34, 98),
                   (-40, 76)]), "blush", 10)
    for x in (-64, -32, 0, 32, 64):
        d.line(line((x * 1.05, -64 + abs(x) * 0.35), (x * 0.3, 66)), "rose", 8)


ON_MAP = {"Atlantis": building, "SignAtlantis": sticker(sign)}
