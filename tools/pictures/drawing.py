"""A picture made of shapes with soft shading, which becomes a small SVG file. The origin of its coordinates is its pivot."""
import contextlib
import math
import re
from functools import partial

from colours import lit, shade, tone
from printed import SIZE, outline
from shapes import box, number, oval, outline_points


class Gradient:
    """A colour gradient from (x1, y1) to (x2, y2), in shares of the shape's bounding box. If `radial`, it runs from the middle
    outwards."""

    def __init__(self, stops, x1=0, y1=0, x2=0, y2=1, radial=False):
        self.stops, self.ends, self.radial = stops, (x1, y1, x2, y2), radial

    def svg(self, name):
        text = ""
        for i, stop in enumerate(self.stops):
            colour, opacity = stop if isinstance(stop, tuple) else (stop, 1)
            see = "" if opacity == 1 else f' stop-opacity="{opacity:g}"'
            text += f'<stop offset="{i / (len(self.stops) - 1):.3g}" stop-color="{tone(colour)}"{see}/>'
        if self.radial:
            return f'<radialGradient id="{name}">{text}</radialGradient>'
        x1, y1, x2, y2 = self.ends
        return f'<linearGradient id="{name}" x1="{x1:g}" y1="{y1:g}" x2="{x2:g}" y2="{y2:g}">{text}</linearGradient>'


def down(*stops):
    return Gradient(stops)


def across(*stops):
    return Gradient(stops, x2=1, y2=0)


def slant(*stops):
    """A gradient from the upper left, where the light comes from, to the lower right."""
    return Gradient(stops, x1=0.1, x2=0.75)


def glow(colour, opacity):
    return Gradient([(colour, opacity), (colour, opacity * 0.72), (colour, 0)], radial=True)


