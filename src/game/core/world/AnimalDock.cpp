#include "game/core/world/AnimalDock.h"

#include "game/core/scenes/save/HierarchyData.h"

namespace QX::Vesk::Core {

void AnimalDock::Initialize() {
  SaveableObjectStatic::Initialize();
  ToggleObject(ObjectState::InActive, true);
}

std::shared_ptr<HierarchyData> AnimalDock::GetHierarchyData() { return std::make_shared<HierarchyData>(*this, "0"); }

}  // namespace QX::Vesk::Core
