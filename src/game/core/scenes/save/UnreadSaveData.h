#pragma once
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

/// A record that this edition can't read, because it is damaged or only a newer edition has its class. It is written back
/// unchanged.
class UnreadSaveData : public SaveData {
  NAMED(UnreadSaveData, SaveData, "QX.Vesk.Core.UnreadSaveData")
 public:
  std::shared_ptr<const Json> json;
};

}  // namespace QX::Vesk::Core
