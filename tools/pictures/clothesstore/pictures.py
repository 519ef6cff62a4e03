"""The clothes store: a dressmaker's tower of patchwork, with a great dress in the middle to change in."""
from clothesstore import dress, furniture, room
from drawing import drawn


def pictures():
    return drawn({"clothesstore": [room, furniture, dress]})
