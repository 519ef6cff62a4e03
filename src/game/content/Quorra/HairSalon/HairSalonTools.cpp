/*
 * Gives the hair salon's hand-held tools their movement, sound and sparkle. The drag hooks react
 * to the finger that holds a tool, while `Touch` and `Leave` react to the friend or pet under it.
 * For the comb and scissors, `Play` sets `IsDraggingOverAnimals` and starts the sound, and `Stop`
 * undoes both. The scissors and hair spray also turn their parts with tweens, which `Reset` and
 * `OnDestroy` have to kill.
 */
#include "game/content/Quorra/HairSalon/HairSalonTools.h"

#include "engine/data/Log.h"
#include "game/core/items/ActionAreaChangeHair.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

// Degrees of the open blades, and seconds for opening or closing them.
constexpr float leftRotation = -20, rightRotation = 20, SnipTime = 0.5f;
// Degrees that the hair spray leans over, and seconds for the tilt in either direction.
constexpr float SprayTilt = 150, TiltTime = 0.5f;

}  // namespace

// The comb

void ShoppingQuorraHairSalonComb::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("itemUseSound", itemUseSound)("effect", effect);
}

// `Play` runs again even while the comb is playing, so the effect gets the colour of whoever is
// touched now. White is for those without hair data.
void ShoppingQuorraHairSalonComb::Touch(ItemDraggable& who) {
  const auto* hair = HairOf(who);
  Play(hair ? hair->GetHairColor() : White);
  Smile(who);
}

// A release over a friend ends the sparkle and sound here, without waiting for `Leave`.
void ShoppingQuorraHairSalonComb::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  if (IsDraggingOverAnimals) Stop();
}

void ShoppingQuorraHairSalonComb::OnDisable() {
  Stop();
  ItemDraggable::OnDisable();
}

void ShoppingQuorraHairSalonComb::Play(Color c) {
  if (effect) effect->Play(c, 0);
  IsDraggingOverAnimals = true;
  sound.Play(itemUseSound, Component::Owner());
}

void ShoppingQuorraHairSalonComb::Stop() {
  if (effect) effect->Stop();
  IsDraggingOverAnimals = false;
  sound.Stop();
}

// The scissors

void ShoppingQuorraHairSalonScissors::Describe(Description& d) {
  ItemHairCutter::Describe(d);
  d("leftSide", leftSide)("rightSide", rightSide);
}

void ShoppingQuorraHairSalonScissors::HandleOnDragStartSpecificActions() {
  ItemHairCutter::HandleOnDragStartSpecificActions();
  ToggleCuttingAnimation(true);
}

void ShoppingQuorraHairSalonScissors::Touch(ItemDraggable& who) {
  const bool hasHair = HairOf(who);  // false for pets
  // The flag keeps repeated touches from restarting the sound. If the scissors slide from a friend
  // with hair to a pet, `Leave` ends it.
  if (hasHair && !IsDraggingOverAnimals) Play();
  else if (!hasHair) Leave();
}

void ShoppingQuorraHairSalonScissors::Leave() {
  if (IsDraggingOverAnimals) Stop();
}

void ShoppingQuorraHairSalonScissors::HandleOnDragEndSpecificActions() {
  ItemHairCutter::HandleOnDragEndSpecificActions();
  ToggleCuttingAnimation(false);
  Leave();
}

void ShoppingQuorraHairSalonScissors::ToggleCuttingAnimation(bool enabled) {
  // `OpenScissors` reads `animate`, so it must be set first.
  animate = enabled;
  enabled ? OpenScissors() : CloseScissors();
}

// This check ends the loop of opening and closing. `CloseScissors` has none, so after a release
// the blades still close within 0.5 s, and the next call here does nothing. While held, one snip
// takes 0.5 + 0.5 = 1 s.
void ShoppingQuorraHairSalonScissors::OpenScissors() {
  if (animate) TurnBlades(leftRotation, rightRotation, &ShoppingQuorraHairSalonScissors::CloseScissors);
}

void ShoppingQuorraHairSalonScissors::CloseScissors() { TurnBlades(0, 0, &ShoppingQuorraHairSalonScissors::OpenScissors); }

