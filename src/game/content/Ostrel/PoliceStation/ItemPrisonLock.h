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
};

/// The lock of a prison cell. While it hangs locked on the cell's hasp, its slot takes a key. The key opens the lock and drops out
/// again.
class ItemPrisonLock : public ItemDraggable {
  DESCRIBED(ItemPrisonLock, ItemDraggable, "QX.Vesk.Ostrel.ItemPrisonLock")
 public:
  WiredEvent<> onUnlockFinished;
  bool IsUnlocked() const { return isUnlocked; }

  void Lock();
  void UnLock();
  void OnAnimationFinished(OstrelSVGAnimator* finished);  ///< for the OnComplete event of `animator`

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
  Ref<OstrelSVGAnimator> animator;        ///< opens the lock, or locks it if played backward
  Ref<ActionAreaAttachSlot> keySlot;
  Ref<SceneObject> shakePivot;
  bool isUnlocked = false;
  Sequence sequence;
};

}  // namespace QX::Vesk::Ostrel
