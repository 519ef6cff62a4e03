#pragma once
#include "engine/time/Routine.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"

namespace engine { class FlipBook; }

namespace QX::Vesk::Ostrel {

/// Lies across while it is held, and brushes the teeth of whoever it is held to.
class Toothbrush : public ItemDraggable, public ITool {
  DESCRIBED(Toothbrush, ItemDraggable, "QX.Vesk.Ostrel.Toothbrush")
 public:
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void TriggerHooverAreas() override;  ///< it brushes for a finger on the chin, too
  void OnHoveringOverArea(ActionArea* area) override;
  void Reset() override;

 protected:
  virtual bool IsReady() const { return !IsWrapped(); }  ///< to brush

 private:
  void StopBrushSound();
  void ShowFrame(int index);

  Ref<FlipBook> frame;  ///< its picture at rest and in use; may be missing
  Vec3 rotateEulerAngles{0, 0, 90};
  RoutineHandle stopSound;
  int soundID = -1;
};

}  // namespace QX::Vesk::Ostrel
