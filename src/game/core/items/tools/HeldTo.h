#pragma once
#include <array>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// To whom a finger holds what it carries: whom it means, and whom it only passes on its way. It means whoever it rests on for a
/// moment or strokes to and fro, and whoever it lets go on. Where it took the thing it must rest longer, and letting go doesn't
/// count: there it only lifts it, or puts it back.
class HeldTo {
 public:
  void Begin(Vec2 at);  ///< a finger takes the thing
  void Move(Vec2 to);   ///< each step
  void LetGo() { isLetGo = true; }
  /// To be asked in each step in which the thing is on that one.
  bool IsMeant(const Component& one);
  int StrokesOn(const Component& one) const;  ///< how often it has turned there, since it came

 private:
  struct Visit {
    const Component* one;
    double since, last;
    Vec2 began, farthest;  // of this stroke
    int strokesNeeded, strokes = 0;
    bool isMeant = false;  // until the finger leaves
    void Follow(Vec2 to);
  };
  bool IsHome() const;  // still about where it was taken
  Vec2 At(int notesAgo) const { return way[static_cast<size_t>(steps / EachStep - notesAgo) % way.size()]; }
  bool Rests(int notes) const;

  static constexpr int EachStep = 3;
  std::vector<Visit> visits;
  std::array<Vec2, 19> way{};  // where it was, noted at each third step, in turn
  Vec2 from, now;
  int steps = 0;
  bool isLetGo = false;
};

}  // namespace QX::Vesk::Core
