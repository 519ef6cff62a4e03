"""The police station: an indoor street under helmets that shine, with a gaol tower, a patrol car and a strongbox pig."""
from drawing import drawn
from police import building, car, corner, dog, furniture, gaol, photo, pig, street, things


def pictures():
    return drawn({"police": [building, gaol, car, pig, dog, photo, furniture, corner, street, things]})
