#pragma once
#include <map>

#include "common/Prelude.h"
#include "devtools/Trial.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class Animal;
class ItemDraggable;

/// Tests whether standing friends with a free hand take what is dropped on their chest, tummy or hands.
class GiftTrial : public Trial {
 public:
  GiftTrial();
  bool Step() override;
  std::vector<std::string> Report() const override;

 private:
  struct Gift {
    Ref<Animal> friendOf;
    Ref<ItemDraggable> thing;
    size_t spot;
  };
  bool Give(const Gift& gift);
  void LookFor(const Gift& gift);
  std::vector<Gift> gifts;
  size_t next = 0;
  int stepsLeft = -1;  // steps until the dropped thing rests; -1: none was dropped
  Ref<ActionAreaAttach> home;
  Vec2 lay;
  int all = 0, got = 0, hidden = 0;
  std::vector<std::string> faults;
};

}  // namespace QX::Vesk::Core
