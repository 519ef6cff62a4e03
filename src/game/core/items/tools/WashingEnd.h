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
  static constexpr float WashTime = 0.8f;  ///< seconds
  bool OnlyDries() const { return onlyDries; }

 protected:
  ItemDraggable* Find(const ItemDraggable& carried) const override;
  void Touch(ItemDraggable& who) override;
  void Treat(ItemDraggable& who) override;
  void Leave() override {}

 private:
  ItemDraggable* FindAt(Vec2 point, const ItemDraggable& carried) const;
  void Finish(ItemDraggable& who) const;

  bool onlyDries = false;
  std::vector<std::string> washes;  ///< things, by what they sound like when put down
  double since = 0;                 // it has touched that one
  bool isDone = false;
};

}  // namespace QX::Vesk::Core
