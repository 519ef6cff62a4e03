"""The first-aid centre: a great sea turtle on the beach, its patients, its machines, and everything that makes them well."""
from drawing import drawn
from firstaid import furniture, machines, patients, shore, things, turtle


def pictures():
    return drawn({"firstaid": [shore, turtle, patients, furniture, machines, things]})
