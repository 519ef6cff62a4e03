#include "app/Modules.h"

#include "engine/Engine.h"

void RegisterModules() {
  engine::StartEngine();
}
