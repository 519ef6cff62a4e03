"""Marks files that a program makes, so that nobody changes them by hand: "vesk check" compares the number.

Whatever makes such files only names those that are out of date when it is called with --check; a test does so."""
import sys
import zlib

ONLY_CHECK = "--check" in sys.argv


def remark(text, source, tool):
    """Without the marks of a comment: "Made from tools/items/toys.txt by tools/items.py: 1a2b3c4d"."""
    return f"Made from {source} by {tool}: {zlib.crc32(text.encode()):08x}"


def write(file, text):
    """Leaves an unchanged file alone, so that builds and running games don't reload it. Whoever reads meanwhile gets a whole one."""
    if file.exists() and file.read_text() == text:
        return
    if ONLY_CHECK:
        print(f"{file} is out of date")
    else:
        file.parent.mkdir(parents=True, exist_ok=True)
        new = file.with_name(file.name + ".tmp")
        new.write_text(text)
        new.replace(file)
