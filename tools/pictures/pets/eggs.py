"""Pets that hatch from eggs. Each comes in its own colour and in six others, plain or with a pattern."""
from dataclasses import replace
from functools import partial

from colours import mix, shade
from drawing import picture

HATCHED = ("Pobble", "Unicorn", "Dragon")
DYED = ("Dog06",)  # the poodle, which the hair salon's sprays dye: it has all colours, but no patterns
COLOURS = {"None": None, "Red": "#f0716e", "Blue": "#67aef2", "Green": "#7fcb72", "Orange": "#ffa64f", "Pink": "#ff9dc6", "Purple": "#a98ae6"}
ACCENTS = {"Red": "#ffd35c", "Blue": "#ff9db8", "Green": "#ffb04a", "Orange": "#8f6fd8", "Pink": "#74c8ea", "Purple": "#8fe0c4"}
PATTERNS = ("None", "Dot", "Strip", "Star")


def dyed(p, colour, pattern):
    """Returns the pet in the colour and the pattern of its egg."""
    p = replace(p, pattern="" if pattern == "None" else pattern)
    if colour == "None":
        return p
    fur = mix(COLOURS[colour], "white", 0.4) if p.name == "Unicorn" else COLOURS[colour]
    mark = ACCENTS[colour] if p.name in HATCHED else mix(fur, "white", 0.25)
    return replace(p, fur=fur, dots="", mark=mark, belly=mix(fur, "white", 0.72), paws=shade(fur, 0.16))


def hatched(p, draw_whole, patterns=PATTERNS):
    """Yields the name and the drawing function of each picture: a head and a body for each colour and pattern."""
    for colour in COLOURS:
        for pattern in patterns:
            for part in ("Head", "Body"):
                yield f"{colour}/{part}{pattern}", partial(picture, partial(draw_whole, p=dyed(p, colour, pattern), part=part))
