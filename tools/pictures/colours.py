"""The palette, and four tones of each colour. Light tones are warm and dark ones tend to plum, so that all pictures match."""
import json
import pathlib

ROOT = pathlib.Path(__file__).resolve().parents[2]
PALETTE = json.loads((ROOT / "assets/data/palette.json").read_text())
COLOURS = {name: value for group in ("colours", "skins", "furs") for name, value in PALETTE[group].items()}
HAIRS = PALETTE["hairs"]
WARM_LIGHT, PLUM_SHADE = "#fff2c9", "#5b2b70"


def rgb(colour):
    return tuple(int(colour[i:i + 2], 16) for i in (1, 3, 5))


def mix(a, b, amount):
    """Returns a colour between a and b. `amount` is b's share. The colours are mixed as light, which keeps them clean."""
    a, b = rgb(tone(a)), rgb(tone(b))
    return "#" + "".join(f"{round(((x ** 2.2) * (1 - amount) + (y ** 2.2) * amount) ** (1 / 2.2)):02x}" for x,
                         y in zip(a, b))


def tone(name):
    """Returns the value of a palette colour by its name. "teal+" is a light tone, "teal-" a dark one and "teal--" the darkest."""
    if name.startswith("#"):
        return name
    if name.endswith("--"):
        return mix(name[:-2], PLUM_SHADE, 0.46)
    if name.endswith("-"):
        return mix(name[:-1], PLUM_SHADE, 0.2)
    if name.endswith("+"):
        return mix(name[:-1], WARM_LIGHT, 0.38)
    return COLOURS[name]


def light(colour, amount=0.38):
    return mix(colour, WARM_LIGHT, amount)


def shade(colour, amount=0.2):
    return mix(colour, PLUM_SHADE, amount)


def lit(colour, amount):
    """Returns the colour for the upper left of a body, where light falls. Dark colours are lightened less, or they would look
    dusty."""
    r, g, b = rgb(tone(colour))
    return light(colour, amount * (0.3 + 0.7 * (0.3 * r + 0.6 * g + 0.1 * b) / 255))
