#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {
class EffectController;
class LightControllerBase;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// The light of a shop or floor. Its switch shows or hides the objects in its lists, and makes a dark veil over the place thinner
/// or thicker.
class QuorraLight : public Component, public IInitializeable {
  DESCRIBED(QuorraLight, Component, "QX.Vesk.Quorra.QuorraLight")
 public:
  void Initialize() override;
  void Toggle() { Toggle(!on); }
  void Toggle(bool isOn);
  bool IsOn() const { return on; }

 private:
  void OnSceneInitialized();
  void Switch() { Toggle(); }  // registered as "Toggle" for scene files; Toggle() itself is overloaded

  bool on = true;
  float lightValue = 0.18f;  ///< change of the dark veil's alpha when the light is switched
  std::vector<Ref<SceneObject>> onList, offList;
  Ref<LightControllerBase> light;  ///< the veil over the place; may be null
  std::vector<Ref<EffectController>> effectList;
  bool isInit = false;         // true once the place is ready; before that, the light is silent
};

}  // namespace QX::Vesk::Quorra
