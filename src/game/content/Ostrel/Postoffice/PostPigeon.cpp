/*
 * Sends a bird out along one curved path and back along another, and answers the letters in this
 * object's areas between the two. Fly builds a single sequence for the whole round, and its middle
 * callback moves the bird to the start of the way back. Land ends the round, whether the sequence
 * completes or a save cuts it short.
 */
#include "game/content/Ostrel/Postoffice/PostPigeon.h"

#include "game/content/Ostrel/Postoffice/PostWrapping.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Ostrel {
namespace {

std::vector<Vec3> Places(const std::vector<Ref<SceneObject>>& points) {
  std::vector<Vec3> places;
  for (SceneObject* point : points)
    if (point) places.push_back(point->Position());
  return places;
}

}  // namespace

void PostPigeon::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("bird", bird)("wayOut", wayOut)("wayBack", wayBack)("secondsOut", secondsOut)("secondsBack", secondsBack);
  d("OnStart", OnStart)("OnLanded", OnLanded)("Fly", &PostPigeon::Fly);
}

void PostPigeon::Initialize() {
  SaveableObjectStatic::Initialize();
  // Kept as a local position, so that Land puts the bird back in the same spot relative to its
  // parent.
  if (bird) home = bird->LocalPosition();
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &PostPigeon::OnPreparingSave);
}

void PostPigeon::Fly() {
  const auto out = Places(wayOut);
  auto back = Places(wayBack);
  // A tap during a flight is ignored, so the bird's position read below is never one in mid-air.
  // Both ways need at least one existing point, as the return starts at the first point of `back`.
  if (!bird || flight.IsActive() || out.empty() || back.empty()) return;
  const Vec3 entrance = back.front();
  // The last point is where the bird is now, before the sequence moves it.
  back.push_back(bird->Position());
  OnStart();
  flight = Sequence::Create();
  flight.Append(tween::Path(bird, out, secondsOut, tween::PathKind::Curved).SetEase(Ease::InSine));
  flight.AppendCallback([pigeon = Ref(this), entrance] {
    if (!pigeon || !pigeon->bird) return;
    pigeon->bird->SetPosition(entrance);
    pigeon->AnswerLetters();
  });
  flight.Append(tween::Path(bird, back, secondsBack, tween::PathKind::Curved).SetEase(Ease::OutSine));
  flight.OnComplete([pigeon = Ref(this)] { if (pigeon) pigeon->Land(); });
}

void PostPigeon::AnswerLetters() {
  for (auto* area : GetSaveableAreas())
    for (auto* object : area->PossessedObjects())
      if (auto* letter = dynamic_cast<ItemDraggable*>(object)) TryToAnswer(*letter);
}

void PostPigeon::Land() {
  bird->SetLocalPosition(home);
  OnLanded();
}

/// Ends the flight before the place is saved, so that no passenger is saved in mid-air.
void PostPigeon::OnPreparingSave() {
  if (!flight.IsActive()) return;
  flight.Kill();
  Land();
}

void PostPigeon::OnDestroy() {
  flight.Kill();
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Ostrel
