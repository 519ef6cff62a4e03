#pragma once
#include "game/content/Quorra/PetStore/ItemPetType.h"

namespace QX::Vesk::Quorra {

const char* PetCall(ItemPetType type);
float PetPitch(ItemPetType type);
/// What is heard when it is brushed.
const char* PetBrushSound(ItemPetType type);

}  // namespace QX::Vesk::Quorra
