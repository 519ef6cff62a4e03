#include "app/Modules.h"

#include "engine/Engine.h"
#include "game/Module.h"

void RegisterModules() {
  engine::StartEngine();
  QX::Vesk::RegisterGame();
}
