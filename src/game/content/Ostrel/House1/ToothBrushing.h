#pragma once
#include "engine/time/Routine.h"
#include "game/content/Prelude.h"
#include "game/core/items/kinds/OstrelHouse1DumpItem.h"
#include "game/core/items/tools/ITool.h"

namespace engine { class FlipBook; }

namespace QX::Vesk::Ostrel {

/// Held to a mouth, it foams there.
class OstrelHouse1ToothPaste : public OstrelHouse1DumpItem, public ITool {
  NAMED(OstrelHouse1ToothPaste, OstrelHouse1DumpItem, "QX.Vesk.Ostrel.OstrelHouse1ToothPaste")
 public:
  void OnHoveringOverArea(ActionArea* area) override;
};

/// Lies across while it is held, and brushes the teeth of whoever it is held to.
class OstrelHouse1ToothBursh : public ItemDraggable, public ITool {
  DESCRIBED(OstrelHouse1ToothBursh, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1ToothBursh")
 public:
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void TriggerHooverAreas() override;  ///< it brushes for a finger on the chin, too
  void OnHoveringOverArea(ActionArea* area) override;
  void Reset() override;

 private:
  void StopBrushSound();
  void ShowFrame(int index);

  Ref<FlipBook> frame;  ///< at rest and in use; may be missing
  Vec3 rotateEulerAngles{0, 0, 90};
  RoutineHandle stopSound;
  int soundID = -1;
};

}  // namespace QX::Vesk::Ostrel
