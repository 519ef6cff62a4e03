#pragma once
#include <set>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// Finds mistakes in the assets that the engine's general check can't recognise. Each returned line is one mistake.
class GameCheck {
 public:
  /// The screen sizes, in pixels, on which each place is checked.
  static constexpr Vec2 Screens[]{{1280, 720}, {1560, 720}, {1024, 768}, {540, 1170}};
  static std::vector<int> BuiltPlaces();  ///< returns the ids of all places that have a scene
  static std::set<std::string> ThingNames();  ///< returns the templates of all things, such as "GameItems/Ostrel/House1/Broom"
  /// Checks the templates of all things and the homes of all friends. Also reports names that saves contain, but the game lacks.
  static std::vector<std::string> Things();
  /// Checks a place's scene files, and then the place itself, opened as in a new game on the current screen.
  static std::vector<std::string> Place(int id);
};

}  // namespace QX::Vesk::Core