class Drawing:
    """One picture. `middle` moves the pivot to the middle of the finished picture."""

    def __init__(self, middle=False):
        self.middle = middle
        self.parts, self.defs, self.points = [], {}, {}
        self.placing, self.hidden = [(1, 0, 0, 1, 0, 0)], 0
        self.low, self.high = [1e9, 1e9], [-1e9, -1e9]
        self.sides = None

    # Basic functions

    def path(self, d, fill=None, stroke=None, width=0, opacity=1):
        self._cover(d, width / 2)
        text = f'<path d="{d}" fill="{self._paint(fill)}"'
        if stroke:
            text += (f' stroke="{self._paint(stroke)}" stroke-width="{number(width)}"'
                     ' stroke-linecap="round" stroke-linejoin="round"')
        self.parts.append(text + (f' opacity="{opacity:g}"' if opacity != 1 else "") + "/>")

    def line(self, d, colour, width=3, opacity=1):
        self.path(d, None, colour, width, opacity)

    def trace(self, d, colour, width, opacity=1, filled=False):
        """Draws a line. The file contains its shape only once, however often it is drawn."""
        self._cover(d, width / 2)
        name = self._define(("line", d), lambda n: f'<path id="{n}" d="{d}" stroke-linecap="round" stroke-linejoin="round"/>')
        paint = self._paint(colour)
        self.parts.append(f'<use href="#{name}" fill="{paint if filled else "none"}" stroke="{paint}" stroke-width="{number(width)}"'
                          + (f' opacity="{opacity:g}"' if opacity != 1 else "") + "/>")

    @contextlib.contextmanager
    def placed(self, x=0, y=0, turn=0, scale=1, flip=False):
        """Turns and scales everything drawn in the `with` block around its own origin, and then moves it to x, y."""
        c, s = math.cos(math.radians(turn)) * scale, math.sin(math.radians(turn)) * scale
        m = (-c if flip else c, -s if flip else s, -s, c, x, y)
        self._place(m)
        if m[:4] == (1, 0, 0, 1):
            self.parts.append(f'<g transform="translate({number(x)} {number(y)})">')
        else:
            turned = " ".join(f"{v:.3g}" for v in m[:4])
            self.parts.append(f'<g transform="matrix({turned} {number(x)} {number(y)})">')
        yield
        self.parts.append("</g>")
        self.placing.pop()

    @contextlib.contextmanager
    def inside(self, d):
        """Cuts off everything drawn in the `with` block at the outline d."""
        if not self.hidden:
            self._cover(d, 0)
        shape = self.defs.get(("shape", d))
        content = f'<use href="#{shape[0]}"/>' if shape else f'<path d="{d}"/>'
        name = self._define(("clip", d), lambda n: f'<clipPath id="{n}">{content}</clipPath>')
        self.parts.append(f'<g clip-path="url(#{name})">')
        self.hidden += 1
        yield
        self.hidden -= 1
        self.parts.append("</g>")

    @contextlib.contextmanager
    def faded(self, opacity):
        self.parts.append(f'<g opacity="{opacity:g}">')
        yield
        self.parts.append("</g>")

    # The game's style

    def form(self, d, colour, depth=5, glint=0.22, drop=None):
        """Draws a solid body, lit from the upper left, with a crescent of shade at its lower right.

        `depth` is the size of the shade in pixels. `drop` is its height at the lower edge, if that differs."""
        name = self._define(("shape", d), lambda n: f'<path id="{n}" d="{d}"/>')
        self._cover(d, 0)
        self.parts.append(f'<use href="#{name}" fill="{shade(colour, 0.2)}"/>')
        with self.inside(d):
            paint = self._paint(slant(lit(colour, glint), colour))
            x, y = number(-depth * 0.8), number(-depth if drop is None else -drop)
            self.parts.append(f'<use href="#{name}" x="{x}" y="{y}" fill="{paint}"/>')

    def flat(self, d, colour, opacity=1):
        self.path(d, colour, opacity=opacity)

    def gleam(self, d, opacity=0.5):
        self.path(d, "white", opacity=opacity)

    def contact(self, x, y, rx, ry=None, opacity=0.3):
        """Draws the soft shadow where an object stands on the ground."""
        self.path(oval(x, y, rx, ry or max(4, rx * 0.12)), glow("ink", opacity))

    def text(self, x, y, text, size, colour, width):
        """Draws a line of text above y, with its middle at x. The text gets smaller if it is too long for the width."""
        size = min(size, width / max(1, sum(1.0 if ord(c) > 0x2e80 else 0.58 for c in text)))
        self._cover(box(x - width / 2, y - size, width, size * 1.2), 0)
        line = outline(text)
        name = self._define(("shape", line), lambda n: f'<path id="{n}" d="{line}"/>')
        self.parts.append(f'<use href="#{name}" transform="translate({number(x)} {number(y)}) scale({size / SIZE:.3g})" fill="{tone(colour)}"/>')

    def point(self, name, x, y):
        """Marks a point of the picture, for example where another object is attached."""
        m = self.placing[-1]
        self.points[name] = (m[0] * x + m[2] * y + m[4], m[1] * x + m[3] * y + m[5])

    def stamp(self, d, colour, places):
        """Draws copies of a small flat shape, with its origin at each of the places."""
        name = self._define(("shape", d), lambda n: f'<path id="{n}" d="{d}"/>')
        for x, y in places:
            self._place((1, 0, 0, 1, x, y))
            self._cover(d, 0)
            self.placing.pop()
        copies = "".join(f'<use href="#{name}" x="{number(x)}" y="{number(y)}"/>' for x, y in places)
        self.parts.append(f'<g fill="{tone(colour)}">{copies}</g>')

    def add(self, other, x=0, y=0, turn=0, scale=1, flip=False):
        """Draws another finished drawing with its pivot at x, y. Further copies of it hardly make the file larger."""
        group = self.defs.get(("drawing", other))
        if not group:
            names = {old: f"d{len(self.defs) + i}" for i, (old, _) in enumerate(other.defs.values())}

            def renamed(text):
                return re.sub(r'(id="|url\(#|href="#)(d\d+)', lambda m: m[1] + names[m[2]], text)

            for key, (old, text) in other.defs.items():
                self.defs[(other, key)] = (names[old], renamed(text))
            self._define(("drawing", other), lambda n: f'<g id="{n}">{renamed("".join(other.parts))}</g>')
            group = self.defs[("drawing", other)]
        with self.placed(x, y, turn, scale, flip):
            self.parts.append(f'<use href="#{group[0]}"/>')
            left, top, width, height = other.area()
            self._cover(box(left + 1, top + 1, width - 2, height - 2), 0)

    # Size and output

    def room(self, x, y, width, height):
        """Makes the picture at least large enough for this rectangle."""
        self._cover(box(x, y, width, height), 0)

    def slice(self, wide=400):
        """Crops the picture of a wall or floor to `wide` pixels, plus 2 on each side. Its own soft edges would show as seams
        where copies meet. Paint at least 3 pixels beyond both sides."""
        self.sides = (-wide // 2 - 2, wide + 4)

    def svg(self):
        x, y, width, height = self.area()
        pivot = [] if self.middle else [("pivot", (0, 0))]
        marks = "".join(f'<circle id="{n}" cx="{number(px - x)}" cy="{number(py - y)}" r="1" fill="none"/>'
                        for n, (px, py) in pivot + [(f"point-{n}", p) for n, p in self.points.items()])
        defs = "".join(text for _, text in self.defs.values())
        return (f'<svg xmlns="http://www.w3.org/2000/svg" width="{width}" height="{height}"'
                f' viewBox="0 0 {width} {height}">\n'
                + (f"<defs>{defs}</defs>\n" if defs else "") + f'<g transform="translate({-x} {-y})">\n'
                + "\n".join(self.parts) + f"\n</g>\n{marks}\n</svg>\n")

    def area(self):
        """Returns the left edge, the upper edge, the width and the height, relative to the pivot."""
        x, y = (math.floor(v - 1) for v in self.low)
        width, height = (math.ceil(v + 1) - o for v, o in zip(self.high, (x, y)))
        return (x, y, width, height) if not self.sides else (self.sides[0], y, self.sides[1], height)

    def _place(self, m):
        o = self.placing[-1]
        self.placing.append((o[0] * m[0] + o[2] * m[1], o[1] * m[0] + o[3] * m[1], o[0] * m[2] + o[2] * m[3],
                             o[1] * m[2] + o[3] * m[3], o[0] * m[4] + o[2] * m[5] + o[4],
                             o[1] * m[4] + o[3] * m[5] + o[5]))

    def _paint(self, fill):
        if fill is None:
            return "none"
        if isinstance(fill, Gradient):
            key = (fill.radial, fill.ends, tuple(fill.stops))
            return f"url(#{self._define(key, fill.svg)})"
        return tone(fill)

    def _define(self, key, write):
        if key not in self.defs:
            name = f"d{len(self.defs)}"
            self.defs[key] = (name, write(name))
        return self.defs[key][0]

    def _cover(self, d, pad):
        if self.hidden:
            return
        m = self.placing[-1]
        pad *= math.hypot(m[0], m[1])
        for x, y in outline_points(d):
            p = (m[0] * x + m[2] * y + m[4], m[1] * x + m[3] * y + m[5])
            for k in (0, 1):
                self.low[k], self.high[k] = min(self.low[k], p[k] - pad), max(self.high[k], p[k] + pad)


def picture(draw, middle=False):
    """Returns a new drawing on which the function `draw` has drawn."""
    d = Drawing(middle)
    draw(d)
    return d


def drawn(groups):
    """Yields the name of each picture and a function that draws it.

    `groups` tells which modules draw the pictures of a folder: {"things": [toys, tableware]}. With the key "", the names
    contain their folder. A module lists its drawings in PICTURES, and those whose pivot is in the middle also in MIDDLE. A table
    like PICTURES can stand in place of a module."""
    for folder, sources in groups.items():
        for source in sources:
            for name, draw in getattr(source, "PICTURES", source).items():
                yield f"{folder}/{name}" if folder else name, partial(picture, draw, name in getattr(source, "MIDDLE", ()))
