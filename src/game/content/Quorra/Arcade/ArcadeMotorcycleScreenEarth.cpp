/*
 * Turns the planet under the motorcycle and keeps its road and scenery endless. Each Update first
 * handles what has passed, then changes the speed and turns the planet. Pieces of road are never
 * replaced: one that has passed goes to the end of its list and gets a new type. Houses and plants
 * move between a visible list and a hidden one in the same way, while a repeating call plants new
 * ones in front. Both road lists and the visible scenery must stay in passing order, since only
 * their first entries are checked.
 */
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreenEarth.h"

#include <algorithm>
#include <cmath>

#include "common/sound/SoundPlayer.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycle.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreen.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float PieceAngle = 90, PlantInterval = 0.2f;
constexpr int PlantTries = 20;

// The list must not be empty, since the new first element is the one after the old first.
template <class T> void MoveFirstToEnd(std::vector<T>& list) { std::ranges::rotate(list, list.begin() + 1); }

// A bend is never followed by the same bend: after `left` comes `normal` or `right`. Only a
// straight piece can be followed by its own type.
EarthRoadType NextRoad(EarthRoadType before) {
  using enum EarthRoadType;
  if (before == normal) return static_cast<EarthRoadType>(Random::Range(0, 3));
  const bool straight = Random::Range(0, 2) == 0;
  return straight ? normal : before == left ? right : left;
}

}  // namespace

void EarthRoadMesh::Describe(Description& d) { d("roadType", roadType)("mesh", mesh); }
void EarthItemMesh::Describe(Description& d) { d("itemType", itemType)("mesh", mesh); }

void ArcadeMotorcycleScreenEarthRoad::Describe(Description& d) {
  Component::Describe(d);
  d("meshList", meshList)("currentType", currentType)("halfPoint", halfPoint)("endPoint", endPoint);
}

float ArcadeMotorcycleScreenEarthRoad::MiddleAt(float way) const {
  const auto shape = std::ranges::find(meshList, currentType, &EarthRoadMesh::roadType);
  // With fewer than two values there is nothing to blend, and `size() - 2` below would wrap around
  // for an empty shape.
  if (shape == meshList.end() || shape->mesh.size() < 2) return 0;
  const float at = Clamp01(way) * static_cast<float>(shape->mesh.size() - 1);
  // With five values, `way` 0.6 gives `at` 2.4: step 2, blended 40% towards value 3. At `way` 1,
  // `at` is 4, and the limit keeps step at 3, so that `step + 1` is still the last value.
  const size_t step = std::min(static_cast<size_t>(at), shape->mesh.size() - 2);
  return Lerp(shape->mesh[step], shape->mesh[step + 1], at - static_cast<float>(step));
}

void ArcadeMotorcycleScreenEarthItem::Describe(Description& d) {
  Component::Describe(d);
  d("meshList", meshList)("currentType", currentType);
}

void ArcadeMotorcycleScreenEarthItem::RandomType() {
  const int chance = Random::Range(0, 100);
  // Below 70 the number picks a tree, which relies on the trees having the enum values 1 to 3. The
  // next ten numbers each give a flower or grass, and the rest a house.
  SetItemType(chance < 70   ? static_cast<EarthItemType>(Random::Range(1, 4))
              : chance < 80 ? EarthItemType::flower
              : chance < 90 ? EarthItemType::grass
                            : EarthItemType::house);
}

const Picture* ArcadeMotorcycleScreenEarthItem::Look() const {
  const auto look = std::ranges::find(meshList, currentType, &EarthItemMesh::itemType);
  return look == meshList.end() ? nullptr : look->mesh.get();
}

// The width depends on the current type, so the type must be chosen before this is called. Without
// a picture it is 0.
float ArcadeMotorcycleScreenEarthItem::GetWidth() const {
  const auto* look = Look();
  return look ? look->Size().x * Owner().LocalScale().x : 0;
}

void ArcadeMotorcycleScreenEarth::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("globalController", globalController)("earthCenter", earthCenter)("leftPoint", leftPoint)("rightPoint", rightPoint);
  d("earthItem", earthItem)("earthCamera", earthCamera)("screenNotice", screenNotice)("halfWayRoadList", halfWayRoadList);
  d("roadList", roadList)("earthItemCache", earthItemCache)("acceleratedSpeed", acceleratedSpeed)("maxSpeed", maxSpeed);
  d("currentSpeed", currentSpeed)("isRunning", isRunning);
}

