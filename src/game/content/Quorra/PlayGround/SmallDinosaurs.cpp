/*
 * Keeps toy dinosaurs moving in a loop of tweens. The stage hands its corners to a dinosaur that
 * is put on it, and SetMoveArea starts the loop: NextAction draws an action, WalkOnStage asks
 * GetNewPosition for a target, and the end of the move calls NextAction again. Flyers and walkers
 * choose their targets differently. Taking a dinosaur off its area kills the tween, and with it
 * the loop.
 */
#include "game/content/Quorra/PlayGround/SmallDinosaurs.h"

#include "engine/math/Random.h"
#include "engine/time/Tween.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr Vec3 specialDirectorScale{-1, 1, 1}, normalDirestorScale{1, 1, 1};

}  // namespace

const EnumInfo& EnumOf(DirectorTypeEnum) {
  static const EnumInfo info("DirectorTypeEnum", {{"Right", 0}, {"Left", 1}});
  return info;
}

// All small dinosaurs

void QuorraPlayGroundSmallDinosaurItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("walkAnimator", walkAnimator)("directorType", directorType)("moveSpeed", moveSpeed);
  d("bodyRenderer", bodyRenderer)("bodyStandAsset", bodyStandAsset);
}

void QuorraPlayGroundSmallDinosaurItem::Initialize() {
  ItemDraggable::Initialize();
  Stand();
}

void QuorraPlayGroundSmallDinosaurItem::Stand() {
  if (bodyRenderer) bodyRenderer->picture = bodyStandAsset;
}

void QuorraPlayGroundSmallDinosaurItem::SetMoveArea(Vec3 rightTop, Vec3 rightBottom, Vec3 leftTop, Vec3 leftBottom) {
  rightTopVector = rightTop;
  rightBottomVector = rightBottom;
  leftTopVector = leftTop;
  leftBottomVector = leftBottom;
  originalPosition = Position();
  // The corners and the start position must be set before this call, which may pick the first
  // target from them at once.
  NextAction();
  moving = true;
}

// The base class's IdleOnStage does nothing, which ends the loop. The overrides in flyers and
// walkers call WalkOnStage, so for them both draws lead to a move.
void QuorraPlayGroundSmallDinosaurItem::NextAction() {
  currentActionType = static_cast<ActionTypeEnum>(Random::Range(0, static_cast<int>(ActionTypeEnum::Max)));
  if (currentActionType == ActionTypeEnum::Walk) WalkOnStage();
  else IdleOnStage();
}

void QuorraPlayGroundSmallDinosaurItem::WalkOnStage() {
  if (walkAnimator) walkAnimator->Restart();
  Vec2 target{1, 1};
  GetNewPosition(target);
  // With the default moveSpeed of 0.3, a move time of 0.6 becomes 2 seconds, and the random factor
  // spreads this from 1.6 to 2.4.
  const float seconds = ItemTweener::GetMoveTime(Position().XY(), target) * Random::Range(0.8f, 1.2f) / moveSpeed;
  tween::Move(&Component::Owner(), Vec3(target), seconds).SetEase(Ease::Linear).OnComplete([this] { NextAction(); });
}

void QuorraPlayGroundSmallDinosaurItem::GetNewPosition(Vec2& targetPosition) {
  const auto& children = Component::Owner().Children();
  if (children.empty()) return;
  const float way = targetPosition.x - Position().x;
  // A picture that looks right is mirrored for a target on the left: from x = 4 to x = 1, `way` is
  // -3. If `way` is 0, neither case mirrors.
  const bool turned = directorType == DirectorTypeEnum::Right ? way < 0 : way > 0;
  children.front()->SetLocalScale(turned ? specialDirectorScale : normalDirestorScale);
}

void QuorraPlayGroundSmallDinosaurItem::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  if (walkAnimator) walkAnimator->Stop();
  Stand();
  if (!std::exchange(moving, false)) return;
  tween::Kill(&Component::Owner());
}

void QuorraPlayGroundSmallDinosaurItem::Reset() {
  ItemDraggable::Reset();
  if (walkAnimator) walkAnimator->Stop();
  moving = false;
}

// Flying dinosaurs

void QuorraPlayGroundSmallFlyerDinosaurItem::Describe(Description& d) { QuorraPlayGroundSmallDinosaurItem::Describe(d); }

// Takes the stage as an upright rectangle: x runs between the left top and right bottom corners, y
// between the two left ones. The right top corner isn't used.
Vec2 QuorraPlayGroundSmallFlyerDinosaurItem::GetRandomPosition() const {
  return {Random::Range(leftTopVector.x, rightBottomVector.x), Random::Range(leftBottomVector.y, leftTopVector.y)};
}

void QuorraPlayGroundSmallFlyerDinosaurItem::GetNewPosition(Vec2& targetPosition) {
  targetPosition = GetRandomPosition();
  QuorraPlayGroundSmallDinosaurItem::GetNewPosition(targetPosition);
}

// Walking dinosaurs

void QuorraPlayGroundSmallWalkerDinosaurItem::Describe(Description& d) {
  QuorraPlayGroundSmallDinosaurItem::Describe(d);
  d("idleAnimator", idleAnimator);
}

void QuorraPlayGroundSmallWalkerDinosaurItem::GetNewPosition(Vec2& targetPosition) {
  // Heads for the farther lower corner but keeps the height at which it was put down. With corners
  // at x = -4 and 4 and the dinosaur at -1 on their level, the distances are 3 and 5, so it goes
  // to 4, and then back to -4. Equal distances lead to the left.
  const bool right = Distance(Position(), rightBottomVector) > Distance(Position(), leftBottomVector);
  targetPosition = {right ? rightBottomVector.x : leftBottomVector.x, originalPosition.y};
  QuorraPlayGroundSmallDinosaurItem::GetNewPosition(targetPosition);
}

void QuorraPlayGroundSmallWalkerDinosaurItem::OnIdleComplete(OstrelSVGAnimator* /*animator*/) {
  idleAnimator->OnComplete.Remove(this, &QuorraPlayGroundSmallWalkerDinosaurItem::OnIdleComplete);
  NextAction();
}

// The dinosaurs' stage

void PlayGroundStageArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("rightTop", rightTop)("rightBottom", rightBottom)("leftTop", leftTop)("leftBottom", leftBottom);
}

void PlayGroundStageArea::Initialize() {
  ActionAreaAttach::Initialize();
  // The corners are read once, so all four objects must be set by now, and moving them later has
  // no effect.
  rightTopVector = rightTop->Position();
  rightBottomVector = rightBottom->Position();
  leftTopVector = leftTop->Position();
  leftBottomVector = leftBottom->Position();
}

void PlayGroundStageArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  if (auto* dinosaur = ThingAs<QuorraPlayGroundSmallDinosaurItem>(item))
    dinosaur->SetMoveArea(rightTopVector, rightBottomVector, leftTopVector, leftBottomVector);
}

}  // namespace QX::Vesk::Quorra
