"""The post office: a hall folded like a letter, where the letter box eats, the packing machine chews and the pigeon flies."""
from drawing import drawn
from postoffice import front, furniture, hall, machines, pigeon, post


def pictures():
    yield from drawn({"postoffice": [hall, front, furniture, machines, pigeon], "wraps": [post]})
