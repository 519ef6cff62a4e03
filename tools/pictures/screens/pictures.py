"""The pictures of the screens around the game."""
from drawing import Drawing
from screens import loader, title


def pictures():
    for folder, module in (("title", title), ("loader", loader)):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"{folder}/{name}", d
