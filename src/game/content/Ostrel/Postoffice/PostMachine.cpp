/*
 * Swallows things at a mouth and gives them out one at a time after a timed run. Work starts the
 * run, Finish gives out the first held thing and starts the next run if more are waiting, and
 * GiveOut wraps it if needed and finds a place for it. The mouth's own list of held things serves
 * as the queue. Saving cuts the run short and empties the machine at once.
 */
#include "game/content/Ostrel/Postoffice/PostMachine.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/content/Ostrel/Postoffice/PostWrapping.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float Spread = 2;
// OnOffered is only raised again after this many seconds without a thing at the machine's mouth.
constexpr double OfferPause = 0.3;

}  // namespace

void PostMachine::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("outlets", outlets)("exit", exit)("traveller", traveller)("waypoints", waypoints)("seconds", seconds);
  d("packs", packs)("flatThings", flatThings)("workSound", workSound)("exitSound", exitSound);
  d("OnOffered", OnOffered)("OnSwallow", OnSwallow)("OnGiveOut", OnGiveOut);
}

void PostMachine::Initialize() {
  SaveableObjectStatic::Initialize();
  if (traveller) traveller->SetActive(false);
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &PostMachine::OnPreparingSave);
}

// The first saveable area is the mouth, so the order of the areas matters. Things in the other
// areas aren't processed.
ActionAreaAttach* PostMachine::Mouth() const {
  const auto areas = GetSaveableAreas();
  return areas.empty() ? nullptr : areas.front();
}

void PostMachine::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  if (area != Mouth()) return;
  item->ToggleObject(ObjectState::InActiveAndHiding, true);
  // During a run, a new thing just waits in the mouth until Finish gets to it.
  if (!work.IsActive()) Work();
}

void PostMachine::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemHoveringInOwnedArea(area, item);
  if (area != Mouth()) return;
  // Hovering at 10.0 and 10.1 seconds raises the event once. The next hover at 10.5 raises it
  // again, as 0.4 is more than the pause. A negative offeredTime also counts as a new offer.
  if (offeredTime < 0 || Time::Now() - offeredTime > OfferPause) OnOffered();
  offeredTime = Time::Now();
}

void PostMachine::Work() {
  OnSwallow();
  PlaceSounds::Play(workSound, Owner());
  std::vector<Vec3> way;
  for (SceneObject* point : waypoints)
    if (point) way.push_back(point->Position());
  if (traveller && !way.empty()) {
    traveller->SetActive(true);
    traveller->SetPosition(way.front());
    work = tween::Path(traveller, way, seconds).SetEase(Ease::InQuad);
    work.OnComplete([machine = Ref(this)] { if (machine) machine->Finish(); });
  } else {
    // Without a traveller or a usable waypoint, the run takes just as long, but nothing is seen to
    // move.
    work = tween::Delayed(seconds, [machine = Ref(this)] { if (machine) machine->Finish(); });
  }
}

void PostMachine::Finish() {
  if (traveller) traveller->SetActive(false);
  const auto swallowed = Mouth()->PossessedObjects();
  if (!swallowed.empty())
    // Puts the thing down without a tween if the child is leaving the place.
    if (auto* item = dynamic_cast<ItemDraggable*>(swallowed.front())) GiveOut(*item, !VeskLoader::IsLoading());
  OnGiveOut();
  PlaceSounds::Play(exitSound, exit ? *exit : Owner());
  // The list was copied before GiveOut, so it still counts the thing just given out. With two in
  // the list, one is left and needs another run.
  if (swallowed.size() > 1) Work();
}

void PostMachine::GiveOut(ItemDraggable& item, bool inView) {
  // Undoes the hiding from when the thing was swallowed.
  item.ToggleObject(ObjectState::Active, true);
  Mouth()->InterruptAction(&item);
  if (packs) {
    const bool flat = std::ranges::count(flatThings, item.ItemId());
    const PostLook looks[] = {PostLook::ParcelBrown, PostLook::ParcelBlue, PostLook::Letter, PostLook::LetterRose};
    // Parcels stand at 0 and 1, letters at 2 and 3. A flat thing with a random 1 gets 2 * 1 + 1 =
    // 3, LetterRose. The bool keeps the index in range even if an id is listed twice.
    PackForPost(item, looks[2 * flat + Random::Range(0, 2)]);
  }
  if (exit) item.Component::Owner().SetPosition(exit->Position());
  const int count = static_cast<int>(outlets.size());
  const int first = count ? Random::Range(0, count) : 0;
  // Varies the spot, so that things don't pile up.
  const Vec2 beside = item.Position().XY() + Vec2{Random::Range(0.0f, Spread), 0};
  for (int i = 0; i < count; ++i) {
    // Tries each outlet once from a random start. With three outlets and first = 2, the order is
    // 2, 0, 1.
    ActionArea* outlet = outlets[(first + i) % count];
    if (!outlet || !outlet->CanItemTriggerArea(&item, false)) continue;
    // The first outlet that takes the thing ends the search. Out of view, the thing is placed by
    // force.
    if (inView ? outlet->TriggerAction(&item, true, beside) : outlet->ForceTriggerAction(&item, beside)) return;
  }
  // Reached if no outlet took the thing, or if there are none.
  item.TryToAttach({}, {}, inView);
}

/// Gives out everything that is still in the machine before the place is saved.
void PostMachine::OnPreparingSave() {
  auto* mouth = Mouth();
  if (!mouth || mouth->PossessedObjects().empty()) return;
  // Stops the run first, so that its Finish doesn't give things out a second time.
  work.Kill();
  if (traveller) traveller->SetActive(false);
  for (auto* object : mouth->PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object)) GiveOut(*item, false);
  // Raised once for the whole batch, not for each thing.
  OnGiveOut();
}

void PostMachine::OnDestroy() {
  work.Kill();
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Ostrel
