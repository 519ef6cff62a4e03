/*
 * Chooses a pet's call, pitch and brushing sound by its species.
 */
#pragma once
#include "game/core/pets/ItemPetType.h"

namespace QX::Vesk::Core {

const char* PetCall(ItemPetType type);
float PetPitch(ItemPetType type);
const char* PetBrushSound(ItemPetType type);

}  // namespace QX::Vesk::Core
