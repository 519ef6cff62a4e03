/*
 * Shows a toothbrush in use while it is dragged, and brushes the animal mouths it is held to.
 * TriggerHooverAreas looks for mouths under the brush's own points and passes them to
 * OnHoveringOverArea, which turns on the effect and keeps the sound going. IsReady gates all of
 * this, so a subclass can hold back the brushing while the base class's dragging still works.
 */
#include "game/content/Ostrel/Shared/Toothbrush.h"

#include "engine/drawing/FlipBook.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ReachToMouth.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float TurnTime = 0.1f, SoundGoesOn = 0.1f;

}  // namespace

void Toothbrush::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("frame", frame)("rotateEulerAngles", rotateEulerAngles);
}

void Toothbrush::ShowFrame(int index) {
  if (frame) frame->Show(index);
}

void Toothbrush::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  if (!IsReady()) return;
  ShowFrame(1);
  TiltUnderFinger(rotateEulerAngles, TurnTime, TurnTime);
}

void Toothbrush::HandleOnDragEndSpecificActions() {
  // Ends the sound at once on letting go, without waiting for the SoundGoesOn timer.
  StopBrushSound();
  ItemDraggable::HandleOnDragEndSpecificActions();
  if (IsReady()) ShowFrame(0);
}

void Toothbrush::TriggerHooverAreas() {
  ItemDraggable::TriggerHooverAreas();
  if (!IsReady()) return;
  std::vector<ActionAreaAnimalMouth*> mouths;
  // Each of the brush's ray points is tried, in addition to the areas that the base class has just
  // handled. The hits are gathered first and then filtered by what the mouth accepts.
  for (SceneObject* point : raycastTransforms)
    if (point) SortedRaycaster<ActionAreaAnimalMouth>::RaycastForwardUnsorted(point->Position().XY(), raycastMask, mouths);
  for (auto* mouth : mouths)
    if (mouth->CanItemTriggerHooverArea(this)) OnHoveringOverArea(mouth);
}

void Toothbrush::OnHoveringOverArea(ActionArea* area) {
  ItemDraggable::OnHoveringOverArea(area);
  auto* mouth = IsReady() ? dynamic_cast<ActionAreaAnimalMouth*>(area) : nullptr;
  if (!mouth) return;
  mouth->ToggleToothBrushEffect(true);
  if (auto* picture = frame ? frame->Get<BristlesOnTeeth>() : nullptr) picture->Brush(*mouth);
  // A soundID of -1 means that no sound is playing, so repeated hovering keeps one sound instead
  // of stacking new ones.
  if (soundID == -1) soundID = ThingSounds::Play("ToothbrushBrush", Owner(), false);
  stopSound.Stop();
  // Each hover call puts the stop off again. With calls at 0, 0.05 and 0.1 s, the sound stops at
  // 0.2 s, which is 0.1 s after the last one.
  stopSound = InvokeExtensions::Invoke(this, [this] { StopBrushSound(); }, SoundGoesOn);
}

void Toothbrush::StopBrushSound() {
  stopSound.Stop();
  ThingSounds::Stop(soundID);
  soundID = -1;
}

void Toothbrush::Reset() {
  ItemDraggable::Reset();
  StopBrushSound();
}

}  // namespace QX::Vesk::Ostrel
