#include "game/content/Quorra/Floor4/QuorraFloor4BalloonItem.h"

#include <algorithm>
#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "engine/time/Time.h"
#include "game/content/Quorra/Floor4/BalloonAreas.h"
#include "game/content/Quorra/Floor4/BalloonSaveData.h"
#include "game/core/items/DropAim.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/areas/ActionAreaAir.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float AirDrag = 0.4f, StrongestWind = 4;
// Hands take a balloon only if they are at most this many units above the balloon or below its string.
constexpr float NearHand = 1.8f;

}  // namespace

void BalloonSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("BalloonType", BalloonType)("BalloonLevel", BalloonLevel);
}

void QuorraFloor4BalloonItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("balloonType", balloonType)("balloonLevel", balloonLevel)("attachHandPoint", attachHandPoint)("balloonSVG", balloonSVG);
  d("balloonStringObj", balloonStringObj)("smallCollider", smallCollider)("bigCollider", bigCollider);
}

void QuorraFloor4BalloonItem::Initialize() {
  ItemDraggable::Initialize();
  ownCollider = Get<BoxCollider2D>();
  ballRigidbody = balloonSVG->Get<Body2D>();
  ballHingeJoint = balloonSVG->Get<Hinge2D>();
  ballRigidbody->SetKind(BodyKind::Static);
  SetBalloon(balloonLevel);
}

void QuorraFloor4BalloonItem::Reset() {
  ItemDraggable::Reset();
  Straighten();
}

// Pictures and colliders

Vec2 QuorraFloor4BalloonItem::PictureSize() const { return balloonSVG->picture ? balloonSVG->picture->Size() : Vec2{}; }

void QuorraFloor4BalloonItem::Straighten() {
  balloonSVG->Owner().SetLocalPosition({});
  balloonSVG->Owner().SetLocalRotation({});
}

void QuorraFloor4BalloonItem::SetBalloon(BalloonLevelEnum level) {
  balloonSVG->picture = ItemBalloonManager::GetBalloonItemSVGAsset(balloonType, level);
  const bool flies = level == BalloonLevelEnum::Big && !IsWrapped();
  SetLineState(flies);
  attachHandPoint->SetLocalPosition({0, flies ? -StringLength : 0, 0});
  // If the balloon is untouchable now, it must stay so.
  const bool touchable = smallCollider->Enabled() || bigCollider->Enabled();
  smallCollider->SetEnabled(touchable && !flies);
  bigCollider->SetEnabled(touchable && flies);
  inputCollider = flies ? static_cast<Collider2D*>(bigCollider) : smallCollider.Get();
  if (!flies) Straighten();
  UpdateColliders(PictureSize());
}

void QuorraFloor4BalloonItem::ChangeBalloon(BalloonLevelEnum level) {
  balloonSVG->picture = ItemBalloonManager::GetBalloonItemSVGAsset(balloonType, level);
  UpdateColliders(PictureSize());
}

void QuorraFloor4BalloonItem::ChangeBalloonLevel(BalloonLevelEnum level, bool needChangeBalloon) {
  balloonLevel = level;
  if (needChangeBalloon) SetBalloon(level);
  else UpdateColliders(PictureSize());
}

void QuorraFloor4BalloonItem::UpdateColliders(Vec2 svgSize) {
  if (!ownCollider) return;
  const Vec2 offset{0, svgSize.y / 2};
  // A wrapped balloon gets this size only when it is unwrapped.
  if (effectManager) return effectManager->SetItemCollider(svgSize, offset);
  ownCollider->size = svgSize;
  ownCollider->offset = offset;
}

void QuorraFloor4BalloonItem::SetLineState(bool active) {
  balloonStringObj->SetActive(active);
  ballRigidbody->SetKind(active ? BodyKind::Dynamic : BodyKind::Static);
  ballRigidbody->SetEnabled(active);
  ballHingeJoint->SetEnabled(active);
}

