#pragma once
#include "engine/time/Routine.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"

namespace engine { class FlipBook; }

namespace QX::Vesk::Ostrel {

/// A toothbrush. It turns sideways when it is picked up, and brushes the teeth that it is held to.
class Toothbrush : public ItemDraggable, public ITool {
  DESCRIBED(Toothbrush, ItemDraggable, "QX.Vesk.Ostrel.Toothbrush")
 public:
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void TriggerHooverAreas() override;  ///< also brushes if the finger is a little below the mouth
  void OnHoveringOverArea(ActionArea* area) override;
  void Reset() override;

 protected:
  virtual bool IsReady() const { return true; }

 private:
  void StopBrushSound();
  void ShowFrame(int index);

  Ref<FlipBook> frame;  ///< the pictures at rest and in use; may be null
  Vec3 rotateEulerAngles{0, 0, 90};
  RoutineHandle stopSound;
  int soundID = -1;
};

}  // namespace QX::Vesk::Ostrel
