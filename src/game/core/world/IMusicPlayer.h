#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// A pack's music, on the root of the template "OstrelMusicPlayer" and its like.
struct IMusicPlayer {
  virtual ~IMusicPlayer() = default;
  virtual void Instantiate() const = 0;  ///< makes the player from this template, or finds it, as the current one
  virtual void ToggleDayNight(bool day) = 0;
};

}  // namespace QX::Vesk::Core
