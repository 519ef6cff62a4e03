#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/FirstAidCenterTreatTool.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Lurra {

/// A plaster for whatever hurts: its middle goes on the sore spot.
class FirstAidCenterBandagePatch : public ItemDraggable, public FirstAidCenterTreatTool {
  DESCRIBED(FirstAidCenterBandagePatch, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterBandagePatch")
 public:
  Vec3 GetTreatOffset(Vec3 targetPosition) override;
  Kind TreatToolKind() const override { return Kind::BandagePatch; }

 private:
  Ref<SceneObject> centerPoint;  ///< empty: its own place
};

}  // namespace QX::Vesk::Lurra
