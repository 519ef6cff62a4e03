"""A suitcase that opens, and a bucket of flowers and a stack of paper from which things are taken."""

from functools import partial

from colours import light
from home.flowers import daisy, rose, sunflower, tulip
from home.parts import board
from shapes import box, heart, line, oval, smooth


def suitcase_lid(d):
    """The suitcase's open lid, behind the contents."""
    d.form(box(-48, -100, 96, 70, 11), "marigold", 4)
    d.form(box(-41, -93, 82, 64, 7), "blush", 2.5, glint=0)
    d.stamp(heart(0, 0, 9), "rose", [(-27, -80), (0, -84), (27, -80), (-14, -66), (14, -66), (-28, -52), (0, -50), (28, -52)])
    d.line(line((-38, -44), (0, -38), (38, -44)), "raspberry", 4)


def suitcase_front(d):
    d.form(box(-50, -34, 100, 34, 10), "marigold", 5)
    for x in (-26, 26):
        d.form(box(x - 6, -34, 12, 33, 2), "walnut", 2)
    d.path(smooth([(-13, -22), (-11, -12), (11, -12), (13, -22)], closed=False), None, "walnut", 5)


def flower_bucket(d, flowers=True):
    """The flower seller's bucket. Each tap takes out a flower."""
    for x, y, turn, pick in ((-30, -66, -26, sunflower), (30, -64, 24, sunflower), (-14, -62, -12, tulip("rose")), (15, -60, 14, daisy),
                             (0, -70, 0, tulip("tangerine")), (-24, -50, -32, daisy), (22, -58, 30, rose)) if flowers else ():
        with d.placed(x * 0.5, y + 14, turn=turn):
            pick(d)
    d.form(smooth([(-44, -70, 0), (44, -70, 0), (34, -3, 0.3), (0, 2), (-34, -3, 0.3)], pull=0.8), "sky", 6)
    d.form(box(-48, -77, 96, 13, 6), light("sky", 0.3), 3)
    d.form(heart(0, -32, 26), "white", 2, glint=0)
    d.contact(0, 1, 46)


def paper_chest(d):
    """A small chest of drawers with a sheet of paper on top."""
    d.contact(0, 1, 60)
    board(d, -56, -92, 112, 90, "mint", 9, 6, False)
    for i, colour in enumerate(("butter", "coral")):
        d.form(box(-46, -80 + i * 38, 92, 32, 6), "cream", 2, glint=0)
        d.form(oval(0, -64 + i * 38, 6), colour, 2)
    for i in range(4):
        d.form(box(-36, -98 - i * 3, 72, 6, 2), ("white", "pearl")[i % 2], 1, glint=0)
    d.point("top", 0, -110)


THINGS = {"SuitcaseLid": suitcase_lid, "SuitcaseFront": suitcase_front}
FURNITURE = {"FlowerBucket": flower_bucket, "FlowerBucketEmpty": partial(flower_bucket, flowers=False), "PaperChest": paper_chest}
