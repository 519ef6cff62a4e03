/*
 * Lets a jug pour into a mouth over which it hovers, and shows its spout at the lips. Hovering
 * only tilts the jug, reports the mouth to `reach` and lets it drink. Update then moves the jet
 * and the pictures by the vector that `reach` returns.
 */
#include "game/core/items/food/ItemJug.h"

#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float AboveLips = 0.25f;

}  // namespace

void ItemJug::PourInto(ActionAreaAnimalMouth& mouth) {
  if (IsEmpty()) return;
  Rotate();
  reach.To(mouth);
  mouth.Drink(LiquidColor());
}

void ItemJug::OnHoveringOverArea(ActionArea* area) {
  ItemDrinkable::OnHoveringOverArea(area);
  if (auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area)) PourInto(*mouth);
}

void ItemJug::Update() {
  ItemDrinkable::Update();
  if (reach.Rests() || !rotateTransform || !pourLiquidEffect) return;
  // Moves only the pictures and the jet. The jug itself stays under the finger.
  SceneObject& spout = pourLiquidEffect->Owner();
  // Takes back the last shift before the new one is measured, or the shifts would add up. With a
  // local x of 1.5 and 0.5 in `reached`, the spout starts from 1 again.
  const Vec3 home = spout.LocalPosition() - reached;
  spout.SetLocalPosition(home);
  const Vec3 way = reach.Step(spout.Position(), AboveLips);
  const bool isHome = way == Vec3{};
  if (!isHome) spout.SetPosition(spout.Position() + way);
  // `way` is in world units, so the shift is measured again in local units.
  reached = spout.LocalPosition() - home;
  for (auto* picture : rotateTransform->GetAllBelow<PictureRenderer>(Inactive::Include)) {
    if (isHome) picture->nudge.reset();
    else picture->nudge = Affine{.origin = way};
  }
}

}  // namespace QX::Vesk::Core
