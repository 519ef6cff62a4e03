"""The playground. Each group of pictures has its own file, with a table PICTURES. MIDDLE names the pictures whose pivot is their
middle."""
import importlib
from pathlib import Path

from drawing import drawn


def pictures():
    modules = [importlib.import_module(f"playground.{file.stem}") for file in sorted(Path(__file__).parent.glob("*.py"))]
    return drawn({"playground": [module for module in modules if hasattr(module, "PICTURES")]})
