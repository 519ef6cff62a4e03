"""Puts several drawings into one PNG image, to compare them. Needs rsvg-convert."""
import re
import subprocess

from colours import rgb


class Sheet:
    def __init__(self, width, height, background="#fbf1e2"):
        self.width, self.height = width, height
        self.parts, self.filters, self.count = [f'<rect width="{width}" height="{height}" fill="{background}"/>'], {}, 0

    def put(self, drawing, x, y, scale=1, turn=0, flip=False, tint=None):
        """Draws a picture with its pivot at x, y."""
        self.count += 1
        body = re.sub(r"<circle id=[^>]*>", "", drawing.svg())
        body = re.sub(r'(id="|url\(#|href="#)(d\d+)', rf"\1s{self.count}\2", body)
        left, top, width, height = drawing.area()
        effect = f' filter="url(#{self._tint(tint)})"' if tint else ""
        flipped = "scale(-1 1) " if flip else ""
        body = body.replace("<svg ", f'<svg x="{left}" y="{top}" ', 1)
        place = f"translate({x:.1f} {y:.1f}) {flipped}rotate({turn}) scale({scale})"
        self.parts.append(f'<g transform="{place}"{effect}>{body}</g>')

    def text(self, x, y, text, size=13, colour="#6b5a78"):
        self.parts.append(f'<text x="{x}" y="{y}" font-family="Quicksand" font-weight="bold" font-size="{size}"'
                          f' fill="{colour}" text-anchor="middle">{text}</text>')

    def _tint(self, colour):
        r, g, b = (v / 255 for v in rgb(colour))
        name = "t" + colour[1:]
        self.filters[name] = (f'<filter id="{name}" color-interpolation-filters="sRGB"><feColorMatrix '
                              f'values="{r:.3f} 0 0 0 0 0 {g:.3f} 0 0 0 0 0 {b:.3f} 0 0 0 0 0 1 0"/></filter>')
        return name

    def save(self, file, zoom=1):
        svg = (f'<svg xmlns="http://www.w3.org/2000/svg" width="{self.width}" height="{self.height}">'
               f'<defs>{"".join(self.filters.values())}</defs>{"".join(self.parts)}</svg>')
        subprocess.run(["rsvg-convert", "-z", str(zoom), "-o", str(file)], input=svg.encode(), check=True)
