"""The mountain: a great white bear, asleep in the snow, whose woolly hat is a hut."""
from drawing import drawn
from mountain import bear, hut, ice, land, mammoth, penguin, rides, snow, things


def pictures():
    return drawn({"mountain": [land, bear, mammoth, ice, hut, rides, snow, penguin, things]})
