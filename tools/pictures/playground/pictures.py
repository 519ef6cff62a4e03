"""The playground. Every family of things has a file of its own here, with a table PICTURES; the names in its MIDDLE, if
it has one, have their pivot in the middle."""
import importlib
from pathlib import Path

from drawing import Drawing


def pictures():
    for file in sorted(Path(__file__).parent.glob("*.py")):
        module = importlib.import_module(f"playground.{file.stem}")
        for name, draw in getattr(module, "PICTURES", {}).items():
            d = Drawing(middle=name in getattr(module, "MIDDLE", ()))
            draw(d)
            yield f"playground/{name}", d
