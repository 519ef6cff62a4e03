"""The hair salon: a grotto by the sea, with a big shell above the machine."""
from drawing import drawn
from hairsalon import curls, furniture, machine, room, tools


def pictures():
    return drawn({"hairsalon": [room, furniture, curls, machine, tools]})
