#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// One trip through a portal. Known to others as ActionAreaDoorPortal::PortalData.
struct PortalData {
  int targetSceneId = 0;          ///< location id
  std::string targetSceneAreaID;  ///< static id of the area to arrive in; empty: none
  Ref<ItemDraggable> targetAnimal;
};

}  // namespace QX::Vesk::Core
