#include "game/core/world/Module.h"

#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/world/AnimationActions.h"
#include "game/core/world/AnimationEventRecevier.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OpenUrl.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {

void RegisterWorld() {
  Registry::Add<OstrelSVGAnimator, EffectData, EffectController, AnimationEventRecevier, AnimationActions, OpenUrl>();
  Loop::HookReset(&ResourceManager::ClearLoadedAssets);
}

}  // namespace QX::Vesk::Core
