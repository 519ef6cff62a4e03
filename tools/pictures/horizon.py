"""Parts of the landscapes behind outdoor places. Pictures that are 20 units wide are repeated side by side."""
from drawing import down
from shapes import box, smooth

WIDE = 2000
OVERLAP = 8


def sky(*colours):
    """A piece of sky that is stretched to the view's width. The stars are a separate picture."""
    def draw(d):
        d.path(box(-250, -1300, 500, 1300), down(*colours))
    return draw


def slice_of(d):
    """Cuts off the picture's left and right edges, so that no seam shows where it is repeated."""
    d.slice(WIDE)


def endless(draw):
    """Returns a function that draws the picture so that it can be repeated without a seam."""
    def cut(d):
        draw(d)
        slice_of(d)
    return cut


def ridge(heights, foot=0):
    """Returns the outline of hills that can be repeated without a seam."""
    step = WIDE / len(heights)
    points = [(-WIDE / 2 + i * step, -heights[i % len(heights)]) for i in range(-1, len(heights) + 2)]
    return smooth([(points[0][0], foot, 0), *points, (points[-1][0], foot, 0)])
