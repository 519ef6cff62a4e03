"""The playground. Every family of things has a file of its own here, with a table PICTURES; the names in its MIDDLE, if
it has one, have their pivot in the middle."""
import importlib
from pathlib import Path

from drawing import drawn


def pictures():
    modules = [importlib.import_module(f"playground.{file.stem}") for file in sorted(Path(__file__).parent.glob("*.py"))]
    return drawn({"playground": [module for module in modules if hasattr(module, "PICTURES")]})
