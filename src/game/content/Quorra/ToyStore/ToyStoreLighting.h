#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/VeskLight.h"

namespace QX::Vesk::Quorra {

using ToyStoreLightInfo = VeskLightInfo;

/// A lamp of the toy store, set up by ToyStoreLighting.
class ToyStoreLight : public VeskLight {
  DESCRIBED(ToyStoreLight, VeskLight, "QX.Vesk.Quorra.ToyStoreLight")
};

/// A dark veil over the toy store. The more lamps are on, the thinner it is.
class ToyStoreLighting : public SaveableObjectStatic {
  DESCRIBED(ToyStoreLighting, SaveableObjectStatic, "QX.Vesk.Quorra.ToyStoreLighting")
 public:
  void Initialize() override;
  void Update() override;

 private:
  void OnLightToggle(const ToyStoreLightInfo& info);
  void SetLightValue(float value, bool immediately);
  void UpdateLightValue();

  std::vector<Ref<ToyStoreLight>> lights;
  Ref<Renderer> darkMask;
  float lightValue = 0, totalWeight = 0;  // `lightValue`: share of the lamplight that is on; `totalWeight`: sum of all lamps' weights
  float targetLightValue = 1, currentLightValue = 1;
};

}  // namespace QX::Vesk::Quorra
