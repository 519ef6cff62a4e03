"""The enchanted café: a teapot of the giants and what stands around it on their tablecloth."""
from cafe import hatchery, land, parlour, teapot, terrace
from drawing import drawn


def pictures():
    return drawn({"cafe": [land, teapot, hatchery, parlour, terrace]})
