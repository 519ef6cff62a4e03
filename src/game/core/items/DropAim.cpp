#include "game/core/items/DropAim.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <utility>

#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/Seen.h"
#include "game/core/items/areas/ActionAreaDestroy.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/items/areas/VeskBounceSlot.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ICookingArea.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Reach = 0.75f;      // so far a thing may be moved to where it is meant to be
constexpr float Rising = 1.33f;     // looks odder than falling, so it counts for more
constexpr float SeatReach = 0.42f;  // for faces: who stands before a sofa isn't much lower than who sits there
constexpr Vec2 Around{0.5f, 10};    // below, above and the width of a pencil beside: where areas may lie that are meant

std::vector<ActionArea*> AreasIn(Vec2 middle, Vec2 size) {
  std::vector<ActionArea*> areas;
  for (auto* collider : Physics2D::BoxQueryAll(middle, size, 0, LayerMask::Of({"Area"})))
    if (auto* area = collider->Get<ActionArea>(); area && !std::ranges::count(areas, area)) areas.push_back(area);
  return areas;
}

bool Contains(const ActionArea& area, Vec2 point) { return area.AreaCollider() && area.AreaCollider()->Contains(point); }

bool IsPose(const ActionArea& area) { return area.AnimalPose() == AnimalPose::Sit || area.AnimalPose() == AnimalPose::Sleep; }

bool IsFloor(const ActionArea& area) {
  const auto* ground = dynamic_cast<const ActionAreaAttach*>(&area);
  return ground && ground->IsFloorArea();
}

bool IsWater(const ActionArea& area) { return dynamic_cast<const ActionAreaDivingBase*>(&area); }

/// Stairs, slides, bins and trampolines take only what is right over them.
bool OnlyHolds(const ActionArea& area) {
  if (!dynamic_cast<const ActionAreaAttach*>(&area) || dynamic_cast<const ActionAreaDestroy*>(&area) ||
      dynamic_cast<const ActionAreaToilet*>(&area) || dynamic_cast<const VeskBounceSlot*>(&area)) return false;
  return dynamic_cast<ItemDraggable*>(area.Owner()) || dynamic_cast<const ActionAreaAttachSlot*>(&area) ||
         dynamic_cast<const ICookingArea*>(&area) || area.AcceptsStains();
}

/// On the ground itself, or on the same piece of furniture.
bool StandsOn(const ActionArea& area, const ActionArea& ground) {
  const auto* piece = ground.Owner() == LocalSceneManager::Find() ? nullptr : ground.Owner();
  return area.Transform().IsBelow(&ground.Transform()) ||
         (piece && piece != area.Owner() && area.Transform().IsBelow(&piece->Component::Owner()));
}

}  // namespace

DropAim::DropAim(ItemDraggable& item, Vec2 foot, Takes takes)
    : item(item), foot(foot), middle(Seen::MiddleOf(item)), takes(std::move(takes)) {}

bool DropAim::Offer(ActionArea* area, bool useTween) const {
  if (!area) return false;
  // What stands there already comes before what it stands on.
  const Vec2 rest = area->RestingPointOf(item, foot);
  if (auto* holder = dynamic_cast<ActionAreaAttach*>(area))
    for (auto* thing : holder->PossessedObjects())
      for (ActionArea* on : thing->ownedAreas)
        if (on && OnlyHolds(*on) && Contains(*on, rest) && Offer(on, useTween)) return true;
  return takes(area) && area->TriggerAction(&item, useTween, ActionArea::GetClampPositionInArea(area->AreaCollider(), foot));
}

bool DropAim::Give(bool useTween) {
  auto* guest = item.AsAnimal();
  if (guest ? SeatFriend(*guest, useTween) : Feed(useTween)) return true;
  const bool isTooBig = guest || item.Size() == ItemDraggableSize::ItemHuge;  // to be given to anybody
  const SaveableObject* place = LocalSceneManager::Find();
  ActionArea* best = nullptr;
  float shortest = Reach;
  for (auto* picture : Seen::FrontToBack(&item)) {
    auto* owner = picture->Owner().GetAbove<SaveableObject>();
    if (!owner || owner == place) continue;
    if (auto* animal = dynamic_cast<Animal*>(owner)) {
      if (best || isTooBig || !PictureMask::Hides(*picture, middle)) continue;
      if (GiveToFriend(*animal, useTween)) return true;
      before = animal;
      return false;
    }
    const bool isOver = picture->WorldBounds().Contains(foot);
    ActionArea* own = nullptr;
    float way = Reach;
    for (ActionArea* area : owner->ownedAreas) {
      if (!area || !(Contains(*area, foot) || (isOver && (OnlyHolds(*area) || IsWater(*area)))) || !takes(area)) continue;
      if (const float there = WayTo(*area); there < way) way = there, own = area;
    }
    const bool isSeen = own && PictureMask::Hides(*picture, foot);
    if (own && (isSeen || (way < shortest && !(best && StandsOn(*best, *own))))) shortest = way, best = own;
    if (isSeen) break;
  }
  if (!best) return false;
  auto* nearer = NearerThan(best);
  return Offer(nearer ? nearer : best, useTween);
}

