"""Cheerful pets that greet the child on the title screen."""
from pets.cast import CAST
from pets.kin import HEAD_X
from pets.pictures import draw_whole, face

PETS = {p.name: p for p in CAST}


def guest(name):
    def draw(d):
        p = PETS[name]
        d.contact(0, 2, 50 * p.size, 6)
        draw_whole(d, p, "Body")
        with d.placed(HEAD_X, -p.head):
            draw_whole(d, p, "Head")
            d.add(face(p, "Happy"))
    return draw


PICTURES = {name: guest(name) for name in ("Dog01", "Dog05", "Cat01", "Cat04", "Unicorn", "Hamster01", "Pobble", "Frog")}