void QuorraFloor4BalloonItem::Hang() {
  auto& ball = balloonSVG->Owner();
  const Vec3 stringEnd{0, -StringLength, 0};
  ball.SetLocalPosition(stringEnd - ball.LocalRotation() * stringEnd);
  ballHingeJoint->SetEnabled(false);
  ballHingeJoint->SetEnabled(true);
}

void QuorraFloor4BalloonItem::Update() {
  if (!ballRigidbody || !ballRigidbody->Enabled()) {
    lastPlace.reset();
    hungSize = 0;
    return;
  }
  const Vec2 place = Position().XY();
  // The balloon's scale depends on who holds it, and changes while a swan turns round with him. Hang adapts the physics hinge to a
  // new scale.
  const float size = Distance(Component::Owner().ToWorld({1, 1, 0}), Position());
  if (std::abs(size - hungSize) > 1e-3f) Hang();
  hungSize = size;
  // Moves the touch area to where the swaying balloon is drawn.
  const auto& ball = balloonSVG->Owner();
  bigCollider->Owner().SetLocalPosition(ball.LocalPosition());
  bigCollider->Owner().SetLocalRotation(ball.LocalRotation());
  // Pushes the balloon back while it is carried, as the air would.
  if (lastPlace) {
    const float wind = (lastPlace->x - place.x) / Time::Delta() * AirDrag;
    ballRigidbody->AddForce({Clamp(wind, -StrongestWind, StrongestWind), 0});
  }
  lastPlace = place;
}

// Finding an area

bool QuorraFloor4BalloonItem::CanAttachArea(ActionArea* area) {
  if (balloonLevel != BalloonLevelEnum::Big) return ItemDraggable::CanAttachArea(area);
  if (dynamic_cast<ActionAreaDiving*>(area) || dynamic_cast<Floor4BalloonTableArea*>(area)) return MayFloatIn(*area);
  if (area && area->IsAnimalHand()) return IsPlaceOpening() || IsAtHeightOf(*area);
  return dynamic_cast<Floor4MagicHatArea*>(area) || dynamic_cast<Floor4PumpBalloonArea*>(area);
}

/// True if the hand is about as high as the balloon or its string.
bool QuorraFloor4BalloonItem::IsAtHeightOf(const ActionArea& hand) const {
  const float up = hand.Position().y - Position().y;
  return up > -StringLength - NearHand && up < PictureSize().y + NearHand;
}

/// True if the balloon may float in the area. Water only takes it if the balloon itself is in the water, not just its string.
/// Other areas refuse it if it would have to rise out of view to reach them, for example through a ceiling.
bool QuorraFloor4BalloonItem::MayFloatIn(ActionArea& area) {
  if (IsPlaceOpening() || dynamic_cast<ActionAreaAir*>(&area)) return true;
  const Vec2 here = Position().XY();
  const auto isIn = [&](Vec2 point) { return area.AreaCollider() && area.AreaCollider()->Contains(point); };
  if (area.IsWater() && !dynamic_cast<ActionAreaFloatInSky*>(&area)) return isIn(here);
  const Bounds view = PlaceEdges::View();
  return isIn(here) || isIn(here - Vec2{0, StringLength}) || view.Empty() || area.RestingPointOf(*this, here).y < view.max.y;
}

void QuorraFloor4BalloonItem::TryToAttach(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween) {
  auto& ball = balloonSVG->Owner();
  const Vec3 at = ball.LocalPosition();
  const Quaternion lean = ball.LocalRotation();
  AttachOrFloat(ignoredAreaTypes, desiredPosition, useTween);
  if (Flies()) ball.SetLocalPosition(at), ball.SetLocalRotation(lean);
}

/// Straightens the leaning balloon, so that the search for a free spot knows its final shape.
void QuorraFloor4BalloonItem::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  Straighten();
}

