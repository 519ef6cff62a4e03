#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// New places on an island of the map. They pop up when the map is first opened in a new game.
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
  float SecondsUntilThere(int place) const;  ///< 0 if the place is already on the map

 private:
  double thereAt = 0;
};

}  // namespace QX::Vesk::Core