void ArcadeMotorcycleScreenEarth::Initialize() {
  ObjectInitializer::Initialize();
  earthItemList.clear();
  // The largest z is farthest behind the motorcycle, so it comes first. TakeAwayPassedItem looks
  // only at the first entry and needs this order.
  std::ranges::sort(earthItemCache, [](auto& a, auto& b) { return a->Position().z > b->Position().z; });
}

// Starting, turning and stopping the planet

void ArcadeMotorcycleScreenEarth::StartRunning() {
  isRunning = true;
  currentSpeed = 0;
  // A piece of road that passed while the planet stopped after the last game doesn't count in this one.
  if (IsPointBehindCheckPoint(halfWayRoadList.front()->HalfPoint())) MoveFirstToEnd(halfWayRoadList);
  ShowNextTurn();
  motoRunningSoundID = PlaceSounds::Play("MotoRacing_MotorSound_Loop", globalController->Owner());
  PlantItem();
  CallLater(&ArcadeMotorcycleScreenEarth::PlantItem, PlantInterval, PlantInterval);
}

void ArcadeMotorcycleScreenEarth::StopRunning(OnReadyCallback callback) {
  CancelCall(&ArcadeMotorcycleScreenEarth::PlantItem);
  // The stored callback also tells ChangeSpeed that the planet is braking. It is called from a
  // later Update, once the speed has reached 0.
  onStopedCallback = std::move(callback);
  tween::Kill(earthCenter.Get());
  isRunning = false;
  screenNotice->SetArrowEnable(false, false);
  PlaceSounds::Play("MotoRacing_End", Owner());
}

void ArcadeMotorcycleScreenEarth::Shake() {
  shakeTween.Kill(true);  // ends the last shake, with the camera at its usual place
  shakeTween = tween::ShakePosition(earthCamera, Vec3(0.3f, 0.3f, 0.3f), 0.5f);
}

void ArcadeMotorcycleScreenEarth::Update() {
  if (isRunning) {
    TakeAwayPassedItem();
    if (!halfWayRoadList.empty() && IsPointBehindCheckPoint(halfWayRoadList.front()->HalfPoint())) OnRoadHalfWay(halfWayRoadList.front());
    if (!roadList.empty() && IsPointBehindCheckPoint(roadList.front()->EndPoint())) OnRoadEnd(roadList.front());
  }
  ChangeSpeed();
  // The remainder keeps the angle below 360 degrees, so it doesn't lose precision in a long game.
  turned = std::fmod(turned + Time::Delta() * currentSpeed, 360.0f);
  earthCenter->SetLocalRotation(Quaternion::AngleAxis(turned, {1, 0, 0}));
  // The motor's pitch follows the speed, from 0.3 at rest to 1 at full speed. Half speed gives
  // 0.65. This goes on while the planet brakes, until ChangeSpeed resets the ID to -1.
  if (motoRunningSoundID != -1) PlaceSounds::Player()->SetPitch(motoRunningSoundID, 0.3f + 0.7f * currentSpeed / maxSpeed);
}

void ArcadeMotorcycleScreenEarth::ChangeSpeed() {
  if (isRunning) {
    currentSpeed = std::min(currentSpeed + Time::Delta() * acceleratedSpeed, maxSpeed);
    return;
  }
  if (!onStopedCallback) return;
  // Braking is three times as strong as speeding up. With the default values, full speed is
  // reached in 2 seconds and lost in about 0.67.
  currentSpeed -= Time::Delta() * 3 * acceleratedSpeed;
  if (currentSpeed > 0) return;
  currentSpeed = 0;
  PlaceSounds::Stop(motoRunningSoundID);
  motoRunningSoundID = -1;
  // The member is emptied before the call, so the callback runs once, and a new one stored during
  // the call isn't lost.
  std::exchange(onStopedCallback, nullptr)();
}

// The road

bool ArcadeMotorcycleScreenEarth::IsPointBehindCheckPoint(Vec3 point) const {
  const Vec3 center = earthCenter->Position();
  return point.y > center.y && point.z > center.z;
}

