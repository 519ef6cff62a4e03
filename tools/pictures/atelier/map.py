"""The building that stands for it on the map, and the sign above."""
from hub.parts import street_house
from hub.signs import house_sign, sticker

ON_MAP = {"House2": street_house("HouseTeal", "DoorBlue"), "SignHouse2": sticker(house_sign("mint", "navy"))}
