#pragma once
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class LightControllerBase; }

namespace QX::Vesk::Ostrel {

/// A lamp post that a touch switches on and off.
class OstrelOstrel1Roadlight : public Component {
  DESCRIBED(OstrelOstrel1Roadlight, Component, "QX.Vesk.Ostrel.OstrelOstrel1Roadlight")
 public:
  Ref<PictureRenderer> onRender, offRender;
  std::vector<Ref<PictureRenderer>> onRenderList, offRenderList;
  Ref<LightControllerBase> light;  ///< a veil that darkens the street; a lit lamp lowers its alpha by `lightValue`
  float lightValue = 0.6f;
  bool on = false;

  void Awake() override { DoToggle(on); }
  void Initialize() { DoToggle(on); }
  void Toggle();

 private:
  void DoToggle(bool on);
  void ToggleLight(bool on);
  bool shines = false;
};

}  // namespace QX::Vesk::Ostrel
