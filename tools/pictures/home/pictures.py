"""All pictures of the first home and its street."""
from drawing import Drawing
from home import food, furniture, household, kitchen, outside, rooms, sky, toys

GROUPS = (("sky", sky), ("outside", outside), ("rooms", rooms), ("furniture", furniture), ("furniture", kitchen),
          ("things", toys), ("things", food), ("things", household))


def pictures():
    for folder, module in GROUPS:
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"{folder}/{name}", d
