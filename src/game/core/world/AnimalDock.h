#pragma once
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {

/// Where all characters can be met who are not in the place.
class AnimalDock : public SaveableObjectStatic {
  NAMED(AnimalDock, SaveableObjectStatic, "QX.Vesk.Core.AnimalDock")
 public:
  void Initialize() override;
  std::shared_ptr<HierarchyData> GetHierarchyData() override;  ///< "0", whichever place it is in
};

}  // namespace QX::Vesk::Core
