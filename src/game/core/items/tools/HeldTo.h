#pragma once
#include <array>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// To whom a finger holds what it carries: whom it means, and whom it only passes on its way. It means whoever it has been on
/// for a moment without getting anywhere, as it rests there or rubs, and whoever it lets go on. Where it took the thing it
/// needs longer, and letting go doesn't count: there it only lifts it, or puts it back.
class HeldTo {
 public:
  void Begin(Vec2 at);  ///< a finger takes the thing
  void Move(Vec2 to);   ///< each step
  void LetGo() { isLetGo = true; }
  bool IsHome() const;  ///< still about where it was taken
  /// To be asked in each step in which the thing is on that one.
  bool IsMeant(const Component& one);

 private:
  struct Visit {
    const Component* one;
    double since, last;
    bool isMeant = false;  // until the finger leaves
  };
  Vec2 At(int notesAgo) const { return way[static_cast<size_t>(steps / EachStep - notesAgo) % way.size()]; }
  bool Rests(int notes) const;
  bool Rubs() const;

  static constexpr int EachStep = 3;
  std::vector<Visit> visits;
  std::array<Vec2, 19> way{};  // where it was, noted at each third step, in turn
  Vec2 from, now;
  int steps = 0;
  bool isLetGo = false;
};

}  // namespace QX::Vesk::Core
