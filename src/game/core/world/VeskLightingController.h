#pragma once
#include <vector>

#include "game/core/scenes/SaveableObjectStatic.h"

namespace engine { class Renderer; }

namespace QX::Vesk::Core {

class VeskLight;
class VeskLightInfo;

/// The light of a place: the fewer lamps are on, the more its masks are seen, one set by day and one by night.
/// The lamps begin as the scene has them at every visit.
class VeskLightingController : public SaveableObjectStatic {
  DESCRIBED(VeskLightingController, SaveableObjectStatic, "QX.Vesk.Core.VeskLightingController")
 public:
  void Initialize() override;
  /// Where the light goes: 0 for no lamp, 1 for all. At once it begins there and then settles in the place's range.
  void SetLightValue(float value, bool immediately);
  void ToggleDayNight(bool day, float duration);  ///< 0: at once
  void OnLightToggle(const VeskLightInfo& info);
  void UpdateLightValue();
  std::vector<Ref<Renderer>> GetAllRenders() const;
  void Update() override;

 private:
  std::vector<Ref<VeskLight>> lights;  ///< none: all lamps of the scene
  std::vector<Ref<Renderer>> dayMaskArray, nightMaskArray;
  float minLightValue = 0.3f, maxLightValue = 1;  ///< with every lamp off and on
  float currentLightValue = 0, lightValue = 0, totalWeight = 0, targetLightValue = 0;
  float currentDayValue = 1, targetDayValue = 1;  // 1 by day, 0 by night
  float dayChangeSpeed = 0;
};

}  // namespace QX::Vesk::Core
