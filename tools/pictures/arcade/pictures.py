"""The arcade. Every machine has a file of its own here, with a table PICTURES."""
import importlib
from pathlib import Path

from drawing import Drawing


def pictures():
    for file in sorted(Path(__file__).parent.glob("*.py")):
        module = importlib.import_module(f"arcade.{file.stem}")
        for name, draw in getattr(module, "PICTURES", {}).items():
            d = Drawing()
            draw(d)
            yield f"arcade/{name}", d
