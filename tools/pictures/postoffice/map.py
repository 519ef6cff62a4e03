"""The building that stands for the post office on the map, and its sign."""
import postoffice.front
import postoffice.hall
from hub.signs import sticker
from hub.parts import drawn
from shapes import box, heart, line


def building(d):
    d.add(drawn(postoffice.front, "Front"))
    d.add(drawn(postoffice.hall, "Door"), 0, 4)
    d.point("sign", 0, -764)


def sign(d):
    d.form(box(-104, -68, 208, 140, 14), "cream", 7)
    d.line(line((-92, -56), (0, 16), (92, -56)), "sand-", 10)
    d.form(heart(0, 12, 62), "cherry", 5)


ON_MAP = {"Postoffice": building, "SignPostoffice": sticker(sign)}
