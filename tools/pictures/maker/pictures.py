"""The pictures of the framework's messages, and of the maker's intro."""
from drawing import Drawing
from maker import friends, logo


def pictures():
    for name, draw in (friends.PICTURES | logo.PICTURES).items():
        d = Drawing()
        draw(d)
        yield f"maker/{name}", d
