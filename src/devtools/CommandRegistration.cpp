/*
 * Offers a few developer tools as console commands. Small functions do the work, and tables pair
 * each of them with a name and a description. Registration walks through the tables when the
 * console starts, and removal walks through them again by name when it exits.
 */
#include "devtools/CommandRegistration.h"

#include "QXBase/QXConsole.h"
#include "QXBase/console/ConsoleCommands.h"
#include "devtools/DeveloperComponents.h"
#include "devtools/QXBrolloDebug.h"
#include "engine/objects/Scenes.h"
#include "engine/time/Time.h"

namespace QXCommon {
namespace {

using Commands = std::vector<QX::Base::ConsoleCommand>;

void ToggleFrameRate() {
  // Destroys the whole object, not just the component, as the line below creates an object for
  // this purpose alone.
  if (auto* shown = Scenes::FindAny<FramesPerSecond>()) Destroy(&shown->Owner());
  else SceneObject::Create("FramesPerSecond")->Add<FramesPerSecond>();
}
void ToggleLogWindow() { QXBrolloDebug::IsDebugEnabled() ? QXBrolloDebug::DisableDebugging() : QXBrolloDebug::EnableDebugging(); }
// Any scale below 1 returns to 1, so 0.25 becomes 1, and so would 0. From 1 or more it goes to
// 0.25.
void ToggleSlowMotion() { Time::SetScale(Time::Scale() < 1 ? 1 : 0.25f); }

int CountBelow(const SceneObject& o) {
  // Starts at 1 for the object itself. A root with two children, one of which has a child of its
  // own, gives 4.
  int count = 1;
  for (auto* child : o.Children()) count += CountBelow(*child);
  return count;
}
void LogObjects() {
  for (auto* root : Scenes::Roots()) {
    const Scene* scene = root->InScene();
    // Objects without a scene, or in one without a name, are logged as "kept".
    const std::string where = scene && !scene->Name().empty() ? scene->Name() : "kept";
    Log::Info(where + ": " + root->Name() + ", " + std::to_string(CountBelow(*root)) + " objects" + (root->IsActive() ? "" : ", off"));
  }
}

const Commands& Samples() {
  // Built at the first call and then reused, so that adding and removing work with the same names.
  static const Commands all{{"ToggleFrameRate", "Show or hide frames per second", &ToggleFrameRate},
                            {"ToggleLogWindow", "Show or hide the log over the game", &ToggleLogWindow},
                            {"ToggleSlowMotion", "Switch between a quarter of the speed and full speed", &ToggleSlowMotion}};
  return all;
}
const Commands& Inspections() {
  static const Commands all{{"LogObjects", "Log the root objects of all scenes", &LogObjects}};
  return all;
}
const Commands& OfTheConsole() {
  static const Commands all{{"ResizeConsole", "Make this window larger or smaller", &QX::Base::QXConsole::ToggleSize}};
  return all;
}

}  // namespace

void CommandRegistration::RegisterCommandsOnConsoleStartup() {
  // The braces hold pointers, so the tables themselves aren't copied.
  for (auto* set : {&Samples(), &Inspections(), &OfTheConsole()})
    for (auto& command : *set) QX::Base::ConsoleCommands::Add(command);
}
void CommandRegistration::UnRegisterCommandsOnConsoleExit() {
  for (auto* set : {&Samples(), &OfTheConsole()})
    for (auto& command : *set) QX::Base::ConsoleCommands::Remove(command.name);
}

}  // namespace QXCommon
