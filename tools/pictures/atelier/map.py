"""The building that stands for the artists' house on the map, and its sign."""
from hub.parts import street_house
from hub.signs import house_sign, sticker

ON_MAP = {"House2": street_house("HouseTeal", "DoorBlue"), "SignHouse2": sticker(house_sign("mint", "navy"))}
