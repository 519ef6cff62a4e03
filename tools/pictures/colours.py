"""The palette and the four tones of every colour. Light is warm, shade leans to plum, so all things belong together."""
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
    """From a towards b, mixed as light is, which keeps colours clean."""
    a, b = rgb(tone(a)), rgb(tone(b))
    return "#" + "".join(f"{round(((x ** 2.2) * (1 - amount) + (y ** 2.2) * amount) ** (1 / 2.2)):02x}" for x,
                         y in zip(a, b))


def tone(name):
    """A palette colour by name, "teal" or one of its tones, "teal+" (light), "teal-" (shade), "teal--" (deep)."""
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
    """Light on a body's upper left. Dark colours take less of it, else they look dusty."""
    r, g, b = rgb(tone(colour))
    return light(colour, amount * (0.3 + 0.7 * (0.3 * r + 0.6 * g + 0.1 * b) / 255))
