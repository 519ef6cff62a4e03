"""The school: a giant exercise book with a classroom, a studio, a bell and the planets in it."""
from drawing import drawn
from school import bags, building, butterfly, classroom, planets, things


def pictures():
    return drawn({"school": [building, classroom, planets, butterfly, bags, things]})
