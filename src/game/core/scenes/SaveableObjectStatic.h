#pragma once
#include "game/core/scenes/SaveableObject.h"

namespace QX::Vesk::Core {

class SceneUidHelper;

/// A fixed part of a place, such as a shelf, a door or the camera. Without an id in the scene file, its id is calculated from its
/// path. Renaming the object then loses what was saved on it.
class SaveableObjectStatic : public SaveableObject {
  DESCRIBED(SaveableObjectStatic, SaveableObject, "QX.Vesk.Core.SaveableObjectStatic")
 public:
  bool saveCustomData = false;  ///< true if the object's own record is saved, and not only what it holds
  std::string staticDataID;
  Ref<SceneUidHelper> uidHelper;

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> NewSaveData() override;
  /// Gives the object an id if it has none. With `forceOverwrite`, always gives it a new random one.
  virtual void RefreshStaticID(bool forceOverwrite);
  void NewStaticID() { RefreshStaticID(true); }
  bool MarkedForSaving() const { return saveCustomData; }
};

}  // namespace QX::Vesk::Core
