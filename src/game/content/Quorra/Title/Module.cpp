/*
 * Registers the title screen's classes with the engine's registry in one call to RegisterTitle.
 * The first list holds the scene-wide animator, intro and effects, the second the parts that make
 * up a friend.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Title/QuorraStartSceneGlobalAnimator.h"
#include "game/content/Quorra/Title/StartSceneAnimal.h"
#include "game/content/Quorra/Title/StartSceneAnimalLimpManager.h"
#include "game/content/Quorra/Title/StartSceneAnimalVisual.h"
#include "game/content/Quorra/Title/StartSceneEffects.h"
#include "game/content/Quorra/Title/StartSceneIntro.h"

namespace QX::Vesk::Quorra {

void RegisterTitle() {
  Registry::Add<QuorraStartSceneGlobalAnimator, StartSceneIntro, StartSceneFlash, StartSceneRotatingLamp>();
  Registry::Add<StartSceneAnimal, StartSceneAnimalVisual, StartSceneAnimalLimpManager, StartSceneAnimalSortingHelper>();
}

}  // namespace QX::Vesk::Quorra
