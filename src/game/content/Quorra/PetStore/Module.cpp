#include "engine/objects/Registry.h"
#include "game/content/Quorra/Module.h"
#include "game/content/Quorra/PetStore/PetVisual.h"
#include "game/content/Quorra/PetStore/PetVisualManager.h"

namespace QX::Vesk::Quorra {

void RegisterPetStore() {
  Registry::Add<PetVisual, PetVisualManager>();
}

}  // namespace QX::Vesk::Quorra
