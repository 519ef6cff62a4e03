/*
 * Registers a play script command that checks its words, asks the game to change edition and
 * scene, and then waits for the restart.
 */
#include "devtools/RestartCommand.h"

#include <stdexcept>
#include <utility>

#include "engine/objects/Scenes.h"
#include "engine/play/Script.h"
#include "engine/play/ScriptWords.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {

void AddRestartToScripts() {
  Script::AddCommand("restart", [](ScriptWords& words) -> ScriptDeed {
    const std::string edition = words.Next("the name of an edition"), scene = words.Empty() ? "" : words.Next("a scene");
    // The step gets copies of the words, because it runs after this function has returned. It is
    // mutable so that `asked` keeps its value from one call to the next.
    return [=, asked = false]() mutable {
      const auto game = ParseEnum<Games>(edition, true);
      if (!game || !VeskGameName::HasEdition(*game)) throw std::runtime_error("there is no edition " + edition);
      if (!scene.empty() && !Scenes::Exists(scene)) throw std::runtime_error("can't load the scene " + scene);
      if (std::exchange(asked, true)) return true;  // second call, after the restart: the command is done
      GameStart::ChangeTo(edition, scene);
      return false;
    };
  });
}

}  // namespace QX::Vesk::Core
