#pragma once
#include <string>
#include <vector>

#include "game/core/items/tools/ToolEnd.h"

namespace QX::Vesk::Core {

/// Soap or a sponge. It lathers whoever it is held to, and soon mud and masks are gone. A towel makes dry. Dishes and all
/// else that `washes` names shine afterwards.
class WashingEnd : public ToolEnd {
  DESCRIBED(WashingEnd, ToolEnd, "QX.Vesk.Core.WashingEnd")
 public:
  static constexpr float WashTime = 0.8f;  ///< seconds
  bool OnlyDries() const { return onlyDries; }

 protected:
  void Work(const SceneObject& carried) override;
  void Rest() override { Hold(nullptr); }

 private:
  ItemDraggable* Dirty(const SceneObject& carried) const;  ///< what it is held to, the frontmost first
  void Hold(ItemDraggable* who);
  void Finish(ItemDraggable& who) const;

  bool onlyDries = false;
  std::string sound;          ///< as long as it washes
  std::vector<std::string> washes;  ///< things, by what they sound like when put down
  bool isWashing = false;
  Ref<ItemDraggable> washed;
  float time = 0;             // for which that one has been washed
  int soundID = -1;
};

}  // namespace QX::Vesk::Core
