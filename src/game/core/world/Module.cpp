#include "game/core/world/Module.h"

#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/world/Animal.h"
#include "game/core/world/StartSceneBackButtonManager.h"
#include "game/core/world/DayNightController.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalBreathing.h"
#include "game/core/world/AnimalDragInputCollider.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalLimpMovement.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/AnimationActions.h"
#include "game/core/world/AnimationEventRecevier.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OpenUrl.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {

void RegisterWorld() {
  Registry::Add<OstrelSVGAnimator, EffectData, EffectController, AnimationEventRecevier, AnimationActions, OpenUrl>();
  Registry::Add<AnimalPartsManager, Animal, AnimalVisual, AnimalLimpManager, AnimalLimpMovement, AnimalBreathing,
                AnimalDragInputCollider>();
  Registry::Add<CameraController, AnimalDock, DayNightController, StartSceneBackButtonManager>();
  Loop::HookReset(&Animal::ResetStatics);
  Loop::HookReset(&ResourceManager::ClearLoadedAssets);
}

}  // namespace QX::Vesk::Core
