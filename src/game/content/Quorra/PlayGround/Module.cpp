/*
 * Enters the playground's classes in the registry, one call for each group that belongs together.
 * The dinosaurs are registered by a function of their own, which RegisterPlayGround calls first,
 * so whoever calls RegisterPlayGround needn't call it as well.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/PlayGround/Eggs.h"
#include "game/content/Quorra/PlayGround/Furnishings.h"
#include "game/content/Quorra/PlayGround/Jigsaw.h"
#include "game/content/Quorra/PlayGround/Rides.h"

namespace QX::Vesk::Quorra {

void RegisterPlayGroundDinosaurs();

void RegisterPlayGround() {
  RegisterPlayGroundDinosaurs();
  Registry::Add<QuorraPlayGroundEggItem, QuorraPlayGroundEggTopItem, QuorraPlayGroundCombineEggArea>();
  Registry::Add<QuorraPlayGroundJigsawItem, PlayGroundJigsawAreaSlot, PlayGroundJigsawBoard>();
  Registry::Add<PlayGroundSlideArea, PlayGroundRacetrackArea>();
  Registry::Add<PlayGroundAeolianBellAnimation, PlayGroundAeolianBellArea, QuorraPlayGroundDrumstickItem, PlaygroundTentArea>();
  Registry::Add<PlayGroundOceanPool, PlaygroundSceneDoorByAnimator>();
}

}  // namespace QX::Vesk::Quorra
