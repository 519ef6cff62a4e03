#include "app/Modules.h"

#include "common/Module.h"
#include "engine/Engine.h"

void RegisterModules() {
  engine::StartEngine();
  QXCommon::RegisterCommon();
}
