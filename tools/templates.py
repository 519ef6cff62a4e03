"""What the makers of templates share: the sizes of pictures, touch boxes, and files that people can read."""
import json
import re
import sys
from pathlib import Path

import made

ROOT = Path(__file__).resolve().parent.parent
ASSETS = ROOT / "assets"
TOOL = f"tools/{Path(sys.argv[0]).name}"
TOUCH = 0.7     # nothing is smaller for a finger


def picture(name):
    """Width, height, the pivot from the lower left corner, and the marked points from the pivot, y upwards."""
    svg = (ASSETS / f"pictures/{name}.svg").read_text()
    width, height = map(float, re.search(r'viewBox="0 0 ([\d.]+) ([\d.]+)"', svg).groups())
    marks = {mark: (float(x), float(y)) for mark, x, y in re.findall(r'id="(pivot|point-\w+)" cx="([-\d.]+)" cy="([-\d.]+)"', svg)}
    px, py = marks.pop("pivot", (width / 2, height / 2))
    points = {mark[6:]: (round((x - px) / 100, 3), round((py - y) / 100, 3)) for mark, (x, y) in marks.items()}
    return width / 100, height / 100, px / 100, (height - py) / 100, points


def touch_box(name):
    """Size and offset of a box around the picture, large enough for small fingers."""
    width, height, x, y, _ = picture(name)
    return ([round(max(width, TOUCH), 2), round(max(height, TOUCH), 2)],
            [round(width / 2 - x, 3), round(height / 2 - y, 3)])


def lines(value, depth=0):
    """JSON with one line for each entry of a list."""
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
    """Without a number in its remark, as several people's additions to a table shall merge by themselves."""
    made.write(ASSETS / f"data/{name}.json", f"// Made from {source} by {TOOL}\n{lines(content)}\n")
