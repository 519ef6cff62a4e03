#pragma once
#include <vector>

#include "game/content/Belvane/Atlantis/AtlantisThings.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// A hole in the king's crown, for the statue of its shape.
class AtlantisStatueSlot : public ActionAreaAttachSlot {
  DESCRIBED(AtlantisStatueSlot, ActionAreaAttachSlot, "QX.Vesk.Belvane.AtlantisStatueSlot")
 public:
  ShapeTypeEnum shape{};
  Ref<SceneObject> glow;  ///< shows the way while that statue is carried
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// The king of stone. Once all statues have been in his crown he is awake for good, and shows what is in his mouth. Whoever
/// completes it again makes him glad again.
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
  Ref<SceneObject> asleep, awake;  ///< his two looks
  Ref<ActionArea> treasure;        ///< there while he is awake
  Ref<EffectController> joy;
  bool isFirstlyFinish = false;
};

}  // namespace QX::Vesk::Belvane
