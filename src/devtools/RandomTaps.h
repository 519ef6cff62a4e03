#pragma once
#include "devtools/RandomRounds.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Taps, long presses and small slips on things: nothing that lay still may lie elsewhere afterwards.
class RandomTaps : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  void End() override;
  /// A thing at rest, and where.
  struct Lying {
    Ref<ItemDraggable> thing;
    Ref<ActionAreaAttach> holder;
    Vec2 at;  ///< in its holder, which may itself swim or ride
    bool wrapped;
  };
  static std::vector<Lying> ThingsAtRest();
  /// Only what lay still for a moment: swimmers and pets go about by themselves.
  bool HaveWatched();
  std::vector<Lying> before;
  int stepsWatched = 0;
  std::string tapped;
};

}  // namespace QX::Vesk::Core
