#include "devtools/RestartCommand.h"

#include <stdexcept>

#include "engine/objects/Scenes.h"
#include "engine/play/Script.h"
#include "engine/play/ScriptWords.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/VeskGameName.h"

namespace QX::Vesk::Core {
namespace {

void Restart(const std::string& edition, const std::string& scene) {
  LinkerGameGlobalManager::Instance();  // saves at the end; a script that began in a place may have none yet
  Loop::Quit(0);
  Loop::Run();
  Loop::Reset();
  if (!VeskGameName::SelectEdition(edition)) throw std::runtime_error("there is no edition " + edition);
  const auto& first = scene.empty() ? Scenes::BuildOrder().front() : scene;
  if (!Scenes::Load(first)) throw std::runtime_error("can't load the scene " + first);
}

}  // namespace

void AddRestartToScripts() {
  Script::AddCommand("restart", [](ScriptWords& words) -> ScriptDeed {
    const std::string edition = words.Next("the name of an edition");
    const std::string scene = words.Empty() ? "" : words.Next("a scene");
    return [=] { return Restart(edition, scene), true; };
  });
}

}  // namespace QX::Vesk::Core
