#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// The species. A pet's sounds are chosen by these names. Saves contain these names, so never change them.
NAMED_ENUM(ItemPetType, Bird01 = 1, Bird02, Bird03, Bird04, Bird05, Bird06, Cat01 = 11, Cat02, Cat03, Cat04, Cat05, Cat06,
           Cat07, Dog01 = 21, Dog02, Dog03, Dog04, Dog10, Dog05, Dog06, Dog07, Dog08, Dog09, Hamster01 = 31, Hamster02,
           Hamster03, Hamster04, Hamster05, Lizard01 = 41, Lizard02, Lizard03, Lizard04, Chicken01 = 51, Pobble = 61,
           Unicorn = 71, Dragon, Ant = 101, Beetle, Crab, Frog, Manatee, Shrimp, Snake, Spider, Walrus, Pig)

NAMED_ENUM(ItemPetFaceType, Normal, Sleeping, Happy)
NAMED_ENUM(ItemPetBodyPart, Head, Body, ExtraHead, ExtraBody, Mud, SleepMud)

}  // namespace QX::Vesk::Core
