/*
 * Moves things over the ice and turns swings of a stick into shots. While a thing hovers over the
 * rink, its last positions are recorded, and when it is put down they decide how far it glides. A
 * stick records its own path, whether it is dragged itself or held by a friend who is dragged. The
 * check area turns that path into a push, bends it towards the goal if it fits, and hands it to
 * the puck, which passes it on to its rink. Drops and pushes both end in Glide(), whose entries in
 * `gliding` tell other methods where a thing will come to rest. The goal counts its pucks and
 * raises an event when there are more.
 */
#include "game/content/Belvane/Mountain/IceRink.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "engine/time/Time.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/RestingPlace.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr size_t RememberedByIce = 6, RememberedByStick = 4;
constexpr float GlideTime = 1, Near = 0.1f, QuietSlide = 0.2f;
constexpr double PushPause = 0.5;
constexpr float WeakestHit = 0.4f, HitStrength = 2;
constexpr float MeantForGoal = 0.94f;  // shots up to 20 degrees off the goal still go in; this is the cosine
constexpr float PuckHeight = 0.36f;
constexpr float PuckInGoal = 0.35f;  // units from the lower edge of the goal up to a puck in it
constexpr float HitHeard = 0.6f;  // share of a hit's sound that must be played before it starts again

// The oldest position goes first, so the way from front to back covers just the latest part of the
// movement.
void Remember(std::vector<Vec2>& path, Vec2 at, size_t most) {
  if (path.size() >= most) path.erase(path.begin());
  path.push_back(at);
}

/// Returns the cosine of the angle by which the swing misses the goal. 1: the swing leads right there.
float HowStraight(Vec2 from, Vec2 swing, const Bounds& goal) {
  // Follows the swing as far as the goal's centre is away, then takes the point of the goal's box
  // nearest to that. From (0, 0) with a swing to the right and a goal from (2, 3) to (4, 5), the
  // distance is 5, `ahead` is (5, 0), `nearest` is (4, 3) and the result is 0.8.
  const Vec2 ahead = from + swing.Normalized() * Distance(from, goal.Center().XY());
  const Vec2 nearest{Clamp(ahead.x, goal.min.x, goal.max.x), Clamp(ahead.y, goal.min.y, goal.max.y)};
  return Dot((nearest - from).Normalized(), swing.Normalized());
}

}  // namespace

// The ice rink

void BelvaneMountainSkateArea::Initialize() {
  ActionAreaAttach::Initialize();
  itemDic.clear();
  itemSlideSoundIDDic.clear();
  itemAttachSoundIDDic.clear();
  itemBePushedCoolDownDic.clear();
  gliding.clear();
}

void BelvaneMountainSkateArea::AddItemToDic(ItemDraggable* item) {
  Remember(itemDic[item], item->Position().XY(), RememberedByIce);
}
void BelvaneMountainSkateArea::RemoveItemFromDic(ItemDraggable* item) { itemDic.erase(item); }

void BelvaneMountainSkateArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttach::OnItemHovering(item);
  AddItemToDic(item);
}

bool BelvaneMountainSkateArea::IsTargetPositionInsideArea(Vec2 position) const {
  // Several areas can overlap at a point, so the rink looks for its own collider among all that
  // are found.
  const auto found = Physics2D::PointQueryAll(position, LayerMask::Of({"Area"}));
  return std::ranges::find(found, AreaCollider()) != found.end();
}

Vec2 BelvaneMountainSkateArea::KeepOnIce(Vec2 from, Vec2 target, Vec2 step) const {
  // Walks back from the far end, so `step` must point from `from` to `target`. Ice is checked at
  // the stops alone, not on the whole way. A zero step ends the loop, as the dot product is then
  // 0.
  while (!IsTargetPositionInsideArea(target)) {
    target -= step;
    // If the way is shorter than a step, `target` is now on the other side of `from`.
    if (Distance(target, from) < Near || Dot(target - from, step) <= 0) return from;
  }
  return target;
}

Vec2 BelvaneMountainSkateArea::GetTargetPosition(ItemDraggable* item) const {
  const Vec2 from = item->Position().XY();
  const auto path = itemDic.find(item);
  if (path == itemDic.end() || path->second.size() < 2) return from;
  // The thing glides on by half the way it made during the remembered positions: after a movement
  // of 2 units, it aims 1 unit further. The hundredth used as a step allows up to 50 tries back to
  // the start.
  const Vec2 way = path->second.back() - path->second.front();
  return way == Vec2{} ? from : KeepOnIce(from, from + way * 0.5f, way * 0.01f);
}