// `then` is the next half of the snip. Only the right blade's tween calls it, as both take equally
// long and two callbacks would start the next half twice. If a blade is missing, the loop ends
// here.
void ShoppingQuorraHairSalonScissors::TurnBlades(float left, float right, void (ShoppingQuorraHairSalonScissors::*then)()) {
  KillTweens();
  if (!leftSide || !rightSide) return;
  leftTween = tween::RotateLocal(leftSide, {0, 0, left}, SnipTime);
  rightTween = tween::RotateLocal(rightSide, {0, 0, right}, SnipTime)
                   .OnComplete([self = Ref<ShoppingQuorraHairSalonScissors>(this), then] { if (self) (self.Get()->*then)(); });
}

void ShoppingQuorraHairSalonScissors::KillTweens() {
  leftTween.Kill();
  rightTween.Kill();
}

void ShoppingQuorraHairSalonScissors::Play() {
  Log::Info("startItem_Scissors");
  IsDraggingOverAnimals = true;
  sound.Play("Item_Scissors", Component::Owner());
}

void ShoppingQuorraHairSalonScissors::Stop() {
  Log::Info("stopItem_Scissors");
  IsDraggingOverAnimals = false;
  sound.Stop();
}

// Shuts the blades at once instead of through a tween, whose callback would go on with the loop.
void ShoppingQuorraHairSalonScissors::Reset() {
  ItemHairCutter::Reset();
  animate = false;
  KillTweens();
  for (auto& side : {leftSide, rightSide})
    if (side) side->SetLocalRotation({});
}

void ShoppingQuorraHairSalonScissors::OnDestroy() {
  ItemHairCutter::OnDestroy();
  KillTweens();
}

// The hair spray

void ShoppingQuorraHairSpray::Describe(Description& d) {
  ItemHairColorChanger::Describe(d);
  d("body", body)("spraySVG", spraySVG)("effect", effect);
}

void ShoppingQuorraHairSpray::Initialize() {
  ItemHairColorChanger::Initialize();
  ShowColor();
  if (effect) effect->Stop();
}

// Saved data may bring another colour, so the picture is coloured again once the base class has
// had the data.
void ShoppingQuorraHairSpray::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemHairColorChanger::ApplySaveData(data);
  ShowColor();
}

// `OnRotated` takes the effect's colour from this picture, so the two match.
void ShoppingQuorraHairSpray::ShowColor() {
  if (spraySVG) spraySVG->color = AnimalPartsManager::GetHairColor(Color());
}

void ShoppingQuorraHairSpray::HandleOnDragStartSpecificActions() {
  ItemHairColorChanger::HandleOnDragStartSpecificActions();
  SetEffect(true);
}

void ShoppingQuorraHairSpray::HandleOnDragEndSpecificActions() {
  ItemHairColorChanger::HandleOnDragEndSpecificActions();
  SetEffect(false);
}

// The sound starts with the tilt, but the effect waits 0.5 s for `OnRotated`. On release, both
// stop at once, while the spray still turns back.
void ShoppingQuorraHairSpray::SetEffect(bool state) {
  if (state) {
    Rotate();
    sound.Play("Item_HairStyle_Colors", Component::Owner());
  } else {
    RotateBack();
    if (effect) effect->Stop();
    sound.Stop();
  }
}

void ShoppingQuorraHairSpray::Rotate() {
  TryKillTween();
  if (!body) return;
  rotateTween = tween::RotateLocal(body, {0, 0, SprayTilt}, TiltTime)
                    .OnComplete([self = Ref<ShoppingQuorraHairSpray>(this)] { if (self) self->OnRotated(); });
}

void ShoppingQuorraHairSpray::OnRotated() {
  if (effect && spraySVG) effect->Play(spraySVG->color, 0);
}

// Without the kill, a release after 0.2 s would leave two tweens turning `body` in opposite
// directions.
void ShoppingQuorraHairSpray::RotateBack() {
  TryKillTween();
  if (body) rotateTween = tween::RotateLocal(body, {}, TiltTime);
}

void ShoppingQuorraHairSpray::TryKillTween() { rotateTween.Kill(); }

void ShoppingQuorraHairSpray::Reset() {
  ItemHairColorChanger::Reset();
  TryKillTween();
  if (body) body->SetLocalRotation({});
}

void ShoppingQuorraHairSpray::OnDestroy() {
  ItemHairColorChanger::OnDestroy();
  TryKillTween();
}

// The spray bottle

void ShoppingQuorraBottleSpray::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("effect", effect);
}

void ShoppingQuorraBottleSpray::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  if (effect) effect->Play();
}

}  // namespace QX::Vesk::Quorra
