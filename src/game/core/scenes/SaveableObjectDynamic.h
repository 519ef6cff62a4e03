#pragma once
#include "game/core/scenes/SaveableObject.h"

namespace QX::Vesk::Core {

/// A saveable thing made while the game runs and kept in the pool between places: every item and character.
class SaveableObjectDynamic : public SaveableObject {
  NAMED(SaveableObjectDynamic, SaveableObject, "QX.Vesk.Core.SaveableObjectDynamic")
 public:
  /// With an id of its own.
  std::shared_ptr<SaveData> NewSaveData() override;
};

}  // namespace QX::Vesk::Core
