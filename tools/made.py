"""Marks files that a program makes, so that nobody changes them by hand: "vesk check" compares the number."""
import zlib


def remark(text, source, tool):
    """Without the marks of a comment: "Made from tools/items/toys.txt by tools/items.py: 1a2b3c4d"."""
    return f"Made from {source} by {tool}: {zlib.crc32(text.encode()):08x}"


def write(file, text):
    """Leaves an unchanged file alone, so that builds and running games don't reload it."""
    if not file.exists() or file.read_text() != text:
        file.parent.mkdir(parents=True, exist_ok=True)
        file.write_text(text)
