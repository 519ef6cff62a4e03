/*
 * Runs a claw that carries the highest toy from a case to a tray while lights blink. GrabToy picks
 * the toy, notes its parent and position, and builds one tween sequence. Callbacks in that
 * sequence hang the toy on the claw and later release it in DropPrize. targetToy is set from the
 * start of a grab until the drop, which is how CallOff knows whether a toy must be put back.
 */
#include "game/content/Quorra/Floor2/QuorraFloor2ToyMachine.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/LooseItems.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

void QuorraFloor2ToyMachineLight::Describe(engine::Description& d) {
  Component::Describe(d);
  d("lightList", lightList);
}

void QuorraFloor2ToyMachineLight::Play() {
  // Without this, a second Play would start another chain of delayed calls beside the first, and
  // the lights would run too fast.
  KillInvoke();
  Reset(false);
  Lighting();
}

void QuorraFloor2ToyMachineLight::Stop() {
  KillInvoke();
  Reset(true);
}

void QuorraFloor2ToyMachineLight::Reset(bool isActive) {
  for (auto& light : lightList) if (light) light->SetActive(isActive);
  // Lighting increments before it reads, so -1 makes it begin with light 0.
  index = -1;
}

// With three lights, the first three calls switch on lights 0, 1 and 2. The fourth reaches index
// 3, darkens all and sets the index back to -1, and the fifth starts again with light 0. One round
// thus takes four calls, or 0.8 seconds. An empty entry costs one step without light.
void QuorraFloor2ToyMachineLight::Lighting() {
  if (++index >= static_cast<int>(lightList.size())) Reset(false);
  else if (lightList[index]) lightList[index]->SetActive(true);
  currentInvoke = QX::Vesk::Core::InvokeHelper::Invoke(this, &QuorraFloor2ToyMachineLight::Lighting, delay);
}

void QuorraFloor2ToyMachineLight::KillInvoke() { QX::Vesk::Core::InvokeHelper::CancelInvoke(currentInvoke); }

void QuorraFloor2ToyMachineLight::OnDestroy() {
  KillInvoke();
  Component::OnDestroy();
}

namespace QX::Vesk::Quorra {

void QuorraFloor2ToyMachine::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("toysArea", toysArea)("targetToyArea", targetToyArea)("clawGroup", clawGroup)("claw", claw)("leftClaw", leftClaw);
  d("rightClaw", rightClaw)("effects", effects)("machineLight", machineLight)("GrabToy", &QuorraFloor2ToyMachine::GrabToy);
}

void QuorraFloor2ToyMachine::Initialize() {
  SaveableObjectStatic::Initialize();
  defaultClawPosition = claw->Position();
  defaultClawGroupPosition = clawGroup->Position();
  toysArea->ToggleArea(ObjectState::InActive, true);
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &QuorraFloor2ToyMachine::CallOff);
}

// Compares by height alone. Of two toys at the same height the earlier one wins, and an empty case
// gives null.
SaveableObject* QuorraFloor2ToyMachine::TopmostToy() const {
  SaveableObject* topmost = nullptr;
  for (auto* toy : toysArea->PossessedObjects())
    if (!topmost || toy->Position().y > topmost->Position().y) topmost = toy;
  return topmost;
}

void QuorraFloor2ToyMachine::GrabToy() {
  // The sequence is still active while the empty claw returns, so a new grab has to wait for that
  // too.
  if (IsGrabbing()) return;
  targetToy = TopmostToy();
  if (!targetToy) return;
  // Must be noted before the sequence runs, as it changes the toy's parent.
  toyHolder = targetToy->Owner().Parent();
  toyPosition = targetToy->Position();
  clawSequence = GrabSequence(targetToy->Position().XY());
  if (machineLight) machineLight->Play();
}

Sequence QuorraFloor2ToyMachine::GrabSequence(Vec2 toy) {
  auto grab = Sequence::Create();
  // The callbacks run long after this function has returned, so they copy the name. The helpers
  // hold grab by reference and are used only while it is built.
  const auto sound = [&](const char* name) { grab.AppendCallback([this, name] { PlaceSounds::Play(name, Owner()); }); };
  const auto turnJaws = [&](const char* name, float angle, float seconds) {
    sound(name);
    grab.Append(tween::Turn(leftClaw, -angle, seconds));
    // Join lets the right jaw turn together with the left one, while Append would make it wait.
    grab.Join(tween::Turn(rightClaw, angle, seconds));
  };
  const auto drive = [&](float x) {
    sound("Item_Claw_Moving");
    grab.Append(tween::MoveX(clawGroup, x, 1));
  };
  const auto reach = [&](float y) {
    sound("Item_Claw_Extend");
    grab.Append(tween::MoveY(claw, y, 1));
  };

  // The steps up to the drop take 1 + 1 + 1 + 1 + 1 + 1 + 0.5 = 6.5 seconds. The pause, the way
  // back and the closing add 0.5 + 1 + 1, which makes 9.
  turnJaws("Item_Claw_Open", 30, 1);
  drive(toy.x);
  reach(toy.y);
  // From here the toy moves with the claw, so the next steps need not move it themselves.
  grab.AppendCallback([this] { if (targetToy) targetToy->Owner().SetParent(claw); });
  turnJaws("Item_Claw_Close", 15, 1);
  reach(defaultClawPosition.y);
  drive(targetToyArea->Position().x);
  turnJaws("Item_Claw_Open", 30, 0.5f);
  grab.AppendCallback([this] { DropPrize(); });
  grab.AppendInterval(0.5f);
  drive(defaultClawGroupPosition.x);
  turnJaws("Item_Claw_Close", 0, 1);
  return grab;
}

void QuorraFloor2ToyMachine::DropPrize() {
  for (EffectController* effect : effects) if (effect) effect->Play(0);
  PlaceSounds::Play("Item_Drop", Owner());
  PlaceSounds::Play("Item_PrizeWin", Owner());
  if (auto* toy = dynamic_cast<ItemDraggable*>(targetToy.Get())) {
    toysArea->InterruptAction(toy);
    HandOut(*toy, targetToyArea, targetToyArea->Position().XY());
  }
  // The claw is still on its way home. With no target, a CallOff in that time leaves the delivered
  // toy alone.
  targetToy = nullptr;
  if (machineLight) machineLight->Stop();
}

/// Called before the place is saved. If the claw is fetching a toy, the toy returns to its old position. Otherwise, it would later
/// hang in the air.
void QuorraFloor2ToyMachine::CallOff() {
  if (!targetToy) return;
  // Comes first, or the running tweens would move the claw away from its restored position.
  clawSequence.Kill();
  targetToy->Owner().SetParent(toyHolder);
  targetToy->Owner().SetPosition(toyPosition);
  targetToy = nullptr;
  clawGroup->SetPosition(defaultClawGroupPosition);
  claw->SetPosition(defaultClawPosition);
  for (auto& jaw : {leftClaw, rightClaw}) jaw->SetAngle(0);
  if (machineLight) machineLight->Stop();
}

void QuorraFloor2ToyMachine::OnDestroy() {
  // The sequence's callbacks hold a plain pointer to this machine, so they must not outlive it.
  clawSequence.Kill();
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
