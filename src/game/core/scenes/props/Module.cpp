/*
 * Registers the component types of the props with the Registry in a single call. A new type needs
 * its header above and its name in one of the lists in RegisterProps(), since the template
 * arguments name each class explicitly.
 */
#include "game/core/scenes/props/Module.h"

#include "engine/objects/Registry.h"
#include "game/core/scenes/props/FishTank.h"
#include "game/core/scenes/props/GroundShadows.h"
#include "game/core/scenes/props/GrowsWatered.h"
#include "game/core/scenes/props/LightController.h"
#include "game/core/scenes/props/PlaySoundByDrag.h"
#include "game/core/scenes/props/PropCycle.h"
#include "game/core/scenes/props/PropSwitch.h"
#include "game/core/scenes/props/QuorraFloor2Camera.h"
#include "game/core/scenes/props/QuorraFloor2PrinterArea.h"
#include "game/core/scenes/props/SoundKey.h"
#include "game/core/scenes/props/TapAnimations.h"
#include "game/core/scenes/props/TapAnswer.h"
#include "game/core/scenes/props/TouchedWhereSeen.h"
#include "game/core/scenes/props/TreeAnimation.h"
#include "game/core/scenes/props/TweenAnimation.h"
#include "game/core/scenes/props/VeskCashRegister.h"
#include "game/core/scenes/props/VeskClock.h"
#include "game/core/scenes/props/VeskHintRender.h"
#include "game/core/scenes/props/VeskTrigger.h"
#include "game/core/scenes/props/VeskTriggerEvents.h"
#include "game/core/scenes/props/VeskVehicle.h"

namespace QX::Vesk::Core {

void RegisterProps() {
  // LightControllerBase is not listed: its Veil() and FindVeil() are pure virtual, so no object of
  // it can be created. Its two subclasses stand here instead.
  Registry::Add<LightController, LightControllerForSprite, PropSwitch, PropCycle, SoundKey, GroundShadows, TreeAnimation, PlaySoundByDrag>();
  Registry::Add<VeskTapPlayAnimation, VeskTapPlayEngineAnimation, VeskTapToggleAnimation, TweenAnimation, GrowsWatered, TapAnswer, TapAnswerTouch, TouchedWhereSeen, VeskHintRender>();
  Registry::Add<VeskCashRegister, VeskClock, VeskVehicle, VeskTrigger, VeskTriggerEvents, ClothesShopDelayCurtain>();
  Registry::Add<QuorraFloor2Camera, QuorraFloor2CameraCulling, QuorraFloor2PrinterArea>();
  // FishFoodTin is no component. Both kinds of fish food hold one as a member and pass their
  // Description on to it, so its fields are described as part of theirs.
  Registry::Add<OstrelHouse1Fish, OstrelHouse1FishFeedArea, OstrelHouse1FishFood, FirstAidCenterFishFood>();
}

}  // namespace QX::Vesk::Core
