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

/// The light of a shop or a floor. What hangs in its lists comes and goes with it, and a veil over the place gets
/// thinner or thicker.
class QuorraLight : public Component, public IInitializeable {
  DESCRIBED(QuorraLight, Component, "QX.Vesk.Quorra.QuorraLight")
 public:
  void Initialize() override;
  void Toggle() { Toggle(!on); }
  void Toggle(bool isOn);
  bool IsOn() const { return on; }

 private:
  void OnSceneInitialized();
  void Switch() { Toggle(); }  // for scenes, which can't tell the two apart

  bool on = true;
  float lightValue = 0.18f;  ///< by how much the veil changes
  std::vector<Ref<SceneObject>> onList, offList;
  Ref<LightControllerBase> light;  ///< may be missing
  std::vector<Ref<EffectController>> effectList;
  bool isInit = false;         // no clicking while the place is set up
};

}  // namespace QX::Vesk::Quorra
