"""The post office: a hall folded like a letter, with a letter box that eats, a packing machine, and a pigeon that flies."""
from drawing import drawn
from postoffice import front, furniture, hall, machines, pigeon, post


def pictures():
    yield from drawn({"postoffice": [hall, front, furniture, machines, pigeon], "wraps": [post]})
