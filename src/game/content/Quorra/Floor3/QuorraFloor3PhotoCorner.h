#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A board for photos and small things. An effect plays for each new one. Things can't be wrapped while they hang here.
class QuorraFloor3PhotoBoardArea : public ActionAreaAttach {
  DESCRIBED(QuorraFloor3PhotoBoardArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraFloor3PhotoBoardArea")
 public:
  Ref<EffectController> effect;

  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  void OnSceneInitialized();
  bool isInit = false;
};

class PhotoboothData : public ObjectRecord {
  DESCRIBED(PhotoboothData, SaveData, "QX.Vesk.Quorra.PhotoboothData")
 public:
  int index = 0;
  PhotoboothData() = default;
  explicit PhotoboothData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// A photo booth. Each tap shows the next background. Saves keep which one is shown.
class QuorraFloor3Photobooth : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor3Photobooth, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor3Photobooth")
 public:
  std::vector<Ref<SceneObject>> backgrounds;

  int CurrentIndex() const { return currentIndex; }
  void OnTouch();
  void SetBackground(int index);  ///< an invalid index hides all backgrounds
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  int currentIndex = 0;
};

}  // namespace QX::Vesk::Quorra
