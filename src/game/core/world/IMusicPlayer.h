#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Plays the background music of a pack. Each pack has a template for it, such as "OstrelMusicPlayer".
struct IMusicPlayer {
  virtual ~IMusicPlayer() = default;
  /// Copies the player from its template into the game, unless there is one already.
  virtual void Instantiate() const = 0;
  virtual void ToggleDayNight(bool day) = 0;
};

}  // namespace QX::Vesk::Core
