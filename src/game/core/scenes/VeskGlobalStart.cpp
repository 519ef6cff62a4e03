/*
 * Keeps the event system, if one is set, across scene changes, and then initializes the game's
 * global manager.
 */
#include "game/core/scenes/VeskGlobalStart.h"

#include "game/core/scenes/LinkerGameGlobalManager.h"

namespace QX::Vesk::Core {

void VeskGlobalStart::Describe(Description& d) {
  Component::Describe(d);
  d("globalEventSystem", globalEventSystem);
}

void VeskGlobalStart::Awake() {
  if (globalEventSystem) globalEventSystem->KeepAcrossScenes();
  LinkerGameGlobalManager::Instance().Initialize();
}

}  // namespace QX::Vesk::Core
