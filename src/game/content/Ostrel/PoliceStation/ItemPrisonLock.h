#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {
class ActionAreaAttachSlot;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Ostrel {

class LockSaveData : public ItemSaveData {
  DESCRIBED(LockSaveData, ItemSaveData, "QX.Vesk.Ostrel.LockSaveData")
 public:
  bool isUnlocked = false;
  LockSaveData() = default;
  explicit LockSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// The lock of a cell. A key in its slot opens it and drops out. It takes a key only while it is locked and hangs
/// where it is held, that is, inactive.
class ItemPrisonLock : public ItemDraggable {
  DESCRIBED(ItemPrisonLock, ItemDraggable, "QX.Vesk.Ostrel.ItemPrisonLock")
 public:
  WiredEvent<> onUnlockFinished;
  bool IsUnlocked() const { return isUnlocked; }

  void Lock();
  void UnLock();
  void OnAnimationFinished(OstrelSVGAnimator* finished);  ///< to be wired to the animation

  void ToggleObject(ObjectState state, bool withChildren) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void Start(bool opening, const char* sound);
  void Shake();
  void DropKey();

  Ref<PictureRenderer> svgRender;
  Ref<OstrelSVGAnimator> animator;        ///< forward: it opens
  Ref<ActionAreaAttachSlot> keySlot;
  Ref<SceneObject> shakePivot;
  bool isUnlocked = false;
  Sequence sequence;
};

}  // namespace QX::Vesk::Ostrel
