#pragma once
#include "common/NamedEnum.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/FirstAidCenterTreatTool.h"
#include "game/core/items/food/ItemJug.h"
#include "game/core/items/kinds/ItemLid.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Lurra {

NAMED_ENUM(BandagePatchColor, White, Brown, Pink, Blue, DarkBlue, Green)

/// Returns the tool's position at which `workingPoint` lies on `target`. Assumes that the tool isn't scaled.
Vec3 TreatOffset(ItemDraggable& tool, SceneObject* workingPoint, Vec3 target);

class FirstAidCenterInjectorSaveData : public ItemSaveData {
  DESCRIBED(FirstAidCenterInjectorSaveData, ItemSaveData, "QX.Vesk.Lurra.FirstAidCenterInjectorSaveData")
 public:
  Vec3 pistonLocalPosition;
  Color color = White;
};

/// A syringe. While its tip is held in medicine, it fills up and takes on the medicine's colour. On a patient, it empties.
class FirstAidCenterInjector : public ItemDraggable, public FirstAidCenterTreatTool, public ITool {
  DESCRIBED(FirstAidCenterInjector, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterInjector")
 public:
  SceneObject* TipPoint() const { return tipPoint; }
  Color CurrentColor() const { return currentColor; }
  float GetFillRatio() const;   ///< 0: empty, 1: full
  void CheckSuckArea();
  void Fill(Color newColor);    ///< adds a little medicine; called in each step
  void OnInjectFinished();

  Vec3 GetTreatOffset(Vec3 targetPosition) override;
  Kind TreatToolKind() const override { return Kind::Injector; }
  void OnPistonTap() override;
  bool IsAtWork() const override { return injectSequence.IsActive(); }
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnDraggingSpecificActions() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void SetPistonX(float x);
  void ShowLiquid();
  Ref<SceneObject> tipPoint;
  Ref<SceneObject> piston;      ///< its position shows how full the syringe is
  Ref<SceneObject> leftPoint, rightPoint;  ///< positions of the piston in a full and in an empty syringe
  Ref<PictureRenderer> waterRender;
  Ref<EffectController> effect;
  float fillSpeed = 1;          ///< speed of the piston, in units per second
  float totalDistance = 0;
  Color currentColor = White;   ///< white while the syringe is empty
  Sequence injectSequence;
};

/// The part of a medicine bottle where a syringe fills up.
class FirstAidCenterMedicineBottleSuckArea : public ActionAreaAttach {
  DESCRIBED(FirstAidCenterMedicineBottleSuckArea, ActionAreaAttach, "QX.Vesk.Lurra.FirstAidCenterMedicineBottleSuckArea")
 public:
  Color SuckColor() const { return suckColor; }
  bool OnlyWatches() const override { return true; }
  bool ForceTriggerAction(ItemDraggable*, std::optional<Vec2>) override { return false; }
  bool AcceptsStains() const override { return false; }

 private:
  Color suckColor = White;
};

/// A bottle of medicine. Its cap is hidden while it pours.
class FirstAidCenterMedicineBottle : public ItemJug {
  DESCRIBED(FirstAidCenterMedicineBottle, ItemJug, "QX.Vesk.Lurra.FirstAidCenterMedicineBottle")
 public:
  Lurra::BandagePatchColor BandagePatchColor() const { return bandagePatchColor; }  ///< colour that the medicine gives to plasters
  void Rotate() override;
  void Reset() override;

 private:
  Ref<SceneObject> cover;
  Lurra::BandagePatchColor bandagePatchColor{};
  InvokeHelper::Handle coverInvoke;
};

class FirstAidCenterMedicineChest : public ItemChest {
  NAMED(FirstAidCenterMedicineChest, ItemChest, "QX.Vesk.Lurra.FirstAidCenterMedicineChest")
};

}  // namespace QX::Vesk::Lurra
