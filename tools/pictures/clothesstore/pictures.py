"""The clothes store: a dressmaker's tower of patchwork, with a great dress in the middle to change in."""
from clothesstore import dress, room
from drawing import Drawing


def pictures():
    for module in (room, dress):
        for name, draw in module.PICTURES.items():
            d = Drawing()
            draw(d)
            yield f"clothesstore/{name}", d
