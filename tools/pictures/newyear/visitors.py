"""The inhabitants of the street, behind doors and in the towers."""
from colours import light, shade
from drawing import down, glow
from shapes import box, heart, line, oval, smooth

WARM = ("#ffe9ae", "#ffc56e", "#e08a5c")


def panda(d):
    """A panda with its supper."""
    d.form(smooth([(-44, 0), (-50, -50), (-30, -88), (30, -88), (50, -50), (44, 0)]), "white", 6, glint=0)
    d.form(smooth([(-50, -80), (0, -92), (50, -80), (52, -56), (0, -66), (-52, -56)]), "ink", 4)
    for s in (-1, 1):
        d.form(oval(s * 42, -158, 16), "ink", 3)
        d.form(oval(s * 34, -10, 19, 13), "ink", 3)
    d.form(oval(0, -122, 53, 46), "white", 7, glint=0)
    for s in (-1, 1):
        with d.placed(s * 21, -124, turn=s * 24):
            d.form(oval(0, 0, 13, 16), "ink", 2)
        d.flat(oval(s * 19, -125, 5.5), "white")
        d.flat(oval(s * 18, -125, 3.4), "ink")
        d.path(oval(s * 36, -104, 11, 8), glow("rose", 0.9))
    d.form(oval(0, -107, 7, 5), "ink", 1)
    d.line(line((-8, -98), (0, -93), (8, -98)), "ink", 3)
    d.line(line((30, -96), (54, -22)), "leaf", 8)
    for x, y in ((32, -92), (42, -62)):
        d.form(smooth([(x, y, 0.3), (x + 14, y - 16), (x + 32, y - 12, 0.3), (x + 14, y - 2)]), "forest", 2)


def tea(d):
    """A kettle on the boil under a lamp."""
    d.path(oval(0, -200, 70), glow("white", 0.8))
    d.line(line((0, -270), (0.1, -226)), "walnut", 4)
    d.form(oval(0, -206, 28, 24), "cherry", 5)
    d.form(box(-66, -62, 132, 14, 5), "walnut", 3)
    for x in (-50, 50):
        d.form(box(x - 6, -50, 12, 50, 3), "walnut", 2)
    d.form(smooth([(-32, -64, 0.3), (-38, -92), (-16, -112), (16, -112), (38, -92), (32, -64, 0.3)]), "teal", 6)
    d.line(smooth([(34, -84), (50, -92), (56, -108)], closed=False), "teal", 10)
    d.line(smooth([(-20, -112), (0, -140), (20, -112)], closed=False), "walnut", 5)
    d.form(heart(0, -86, 20), "butter", 2)
    d.line(smooth([(58, -118), (50, -134), (62, -150), (54, -168)], closed=False), "white", 6, 0.7)


def doors(who, wide):
    """A door with two leaves, behind which `who` is drawn. `wide` opens it, from 0 to 1."""
    def draw(d):
        d.form(box(-92, -286, 184, 286, 8), "butter", 4)
        room = box(-80, -270, 160, 270, 4)
        d.path(room, down(*WARM))
        with d.inside(room):
            d.flat(box(-80, -14, 160, 14), shade("wood", 0.1))
            if wide:
                who(d)
        width = 78 * (1 - wide * 0.8)
        for s in (-1, 1):
            d.form(box(-80 if s < 0 else 80 - width, -270, width, 270, 4), "cherry", 5)
            if wide < 0.5:
                middle = s * (80 - width / 2)
                d.stamp(oval(0, 0, 5), "butter", [(middle + i * width * 0.23, -236 + j * 30) for i in (-1, 0, 1) for j in range(3)])
                d.path(oval(s * (80 - width * 0.75), -113, 9), None, "butter", 5)
        d.room(-94, -288, 190, 290)
    return draw


def rabbit(up):
    """A rabbit that lives in the tower. `up` is how far it has come out, from 0 to 1."""
    def draw(d):
        hole = smooth([(-70, 0, 0), (-70, -130), (0, -200), (70, -130), (70, 0, 0)])
        d.path(hole, down("#5a3f7c", "#8a5a8c"))
        with d.inside(hole):
            with d.placed(0, 180 * (1 - up)):
                d.form(smooth([(-42, 10), (-44, -30), (-24, -60), (24, -60), (44, -30), (42, 10)]), "sky", 5)
                for s in (-1, 1):
                    d.form(smooth([(s * 4, -106), (s * 12, -164), (s * 28, -170), (s * 36, -140), (s * 28, -104)]), "white", 4, glint=0)
                    d.form(smooth([(s * 12, -112), (s * 18, -152), (s * 27, -154), (s * 26, -114)]), "rose", 1)
                d.form(oval(0, -86, 46, 38), "white", 6, glint=0)
                for s in (-1, 1):
                    d.flat(oval(s * 17, -90, 5.5, 7), "ink")
                    d.flat(oval(s * 17 - 2, -93, 2), "white")
                    d.path(oval(s * 31, -76, 11, 8), glow("rose", 0.9))
                d.form(oval(0, -80, 5, 4), "coral", 1)
                d.line(line((-7, -71), (0, -67), (7, -71)), "ink", 3)
                d.form(oval(0, -22, 24, 20), light("oak", 0.4), 4)
                for x in (-10, 0, 10):
                    d.line(line((x, -38), (x * 1.2, -30)), "oak", 3)
    return draw


STEPS = (0, 0.35, 0.7, 1)
PICTURES = ({f"PandaDoor{i + 1}": doors(panda, wide) for i, wide in enumerate(STEPS)} | {f"TeaDoor{i + 1}": doors(tea, wide) for i, wide in enumerate(STEPS)}
            | {f"Rabbit{i + 1}": rabbit(up) for i, up in enumerate(STEPS)})
