#pragma once
#include "game/core/pets/ItemPetType.h"

namespace QX::Vesk::Core {

const char* PetCall(ItemPetType type);
float PetPitch(ItemPetType type);
/// The sound that the pet makes while it is brushed.
const char* PetBrushSound(ItemPetType type);

}  // namespace QX::Vesk::Core
