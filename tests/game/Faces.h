#pragma once
#include <algorithm>

#include "devtools/Sight.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {

/// Returns the share of the friend's face that can be seen, from 0 to 1. Things, friends and buttons can hide it.
inline float SeenPartOfFace(const Animal& animal) {
  constexpr float Face = 0.4f;
  auto spots = Sight().Of(animal, *LocalSceneManager::Instance()->CameraController()->MainCamera, Sight::Hides::Everything);
  std::erase_if(spots, [&](auto& spot) { return Distance(spot.at, animal.FacePosition()) > Face; });
  return spots.empty() ? 0 : float(std::ranges::count(spots, false, &Sight::Spot::isHidden)) / float(spots.size());
}

inline std::vector<Animal*> FriendsOfPlace() {
  std::vector<Animal*> friends;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* animal = dynamic_cast<Animal*>(item.Get()); animal && !animal->IsHidden && !PlaceEdges::IsInDock(animal->Component::Owner()))
      friends.push_back(animal);
  return friends;
}

}  // namespace QX::Vesk::Core
