#pragma once
#include <string>

#include "engine/math/Vec.h"

namespace engine {

class SceneObject;

/// The place that a play script's finger goes to: "640,360" in pixels, "50%,20%" of the screen's size, "world:1.5,2" in the world,
/// or the path or name of an object. An object is only looked up when the finger goes there.
class ScriptPlace {
 public:
  static ScriptPlace Parse(const std::string& word);  ///< throws if the word isn't a place
  Vec2 OnScreen() const;  ///< in pixels; throws if the place is out of view, or its object inactive or missing
  /// Returns an error message if something covers the place's object at `pixels`, or else an empty text. If a button covers it,
  /// moves `pixels` to the object's middle instead. Throws if a button covers that, too.
  std::string CoveredBy(Vec2& pixels) const;
  /// Does the work of `CoveredBy`. The game sets it, as the engine doesn't know which object a touch hits.
  static inline std::string (*findCover)(const SceneObject& meant, Vec2& pixels) = nullptr;

 private:
  enum class Kind { Pixels, Share, World, Object } kind = Kind::Pixels;
  Vec2 point;
  std::string object;
};

/// Returns the object, even if it is inactive. Throws if it doesn't exist.
SceneObject& FindForScript(const std::string& pathOrName);
/// The same, but returns null if the object doesn't exist.
SceneObject* TryFindForScript(const std::string& pathOrName);
/// Finds objects by names that only the game knows, such as "friend:Bear". The game sets it.
inline SceneObject* (*findByGameName)(const std::string& name) = nullptr;

}  // namespace engine
