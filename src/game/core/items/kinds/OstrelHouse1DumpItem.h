#pragma once
#include "common/Prelude.h"
#include "engine/time/Tween.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class EffectController;

/// A thing that pours while a finger holds it. Its model tilts, and an effect shows what comes out.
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
  Ref<EffectController> particle;  ///< may be null
  Ref<SceneObject> model;
  int direction = 1;               ///< side of the tilt: 1 for left, -1 for right
  float roateTime = 0.3f;          ///< seconds for tilting or turning back

 private:
  Tween tween;
};

}  // namespace QX::Vesk::Core
