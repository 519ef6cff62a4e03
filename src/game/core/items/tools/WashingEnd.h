#pragma once
#include <string>
#include <vector>

#include "game/core/items/tools/CareEnd.h"

namespace QX::Vesk::Core {

/// Soap or a sponge. It lathers whoever it is held to, and soon mud and masks are gone. A towel makes dry. Dishes and all
/// else that `washes` names shine afterwards.
class WashingEnd : public CareEnd {
  DESCRIBED(WashingEnd, CareEnd, "QX.Vesk.Core.WashingEnd")
 public:
  bool OnlyDries() const { return onlyDries; }

 protected:
  ItemDraggable* Find(const ItemDraggable& carried) const override;
  void Touch(ItemDraggable& who) override;
  void Treat(ItemDraggable& who) override;
  void Leave() override { washing = {}; }

 private:
  ItemDraggable* SeenAt(Vec2 spot, const ItemDraggable& carried) const;  ///< somebody, or a thing that it washes
  void Finish(ItemDraggable& who) const;

  bool onlyDries = false;
  std::vector<std::string> washes;  ///< things, by what they sound like when put down
  Washing washing;
  bool isDone = false;
};

}  // namespace QX::Vesk::Core
