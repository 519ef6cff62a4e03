"""All pictures of the figures, and the table by which the game puts them together."""
import math
from functools import partial

from colours import HAIRS
from drawing import Drawing
from figure.costumes import draw_folded, draw_hanging, draw_sitting_top, draw_sleeve, draw_top, draw_trousers
from figure.faces import MOODS, draw_face
from figure.hair import STYLES, draw_hair
from figure.hats import GLASSES, HAT_LINE, HATS, LYING, draw_hat
from figure.heads import draw_head
from figure.limbs import draw_arm, draw_fingers, draw_leg, draw_sitting_torso, draw_torso
from figure.people import CAST
from figure.skeleton import CROWN, EYES, HIP, HIP_X, MOUTH, SEAT, SHOULDER, SHOULDER_X, skull
from figure.wardrobe import WARDROBE
from shapes import oval


def draw_mud():
    """Mud splashes over the whole figure, from the ground up."""
    d = Drawing()
    for i, (x, y, r) in enumerate(((-18, -104, 17), (24, -82, 13), (-30, -70, 10), (8, -128, 11), (-20, -30, 12),
                                   (22, -16, 13), (-52, -196, 13), (40, -188, 10), (-16, -268, 11), (50, -244, 8))):
        d.flat(oval(x, y, r * 0.86), "walnut")
        for k, (far, size) in enumerate(((0.8, 0.34), (0.78, 0.42), (0.9, 0.26), (0.76, 0.4), (0.84, 0.3), (1.5, 0.2))):
            angle = i + k * math.tau / 5.3
            d.flat(oval(x + math.cos(angle) * r * far, y + math.sin(angle) * r * far, r * size), "walnut")
        d.flat(oval(x - r * 0.22, y - r * 0.3, r * 0.34, r * 0.24), "wood", 0.55)
    return d


def draw_face_mask():
    """The mask of cream on a face. White, because the game gives it the cream's colour."""
    d = Drawing()
    d.flat(skull(0.99), "#ffffff")
    return d


def pictures():
    """Yields the name of each part and a function that draws it. The function returns None where a style or outfit has nothing
    to show."""
    for who in CAST:
        parts = {"Head": draw_head, "Body": draw_torso, "BodySitting": draw_sitting_torso, "Arm": draw_arm, "Fingers": draw_fingers,
                 "Leg": draw_leg}
        for part, draw in parts.items():
            yield f"people/{who.name}/{part}", partial(draw, who)
        for mood in MOODS:
            yield f"people/{who.name}/Face{mood}", partial(draw_face, who, mood)
    yield "people/Mud", draw_mud
    yield "people/FaceMask", draw_face_mask
    for name, style, _, _ in STYLES:
        yield f"hair/{name}Front", lambda style=style: draw_hair(style)[0]
        yield f"hair/{name}Back", lambda style=style: draw_hair(style)[1]
    for i, outfit in enumerate(WARDROBE):
        parts = {"Body": draw_top, "BodySitting": draw_sitting_top, "Arm": draw_sleeve, "Leg": draw_trousers, "Unfolded": draw_hanging,
                 "Folded": draw_folded}
        for part, draw in parts.items():
            yield f"clothes/Costume{i + 1}{part}", partial(draw, outfit)
    for folder, styles in (("hats", HATS + LYING), ("glasses", GLASSES)):
        for name, style in styles:
            yield f"{folder}/{name}", partial(draw_hat, style)


PARTS = ("Body", "BodySitting", "Arm", "Leg", "Unfolded", "Folded")


def table(names):
    """Returns the data for putting friends together from pictures. Positions are in units, y upwards. A missing picture is ""."""
    def picture(name):
        return name if name in names else ""

    def type_entry(who, own_colour):
        return {"isChild": who.child, "scale": who.scale, "hair": who.hair, "hairColor": who.hair_colour or own_colour,
                "costume": f"Costume{who.costume}" if who.costume else "None", "hatOffset": (who.eye_lift * 0.7 - HAT_LINE) / 100,
                "glassesOffset": (who.eye_lift - EYES) / 100, "mouthOffset": -(MOUTH + 4 + who.mouth_drop) / 100}

    def costume_entry(name, outfit):
        return {"name": outfit.name, **{part[0].lower() + part[1:]: picture(f"clothes/{name}{part}") for part in PARTS}}

    colours = {name: colour for name, _, _, colour in STYLES}
    return {
        "joints": {"head": [0, CROWN / 100], "body": [0, SEAT / 100], "arm": [SHOULDER_X / 100, SHOULDER / 100],
                   "leg": [HIP_X / 100, HIP / 100]},
        "order": ["backHair", "leg", "legCloth", "body", "bodyCloth", "arm", "armCloth", "head", "face", "frontHair",
                  "glasses", "hat"],
        "types": {who.name: type_entry(who, colours[who.hair]) for who in CAST},
        "hairs": {name: {"front": picture(f"hair/{name}Front"), "back": picture(f"hair/{name}Back"),
                         "defaultColor": colour, "hatHeight": round(height * 0.006, 3)}
                  for name, _, height, colour in STYLES},
        "hairColors": HAIRS,
        "costumes": {f"Costume{i + 1}": costume_entry(f"Costume{i + 1}", outfit) for i, outfit in enumerate(WARDROBE)},
        "hats": [f"hats/{name}" for name, _ in HATS],
        "glasses": [f"glasses/{name}" for name, _ in GLASSES],
    }
