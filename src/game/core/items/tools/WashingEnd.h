#pragma once
#include <string>
#include <vector>

#include "game/core/items/tools/CareEnd.h"

namespace QX::Vesk::Core {

/// The working end of soap, a sponge or a towel. Friends, pets and the things in `washes` sparkle when it has been held to them for
/// a moment. It also removes mud and face masks. If `onlyDries` is true, it stops the dripping instead.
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
  /// Returns the friend, pet or washable thing at the spot, or null.
  ItemDraggable* SeenAt(Vec2 spot, const ItemDraggable& carried) const;
  void Finish(ItemDraggable& who) const;

  bool onlyDries = false;
  std::vector<std::string> washes;  ///< washable things, listed by the sound that they make when put down
  Washing washing;
  bool isDone = false;
};

}  // namespace QX::Vesk::Core
