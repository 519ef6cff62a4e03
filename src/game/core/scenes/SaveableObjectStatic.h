#pragma once
#include "game/core/scenes/SaveableObject.h"

namespace QX::Vesk::Core {

class SceneUidHelper;

/// A saveable thing that is part of its place: a shelf, a machine, a door, the camera. Its id comes from
/// the scene's data, or else from where it stands in the tree: then a new name loses what was saved on it.
class SaveableObjectStatic : public SaveableObject {
  DESCRIBED(SaveableObjectStatic, SaveableObject, "QX.Vesk.Core.SaveableObjectStatic")
 public:
  bool saveCustomData = false;  ///< whether its own record is saved, and not only what it holds
  std::string staticDataID;
  Ref<SceneUidHelper> uidHelper;

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> NewSaveData() override;
  /// Gives it an id when it has none yet; by force, a newly drawn one.
  virtual void RefreshStaticID(bool forceOverwrite);
  void NewStaticID() { RefreshStaticID(true); }
  bool MarkedForSaving() const { return saveCustomData; }
};

}  // namespace QX::Vesk::Core
