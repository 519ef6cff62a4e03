#include "game/core/world/OpeningView.h"

#include <algorithm>
#include <vector>

#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

constexpr float FaceHalfWidth = 0.5f;

std::vector<Animal*> FriendsIn(const LocalSceneManager& place) {
  std::vector<Animal*> friends;
  for (auto& active : place.ActiveItems()) {
    auto* item = dynamic_cast<ItemDraggable*>(active.Get());
    auto* animal = item ? item->AsAnimal() : nullptr;
    if (animal && !animal->IsHidden && animal->Owner().IsActive() && !PlaceEdges::IsInDock(animal->Owner())) friends.push_back(animal);
  }
  return friends;
}

bool IsFaceInView(const Animal& animal) {
  const Vec2 face = animal.FacePosition();
  const Bounds view = PlaceEdges::View();
  const auto isUnder = [&](const Bounds& button) { return button.Contains(face); };
  return view.Contains(face - Vec2{FaceHalfWidth, 0}) && view.Contains(face + Vec2{FaceHalfWidth, 0}) &&
         std::ranges::none_of(ViewButton::Over(view), isUnder) && !Seen::IsBehindFurniture(animal, face);
}

}  // namespace

void ShowSomebody(LocalSceneManager& place) {
  auto* camera = place.CameraController();
  if (!camera || !camera->IsAtStart() || VeskLoader::IsReload()) return;  // a child is looking at it
  auto friends = FriendsIn(place);
  if (std::ranges::any_of(friends, [](auto* one) { return IsFaceInView(*one); })) return;
  const Vec2 middle = PlaceEdges::View().Center().XY();
  std::ranges::stable_sort(friends, {}, [&](auto* one) { return Distance(one->FacePosition(), middle); });
  for (auto* one : friends) {
    camera->StartAt(one->FacePosition());
    if (IsFaceInView(*one)) return;
  }
  if (!friends.empty()) camera->StartAt(friends.front()->FacePosition());
}

}  // namespace QX::Vesk::Core
