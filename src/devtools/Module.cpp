#include "devtools/Module.h"

#include "devtools/QATest.h"
#include "devtools/QATestUIController.h"
#include "devtools/RandomPlay.h"
#include "devtools/RestartCommand.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/VeskGameSettings.h"

namespace QX::Vesk::Core {

void RegisterDevTools() {
  Registry::Add<QATest, QATestUIController>();
  RandomPlay::AddToScripts();
  AddRestartToScripts();
  VeskGameSettings::TestersMenu = [] { return QATestUIController::Instance() != nullptr; };
  Loop::HookReset(&QATestUIController::ResetStatics);
}

}  // namespace QX::Vesk::Core
