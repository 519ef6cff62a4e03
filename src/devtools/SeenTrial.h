#pragma once
#include "common/Prelude.h"
#include "devtools/Sight.h"
#include "devtools/Trial.h"
#include "engine/objects/Ref.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Tests whether things can be seen and taken after they were dropped on others. A child sees the carried thing in front, so it
/// must not end up behind another one.
class SeenTrial : public Trial {
 public:
  SeenTrial();
  bool Step() override;
  std::vector<std::string> Report() const override;

 private:
  struct Try {
    Ref<ItemDraggable> thing, over;
  };
  bool Begin(const Try& t);
  const char* WhatIsWrong(const ItemDraggable& thing, const PictureRenderer*& front);
  void Judge(ItemDraggable& thing, const ItemDraggable* over);
  void PutBack(ItemDraggable& thing);

  std::vector<Try> tries;
  size_t next = 0;
  int steps = -1;  ///< steps since the drop; -1: the thing isn't dropped yet
  Ref<ActionAreaAttach> home;
  Vec2 from;
  Sight sight;
  int judged = 0;
  std::vector<std::string> faults;
};

}  // namespace QX::Vesk::Core
