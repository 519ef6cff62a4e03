#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Islands that were added to the hub map later. They pop up at its first opening.
class NewIslandInShareMap : public Component {
  DESCRIBED(NewIslandInShareMap, Component, "QX.Vesk.Core.NewIslandInShareMap")
 public:
  struct IslandPart {
    std::vector<Ref<SceneObject>> part;
    void Describe(Description& d);
  };
  std::vector<IslandPart> islandParts;
  void Awake() override;
  void Start() override;
  float SecondsUntilThere(int place) const;  ///< 0 for one that is there

 private:
  double thereAt = 0;
};

}  // namespace QX::Vesk::Core
