"""The arcade. Every machine has a file of its own here, with a table PICTURES."""
import importlib
from pathlib import Path

from drawing import drawn


def pictures():
    modules = [importlib.import_module(f"arcade.{file.stem}") for file in sorted(Path(__file__).parent.glob("*.py"))]
    return drawn({"arcade": [module for module in modules if hasattr(module, "PICTURES")]})
