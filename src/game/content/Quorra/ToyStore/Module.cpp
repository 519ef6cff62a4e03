#include "game/content/Quorra/Module.h"

#include "engine/objects/Registry.h"
#include "game/content/Quorra/ToyStore/StackingToys.h"
#include "game/content/Quorra/ToyStore/TapPlayAnimationInteract.h"
#include "game/content/Quorra/ToyStore/ToyStoreTrain.h"
#include "game/content/Quorra/ToyStore/ToyStoreTrainTunnel.h"

namespace QX::Vesk::Quorra {

void RegisterToyStore() {
  Registry::Add<TapPlayAnimationInteract, ToyStoreTapPlaySVGAnimation, ToyStoreTapPlayEngineAnimation>();
  Registry::Add<ToyStoreTrain, ToyStoreTrainSaveData, ToyStoreTrainTunnel>();
  Registry::Add<ToyStoreTubeItem, ToyStoreTubeAttachPoint, StackingTubeStick, ToyStoreMiniToy>();
}

}  // namespace QX::Vesk::Quorra
