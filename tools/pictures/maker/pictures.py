"""The pictures of the framework's messages, and of the maker's intro."""
from drawing import Drawing
from maker import friends


def pictures():
    for name, draw in friends.PICTURES.items():
        d = Drawing()
        draw(d)
        yield f"maker/{name}", d
