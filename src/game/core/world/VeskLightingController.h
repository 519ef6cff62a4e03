#pragma once
#include <vector>

#include "game/core/scenes/SaveableObjectStatic.h"

namespace engine { class Renderer; }

namespace QX::Vesk::Core {

class VeskLight;
class VeskLightInfo;

/// Darkens a place with masks. The fewer lamps are on, the more visible are the masks. One set is for the day, one for the night.
/// The state of the lamps isn't saved.
class VeskLightingController : public SaveableObjectStatic {
  DESCRIBED(VeskLightingController, SaveableObjectStatic, "QX.Vesk.Core.VeskLightingController")
 public:
  void Initialize() override;
  /// Fades the light to a level between `minLightValue` and `maxLightValue`, according to `value`, the share of lamps that are
  /// on. If `immediately` is true, the light first jumps to `value` itself.
  void SetLightValue(float value, bool immediately);
  void ToggleDayNight(bool day, float duration);  ///< in seconds; 0: immediately
  void OnLightToggle(const VeskLightInfo& info);
  void UpdateLightValue();
  std::vector<Ref<Renderer>> GetAllRenders() const;
  void Update() override;

 private:
  std::vector<Ref<VeskLight>> lights;  ///< empty: all lamps of the scene
  std::vector<Ref<Renderer>> dayMaskArray, nightMaskArray;
  float minLightValue = 0.3f, maxLightValue = 1;  ///< light with all lamps off, and with all on
  float currentLightValue = 0, lightValue = 0, totalWeight = 0, targetLightValue = 0;
  float currentDayValue = 1, targetDayValue = 1;  // 1 by day, 0 by night
  float dayChangeSpeed = 0;
};

}  // namespace QX::Vesk::Core
