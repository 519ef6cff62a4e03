#pragma once
#include <array>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Decides whether a child means a target, or only carries a thing past it. A target is meant if the finger rests on it, strokes to
/// and fro over it, or lets the thing go there. Near the spot where the thing was taken, the finger must rest longer, and letting
/// go doesn't count, as the child may only put the thing back.
class HeldTo {
 public:
  void Begin(Vec2 at);  ///< called when a finger takes the thing
  void Move(Vec2 to);   ///< must be called in each step
  void LetGo() { isLetGo = true; }
  /// True if the child means `one` and doesn't only pass it. Must be called in each step in which the thing is on `one`.
  bool CheckIfMeant(const Component& one);
  int StrokesOn(const Component& one) const;  ///< how often the finger has reversed its direction on `one`

 private:
  struct Visit {
    const Component* one;
    double since, last;    // times when the finger came to the target and when it was last there; short absences don't count
    Vec2 began, farthest;  // start of the present stroke, and the finger's farthest point from there
    int strokesNeeded, strokes = 0;
    bool isMeant = false;  // true once CheckIfMeant() has returned true, until the finger leaves the target
    void Follow(Vec2 to);
  };
  bool IsNearStart() const;  // true near the spot where the thing was taken
  Vec2 At(int notesAgo) const { return way[static_cast<size_t>(steps / StepsPerSample - notesAgo) % way.size()]; }
  bool Rests(int notes) const;

  static constexpr int StepsPerSample = 3;
  std::vector<Visit> visits;
  std::array<Vec2, 19> way{};  // the latest positions, one for every third step; a ring buffer
  Vec2 from, now;
  int steps = 0;
  bool isLetGo = false;
};

}  // namespace QX::Vesk::Core
