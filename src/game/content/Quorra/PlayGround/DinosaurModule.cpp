/*
 * Adds the playground's dinosaurs, large and small, to the Registry, along with their area,
 * animation, head and ladder classes, the stage area and the tumbler item. One function covers
 * them all, so its caller needs none of the headers included here.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/PlayGround/PlayGroundBigBellyDinosaur.h"
#include "game/content/Quorra/PlayGround/PlayGroundBigBellyDinosaurArea.h"
#include "game/content/Quorra/PlayGround/PlayGroundDinosaurAnimation.h"
#include "game/content/Quorra/PlayGround/QuorraPlayGroundTumblerItem.h"
#include "game/content/Quorra/PlayGround/SmallDinosaurs.h"

namespace QX::Vesk::Quorra {

void RegisterPlayGroundDinosaurs() {
  Registry::Add<QuorraPlayGroundSmallDinosaurItem, QuorraPlayGroundSmallFlyerDinosaurItem, QuorraPlayGroundSmallWalkerDinosaurItem>();
  Registry::Add<PlayGroundStageArea, QuorraPlayGroundTumblerItem>();
  Registry::Add<PlayGroundBigBellyDinosaur, PlayGroundBigBellyDinosaurArea, PlayGroundDinosaurAnimation>();
  Registry::Add<PlayGroundBigDinosaurHead, PlayGroundDinosaurLadder>();
}

}  // namespace QX::Vesk::Quorra