void BelvaneMountainSkateArea::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // The base class may tween a thing that stays where it is. One that will move on gets its tween
  // from Glide() in OnItemPositioned().
  const bool staysHere = Distance(GetTargetPosition(item), item->Position().XY()) < Near;
  ActionAreaAttach::PositionItem(item, useTween && staysHere, desiredPosition);
}

void BelvaneMountainSkateArea::Glide(ItemDraggable* item, Vec2 target) {
  tween::Move(&item->Owner(), Vec3(target, item->Position().z), GlideTime).SetEase(Ease::OutQuad);
  TryToPlaySlideSound(item, target);
  // All glides take equally long, so the latest one also ends last, and a single time is enough
  // for the whole rink.
  stopUpdatTime = Time::Now() + GlideTime;
  gliding[item] = {target, stopUpdatTime};
}

void BelvaneMountainSkateArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  const Vec2 from = item->Position().XY(), target = GetTargetPosition(item);
  // A puck that would stop in the goal keeps its x but is set to the height for pucks there. Other
  // things, and pucks outside the goal, look for a resting place.
  if (goal && goal->Contains(target) && ThingAs<ItemBelvaneMountainIceHockey>(item)) return Glide(item, InGoal(target.x, *item));
  const Vec3 turn = item->GetRotationByType(itemRotationType);
  Glide(item, target == from ? from : RestingPlace::Near(target, *item, turn, *this, ItemsReference()));
}

bool BelvaneMountainSkateArea::CanItemBePush(ItemDraggable* item) const {
  const auto pause = itemBePushedCoolDownDic.find(item);
  return pause == itemBePushedCoolDownDic.end() || pause->second <= Time::Now();
}

void BelvaneMountainSkateArea::OnItemBePushed(ItemDraggable* item, Vec2 offset) {
  // A push during the pause is dropped, not kept for later.
  if (!CanItemBePush(item) || offset == Vec2{}) return;
  const Vec2 from = item->Position().XY();
  const Vec2 way = KeepOnIce(from, from + offset, offset * 0.1f);
  if (way == from) return;
  const Vec2 target = FreeSpot(way, *item);
  // A puck can be hit while it still glides, as the pause is shorter than a glide. The old tween
  // must end first, or it would pull the puck towards the old target.
  tween::Kill(&item->Owner());
  Glide(item, target);
  TryToPlayAttackSound(item);
  // The pause starts after a push that moved the puck; one that found no ice returned earlier and
  // doesn't block the next.
  itemBePushedCoolDownDic[item] = Time::Now() + PushPause;
}

Vec2 BelvaneMountainSkateArea::FinalPositionOf(const SaveableObject& thing) const {
  const auto way = gliding.find(&thing);
  // Entries stay in the map after a glide has ended, so the time decides whether the target still
  // counts.
  return way != gliding.end() && Time::Now() < way->second.until ? way->second.to : thing.Position().XY();
}

Vec2 BelvaneMountainSkateArea::FreeSpot(Vec2 wanted, const ItemDraggable& puck) const {
  const auto others = PossessedObjects();
  // Tries the wanted height, then 0.36 and 0.72 above it, then 0.36 below. A spot is taken if
  // another puck lies, or will lie, less than 0.288 away, so pucks stacked by 0.36 don't block
  // each other. If no spot is free and on the ice, the puck goes to `wanted` all the same.
  for (float height : {0.0f, PuckHeight, 2 * PuckHeight, -PuckHeight}) {
    const Vec2 spot = wanted + Vec2{0, height};
    const bool isTaken = std::ranges::any_of(others, [&](auto* thing) {
      return thing != &puck && ThingAs<ItemBelvaneMountainIceHockey>(thing) && Distance(FinalPositionOf(*thing), spot) < PuckHeight * 0.8f;
    });
    if (!isTaken && IsTargetPositionInsideArea(spot)) return spot;
  }
  return wanted;
}

Vec2 BelvaneMountainSkateArea::InGoal(float x, const ItemDraggable& puck) const {
  // Uses `goal` without a check, so callers must make sure that it is set.
  return FreeSpot({x, goal->WorldBounds().min.y + PuckInGoal}, puck);
}

bool BelvaneMountainSkateArea::IsShotIn(const ItemDraggable& puck) const {
  const Vec2 to = FinalPositionOf(puck);
  // Once the glide is over, the final position is the present one, so a puck that lies in the goal
  // is no longer a shot.
  return goal && to != puck.Position().XY() && goal->Contains(to);
}

