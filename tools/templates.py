"""Functions for all programs that make templates: they read the sizes of pictures, calculate touch boxes, and write readable
JSON."""
import json
import re
import sys
from pathlib import Path

import made

ROOT = Path(__file__).resolve().parent.parent
ASSETS = ROOT / "assets"
TOOL = f"tools/{Path(sys.argv[0]).name}"
TOUCH = 0.7     # least width and height of a touch box, in units


def picture(name):
    """Returns width, height, x and y of the pivot from the lower left corner, and the marked points relative to the pivot. All
    are in units, y upwards."""
    svg = (ASSETS / f"pictures/{name}.svg").read_text()
    width, height = map(float, re.search(r'viewBox="0 0 ([\d.]+) ([\d.]+)"', svg).groups())
    marks = {mark: (float(x), float(y)) for mark, x, y in re.findall(r'id="(pivot|point-\w+)" cx="([-\d.]+)" cy="([-\d.]+)"', svg)}
    px, py = marks.pop("pivot", (width / 2, height / 2))
    points = {mark[6:]: (round((x - px) / 100, 3), round((py - y) / 100, 3)) for mark, (x, y) in marks.items()}
    return width / 100, height / 100, px / 100, (height - py) / 100, points


def touch_box(*names):
    """Returns the size and the offset of a box around all the pictures. It is large enough for small fingers."""
    all = [picture(name) for name in names]
    left, low = min(-x for _, _, x, _, _ in all), min(-y for _, _, _, y, _ in all)
    right, high = max(width - x for width, _, x, _, _ in all), max(height - y for _, height, _, y, _ in all)
    return ([round(max(right - left, TOUCH), 2), round(max(high - low, TOUCH), 2)],
            [round((left + right) / 2, 3), round((low + high) / 2, 3)])


def lines(value, depth=0):
    """Returns the value as JSON, with one line for each entry of a list."""
    if isinstance(value, dict) and depth < 2 and len(json.dumps(value)) > 116:
        inner = ",\n".join(f"{'  ' * (depth + 1)}{json.dumps(k)}: {lines(v, depth + 1)}" for k, v in value.items())
        return "{\n" + inner + "\n" + "  " * depth + "}"
    if isinstance(value, list) and value and isinstance(value[0], dict):
        inner = ",\n".join("  " * (depth + 1) + json.dumps(v) for v in value)
        return "[\n" + inner + "\n" + "  " * depth + "]"
    return json.dumps(value)


def write_template(name, content, source):
    text = lines(content) + "\n"
    made.write(ASSETS / f"templates/{name}.json", f"// {made.remark(text, source, TOOL)}\n{text}")


def write_table(name, content, source):
    """Writes a table. Its first line has no checksum, so that git can merge changes by several people."""
    made.write(ASSETS / f"data/{name}.json", f"// Made from {source} by {TOOL}\n{lines(content)}\n")
