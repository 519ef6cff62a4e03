/*
 * Switches a component on or off, and has World refresh it only after a real change.
 */
#include "engine/objects/Component.h"

#include "engine/objects/World.h"

namespace engine {

void Component::Describe(Description& d) {
  d("enabled", enabled)("SetEnabled", &Component::SetEnabled);
}

void Component::SetEnabled(bool on) {
  if (enabled == on) return;
  enabled = on;
  World::RefreshRunning(this);
}

}  // namespace engine