/// True if the balloon has risen by itself, so that the child hasn't chosen its spot.
bool QuorraFloor4BalloonItem::MustNotHideOthers() const {
  return dynamic_cast<const ActionAreaFloatInSky*>(HoldingArea()) && !dynamic_cast<const ActionAreaAir*>(HoldingArea());
}

void QuorraFloor4BalloonItem::AttachOrFloat(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween) {
  if (Flies() && !desiredPosition && !IsHeldToFriend(ignoredAreaTypes) && TryToGiveString(ignoredAreaTypes, useTween)) return;
  ItemDraggable::TryToAttach(ignoredAreaTypes, desiredPosition, useTween);
  // If no area takes it, an inflated balloon hangs in the air.
  const auto* place = Flies() && !HoldingArea() ? LocalSceneManager::Find() : nullptr;
  auto* air = place ? place->Component::Owner().GetBelow<ActionAreaAir>() : nullptr;
  if (!air) return;
  Vec2 at = desiredPosition.value_or(Position().XY());
  const bool isCarried = Drag() && Drag()->IsLettingGo();
  Bounds view = isCarried ? PlaceEdges::View() : PlaceEdges::ViewContaining(at - Vec2{0, StringLength});
  if (view.Empty()) view = PlaceEdges::Place();
  // Keeps the balloon and its string in view, above the dock.
  if (!view.Empty()) at.y = Clamp(at.y, view.min.y + StringLength, view.max.y - PictureSize().y);
  air->TriggerAction(this, useTween, at);
}

/// True if the drop is meant for a friend's hand. Then no other friend may take the balloon by its string.
bool QuorraFloor4BalloonItem::IsHeldToFriend(const AreaKinds& ignoredAreaTypes) {
  const auto* meant = DropAim(*this, ignoredAreaTypes).FindTaker();
  return meant && meant->IsAnimalHand();
}

bool QuorraFloor4BalloonItem::TryToGiveString(const AreaKinds& ignoredAreaTypes, bool useTween) {
  std::vector<ActionArea*> areas;
  std::vector<Hit2D> hits;
  for (float below = 0; below <= StringLength; below += 0.5f) {
    SortedRaycaster<ActionArea>::RaycastForwardSorted(Position().XY() - Vec2{0, below}, raycastMask, areas, hits);
    for (auto* area : areas)
      if (area->IsAnimalHand() && !IsAreaIgnored(area, ignoredAreaTypes) && area->TriggerAction(this, useTween)) return true;
  }
  return false;
}

void QuorraFloor4BalloonItem::OnTaken() {
  ItemDraggable::OnTaken();
  ChangeBalloon(balloonLevel);
}

const ItemDraggable::AnimalAttachPoint* QuorraFloor4BalloonItem::GetAttachPoint(AnimalHandSide handSide) const {
  const auto found = std::ranges::find_if(animalAttachPoints, [&](auto& point) { return HasFlags(point.handside, handSide); });
  return found == animalAttachPoints.end() ? nullptr : &*found;
}

void QuorraFloor4BalloonItem::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  // Done first when the balloon is unwrapped in a hand: the hand then takes it by the end of its string.
  if (!wrapped) SetBalloon(balloonLevel);
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  if (wrapped) SetBalloon(BalloonLevelEnum::Small);
}

// Saving

void QuorraFloor4BalloonItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<BalloonSaveData>("a balloon", *this, data);
  ItemDraggable::ApplySaveData(data);
  balloonType = record->BalloonType;
  balloonLevel = record->BalloonLevel;
  SetBalloon(balloonLevel);
}

std::shared_ptr<SaveData> QuorraFloor4BalloonItem::GetSaveData() {
  auto record = Extend<BalloonSaveData>(ItemDraggable::GetSaveData());
  record->BalloonType = balloonType;
  const auto* pump = dynamic_cast<const Floor4PumpBalloonArea*>(HoldingArea());
  record->BalloonLevel = pump && pump->HasPumpedUp(*this) ? BalloonLevelEnum::Big : balloonLevel;
  return record;
}

}  // namespace QX::Vesk::Quorra