void ArcadeMotorcycleScreenEarth::OnRoadHalfWay(ArcadeMotorcycleScreenEarthRoad* road) {
  globalController->OnRoadHalfWay(road->CurrentType());
  // The list moves on after the game has been told about this piece, and before ShowNextTurn reads
  // the new first one.
  MoveFirstToEnd(halfWayRoadList);
  ShowNextTurn();
}

void ArcadeMotorcycleScreenEarth::ShowNextTurn() {
  const auto next = halfWayRoadList.front()->CurrentType();
  screenNotice->SetArrowEnable(next == EarthRoadType::left || next == EarthRoadType::right, next == EarthRoadType::left);
}

/// Called when a piece of road has passed. It becomes the last one, with a random type that fits the piece before it.
void ArcadeMotorcycleScreenEarth::OnRoadEnd(ArcadeMotorcycleScreenEarthRoad* road) {
  MoveFirstToEnd(roadList);
  // After the move, `road` is the last of the four quarters, so index 2 is the piece just before
  // it.
  road->SetRoadType(NextRoad(roadList.at(2)->CurrentType()));
}

float ArcadeMotorcycleScreenEarth::RoadMiddle(float ahead) const {
  const Vec3 center = earthCenter->Position();
  for (auto& road : roadList) {
    const Vec3 end = road->EndPoint() - center;
    // Degrees from the wanted point forward to the end of this piece. Adding 720 keeps the value
    // positive for the remainder. If the end is 60 degrees ahead and `ahead` is 30, the result is
    // 30. That is within the piece's 90 degrees, so `way` is 1 - 30 / 90, about 0.67.
    const float beforeEnd = std::fmod(std::atan2(-end.z, end.y) * RadToDeg - ahead + 720, 360.0f);
    if (beforeEnd <= PieceAngle) return road->MiddleAt(1 - beforeEnd / PieceAngle);
  }
  return 0;
}

// Houses and plants

void ArcadeMotorcycleScreenEarth::TakeAwayPassedItem() {
  if (earthItemCache.empty()) return;
  const auto item = earthItemCache.front();
  const Vec3 place = item->Position() - earthCenter->Position();
  // An item is taken away only in the lower back quarter, after it has gone below the horizon.
  // Thus it doesn't vanish in view.
  if (place.z <= 0 || place.y >= 0) return;
  item->Owner().SetActive(false);
  earthItemCache.erase(earthItemCache.begin());
  earthItemList.push_back(item);
}

// Tries random places until one is off the road. If all tries fail, the item stays in the hidden
// list and the next call uses it.
void ArcadeMotorcycleScreenEarth::PlantItem() {
  if (earthItemList.empty()) {
    auto* copy = CopyWithOwner(*earthItem, earthItem->Parent());
    copy->Owner().SetActive(false);
    earthItemList.emplace_back(copy);
  }
  const Vec3 center = earthCenter->Position();
  const float from = leftPoint->Position().x - center.x, to = rightPoint->Position().x - center.x;
  // The angle in front of the planet's top, in radians. A point level with the centre and straight
  // in front of it gives a quarter turn.
  const float ahead = std::atan2(center.z - leftPoint->Position().z, leftPoint->Position().y - center.y);
  const auto item = earthItemList.front();
  for (int i = 0; i < PlantTries; ++i) {
    const float x = Random::Range(from, to);
    if (std::abs(x - RoadMiddle(ahead * RadToDeg)) < RoadWidth / 2) continue;
    item->RandomType();
    // Moves the item outward by half its width, so its inner edge is at `x`: 0.4 with a width of
    // 0.2 becomes 0.5. The limit of 0.9 keeps the root below well above 0.
    const float beside = Clamp(x + item->GetWidth() / 2 * (x > 0 ? 1.0f : -1.0f), -0.9f, 0.9f);
    const float height = std::sqrt(1 - beside * beside);
    // Puts the item on the sphere of radius 1: `beside` and `height` are the two sides of a right
    // triangle whose longest side is the radius. For 0.5, the height is about 0.87.
    item->Owner().SetPosition(center + Vec3(beside, height * std::cos(ahead), -height * std::sin(ahead)));
    item->Owner().SetActive(true);
    earthItemList.erase(earthItemList.begin());
    earthItemCache.push_back(item);
    return;
  }
}

void ArcadeMotorcycleScreenEarth::OnDestroy() {
  shakeTween.Kill();
  ObjectInitializer::OnDestroy();
}

}  // namespace QX::Vesk::Quorra
