#pragma once
#include <functional>
#include <optional>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class Games;

/// Starts the games of the family, one after the other in the same program and window.
class GameStart {
 public:
  /// Starts an edition with the given scene, or as usual if `scene` is empty. Returns false if there is no such edition or scene.
  static bool Begin(const std::string& edition, const std::string& scene = {});
  /// Ends the running game at the end of this step, as if its window were closed. Then starts the given edition.
  static void ChangeTo(const std::string& edition, const std::string& scene = {});
  /// Takes the child to another game. The loading screen stays visible until `place` is ready; 0 stands for that game's main place.
  /// Without a place, the game starts as usual.
  static void GoTo(Games game, std::optional<int> place = {});
  static std::function<void()> onBegin;  ///< called whenever a game has begun; set by the command line
};

}  // namespace QX::Vesk::Core
