/*
 * Registers the classes of all libraries and of the game, in one fixed order from the common
 * library to the places. RegisterModules starts the engine before that, as the registrations build
 * on it.
 */
#include "app/Modules.h"

#include "QXBase/Module.h"
#include "app/FrameworkClasses.h"
#include "common/Module.h"
#include "devtools/Module.h"
#include "engine/Engine.h"
#include "game/core/items/Module.h"
#include "game/core/pets/Module.h"
#include "game/core/scenes/Module.h"
#include "game/core/scenes/save/Module.h"
#include "game/core/world/Module.h"

namespace QX::Vesk {

void RegisterPlaces();  // made by the build from each place's Module.cpp

void RegisterGame() {
  static bool done = false;
  if (done) return;
  // Set before the work begins, so a call made during the registration returns at once.
  done = true;
  QXCommon::RegisterCommon();
  Base::RegisterFramework();
  ListFrameworkClasses();
  Core::RegisterSave();
  Core::RegisterItems();
  Core::RegisterWorld();
  Core::RegisterPets();
  Core::RegisterScenes();
  Core::RegisterDevTools();
  RegisterPlaces();
}

}  // namespace QX::Vesk

void RegisterModules() {
  engine::StartEngine();
  QX::Vesk::RegisterGame();
}
