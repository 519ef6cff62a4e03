#pragma once
#include <string>
#include <vector>

#include "engine/objects/SceneObject.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Gives furniture several looks, such as the programmes of a television. Next() shows another one. The current look isn't saved.
class PropCycle : public Component, public IInitializeable {
  DESCRIBED(PropCycle, Component, "QX.Vesk.Core.PropCycle")
 public:
  struct Look {
    Ref<SceneObject> object;  ///< only active while this look is shown; may be null
    std::string sound;        ///< name of the sound that begins with this look; the next look stops it
    void Describe(Description& d);
  };
  std::vector<Look> looks;
  int current = 0;

  void Initialize() override;  ///< shows the current look without its sound
  void Next();
  void Show(int look);

 private:
  void UpdateObjects();
  int soundId = -1;
};

}  // namespace QX::Vesk::Core
