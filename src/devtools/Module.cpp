/*
 * Connects the testers' tools to the program in one call, by handing component types to the
 * Registry, commands to play scripts, and callbacks to the console, the game settings and the
 * loop.
 */
#include "devtools/Module.h"

#include "QXBase/QXConsole.h"
#include "devtools/CommandRegistration.h"
#include "devtools/DeveloperComponents.h"
#include "devtools/FriendsInScripts.h"
#include "devtools/LookCommand.h"
#include "devtools/QATest.h"
#include "devtools/QATestUIController.h"
#include "devtools/QXBrolloDebug.h"
#include "devtools/RandomDrops.h"
#include "devtools/RandomPlay.h"
#include "devtools/RandomSwipes.h"
#include "devtools/RandomTaps.h"
#include "devtools/RandomTouches.h"
#include "devtools/examples/Module.h"
#include "devtools/RestartCommand.h"
#include "devtools/Trials.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/VeskGameSettings.h"

namespace QX::Vesk::Core {

void RegisterDevTools() {
  Registry::Add<QATest, QATestUIController>();
  Registry::Add<QXBrolloDebugConsole, FramesPerSecond, ArrangeGameobjects, DevTool, EnemyListenListEvent>();
  RegisterExamples();
  RandomPlay::AddToScripts();
  Trials::AddToScripts();
  RandomRounds::AddToScripts<RandomSwipes>("swipes");
  RandomRounds::AddToScripts<RandomTaps>("taps");
  RandomRounds::AddToScripts<RandomDrops>("drops");
  RandomRounds::AddToScripts<RandomTouches>("touches");
  // These two belong together: what the first registers when the console starts, the second
  // removes when it exits. Only the addresses are stored here.
  QXConsole::OnStartup = &CommandRegistration::RegisterCommandsOnConsoleStartup;
  QXConsole::OnExit = &CommandRegistration::UnRegisterCommandsOnConsoleExit;
  AddRestartToScripts();
  AddLookToScripts();
  AddFriendsToScripts();
  // The lambda looks for the instance each time it is called, so the answer can change after
  // registration.
  VeskGameSettings::TestersMenu = [] { return QATestUIController::Instance() != nullptr; };
  Loop::HookReset(&QATestUIController::ResetStatics);
}

}  // namespace QX::Vesk::Core
