/*
 * Registers the game's classes by calling the modules one after another: the common and framework
 * parts first, then the core, then the four content modules.
 */
#include "game/Module.h"

#include "QXBase/Module.h"
#include "common/Module.h"
#include "devtools/Module.h"
#include "game/FrameworkClasses.h"
#include "game/content/Belvane/Module.h"
#include "game/content/Lurra/Module.h"
#include "game/content/Ostrel/Module.h"
#include "game/content/Quorra/Module.h"
#include "game/core/items/Module.h"
#include "game/core/scenes/Module.h"
#include "game/core/scenes/save/Module.h"
#include "game/core/world/Module.h"

namespace QX::Vesk {

void RegisterGame() {
  // Set before the first module is called, so a second call returns at once, even one made during
  // registration.
  static bool done = false;
  if (done) return;
  done = true;
  QXCommon::RegisterCommon();
  Base::RegisterFramework();
  ListFrameworkClasses();
  Core::RegisterSave();
  Core::RegisterItems();
  Core::RegisterWorld();
  Core::RegisterScenes();
  Core::RegisterDevTools();
  Ostrel::RegisterOstrel();
  Quorra::RegisterQuorra();
  Belvane::RegisterBelvane();
  Lurra::RegisterLurra();
}

}  // namespace QX::Vesk
