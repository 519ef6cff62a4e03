/*
 * Makes this component the holder of the trigger on its object whenever it is enabled, replacing
 * any holder set before.
 */
#include "game/core/scenes/props/VeskTriggerEvents.h"

#include "engine/data/Log.h"

namespace QX::Vesk::Core {

void VeskTriggerEvents::Describe(Description& d) {
  Component::Describe(d);
  d("OnMeet", OnMeet)("OnPart", OnPart);
}

void VeskTriggerEvents::OnEnable() {
  if (auto* trigger = Get<VeskTrigger>()) trigger->SetHolder(this);
  else Log::Warning(Path() + " has no VeskTrigger, so its events never happen");
}

}  // namespace QX::Vesk::Core
