"""The police station: an indoor street below lamps like helmets, with a prison tower, a patrol car and a pig as a safe."""
from drawing import drawn
from police import building, car, corner, dog, furniture, gaol, photo, pig, street, things


def pictures():
    return drawn({"police": [building, gaol, car, pig, dog, photo, furniture, corner, street, things]})
