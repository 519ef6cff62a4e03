/*
 * Makes the helper components known to the engine's registry by their types.
 */
#include "game/core/scenes/helpers/Module.h"

#include "engine/objects/Registry.h"
#include "game/core/scenes/helpers/AnimationHelpers.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/helpers/TapHelpers.h"
#include "game/core/scenes/helpers/ToggleHelpers.h"

namespace QX::Vesk::Core {

void RegisterHelpers() {
  // The three calls only group the types: doors, particles and sounds, then taps and toggles, then
  // animations. A new component of this folder needs an entry here and its header above.
  Registry::Add<DoorMechanism, SimpleParticlePlayer, ParticlePlayer, OstrelToggleParticle, SoundPlayerHelper, OstrelSoundHelper>();
  Registry::Add<ObjectTapHelper, TapCountHelper, ToggleActiveHelper, ToggleDelayActiveHelper, ToggleHelper, ToggleRandomHelper>();
  Registry::Add<AnimationHelper, TweenComponentHelper, SVGAnimatorHelper, SVGFrameAnimatorHelper, SVGSortingProxy>();
}

}  // namespace QX::Vesk::Core
