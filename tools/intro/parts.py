#!/usr/bin/env python3
"""Draws the parts of the film with the name of the game's makers into FOLDER/pictures. main.cpp reads them."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent / "pictures"))

from drawing import Drawing  # noqa: E402
from maker import friends, logo  # noqa: E402
from screens.letters import word  # noqa: E402
from shapes import heart, star  # noqa: E402


def parts():
    for i, letter in enumerate("BROLLO"):
        yield f"English{i}", lambda d, i=i, letter=letter: word(d, letter, 0, (logo.COLOURS[i],), 1.55, dance=((5, -4, 3, -5, 4, -3)[i],))
    for i, text in enumerate(logo.SIGNS):
        yield f"Chinese{i}", lambda d, i=i, text=text: logo.sign(d, text, 0, 0, 210, logo.COLOURS[i])
    for i, turn in enumerate((138, 160)):
        yield f"Brollo{i}", lambda d, turn=turn: friends.brollo(d, "jolly" if turn > 150 else "smile", left=turn)
        yield f"Pobble{i}", lambda d, turn=turn: friends.pobble(d, "happy", turn, -turn)
    yield "Heart", lambda d: d.form(heart(0, 0, 60), "rose", 5)
    yield "Star", lambda d: d.form(star(0, 0, 34, 17, 5, r=6), "butter", 4)


folder = Path(sys.argv[1]) / "pictures"
folder.mkdir(parents=True, exist_ok=True)
for name, draw in parts():
    drawing = Drawing()
    draw(drawing)
    (folder / f"{name}.svg").write_text(drawing.svg())
