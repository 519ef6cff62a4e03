#pragma once
#include "common/Prelude.h"
#include "engine/time/Tween.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class EffectController;

/// Something that pours as long as it is held: its picture tilts, and what comes out is an effect.
class OstrelHouse1DumpItem : public ItemDraggable {
  DESCRIBED(OstrelHouse1DumpItem, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1DumpItem")
 public:
  void Reset() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void OnDestroy() override;
  virtual void RotateToPouring();
  virtual void RotateToDefault(bool withTween);

 protected:
  Ref<EffectController> particle;  ///< may be missing
  Ref<SceneObject> model;
  int direction = 1;               ///< of the tilt: -1 for the other side
  float roateTime = 0.3f;          ///< seconds

 private:
  Tween tween;
};

}  // namespace QX::Vesk::Core
