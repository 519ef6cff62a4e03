/*
 * Hands the Registry the types that this pack shares between its places, grouped by kind: helpers
 * for doors, particles, sounds, taps, toggles and animation, then areas and items, then records,
 * and last single props. The types are passed as template arguments, so a new one needs both its
 * header above and a place in one of these lists.
 */
#include "game/content/Ostrel/Module.h"

#include "engine/objects/Registry.h"
#include "game/content/Ostrel/House1/ToothBrushing.h"
#include "game/content/Ostrel/House2/Mural.h"
#include "game/content/Ostrel/SaveRecords.h"
#include "game/content/Ostrel/Shared/AnimationHelpers.h"
#include "game/content/Ostrel/Shared/AreaVariants.h"
#include "game/content/Ostrel/Shared/DoorMechanism.h"
#include "game/content/Ostrel/Shared/OstrelHouse1DumpItem.h"
#include "game/content/Ostrel/Shared/OstrelHouse1Plate.h"
#include "game/content/Ostrel/Shared/OstrelRestaurantViolin.h"
#include "game/content/Ostrel/Shared/ParticlePlayers.h"
#include "game/content/Ostrel/Shared/SoundHelpers.h"
#include "game/content/Ostrel/Shared/TapHelpers.h"
#include "game/content/Ostrel/Shared/ToggleHelpers.h"

namespace QX::Vesk::Ostrel {

void RegisterOstrel() {
  Registry::Add<DoorMechanism, SimpleParticlePlayer, ParticlePlayer, OstrelToggleParticle, SoundPlayerHelper, OstrelSoundHelper>();
  Registry::Add<ObjectTapHelper, TapCountHelper, ToggleActiveHelper, ToggleDelayActiveHelper, ToggleHelper, ToggleRandomHelper>();
  Registry::Add<AnimationHelper, TweenComponentHelper, SVGAnimatorHelper, SVGFrameAnimatorHelper, SVGSortingProxy>();
  Registry::Add<ActionAreaAttachEventSlot, ActionAreaFoundBox, BabyCarAreaSlot, LastAddInFrontArea, OstrelHouse1DumpItem, OstrelHouse1Plate>();
  Registry::Add<OstrelHouse1ForkSaveData, OstrelHouse1PlateSaveData, ToothbrushSaveData, ToyBallSaveData>();
  // These records stay listed although no furniture uses them, because a save may still hold one.
  Registry::Add<RadioSaveData, OstrelHouse1SofaSaveData, OstrelHouse1WashingMachineData>();
  Registry::Add<OstrelHouse1ToothPaste, OstrelHouse1ToothBursh>();
  // The mural goes with MuralSaveData, the type of record that its GetSaveData makes.
  Registry::Add<OstrelRestaurantViolin, Mural, MuralSaveData>();
}

}  // namespace QX::Vesk::Ostrel
