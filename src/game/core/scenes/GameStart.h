#pragma once
#include <functional>
#include <optional>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class Games;

/// Begins the games of the family, one after the other in one program: window, size and sound stay as they are.
class GameStart {
 public:
  /// `scene` is where it begins; empty: as usual, with the way to the title. False when there is no such game or scene.
  static bool Begin(const std::string& edition, const std::string& scene = {});
  /// The running game ends at the end of this step, as when its window is closed. Then that one begins.
  static void ChangeTo(const std::string& edition, const std::string& scene = {});
  /// The same for a child that travels: the loading screen stays in view until the place is there, 0 for the game's main one;
  /// without a place, until the game's start is.
  static void GoTo(Games game, std::optional<int> place = {});
  static std::function<void()> onBegin;  ///< for what the command line adds to each game
};

}  // namespace QX::Vesk::Core
