/*
 * Tilts a model and runs a particle effect from the start of a drag to its end. The drag handlers
 * call RotateToPouring() and RotateToDefault(), and `tween` holds the turn of a separate model, so
 * that the next change or the object's destruction can stop it.
 */
#include "game/core/items/kinds/OstrelHouse1DumpItem.h"

#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float PouringAngle = 45;

}  // namespace

void OstrelHouse1DumpItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("particle", particle)("model", model)("direction", direction)("roateTime", roateTime);
}

void OstrelHouse1DumpItem::RotateToPouring() {
  tween.Kill();
  // The sign of `direction` picks the side: 1 gives 45 degrees and -1 gives -45.
  const Vec3 pouring{0, 0, static_cast<float>(direction) * PouringAngle};
  // If the whole thing tilts, it must do so through TiltUnderFinger, or it stands upright as soon as the finger moves.
  if (model == &Owner()) TiltUnderFinger(pouring, roateTime, roateTime);
  else if (model) tween = tween::RotateLocal(model, pouring, roateTime);
  if (particle) particle->Play(0);
}

void OstrelHouse1DumpItem::RotateToDefault(bool withTween) {
  // A tilt that still runs would otherwise overwrite the upright rotation set below.
  tween.Kill();
  if (model && withTween) tween = tween::RotateLocal(model, {}, roateTime);
  else if (model) model->SetLocalRotation({});
  if (particle) particle->Stop();
}

void OstrelHouse1DumpItem::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  RotateToPouring();
}

void OstrelHouse1DumpItem::HandleOnDragEndSpecificActions() {
  // The model stands upright at once, without a tween, before the base class ends the drag.
  RotateToDefault(false);
  ItemDraggable::HandleOnDragEndSpecificActions();
}

void OstrelHouse1DumpItem::Reset() {
  ItemDraggable::Reset();
  RotateToDefault(false);
}

void OstrelHouse1DumpItem::OnDestroy() {
  ItemDraggable::OnDestroy();
  tween.Kill();
}

}  // namespace QX::Vesk::Core
