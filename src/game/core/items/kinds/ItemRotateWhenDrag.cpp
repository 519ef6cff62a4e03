/*
 * Tilts a model and plays a sound and particles from the start of a drag to its end. The drag
 * handlers call RotateToPouring() and RotateToDefault(), which share Turn() for the movement,
 * while `soundID` remembers the running sound. ItemShaker fills in the particle hooks with its
 * effect.
 */
#include "game/core/items/kinds/ItemRotateWhenDrag.h"

#include "game/core/items/ItemSoundManager.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void ItemRotateWhenDrag::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("model", model)("rotateAngle", rotateAngle)("rotateToPouringTime", rotateToPouringTime);
  d("rotateToDefaultTime", rotateToDefaultTime)("soundName", soundName);
}

void ItemRotateWhenDrag::Turn(float angle, float seconds) {
  if (!model) return;
  // An unfinished turn must end first, or two tweens would set the same rotation. The target angle
  // is absolute: a model stopped at 70 degrees on its way to 145 goes back to 0 from there.
  tween::Kill(model.Get());
  tween::RotateLocal(model, {0, 0, angle}, seconds);
}

void ItemRotateWhenDrag::RotateToPouring() {
  Turn(rotateAngle, rotateToPouringTime);
  PlayParticle();
  PlaySound(soundName);
}

void ItemRotateWhenDrag::RotateToDefault() {
  Turn(0, rotateToDefaultTime);
  StopParticel();
  StopSound();
}

void ItemRotateWhenDrag::PlaySound(const std::string& name) {
  auto* sounds = soundID ? nullptr : ItemSoundManager::Instance();
  // If there is no sound manager, `soundID` stays empty, so the next call can try again.
  if (sounds) soundID = sounds->PlayCustomItemSound(name, &Owner(), true);
}

void ItemRotateWhenDrag::StopSound() {
  auto* sounds = soundID ? ItemSoundManager::Instance() : nullptr;
  if (sounds) sounds->StopCustomItemSound(*soundID);
  // This is cleared even without a manager, or PlaySound() would stay blocked.
  soundID.reset();
}

void ItemRotateWhenDrag::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  RotateToPouring();
}

void ItemRotateWhenDrag::HandleOnDragEndSpecificActions() {
  // The turn back starts before the base class ends the drag, so that OnAttachedToArea() can
  // complete it if the thing lands in an area.
  RotateToDefault();
  ItemDraggable::HandleOnDragEndSpecificActions();
}

void ItemRotateWhenDrag::OnAttachedToArea(ActionArea* area) {
  if (model) tween::Complete(model.Get());  // the thing must stand upright in the area
  ItemDraggable::OnAttachedToArea(area);
}

void ItemRotateWhenDrag::Reset() {
  ItemDraggable::Reset();
  if (model) {
    tween::Kill(model.Get());
    model->SetLocalRotation({});
  }
}

void ItemRotateWhenDrag::OnDestroy() {
  ItemDraggable::OnDestroy();
  if (model) tween::Kill(model.Get());
  // The ID is lost with the object, so a sound that still plays must be stopped now.
  StopSound();
}

void ItemShaker::Describe(Description& d) {
  ItemRotateWhenDrag::Describe(d);
  d("contents", contents);
}

void ItemShaker::PlayParticle() {
  if (contents) contents->Play();
}
void ItemShaker::StopParticel() {
  if (contents) contents->Stop();
}

}  // namespace QX::Vesk::Core
