#include "game/content/Quorra/HairSalon/HairSalonTools.h"

#include "engine/data/Log.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaChangeHair.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float leftRotation = -20, rightRotation = 20, SnipTime = 0.5f;  // degrees, seconds
constexpr float SprayTilt = 150, TiltTime = 0.5f;
constexpr double HeldAfter = 0.3, AwayAfter = 0.1;  // seconds

ActionAreaChangeHair* HairAt(Vec2 point) {
  std::vector<ActionAreaChangeHair*> found;
  SortedRaycaster<ActionAreaChangeHair>::RaycastForwardUnsorted(point, LayerMask{}, found);
  return found.empty() ? nullptr : found.front();
}

/// The natural colours give a pet its own back.
PetColor FurColor(AnimalHairColorType hair) {
  switch (hair) {
    case AnimalHairColorType::Red: return PetColor::Red;
    case AnimalHairColorType::Blue: return PetColor::Blue;
    case AnimalHairColorType::Green: return PetColor::Green;
    case AnimalHairColorType::Yellow:
    case AnimalHairColorType::Orange: return PetColor::Orange;
    case AnimalHairColorType::Purple: return PetColor::Purple;
    default: return PetColor::None;
  }
}

}  // namespace

// The comb

void ShoppingQuorraHairSalonComb::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("itemUseSound", itemUseSound)("effect", effect);
}

void ShoppingQuorraHairSalonComb::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  if (IsWrapped()) return;
  const auto* hair = HairAt(Position().XY());
  auto* who = SomebodyAt(Position().XY());
  const bool combs = hair || dynamic_cast<ItemPet*>(who);
  if (!combs && IsDraggingOverAnimals) Stop();
  if (!combs || IsDraggingOverAnimals) return;
  Play(hair ? hair->GetHairColor() : White);
  if (who) Smile(*who);
}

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
  d("leftSide", leftSide)("rightSide", rightSide)("hairAbove", hairAbove);
}

void ShoppingQuorraHairSalonScissors::HandleOnDragStartSpecificActions() {
  ItemHairCutter::HandleOnDragStartSpecificActions();
  if (!IsWrapped()) ToggleCuttingAnimation(true);
}

void ShoppingQuorraHairSalonScissors::HandleOnDraggingSpecificActions() {
  ItemHairCutter::HandleOnDraggingSpecificActions();
  if (IsWrapped()) return;
  auto* overHair = HairAt(Position().XY() + Vec2{0, hairAbove});
  if (overHair) overHair->OnItemHovering(this);  // where it snips, it cuts
  if (overHair && !IsDraggingOverAnimals) Play();
  else if (!overHair && IsDraggingOverAnimals) Stop();
}

void ShoppingQuorraHairSalonScissors::HandleOnDragEndSpecificActions() {
  ItemHairCutter::HandleOnDragEndSpecificActions();
  ToggleCuttingAnimation(false);
  if (IsDraggingOverAnimals) Stop();
}

void ShoppingQuorraHairSalonScissors::ToggleCuttingAnimation(bool enabled) {
  animate = enabled;
  enabled ? OpenScissors() : CloseScissors();
}

void ShoppingQuorraHairSalonScissors::OpenScissors() {
  if (animate) TurnBlades(leftRotation, rightRotation, &ShoppingQuorraHairSalonScissors::CloseScissors);
}

void ShoppingQuorraHairSalonScissors::CloseScissors() { TurnBlades(0, 0, &ShoppingQuorraHairSalonScissors::OpenScissors); }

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

// The spray

void ShoppingQuorraHairSpray::Describe(Description& d) {
  ItemHairColorChanger::Describe(d);
  d("body", body)("spraySVG", spraySVG)("effect", effect);
}

void ShoppingQuorraHairSpray::Initialize() {
  ItemHairColorChanger::Initialize();
  ShowColor();
  if (effect) effect->Stop();
}

void ShoppingQuorraHairSpray::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemHairColorChanger::ApplySaveData(data);
  ShowColor();
}

void ShoppingQuorraHairSpray::ShowColor() {
  if (spraySVG) spraySVG->color = AnimalPartsManager::GetHairColor(Color());
}

bool ShoppingQuorraHairSpray::IsHeldTo(const Component& who) {
  const double now = Time::Now();
  auto& visit = visits.try_emplace(&who, now, now).first->second;
  if (now - visit.last > AwayAfter) visit.begin = now;
  visit.last = now;
  return now - visit.begin > HeldAfter;
}

void ShoppingQuorraHairSpray::StyleHair(AnimalVisual& head) {
  if (IsHeldTo(head)) ItemHairColorChanger::StyleHair(head);
  lastHead = &head;
}

/// Who lets go over somebody at once means her, too.
void ShoppingQuorraHairSpray::ColorWhoIsHere() {
  if (IsWrapped() || IsOnlyTouched()) return;
  if (lastHead && Time::Now() - visits[lastHead].last < AwayAfter) lastHead->SetHairColor(Color(), true);
  if (auto* pet = dynamic_cast<ItemPet*>(SomebodyAt(Position().XY()))) pet->Dye(FurColor(Color()));
}

void ShoppingQuorraHairSpray::HandleOnDragStartSpecificActions() {
  ItemHairColorChanger::HandleOnDragStartSpecificActions();
  visits.clear();
  lastHead = nullptr;
  SetEffect(!IsWrapped());
}

void ShoppingQuorraHairSpray::HandleOnDraggingSpecificActions() {
  ItemHairColorChanger::HandleOnDraggingSpecificActions();
  if (IsWrapped() || IsOnlyTouched()) return;
  if (auto* pet = dynamic_cast<ItemPet*>(SomebodyAt(Position().XY())); pet && IsHeldTo(*pet)) pet->Dye(FurColor(Color()));
}

void ShoppingQuorraHairSpray::HandleOnDragEndSpecificActions() {
  ItemHairColorChanger::HandleOnDragEndSpecificActions();
  ColorWhoIsHere();
  SetEffect(false);
}

void ShoppingQuorraHairSpray::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemHairColorChanger::OnWrapEffectToggled(wrapped, bySaveData);
  SetEffect(false);
}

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

// The bottle

void ShoppingQuorraBottleSpray::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("effect", effect);
}

void ShoppingQuorraBottleSpray::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  if (!IsWrapped() && effect) effect->Play();
}

}  // namespace QX::Vesk::Quorra
