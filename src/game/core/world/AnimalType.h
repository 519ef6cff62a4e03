#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// All friends of all packs. Each of them exists only once. Saves contain these names.
NAMED_ENUM(AnimalType, Brollo = 1, Cow, Elephant, Hippo, Cat, Pig, Bear, Raccoon, Monkey, Sheep, ChildCow = 41,
           ChildHippo, ChildRaccoon, ChildCat, ChildPig, Human01 = 61, Human02, Human03, Human04, Human05, Human06,
           Human07, Human08, Human09, Human10, HumanChild01 = 81, HumanChild02, HumanChild03, HumanChild04,
           HumanChild05, Monster01 = 101, Monster02, Monster03, Monster04, Monster05, Monster06, Monster07, Monster08,
           Monster09, Monster10, Monster11, Monster12, Monster13, Fox = 121, Panda, Frog, Penguin, Lion, Owl, Giraffe, Unicorn, ChildMouse = 141,
           ChildDuck, ChildHedgehog, HumanChild06 = 161, HumanChild07, Monster14 = 181, Monster15, Monster16)

}  // namespace QX::Vesk::Core
