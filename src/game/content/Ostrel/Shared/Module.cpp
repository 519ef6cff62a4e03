/*
 * Adds Ostrel's shared scene classes to the engine's Registry, all from one function. It creates
 * no objects itself.
 */
#include "engine/objects/Registry.h"
#include "game/content/Ostrel/Shared/AnimationHelpers.h"
#include "game/content/Ostrel/Shared/AreaVariants.h"
#include "game/content/Ostrel/Shared/DoorMechanism.h"
#include "game/content/Ostrel/Shared/OstrelHouse1DumpItem.h"
#include "game/content/Ostrel/Shared/OstrelRestaurantViolin.h"
#include "game/content/Ostrel/Shared/ParticlePlayers.h"
#include "game/content/Ostrel/Shared/SoundHelpers.h"
#include "game/content/Ostrel/Shared/TapHelpers.h"
#include "game/content/Ostrel/Shared/ToggleHelpers.h"

namespace QX::Vesk::Ostrel {

// The lists group the classes: doors, particles and sounds; taps and toggles; animation; then
// areas and items. A class is passed as a template argument, so adding one takes its header above
// as well as its name in a list.
void RegisterShared() {
  Registry::Add<DoorMechanism, SimpleParticlePlayer, ParticlePlayer, OstrelToggleParticle, SoundPlayerHelper, OstrelSoundHelper>();
  Registry::Add<ObjectTapHelper, TapCountHelper, ToggleActiveHelper, ToggleDelayActiveHelper, ToggleHelper, ToggleRandomHelper>();
  Registry::Add<AnimationHelper, TweenComponentHelper, SVGAnimatorHelper, SVGFrameAnimatorHelper, SVGSortingProxy>();
  Registry::Add<ActionAreaAttachEventSlot, ActionAreaFoundBox, BabyCarAreaSlot, LastAddInFrontArea, OstrelHouse1DumpItem, OstrelRestaurantViolin>();
}

}  // namespace QX::Vesk::Ostrel
