"""The hair salon: a grotto by the sea, with a great shell over the machine."""
from drawing import drawn
from hairsalon import curls, furniture, machine, room, tools


def pictures():
    return drawn({"hairsalon": [room, furniture, curls, machine, tools]})