Vec2 BelvaneMountainSkateArea::AimedAtGoal(const ItemDraggable& puck, Vec2 shot) const {
  const Vec2 from = puck.Position().XY();
  // A puck that is already in the goal isn't aimed, so it can be shot out again.
  if (!goal || goal->Contains(from)) return shot;
  const Bounds mouth = goal->WorldBounds();
  const float straight = HowStraight(from, shot, mouth);
  const auto isMeant = [&](const SaveableObject* thing) {
    const auto* somebody = dynamic_cast<const Animal*>(thing);
    // A friend who is farther away than the middle of the goal can't be the one the shot is meant
    // for.
    if (!somebody || Distance(somebody->Position().XY(), from) > Distance(mouth.Center().XY(), from)) return false;
    Bounds body;
    // The box reaches from the friend's position to the face, so a swing at any height between
    // them counts as straight.
    body.Add(somebody->Position());
    body.Add(somebody->FacePosition());
    return HowStraight(from, shot, body) > straight;
  };
  // A swing that misses the goal by 10 degrees has 0.98 and is aimed; one that misses by 30
  // degrees has 0.87 and stays as it is.
  if (straight < MeantForGoal || std::ranges::any_of(PossessedObjects(), isMeant)) return shot;
  // The result is the whole way to a spot in the goal, so the strength of the swing no longer
  // matters.
  return InGoal(mouth.Center().x, puck) - from;
}

void BelvaneMountainSkateArea::TryToPlaySlideSound(ItemDraggable* item, Vec2 target) {
  auto* player = PlaceSounds::Player();
  if (!player || Distance(item->Position().XY(), target) <= QuietSlide) return;
  const auto playing = itemSlideSoundIDDic.find(item);
  if (playing != itemSlideSoundIDDic.end() && player->IsSoundPlaying(playing->second)) return;
  itemSlideSoundIDDic[item] = PlaceSounds::Play("Mountains_HockeyRink_Slow", Transform());
}

void BelvaneMountainSkateArea::TryToPlayAttackSound(ItemDraggable* item) {
  auto* player = PlaceSounds::Player();
  if (!player) return;
  const auto playing = itemAttachSoundIDDic.find(item);
  // A hit is silent while the last sound for this thing is in its first 60 percent; later than
  // that, a new one may start.
  if (playing != itemAttachSoundIDDic.end() && player->IsSoundPlaying(playing->second) &&
      player->GetNormalizedTime(playing->second) <= HitHeard)
    return;
  itemAttachSoundIDDic[item] = PlaceSounds::Play("Mountains_HockeyRink_Hockey", Transform());
}

void BelvaneMountainSkateArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  // Old positions would otherwise count in the next glide, and the present glide would carry on
  // after the interruption.
  RemoveItemFromDic(item);
  tween::Kill(&item->Owner());
}

void BelvaneMountainSkateArea::Update() {
  if (Time::Now() < stopUpdatTime) SortChildObjects();
}

// The puck

void IceHockeySaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("SVGIndex", SVGIndex);
}

void ItemBelvaneMountainIceHockey::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgRender", svgRender)("svgList", svgList)("svgIndex", svgIndex);
}

void ItemBelvaneMountainIceHockey::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void ItemBelvaneMountainIceHockey::UpdateVisual() {
  // A bad index, for example from a save, leaves the present picture in place. The index itself is
  // kept and saved again.
  if (svgIndex < 0 || svgIndex >= static_cast<int>(svgList.size()))
    return Log::Error(Path() + ": there is no picture " + std::to_string(svgIndex));
  currentGraphic = svgList[svgIndex];
  if (svgRender) svgRender->picture = currentGraphic;
}

bool ItemBelvaneMountainIceHockey::IsPointInOwnArea(Vec3 point) {
  if (!currentGraphic) return false;
  // The picture's area is relative to the puck, so it is moved by the puck's position.
  bounds = currentGraphic->Area();
  bounds.x += Position().x;
  bounds.y += Position().y;
  return point.x >= bounds.x && point.x <= bounds.x + bounds.width && point.y >= bounds.y && point.y <= bounds.y + bounds.height;
}

void ItemBelvaneMountainIceHockey::OnStickInCheckArea(Vec2 strength) {
  if (skateArea) skateArea->OnItemBePushed(this, strength);
}

void ItemBelvaneMountainIceHockey::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  if (auto* ice = dynamic_cast<BelvaneMountainSkateArea*>(area)) skateArea = ice;
}

void ItemBelvaneMountainIceHockey::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  // Leaving some other area mustn't make the puck forget its rink.
  if (skateArea == area) skateArea = nullptr;
}

