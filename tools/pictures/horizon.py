"""What the land behind outdoor places is made of. What repeats is 20 wide."""
from drawing import down
from shapes import box, smooth

WIDE = 2000
OVERLAP = 8


def sky(*colours):
    """To be stretched: the stars are a picture of their own."""
    def draw(d):
        d.path(box(-250, -1300, 500, 1300), down(*colours))
    return draw


def slice_of(d):
    """It ends in the midst of its colours, so that no seam shows."""
    d.slice(WIDE)


def endless(draw):
    """The same for a whole picture."""
    def cut(d):
        draw(d)
        slice_of(d)
    return cut


def ridge(heights, foot=0):
    """A rolling edge that goes on without a seam."""
    step = WIDE / len(heights)
    points = [(-WIDE / 2 + i * step, -heights[i % len(heights)]) for i in range(-1, len(heights) + 2)]
    return smooth([(points[0][0], foot, 0), *points, (points[-1][0], foot, 0)])
