/*
 * Runs a beanstalk that is cut step by step and a train that rides along an animation. An axe
 * hovering over the stalk leads to Cut, which shows the notches and empties the nest. Ride starts
 * the train, whether the tap was on the train, a rider or the sign. Update then follows the
 * animation, first for the sound and then for the view.
 */
#include "game/content/Lurra/FairytaleRide/StoryProps.h"

#include <cmath>
#include <utility>

#include "engine/drawing/Animation.h"
#include "engine/drawing/Camera.h"
#include "engine/time/Time.h"
#include "game/content/Lurra/FairytaleRide/FairytaleThings.h"
#include "game/content/Lurra/FairytaleRide/SaveRecords.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr float Standstill = 0.3f;  // units per second; a slower train makes no sound

}  // namespace

// Beanstalk

void FairytaleRideBeanstalk::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("nest", nest)("notch", notch)("ground", ground)("shaking", shaking)("leaves", leaves);
}

void FairytaleRideBeanstalk::Initialize() {
  SaveableObjectStatic::Initialize();
  ShowNotches();
}

void FairytaleRideBeanstalk::ShowNotches() {
  if (!notch) return;
  notch->SetActive(cuts > 0);
  // With 3 cuts, the first notch and its children 0 and 1 show, as 1 < 3 and 2 < 3. Cuts beyond
  // the last child change nothing here.
  for (size_t later = 0; later < notch->Children().size(); ++later) notch->Children()[later]->SetActive(later + 1 < cuts);
}

void FairytaleRideBeanstalk::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemHoveringInOwnedArea(area, item);
  if (area->Transform().Name() != "BeanStalkHover" || !ThingAs<FairytaleRideGiantAxeItem>(item)) return;
  // An axe that stays over the stalk cuts once in each CutTime, not in each call.
  if (!item->CheckIfMeantFor(*area) || Time::Now() < nextCut) return;
  nextCut = Time::Now() + CutTime;
  Cut();
}

void FairytaleRideBeanstalk::Cut() {
  ++cuts;
  ShowNotches();
  if (shaking) shaking->Play();
  if (leaves) leaves->Play();
  PlaceSounds::Play("LeavesRustle", Component::Owner());
  if (!nest || !ground) return;
  for (auto* object : nest->PossessedObjects()) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    // Things fall straight down: they keep their x and take the height of ground. One with no area
    // to land in there stays in the nest.
    const Vec2 below = item ? Vec2{item->Position().x, ground->Position().y} : Vec2{};
    if (item && item->GetTargetAreaAtPosition(below)) LetFall(*nest, *item, below.y, {});
  }
}

void FairytaleRideBeanstalk::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  const auto record = std::dynamic_pointer_cast<BeanstalkSaveData>(data);
  // The record knows just whether there was a cut, so 3 cuts come back as 1.
  cuts = record && record->isFirstCut ? 1 : 0;
  ShowNotches();
}

std::shared_ptr<SaveData> FairytaleRideBeanstalk::GetSaveData() {
  auto record = std::make_shared<BeanstalkSaveData>(*SaveableObjectStatic::GetSaveData());
  record->isFirstCut = cuts > 0;
  return record;
}

// Train

void FairytaleRideTrain::Describe(Description& d) {
  TapAnimation::Describe(d);
  d("way", way)("middle", middle)("train", train)("smoke", smoke);
}

bool FairytaleRideTrain::HasRiders() const {
  if (train)
    for (auto* seat : train->GetSaveableAreas())
      for (auto* object : seat->PossessedObjects())
        if (auto* item = dynamic_cast<ItemDraggable*>(object); item && item->AsAnimal()) return true;
  return false;
}

void FairytaleRideTrain::OnHeldTapped(ItemDraggable& held) {
  if (held.AsAnimal()) Ride();
}

void FairytaleRideTrain::Ride() {
  if (smoke) smoke->Play();
  if (rides || !way) return;
  way->Play();
  rides = true;
  followed = false;
  // Starts the comparison in UpdateSound afresh, so that the train's place in an earlier ride
  // doesn't count as movement.
  if (middle) lastX = middle->Position().x;
}

void FairytaleRideTrain::Update() {
  if (!rides) return;
  // The end of the ride is noted before the sound is updated. That last UpdateSound sees rides as
  // false and stops the sound; later calls return above.
  rides = way->IsPlaying();
  UpdateSound();
  if (rides) TakeTheViewAlong();
}

/// Lets the wheels be heard while the train moves, but not while it waits at the dragon's cave.
void FairytaleRideTrain::UpdateSound() {
  if (!middle) return;
  const float x = middle->Position().x;
  // The speed is compared as a distance per step: at 0.02 seconds a step, the train must move more
  // than 0.006 units to be heard.
  const bool moves = rides && std::abs(x - std::exchange(lastX, x)) > Standstill * Time::Delta();
  if (moves == (soundId != -1)) return;
  if (!moves) PlaceSounds::Stop(soundId);
  soundId = moves ? PlaceSounds::Play("Fairytale_TrainRides", Owner()) : -1;
}

void FairytaleRideTrain::TakeTheViewAlong() {
  auto* place = LocalSceneManager::Find();
  CameraController* view = place ? place->cameraController : nullptr;
  SceneObject* target = view ? view->GetCameraTarget() : nullptr;
  if (!target || !view->MainCamera || !middle || !HasRiders()) return;
  Vec3 at = target->Position();
  // The target isn't where the last step put it. As viewAt stays unchanged, the view is left alone
  // in later steps too, until a new ride clears followed.
  if (followed && std::abs(at.x - viewAt) > 0.01f) return;  // the child has moved the view
  const float half = (view->MainCamera->ViewportToWorld({1, 0.5f}) - view->MainCamera->ViewportToWorld({0.5f, 0.5f})).x;
  const Bounds edges = PlaceEdges::Place();
  // Keeps the view's edges inside the place: from -20 to 20 with a half width of 8, the goal stays
  // between -12 and 12. If the place is narrower than the view, the left edge wins.
  const float goal = std::max(edges.min.x + half, std::min(edges.max.x - half, middle->Position().x));
  // Covers a share of the remaining way, 6% in a step of 0.02 seconds. The limit of 1 keeps a long
  // step from overshooting.
  at.x += (goal - at.x) * std::min(1.0f, 3 * Time::Delta());
  target->SetPosition(at);
  viewAt = at.x;
  followed = true;
}

void FairytaleRideTrainSign::AnswerTap() {
  auto* place = LocalSceneManager::Find();
  auto* train = place ? place->Component::Owner().GetBelow<FairytaleRideTrain>() : nullptr;
  if (!train) return;
  PlaceSounds::Play("Fairytale_TrainWhistle", Component::Owner());
  train->Ride();
}

}  // namespace QX::Vesk::Lurra
