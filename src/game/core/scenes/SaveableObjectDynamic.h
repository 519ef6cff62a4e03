#pragma once
#include "game/core/scenes/SaveableObject.h"

namespace QX::Vesk::Core {

/// A thing or friend. It is created while the game runs, and returns to the pool when the place is left.
class SaveableObjectDynamic : public SaveableObject {
  NAMED(SaveableObjectDynamic, SaveableObject, "QX.Vesk.Core.SaveableObjectDynamic")
 public:
  std::shared_ptr<SaveData> NewSaveData() override;
};

}  // namespace QX::Vesk::Core
