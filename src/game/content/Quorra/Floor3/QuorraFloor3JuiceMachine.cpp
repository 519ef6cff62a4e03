/*
 * Runs one pressing from the tap on the lever until the last juice has poured. OnClick fixes the
 * colour, Squeeze locks the machine and animates the fruit, and the end of that sequence calls
 * SqueezeFinished, which uses up the fruit and starts FlowOut. The end of the "reduce" animation
 * then calls FlowOutOver, which unlocks the machine. The flag isFlowOut marks the time in which a
 * glass can be filled, whether it stood there before or arrives while the juice runs.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3JuiceMachine.h"

#include "common/sound/SoundPlayer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Shared/AnimationUtilities.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float LeverDown = -10, LeverUp = 40;
constexpr float ShakeTime = 0.1f, PressedSize = 0.4f, FillDelay = 0.3f;
constexpr const char *PressSound = "Item_JuicerMachine", *PourSound = "Item_Drink_Pour";

// Accepts null, so callers can pass parts that aren't set.
void Show(Component* part, bool on) {
  if (part) part->Owner().SetActive(on);
}
void StopAll(const char* sound) {
  if (auto* player = PlaceSounds::Player()) player->Stop(sound);
}

}  // namespace

void QuorraFloor3JuiceMachine::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("joystick", joystick)("tapCollider", tapCollider)("backSVG", backSVG)("frontSVG", frontSVG);
  d("mixingAnimationBack", mixingAnimationBack)("mixingAnimationFront", mixingAnimationFront);
  d("mixingParticle", mixingParticle)("flowOutParticle", flowOutParticle)("fallDownTargetPoint", fallDownTargetPoint);
  d("OnClick", &QuorraFloor3JuiceMachine::OnClick);
}

void QuorraFloor3JuiceMachine::Initialize() {
  SaveableObjectStatic::Initialize();
  // An area of another type gives null here, and OnClick then ignores the lever.
  if (!ownedAreas.empty()) squeezeArea = dynamic_cast<ActionAreaAttach*>(ownedAreas[0].Get());
  if (ownedAreas.size() > 1) fillArea = dynamic_cast<ActionAreaAttachSlot*>(ownedAreas[1].Get());
  // Without a back animation the default of 2 seconds stays.
  if (mixingAnimationBack) mixingTime = mixingAnimationBack->Duration();
}

void QuorraFloor3JuiceMachine::TurnLever(float angle) {
  if (joystick) joystick->SetLocalRotation(Quaternion::Euler({0, 0, angle}));
}

// The first fruit sets the colour, and each later one is blended in by half. Three fruits
// therefore count for 1/4, 1/4 and 1/2. White is the result only if there is no fruit, and it is
// never mixed in.
Color QuorraFloor3JuiceMachine::GetJuiceColor() const {
  Color mixed = White;
  bool first = true;
  for (auto* object : squeezeArea->PossessedObjects())
    if (auto* fruit = ThingAs<ItemConsumable>(object)) {
      mixed = first ? fruit->FoodColor() : Lerp(mixed, fruit->FoodColor(), 0.5f);
      first = false;
    }
  return mixed;
}

void QuorraFloor3JuiceMachine::OnClick() {
  if (!squeezeArea || squeezeArea->PossessedObjects().empty()) return;
  // The colour is kept now because the fruit is gone by the time the juice pours.
  juiceColor = GetJuiceColor();
  Squeeze();
}

void QuorraFloor3JuiceMachine::Squeeze() {
  // Stops a second tap from starting another pressing during this one. FlowOutOver enables the
  // collider and the area again.
  if (tapCollider) tapCollider->SetEnabled(false);
  squeezeArea->ToggleArea(ObjectState::InActive, true);
  TurnLever(LeverDown);
  for (PictureRenderer* juice : {backSVG.Get(), frontSVG.Get()}) {
    if (juice) juice->color = juiceColor;
    Show(juice, true);
  }
  if (mixingAnimationBack) mixingAnimationBack->Restart();
  if (mixingAnimationFront) mixingAnimationFront->Play("mix");
  if (mixingParticle) mixingParticle->Play(juiceColor, 0);

  sequence = Sequence::Create();
  // Rounds down to whole shakes: 0.25 seconds give 2, and less than 0.1 seconds gives 0, which
  // leaves the shaking out.
  const int shakes = static_cast<int>(mixingTime / ShakeTime);
  for (auto* object : squeezeArea->PossessedObjects()) {
    auto* fruit = &object->Owner();
    // The fruit sinks and shakes. Both tweens set x, so the shaking must be added later to be visible.
    if (fallDownTargetPoint) sequence.Join(tween::Move(fruit, fallDownTargetPoint->Position(), mixingTime));
    // Swings the fruit between its own x and the mirrored one, so a fruit at 0.2 moves to -0.2 and
    // back. A fruit at exactly 0 doesn't shake.
    if (shakes > 0) sequence.Join(tween::MoveLocalX(fruit, -fruit->LocalPosition().x, ShakeTime).SetLoops(shakes, LoopKind::Yoyo));
    sequence.Join(tween::Scale(fruit, PressedSize, mixingTime));
  }
  // The Ref makes the callback do nothing if the machine is gone by then.
  sequence.OnComplete([machine = Ref(this)] { if (machine) machine->SqueezeFinished(); });
  PlaceSounds::Play(PressSound, Owner());
}

void QuorraFloor3JuiceMachine::SqueezeFinished() {
  for (auto* object : squeezeArea->PossessedObjects()) {  // a copied list, as the loop empties the area
    auto* fruit = ThingAs<ItemConsumable>(object);
    if (!fruit) continue;
    fruit->Component::Owner().SetActive(false);
    // Undoes the shrinking to PressedSize once the fruit is hidden.
    fruit->Component::Owner().SetLocalScale({1, 1, 1});
    squeezeArea->InterruptAction(fruit);
    fruit->Consume();  // also removes everything on the fruit
  }
  FlowOut();
}

void QuorraFloor3JuiceMachine::FlowOut() {
  isFlowOut = true;
  if (mixingParticle) mixingParticle->Stop();
  Show(backSVG, false);
  if (mixingAnimationFront) {
    mixingAnimationFront->Play("reduce");
    // Added only now, so that the end of "mix" doesn't count as the end of the flow.
    mixingAnimationFront->OnComplete.AddOnce(this, &QuorraFloor3JuiceMachine::FlowOutOver);
  }
  if (flowOutParticle) flowOutParticle->Play(juiceColor, 0);
  // This fills a glass that is already waiting. One that arrives during the flow is filled at once
  // by the area callbacks.
  currentInvoke = InvokeHelper::Invoke(this, &QuorraFloor3JuiceMachine::TryToFillGlass, FillDelay);
  StopAll(PressSound);
  PlaceSounds::Play(PourSound, Owner());
}

// Checks isFlowOut at the time of the call, so a delayed call that comes after the flow has ended
// fills nothing.
void QuorraFloor3JuiceMachine::TryToFillGlass() {
  if (auto* glass = isFlowOut ? FirstHeld<ItemDrinkable>(fillArea) : nullptr) glass->Fill(juiceColor, true);
}

void QuorraFloor3JuiceMachine::FlowOutOver(OstrelSVGAnimator* svgAnimator) {
  isFlowOut = false;
  // The same animator plays "mix" at the next pressing, and the handler must not be there then.
  svgAnimator->OnComplete.Remove(this, &QuorraFloor3JuiceMachine::FlowOutOver);
  Show(mixingAnimationFront, false);
  if (flowOutParticle) flowOutParticle->Stop();
  squeezeArea->ToggleArea(ObjectState::Active, true);
  if (tapCollider) tapCollider->SetEnabled(true);
  TurnLever(LeverUp);
  StopAll(PourSound);
}

void QuorraFloor3JuiceMachine::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemAttachedToOwnedArea(area, item);
  TryToFillGlass();
}

void QuorraFloor3JuiceMachine::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemHoveringInOwnedArea(area, item);
  TryToFillGlass();
}

// Cancels the delayed fill and the running sequence, as both would otherwise call back into this
// object.
void QuorraFloor3JuiceMachine::OnDestroy() {
  InvokeHelper::CancelInvoke(currentInvoke);
  sequence.Kill();
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
