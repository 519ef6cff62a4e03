/*
 * Swings the hammer in an endless sequence from the start of a drag to its end. Each round turns
 * it to one side, where OnHammerHit looks for a mole, and back upright, where OnHammerRevert
 * checks whether the side must change. The side is held in `currentDirection` for a whole round,
 * so the swing and the hit points agree even if the hammer crosses the middle during a blow.
 */
#include "game/content/Quorra/Arcade/ItemMoleMachineHammer.h"

#include <algorithm>
#include <cmath>

#include "engine/physics/Physics2D.h"
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachine.h"
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachineItemMole.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemSoundManager.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float SwingAngle = 70;

/// Returns the frontmost mole at the point, or null. A friend in front of the machine doesn't protect the moles.
QuorraArcadeMoleMachineItemMole* MoleAt(Vec2 point) {
  for (auto& hit : Physics2D::RaycastAll(point, {})) {
    auto& object = hit.collider->Owner();
    if (object.Name() == "TapArea" && object.Parent() && object.Parent()->Name() == "Mole")
      return object.Parent()->Get<QuorraArcadeMoleMachineItemMole>();
  }
  return nullptr;
}

}  // namespace

void ItemMoleMachineHammer::Describe(Description& d) {
  ItemDraggableStatic::Describe(d);
  d("hammer", hammer)("hitPoints", hitPoints)("speed", speed)("switchPoint", switchPoint);
}

// This decides how ExpectedDirection works: by the side of `switchPoint` with a mole machine, by
// `wayCarried` without one.
bool ItemMoleMachineHammer::HasHome() const { return parentArea && dynamic_cast<QuorraArcadeMoleMachine*>(parentArea->Owner()); }

void ItemMoleMachineHammer::HandleOnDragStartSpecificActions() {
  ItemDraggableStatic::HandleOnDragStartSpecificActions();
  // Must be set before the first drag step, or the jump from the last drag's position would count
  // as way carried. `wayCarried` itself is kept, so a new drag begins in the last direction.
  lastX = Position().x;
  StartHit();
}

void ItemMoleMachineHammer::HandleOnDraggingSpecificActions() {
  ItemDraggableStatic::HandleOnDraggingSpecificActions();
  // When the hammer has been carried back by this many units, it begins to strike in the new direction.
  constexpr float Meant = 0.3f;
  const float way = Position().x - std::exchange(lastX, Position().x);
  // The clamp makes a turn quick however far the hammer was carried before. From 0.3, a step of
  // -0.2 leaves 0.1 and still strikes right; another -0.2 gives -0.1 and the hammer will strike
  // left.
  wayCarried = std::clamp(wayCarried + way, -Meant, Meant);
}

void ItemMoleMachineHammer::HandleOnDragEndSpecificActions() {
  ItemDraggableStatic::HandleOnDragEndSpecificActions();
  ResetHammer();
}

void ItemMoleMachineHammer::StartHit() {
  sequence.Kill();
  currentDirection = ExpectedDirection();
  const auto turn = [&](float angle) { return tween::TurnLocal(hammer, angle, speed).SetEase(Ease::Linear); };
  // Each half takes `speed` seconds: with 0.25, the first blow lands after a quarter of a second
  // and the others follow every half second.
  sequence = Sequence::Create()
      .Append(turn(currentDirection ? -SwingAngle : SwingAngle).OnComplete([this] { OnHammerHit(); }))
      .Append(turn(0).OnComplete([this] { OnHammerRevert(); }));
  sequence.SetLoops(-1);
}

void ItemMoleMachineHammer::ResetHammer() {
  sequence.Kill();
  hammer->SetLocalAngle(0);
}

void ItemMoleMachineHammer::OnHammerHit() {
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound("WhackAMole_Mole_Punch", &Owner(), true);
  for (auto& point : hitPoints) {
    const Vec3 at = point->LocalPosition();
    // Mirrors the point to the side of the blow. The absolute value makes this repeatable: -0.4
    // becomes 0.4 for a blow to the right and stays 0.4 at the next one.
    point->SetLocalPosition({currentDirection ? std::abs(at.x) : -std::abs(at.x), at.y, at.z});
    auto* mole = MoleAt(point->Position().XY());
    if (!mole) continue;
    mole->OnHit();
    return;
  }
}

void ItemMoleMachineHammer::OnHammerRevert() {
  // The side changes only here, with the hammer upright, so it never jumps in the middle of a
  // swing.
  if (ExpectedDirection() == currentDirection) return;
  ResetHammer();
  StartHit();
}

void ItemMoleMachineHammer::Reset() {
  ItemDraggableStatic::Reset();
  ResetHammer();
}

void ItemMoleMachineHammer::OnDestroy() {
  ItemDraggableStatic::OnDestroy();
  // The sequence's callbacks use this object, so they mustn't outlive it.
  sequence.Kill();
}

}  // namespace QX::Vesk::Quorra
