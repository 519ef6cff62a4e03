#pragma once
#include <memory>
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Lurra/FirstAidCenter/MedicineTools.h"
#include "game/core/items/areas/ActionAreaForTreatment.h"

namespace QX::Vesk::Lurra {

/// A roll of plasters. Fingers pull plasters off, and scissors cut them off. Dropped on a sore spot, the roll leaves a plaster
/// there.
class FirstAidCenterBandage : public ItemDraggable {
  DESCRIBED(FirstAidCenterBandage, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterBandage")
 public:
  void OnPatchAreaTouch(QXRaycastHit hit);  ///< called when a finger touches the loose end
  void OnForfexOver();
  void UpdateVisual();
  void Initialize() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void HandleOnDraggingSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  void HidePatches();
  ItemDraggable* FirstPatch() const;
  ItemDraggable* TakeOff(ItemDraggable* patch, Vec3 to);
  Ref<ActionAreaForTreatment> sore;  // the sore spot that gets a plaster if the roll is dropped now
  Ref<ActionAreaAttach> patchCacheArea;
  Ref<BoxCollider2D> collider;                        ///< copies the shape of normalCollider or emptyCollider
  Ref<BoxCollider2D> normalCollider, emptyCollider;
  Ref<SceneObject> normalSvg, emptySvg;
};

/// The part of a roll of plasters where scissors cut it.
class FirstAidCenterBandageForfecCheckArea : public ActionAreaAttach {
  NAMED(FirstAidCenterBandageForfecCheckArea, ActionAreaAttach, "QX.Vesk.Lurra.FirstAidCenterBandageForfecCheckArea")
};

class BandagePatchSaveData : public ItemSaveData {
  DESCRIBED(BandagePatchSaveData, ItemSaveData, "QX.Vesk.Lurra.BandagePatchSaveData")
 public:
  int color = 0;
};

/// A plaster. Its middle is placed on the sore spot. Medicine colours it.
class FirstAidCenterBandagePatch : public ItemDraggable, public FirstAidCenterTreatTool {
  DESCRIBED(FirstAidCenterBandagePatch, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterBandagePatch")
 public:
  BandagePatchColor PatchColor() const { return color; }
  void UpdateVisual();
  void SetColor(BandagePatchColor to);
  void PlayEffect();

  Vec3 GetTreatOffset(Vec3 targetPosition) override;
  Kind TreatToolKind() const override { return Kind::BandagePatch; }
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  Ref<PictureRenderer> render;
  std::vector<std::shared_ptr<Picture>> svgList;  ///< in the order of BandagePatchColor
  Ref<SceneObject> centerPoint;                   ///< the plaster's middle; null: its origin
  Ref<EffectController> effect;
  BandagePatchColor color{};
};

/// An area on a plaster. Medicine that is held here colours the plaster.
class FirstAidCenterBandagePatchColorArea : public ActionAreaAttach {
  DESCRIBED(FirstAidCenterBandagePatchColorArea, ActionAreaAttach, "QX.Vesk.Lurra.FirstAidCenterBandagePatchColorArea")
 public:
  void OnItemHovering(ItemDraggable* item) override;
  bool OnlyWatches() const override { return true; }
  bool ForceTriggerAction(ItemDraggable*, std::optional<Vec2>) override { return false; }
  bool AcceptsStains() const override { return false; }

 private:
  Ref<FirstAidCenterBandagePatch> bandagePatch;
  Ref<FirstAidCenterMedicineBottle> medicineBottle;
};

/// Scissors. They snip as long as a finger holds them, and cut plasters off a roll.
class FirstAidCenterForfex : public ItemDraggable, public ITool {
  DESCRIBED(FirstAidCenterForfex, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterForfex")
 public:
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDraggingSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void Snip();
  void OnSnipped();
  FirstAidCenterBandage* RollBelow() const;
  void StopCutting();
  void StopSound();
  Ref<SceneObject> checkPoint;   ///< the tips of the blades, which cut
  Ref<SceneObject> left, right;  ///< the blades
  Ref<FirstAidCenterBandage> roll;  ///< the roll that each snip cuts; may be null
  bool isCutting = false, hasCut = false;
  Sequence cutSequence;
  std::optional<int> soundId;
};

class FirstAidCenterShear : public ItemDraggable {
  NAMED(FirstAidCenterShear, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterShear")
};

}  // namespace QX::Vesk::Lurra
