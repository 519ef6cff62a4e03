#include "game/content/Ostrel/House1/ToothBrushing.h"

#include "engine/drawing/FlipBook.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ReachToMouth.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float TurnTime = 0.1f, SoundGoesOn = 0.1f;

/// The mouth, when the area is one.
ActionAreaAnimalMouth* Brush(ActionArea* area) {
  auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area);
  if (mouth) mouth->ToggleToothBrushEffect(true);
  return mouth;
}

}  // namespace

void OstrelHouse1ToothPaste::OnHoveringOverArea(ActionArea* area) {
  OstrelHouse1DumpItem::OnHoveringOverArea(area);
  Brush(area);
}

void OstrelHouse1ToothBursh::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("frame", frame)("rotateEulerAngles", rotateEulerAngles);
}

void OstrelHouse1ToothBursh::ShowFrame(int index) {
  if (frame) frame->Show(index);
}

void OstrelHouse1ToothBursh::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  if (IsWrapped()) return;
  ShowFrame(1);
  TiltUnderFinger(rotateEulerAngles, TurnTime, TurnTime);
}

void OstrelHouse1ToothBursh::HandleOnDragEndSpecificActions() {
  StopBrushSound();
  ItemDraggable::HandleOnDragEndSpecificActions();
  if (!IsWrapped()) ShowFrame(0);
}

void OstrelHouse1ToothBursh::TriggerHooverAreas() {
  ItemDraggable::TriggerHooverAreas();
  if (IsWrapped()) return;
  std::vector<ActionAreaAnimalMouth*> mouths;
  for (SceneObject* point : raycastTransforms)
    if (point) SortedRaycaster<ActionAreaAnimalMouth>::RaycastForwardUnsorted(point->Position().XY(), raycastMask, mouths);
  for (auto* mouth : mouths)
    if (mouth->CanItemTriggerHooverArea(this)) OnHoveringOverArea(mouth);
}

void OstrelHouse1ToothBursh::OnHoveringOverArea(ActionArea* area) {
  ItemDraggable::OnHoveringOverArea(area);
  auto* mouth = Brush(area);
  if (!mouth) return;
  if (auto* picture = Get<BristlesOnTeeth>()) picture->Brush(*mouth);
  if (soundID == -1) soundID = ThingSounds::Play("ToothbrushBrush", Owner(), false);
  stopSound.Stop();
  stopSound = InvokeExtensions::Invoke(this, [this] { StopBrushSound(); }, SoundGoesOn);
}

void OstrelHouse1ToothBursh::StopBrushSound() {
  stopSound.Stop();
  ThingSounds::Stop(soundID);
  soundID = -1;
}

void OstrelHouse1ToothBursh::Reset() {
  ItemDraggable::Reset();
  StopBrushSound();
}

}  // namespace QX::Vesk::Ostrel
