"""The building that stands for the cinema on the map, and its sign."""
from colours import light
from hub.parts import board, doors, ground, light_dot, wall
from hub.signs import sticker
from shapes import heart, line, oval, polygon, star


def building(d):
    ground(d, 340)
    wall(d, 580, 460, "plum")
    for i in range(5):
        d.line(line((-232 + i * 116, -450), (-232 + i * 116, -20)), light("plum", 0.12), 12)
    doors(d, 0, "marigold", 210, 200, "butter")
    for s in (-1, 1):
        board(d, s * 214, -116, 90, 130, ("sky", "blush")[s > 0], "butter", 10)
        d.form((star(-214, -116, 34, 17, 5, r=4), heart(214, -116, 60))[s > 0], ("butter", "cherry")[s > 0], 4)
    board(d, 0, -306, 540, 96, "white", "cherry", 18)
    for i in range(5):
        d.form(star(-200 + i * 100, -306, 30, 15, 5, r=4), ("coral", "marigold", "leaf", "ocean", "plum")[i], 4)
    for i in range(12):
        light_dot(d, -276 + i * 50.2, -370, 9)
        light_dot(d, -276 + i * 50.2, -242, 9)
    d.point("sign", 0, -590)


def sign(d):
    for x, y in ((-62, -62), (-26, -90), (22, -92), (62, -62), (-40, -40), (0, -56), (40, -38)):
        d.form(oval(x, y, 32, 28), "cream", 5)
    for i in range(6):
        left, right = -84 + i * 28, -56 + i * 28
        d.form(polygon([(left, -26, 3), (right, -26, 3), (right * 0.74, 108, 3), (left * 0.74, 108, 3)]),
               ("cherry", "white")[i % 2], 2, glint=0.1)


ON_MAP = {"Cinema": building, "SignCinema": sticker(sign)}