float DropAim::WayTo(ActionArea& area) const {
  // A place for one thing is drawn as large as it should catch.
  if (dynamic_cast<ActionAreaAttachSlot*>(&area) && Contains(area, foot)) return 0;
  const Vec2 way = area.RestingPointOf(item, ActionArea::GetClampPositionInArea(area.AreaCollider(), foot)) - foot;
  return way.Length() * (way.y > 0 ? Rising : 1);
}

// Held before a friend

/// Over the table as well, at which he sits.
bool DropAim::Feed(bool useTween) const {
  if (!ActionAreaAnimalMouth::ContainsConsumables(&item)) return false;
  auto mouths = AreasIn((foot + middle) / 2, {0.01f, std::abs(middle.y - foot.y)});
  std::erase_if(mouths, [](auto* area) { return !dynamic_cast<ActionAreaAnimalMouth*>(area) || !area->Transform().template GetAbove<Animal>(); });
  std::ranges::sort(mouths, std::greater(), [](auto* area) { return std::pair(area->GetSortingLayerValue(), area->GetOrderInLayer()); });
  return std::ranges::any_of(mouths, [&](auto* mouth) { return Offer(mouth, useTween); });
}

bool DropAim::GiveToFriend(Animal& animal, bool useTween) const {
  std::vector<ActionArea*> areas(animal.ownedAreas.begin(), animal.ownedAreas.end());
  std::ranges::stable_sort(areas, std::greater(), [](auto* area) { return area->GetOrderInLayer(); });
  const bool isHat = dynamic_cast<ItemHat*>(&item);
  for (auto* area : areas) {
    const bool isBalanced = dynamic_cast<ActionAreaHat*>(area) && !isHat;
    const bool isOver = Contains(*area, foot) || (!isBalanced && Contains(*area, middle));
    if (isOver && !area->IsAnimalHand() && Offer(area, useTween)) return true;
  }
  return Offer(animal.HandFor(item, middle), useTween);
}

bool DropAim::IsBehindFriend(const ActionArea& area) const {
  return before && !IsFloor(area) && &area != before->HoldingArea();
}

// Friends

bool DropAim::SeatFriend(Animal& animal, bool useTween) const {
  const Vec2 face = animal.FacePosition();
  const auto around = AreasIn(face - Vec2{0, 1}, {2, 4});
  for (auto* area : around)
    if (area->Invites(animal) && Offer(area, useTween)) return true;
  const auto floors = FloorsUnder();
  const bool stands = std::ranges::any_of(floors, [&](auto* floor) { return Contains(*floor, foot); });

  const bool isTooLow = !stands && !floors.empty();
  const Vec2 over = isTooLow ? middle : foot;
  for (auto* picture : Seen::FrontToBack(&item)) {
    auto* piece = picture->Owner().GetAbove<SaveableObject>();
    if (!piece || piece == LocalSceneManager::Find()) continue;
    const bool isOver = picture->WorldBounds().Contains(over);
    ActionArea* best = nullptr;
    float nearest = std::numeric_limits<float>::max();
    for (ActionArea* seat : piece->ownedAreas) {
      if (!seat || !IsPose(*seat) || !takes(seat)) continue;
      // Whoever stands before a bed has its pillow behind his face, but not the bed behind his tummy.
      const bool mayLie = !stands || seat->AnimalPose() == AnimalPose::Sit || PictureMask::Hides(*picture, middle);
      const float way = Distance(face, animal.FaceIn(*seat));
      if (way < nearest && ((way < SeatReach && mayLie) || (isOver && Contains(*seat, over)))) nearest = way, best = seat;
    }
    if (Offer(best, useTween)) return true;
  }
  return isTooLow && Offer(floors.front(), useTween);
}

std::vector<ActionArea*> DropAim::FloorsUnder() const {
  auto floors = AreasIn((foot + middle) / 2, {0.01f, std::abs(middle.y - foot.y)});
  std::erase_if(floors, [&](auto* area) { return !IsFloor(*area) || !takes(area); });
  return floors;
}

// Nothing seen

ActionArea* DropAim::NearerThan(ActionArea* found) const {
  ActionArea* nearer = nullptr;
  float nearest = std::min(Reach, WayTo(*found));
  for (auto* area : AreasIn(foot, Around)) {
    if (StandsOn(*found, *area) || IsPose(*area) || !OnlyHolds(*area) || IsWater(*area) || !takes(area) ||
        area->Transform().GetAbove<Animal>() || IsBehindFriend(*area)) continue;
    if (const float way = WayTo(*area); way < nearest) nearest = way, nearer = area;
  }
  return nearer;
}

}  // namespace QX::Vesk::Core
