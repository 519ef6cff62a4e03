/*
 * Adds the mural and the record of its paints to the Registry.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/House2/Mural.h"

namespace QX::Vesk::Ostrel {

void RegisterHouse2() { Registry::Add<Mural, MuralSaveData>(); }

}  // namespace QX::Vesk::Ostrel
