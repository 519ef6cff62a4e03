#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// A friend's trip to another place.
struct PortalData {
  int targetSceneId = 0;          ///< number of the place to go to, such as 10100
  std::string targetSceneAreaID;  ///< id of the door to arrive at; empty: none
  Ref<ItemDraggable> targetAnimal;
};

}  // namespace QX::Vesk::Core
