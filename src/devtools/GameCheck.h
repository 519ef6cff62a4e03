#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace QX::Vesk::Core {

/// What only the game itself knows to be wrong with its assets. Each mistake is one line.
class GameCheck {
 public:
  /// The shapes of screen in which everything must be in reach.
  static constexpr Vec2 Screens[]{{1280, 720}, {1560, 720}, {1024, 768}, {540, 1170}};
  static std::vector<int> BuiltPlaces();  ///< the ids of those that have a scene
  /// Every thing: its id, its class of record, and the classes that areas name. And that each friend has one home.
  static std::vector<std::string> Things();
  /// Reads a place's scenes, then opens it as a new game would on the screen of this moment.
  static std::vector<std::string> Place(int id);
};

}  // namespace QX::Vesk::Core