void ItemBelvaneMountainIceHockey::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemDraggable::ApplySaveData(data);
  const auto record = std::dynamic_pointer_cast<IceHockeySaveData>(data);
  if (!record) return;
  svgIndex = record->SVGIndex;
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemBelvaneMountainIceHockey::GetSaveData() {
  auto record = Extend<IceHockeySaveData>(ItemDraggable::GetSaveData());
  record->SVGIndex = svgIndex;
  return record;
}

// The goal

void IceHockeyGoal::Describe(Description& d) {
  Component::Describe(d);
  d("rink", rink)("OnGoal", OnGoal);
}

int IceHockeyGoal::Pucks() const {
  const auto* mouth = Get<Collider2D>();
  if (!rink || !mouth) return 0;
  return static_cast<int>(std::ranges::count_if(rink->PossessedObjects(), [&](auto* thing) {
    auto* puck = ThingAs<ItemBelvaneMountainIceHockey>(thing);
    // A puck that is still being placed doesn't count. The present position is used, not the
    // target, so a shot counts when the puck arrives.
    return puck && !rink->IsPlacing(puck) && mouth->Contains(puck->Position().XY());
  }));
}

void IceHockeyGoal::Start() {
  // Until this has run, the rink has no goal and leaves shots unaimed.
  if (rink) rink->goal = Get<Collider2D>();
}

void IceHockeyGoal::Update() {
  if (IsPlaceOpening()) return;  // the pucks from the save aren't there yet
  const int now = Pucks();
  // Two pucks that arrive between two updates raise one event. A puck that leaves lowers the
  // count, so it can score again.
  if (now > inside) OnGoal();
  inside = now;
}

// The stick

Vec2 ItemBelvaneMountainIceHockeyStick::GetStrength() const {
  // With positions 0.1 apart, the four remembered ones span 0.3, which gives a strength of 0.6.
  // With fewer than two there is no direction yet, and the check area treats the hit as weak.
  return positionList.size() < 2 ? Vec2{} : (positionList.back() - positionList.front()) * HitStrength;
}

void ItemBelvaneMountainIceHockeyStick::RecordPath() { Remember(positionList, Position().XY(), RememberedByStick); }

void ItemBelvaneMountainIceHockeyStick::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  RecordPath();
}

void ItemBelvaneMountainIceHockeyStick::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  ClearPath();
}

void ItemBelvaneMountainIceHockeyStick::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  // Leaves the former holder first, so a stick that changes hands doesn't go on listening to that
  // friend.
  LeaveHolder();
  parentAnimal = animal;
  if (!animal) return;
  animal->OnItemDragging.Add(this, &ItemBelvaneMountainIceHockeyStick::OnHolderDragging);
  animal->OnItemDragEnd.Add(this, &ItemBelvaneMountainIceHockeyStick::OnHolderDragEnd);
}

void ItemBelvaneMountainIceHockeyStick::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  LeaveHolder();
}

void ItemBelvaneMountainIceHockeyStick::LeaveHolder() {
  if (!parentAnimal) return;
  parentAnimal->OnItemDragging.RemoveAll(this);
  parentAnimal->OnItemDragEnd.RemoveAll(this);
  parentAnimal = nullptr;
}

void ItemBelvaneMountainIceHockeyStick::OnHolderDragging(ItemDraggable*) {
  // Here the friend is dragged, not the stick, so the stick records its path and triggers the
  // areas itself.
  RecordPath();
  TriggerHooverAreas();
}
void ItemBelvaneMountainIceHockeyStick::OnHolderDragEnd(ItemDraggable*) { ClearPath(); }

void ItemBelvaneMountainIceHockeyStick::Reset() {
  ItemDraggable::Reset();
  LeaveHolder();
  ClearPath();
}

void IceHockeyStickCheckArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("parent", parent);
}

void IceHockeyStickCheckArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemHovering(item);
  auto* stick = ThingAs<ItemBelvaneMountainIceHockeyStick>(item);
  if (!stick || !parent) return;
  Vec2 strength = stick->GetStrength();
  const auto* ice = parent->Ice();
  const bool isWeak = strength.Length() < WeakestHit;
  if (isWeak && ice && ice->IsShotIn(*parent)) return;  // the stick mustn't stop a puck that glides into the goal
  // A slow or resting stick still nudges the puck, by a fixed 0.4 away from the stick. Such a
  // nudge isn't aimed at the goal.
  if (isWeak) strength = (Position() - stick->Position()).XY().Normalized() * WeakestHit;
  else if (ice) strength = ice->AimedAtGoal(*parent, strength);
  parent->OnStickInCheckArea(strength);
}

}  // namespace QX::Vesk::Belvane
