#pragma once
#include <string>
#include <vector>

#include "engine/objects/SceneObject.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Several looks of a piece of a place, of which a tap shows the next: the programmes of a television. It begins
/// with the one that the scene says and isn't saved.
class PropCycle : public Component, public IInitializeable {
  DESCRIBED(PropCycle, Component, "QX.Vesk.Core.PropCycle")
 public:
  struct Look {
    Ref<SceneObject> object;  ///< active only then; may be empty
    std::string sound;        ///< of the place; a looping one runs as long as the look is shown
    void Describe(Description& d);
  };
  std::vector<Look> looks;
  int current = 0;

  void Initialize() override;  ///< without a sound
  void Next();
  void Show(int look);

 private:
  void UpdateObjects();
  int soundId = -1;
};

}  // namespace QX::Vesk::Core
