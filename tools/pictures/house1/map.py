"""The building that stands for the first home on the map, and its sign."""
from hub.parts import street_house
from hub.signs import house_sign, sticker

ON_MAP = {"House1": street_house("HouseRed", "DoorRed"), "SignHouse1": sticker(house_sign("cream", "cherry"))}
