"""Marks generated files with a checksum, so that `vesk check` notices if somebody has changed them by hand.

With --check, a program that uses this module changes nothing, and only names its files that are out of date.
MadeFilesTest uses this option."""
import sys
import zlib

ONLY_CHECK = "--check" in sys.argv


def remark(text, source, tool):
    """Returns the text for a comment in the file, such as "Made from tools/items/toys.txt by tools/items.py: 1a2b3c4d"."""
    return f"Made from {source} by {tool}: {zlib.crc32(text.encode()):08x}"


def write(file, text):
    """Writes the file if its content has changed. An unchanged file isn't touched, so that builds and running games don't reload
    it. Other programs never see a half-written file."""
    if file.exists() and file.read_text() == text:
        return
    if ONLY_CHECK:
        print(f"{file} is out of date")
    else:
        file.parent.mkdir(parents=True, exist_ok=True)
        new = file.with_name(file.name + ".tmp")
        new.write_text(text)
        new.replace(file)
