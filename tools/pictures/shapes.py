"""Functions that return outlines as SVG path data. y grows downwards, and 100 pixels are one unit of the game."""
import math

ROUND = 0.5523  # length of a Bézier handle for a quarter of a circle with radius 1


def number(v):
    text = f"{v:.1f}"
    if text.endswith(".0"):
        text = text[:-2]
    return "0" if text == "-0" else text


def pair(x, y):
    return f"{number(x)} {number(y)}"


def smooth(points, closed=True, pull=1.0):
    """Returns a smooth curve through all points. A third number in a point makes the curve tighter there, down to 0 for a
    corner."""
    count = len(points)

    def handle(i):
        before = points[(i - 1) % count] if closed or i else points[i]
        after = points[(i + 1) % count] if closed or i < count - 1 else points[i]
        length = pull * (points[i][2] if len(points[i]) > 2 else 1) / 6
        return (after[0] - before[0]) * length, (after[1] - before[1]) * length

    d = "M" + pair(*points[0][:2])
    for i in range(count if closed else count - 1):
        a, b = points[i], points[(i + 1) % count]
        (ax, ay), (bx, by) = handle(i), handle((i + 1) % count)
        d += f"C{pair(a[0] + ax, a[1] + ay)} {pair(b[0] - bx, b[1] - by)} {pair(b[0], b[1])}"
    return d + ("Z" if closed else "")


def mirrored(half):
    """Returns all points of a symmetrical outline from those of its right half, which are listed from top to bottom."""
    other = [(-p[0],) + tuple(p[1:]) for p in reversed(half) if abs(p[0]) > 0.01]
    return list(half) + other


def even(half, pull=1.0):
    return smooth(mirrored(half), pull=pull)


def oval(x, y, rx, ry=None):
    ry = rx if ry is None else ry
    a, b = rx * ROUND, ry * ROUND
    return (f"M{pair(x, y - ry)}C{pair(x + a, y - ry)} {pair(x + rx, y - b)} {pair(x + rx, y)}"
            f"C{pair(x + rx, y + b)} {pair(x + a, y + ry)} {pair(x, y + ry)}"
            f"C{pair(x - a, y + ry)} {pair(x - rx, y + b)} {pair(x - rx, y)}"
            f"C{pair(x - rx, y - b)} {pair(x - a, y - ry)} {pair(x, y - ry)}Z")


def polygon(points, r=0):
    """Returns an outline with straight sides and rounded corners. A third number in a point is the radius of that corner."""
    if not r and all(len(p) < 3 for p in points):
        return "M" + "L".join(pair(*p) for p in points) + "Z"
    d = ""
    for i, p in enumerate(points):
        before, after = points[i - 1], points[(i + 1) % len(points)]
        radius = p[2] if len(p) > 2 else r
        ends = []
        for q in (before, after):
            length = math.hypot(q[0] - p[0], q[1] - p[1]) or 1
            t = min(radius / length, 0.5)
            ends.append((p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t))
        (ax, ay), (bx, by) = ends
        d += ("L" if d else "M") + pair(ax, ay)
        if radius:
            inner = [(e[0] + (p[0] - e[0]) * ROUND, e[1] + (p[1] - e[1]) * ROUND) for e in ends]
            d += f"C{pair(*inner[0])} {pair(*inner[1])} {pair(bx, by)}"
    return d + "Z"


def box(x, y, width, height, r=0):
    """Returns a rectangle. x and y are its upper left corner. `r` is the radius of all corners, or of each, clockwise from the
    upper left."""
    a, b, c, e = r if isinstance(r, tuple) else (r,) * 4
    return polygon([(x, y, a), (x + width, y, b), (x + width, y + height, c), (x, y + height, e)])


def star(x, y, outer, inner=None, tips=5, turn=-90, r=2):
    inner = outer * 0.5 if inner is None else inner
    points = []
    for i in range(tips * 2):
        angle, length = math.radians(turn + i * 180 / tips), (inner if i % 2 else outer)
        points.append((x + math.cos(angle) * length, y + math.sin(angle) * length))
    return polygon(points, r)


def heart(x, y, size):
    s = size / 2
    return (f"M{pair(x, y + s)}"
            f"C{pair(x - s * 1.5, y - s * 0.1)} {pair(x - s * 0.9, y - s * 1.3)} {pair(x, y - s * 0.45)}"
            f"C{pair(x + s * 0.9, y - s * 1.3)} {pair(x + s * 1.5, y - s * 0.1)} {pair(x, y + s)}Z")


def flower(x, y, r, petals=6, depth=0.28):
    points = []
    for i in range(petals * 2):
        angle, length = math.radians(i * 180 / petals - 90), r * (1 - depth * (i % 2))
        points.append((x + math.cos(angle) * length, y + math.sin(angle) * length))
    return smooth(points, pull=1.15)


def line(*points):
    """Returns an open line: straight through two points, an arc through three, and a smooth curve through more."""
    if len(points) == 3 and all(len(p) == 2 for p in points):
        (ax, ay), (mx, my), (bx, by) = points
        return f"M{pair(ax, ay)}Q{pair(2 * mx - (ax + bx) / 2, 2 * my - (ay + by) / 2)} {pair(bx, by)}"
    return smooth(points, closed=False) if len(points) > 2 else "M" + "L".join(pair(*p) for p in points)


def outline_points(d):
    """Returns points on the path, dense enough to find its bounds. Understands only the commands that this file writes: M L C Q
    Z."""
    import re
    at, result = (0, 0), []
    for command, numbers in re.findall(r"([MLCQ])([^MLCQZ]*)", d):
        v = [float(n) for n in re.findall(r"-?\d*\.?\d+", numbers)]
        step = {"M": 2, "L": 2, "C": 6, "Q": 4}[command]
        for i in range(0, len(v), step):
            p = [(v[j], v[j + 1]) for j in range(i, i + step, 2)]
            if command in "ML":
                result.append(p[0])
            else:
                if command == "Q":
                    q = p[0]
                    p = [tuple(at[k] + (q[k] - at[k]) * 2 / 3 for k in (0, 1)),
                         tuple(p[1][k] + (q[k] - p[1][k]) * 2 / 3 for k in (0, 1)), p[1]]
                for n in range(1, 9):
                    t = n / 8
                    w = ((1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t ** 3)
                    result.append(tuple(math.fsum(w[m] * (at, *p)[m][k] for m in range(4)) for k in (0, 1)))
            at = p[-1]
    return result
