#include "devtools/LookCommand.h"

#include <optional>
#include <stdexcept>

#include "devtools/TestFinger.h"
#include "engine/play/Script.h"
#include "engine/play/ScriptPlace.h"
#include "engine/play/ScriptWords.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {

void AddLookToScripts() {
  Script::AddCommand("look", [](ScriptWords& words) -> ScriptDeed {
    const std::string at = words.Next("an object, or world:1.5,2");
    return [=] {
      const auto* place = LocalSceneManager::Find();
      if (!place || !place->CameraController()) throw std::runtime_error("there is no view to move");
      const std::optional<Vec2> spot = at.starts_with("world:") ? ScriptWords::Pair(at.substr(6)) : FindForScript(at).Position().XY();
      if (!spot) throw std::runtime_error("\"" + at + "\" should look like world:1.5,2");
      TestFinger::LookAt(*spot);
      return true;
    };
  });
}

}  // namespace QX::Vesk::Core
