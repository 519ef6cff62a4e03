/*
 * Keeps a drink's liquid and tilts its container for pouring. Fill and Consume switch between full
 * and empty, and both the start and the loading of a save use them. Rotate only asks for a tilt
 * and must be called again for each step; Update turns the container back when no call has come,
 * and starts or stops the jet.
 */
#include "game/core/items/food/ItemDrinkable.h"

#include "engine/time/Time.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float TiltSpeed = 360, ReturnSpeed = 180;  // degrees per second, for tilting and for turning back

// Moves by at most `step` and ends exactly on `to`, without overshooting. At 360 degrees per
// second and 0.1 seconds per step, a tilt to 90 goes 36, 72, 90.
Vec3 Towards(Vec3 from, Vec3 to, float step) {
  const Vec3 way = to - from;
  return way.Length() <= step ? to : from + way * (step / way.Length());
}

}  // namespace

void ItemGeneralDrinkable::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("EffectType", EffectType);
}

void ItemDrinkable::Describe(Description& d) {
  ItemGeneralDrinkable::Describe(d);
  d("isConsumable", isConsumable)("isEmpty", isEmpty)("liquidSVG", liquidSVG)("liquidColor", liquidColor);
  d("rotateTransform", rotateTransform)("rotateEularAngle", rotateEularAngle)("defaultDrinkEffect", defaultDrinkEffect);
  d("pourLiquidEffect", pourLiquidEffect);
}

void ItemDrinkable::Initialize() {
  ItemDraggable::Initialize();
  EffectType = defaultDrinkEffect;
  if (!isEmpty) {
    // Fill refuses a full cup, so the flag is cleared first to let it set up the colour and the
    // picture.
    isEmpty = true;
    Fill(liquidColor, false);
  } else if (isConsumable && liquidSVG) {
    liquidSVG->SetEnabled(false);
    liquidSVG->color = Clear;
  }
}

// Filling and emptying

void ItemDrinkable::ShowLiquid() {
  if (liquidSVG) liquidSVG->SetEnabled(!isEmpty);
}

bool ItemDrinkable::Fill(Color c, bool playSound) {
  if (!isEmpty) return false;
  liquidColor = c;
  isEmpty = false;
  if (liquidSVG) liquidSVG->color = c;
  ShowLiquid();
  if (playSound)
    if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayGeneralFillDrinkable(&Owner());
  return true;
}

bool ItemDrinkable::Consume() {
  if (!isConsumable || isEmpty) return false;
  isEmpty = true;
  if (liquidSVG) liquidSVG->color = Clear;
  ShowLiquid();
  EffectType = defaultDrinkEffect;
  return true;
}

// Pouring

void ItemDrinkable::Rotate() {
  isRotating = true;
  using Hold = CameraControllerNavigationItem;
  // The view is held still only during the first part of a tilt, as rotatedFor grows while the
  // calls go on.
  if (rotatedFor < Hold::PoursFor) Hold::KeepViewStill(*this, Hold::Rim);
  if (rotateTransform) targetEularAngle = Towards(targetEularAngle, rotateEularAngle, TiltSpeed * Time::Delta());
}

void ItemDrinkable::Update() {
  if (rotateTransform) {
    if (!isRotating) targetEularAngle = Towards(targetEularAngle, {}, ReturnSpeed * Time::Delta());
    rotateTransform->SetLocalRotation(Quaternion::Euler(targetEularAngle));
  }
  // Needs the new angle, so it comes after the turning.
  UpdatePouring();
  rotatedFor = isRotating ? rotatedFor + Time::Delta() : 0;
  // Rotate must set this again before the next Update, or the container starts to turn back.
  isRotating = false;
}

void ItemDrinkable::UpdatePouring() {
  if (!pourLiquidEffect) return;
  // The exact comparison works because Towards returns the target itself at the end.
  const bool pours = rotateTransform && targetEularAngle == rotateEularAngle;
  // Acts only on a change, so the effect isn't restarted in each step.
  if (pours == pourLiquidEffect->IsPlaying()) return;
  if (pours) pourLiquidEffect->Play(liquidColor, 0);
  else pourLiquidEffect->Stop();
}

// Saving

std::shared_ptr<SaveData> ItemDrinkable::GetSaveData() {
  auto record = Extend<DrinkableSaveData>(ItemDraggable::GetSaveData());
  record->isEmpty = isEmpty;
  record->liquidColor = liquidColor;
  record->DrinkEffectType = EffectType;
  return record;
}

void ItemDrinkable::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<DrinkableSaveData>("a drink", *this, data);
  ItemDraggable::ApplySaveData(data);
  if (record->isEmpty) {
    Consume();
    return;
  }
  // Makes Fill accept the saved colour even if the drink is full at this moment.
  isEmpty = true;
  Fill(record->liquidColor, false);
  EffectType = record->DrinkEffectType;
}

}  // namespace QX::Vesk::Core
