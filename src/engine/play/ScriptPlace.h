#pragma once
#include <string>

#include "engine/math/Vec.h"

namespace engine {

class SceneObject;

/// Where a script's finger goes: "640,360" in pixels, "50%,20%" of the screen, "world:1.5,2", or an object by
/// path or name. Objects are looked up when the finger gets there, not before.
class ScriptPlace {
 public:
  static ScriptPlace Parse(const std::string& word);  ///< throws when it can't be one
  Vec2 OnScreen() const;                              ///< pixels; throws when it isn't there or out of view
  /// Says so when a finger there meets something else than the object that is meant. Where that is a button, the finger
  /// goes to the object's middle instead; throws when it can't.
  std::string CoveredBy(Vec2& pixels) const;
  /// Only the layers above know what fingers meet.
  static inline std::string (*findCover)(const SceneObject& meant, Vec2& pixels) = nullptr;

 private:
  enum class Kind { Pixels, Share, World, Object } kind = Kind::Pixels;
  Vec2 point;
  std::string object;
};

/// Inactive ones too; throws when there is none.
SceneObject& FindForScript(const std::string& pathOrName);

}  // namespace engine
