/*
 * Swings a fan's feathers after a tap and for as long as it is held to somebody. Both ways lead to
 * Wave(), which plays one round. When that round completes, it starts another if isHeldToSomebody
 * is still set, so Leave() lets the present round finish instead of cutting it short.
 */
#include "game/content/Belvane/Desert/HandFan.h"

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/Seen.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float Swing = 16, SwingTime = 0.34f;  // degrees to either side, and seconds from one side to the other

}  // namespace

void BelvaneDesertHandFan::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("feathers", feathers)("breeze", breeze);
}

void BelvaneDesertHandFan::AnswerTap() {
  const auto* place = HoldingArea();
  // Prefers the animal above the holding area, and otherwise takes whoever is at the fan's middle.
  // The fan waves even if nobody is found.
  ItemDraggable* who = place ? place->Transform().GetAbove<Animal>() : nullptr;
  if (!who) who = SomebodyAt(Seen::MiddleOf(*this), this);
  if (who) Smile(*who);
  Wave();
}

void BelvaneDesertHandFan::Touch(ItemDraggable& who) {
  isHeldToSomebody = true;
  Smile(who);
  Wave();
}

void BelvaneDesertHandFan::Treat(ItemDraggable& who) {
  CameraControllerNavigationItem::KeepViewStill(*this);
  if (who.AsAnimal()) Smile(who);  // a pet has already reacted in Touch()
}

void BelvaneDesertHandFan::Wave() {
  // A round that is under way is left alone, so quick taps neither restart it nor repeat the
  // sound.
  if (waving.IsActive() || !feathers) return;
  if (breeze) breeze->Play();
  ThingSounds::Play("Desert_Fan", Component::Owner());
  const auto to = [this](float angle, float seconds) { return tween::RotateLocal(feathers, {0, 0, angle}, seconds).SetEase(Ease::InOutSine); };
  waving = Sequence::Create();
  waving.Append(to(Swing, SwingTime / 2));
  // The feathers go from 0 to 16, -16, 16, -16 and back to 0 degrees. The outer parts take 0.17 s
  // and these three 0.34 s each, 1.36 s in all.
  for (const float side : {-Swing, Swing, -Swing}) waving.Append(to(side, SwingTime));
  waving.Append(to(0, SwingTime / 2));
  waving.OnComplete([fan = Ref(this)] {
    if (!fan) return;
    // Has to come before Wave(), which returns at once while the sequence is active.
    fan->Stop();
    if (fan->isHeldToSomebody) fan->Wave();
  });
}

void BelvaneDesertHandFan::Stop() {
  waving.Kill();
  if (feathers) feathers->SetLocalRotation({});
  if (breeze) breeze->Stop();
}

void BelvaneDesertHandFan::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  if (wrapped) Stop();
}

void BelvaneDesertHandFan::Reset() {
  ItemDraggable::Reset();
  isHeldToSomebody = false;
  Stop();
}

void BelvaneDesertHandFan::OnDestroy() {
  ItemDraggable::OnDestroy();
  waving.Kill();
}

}  // namespace QX::Vesk::Belvane
