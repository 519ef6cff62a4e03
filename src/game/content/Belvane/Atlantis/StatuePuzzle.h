#pragma once
#include <vector>

#include "game/content/Belvane/Atlantis/AtlantisThings.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// A hole in the crown of the stone king. It only takes the statue of its shape.
class AtlantisStatueSlot : public ActionAreaAttachSlot {
  DESCRIBED(AtlantisStatueSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.AtlantisStatueSlot")
 public:
  ShapeTypeEnum shape{};
  Ref<SceneObject> glow;  ///< shown while a finger holds a statue of this shape and the hole is empty
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// The stone king. He wakes up when all four statues are in his crown, and stays awake. Only then can the things in his mouth be
/// seen.
class AtlantisStatuePuzzle : public SaveableObjectStatic {
  DESCRIBED(AtlantisStatuePuzzle, SaveableObjectStatic, "QX.Vesk.Belvane.AtlantisStatuePuzzle")
 public:
  bool IsAwake() const { return isFirstlyFinish; }

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDestroy() override;

 private:
  void HandleOnDragging(ShapeTypeEnum shape, bool dragging);
  void Show();

  std::vector<Ref<AtlantisStatueSlot>> slots;
  Ref<SceneObject> asleep, awake;  ///< the king's two looks; one is shown
  Ref<ActionArea> treasure;        ///< area in the king's mouth; active while he is awake
  Ref<EffectController> joy;
  bool isFirstlyFinish = false;
};

}  // namespace QX::Vesk::Belvane
