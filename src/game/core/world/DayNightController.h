#pragma once
#include <string>
#include <vector>

#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/TimeState.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class CameraController;
class VeskLightingController;

/// Day or night in a place. A touch of the sky changes it: one set of pictures fades into the other, the sky turns
/// by half, the light and the music follow. All places of a pack share the time of day, which is saved.
///
/// Its own object carries the sun and the moon and keeps to the left of the view.
class DayNightController : public SaveableObjectStatic {
  DESCRIBED(DayNightController, SaveableObjectStatic, "QX.Vesk.Core.DayNightController")
 public:
  static constexpr float DAY_NIGHT_TRANSITION_TIME = 2;

  TimeState GetTimeState() const { return isDay ? TimeState::Day : TimeState::Night; }
  void SetTimeState(TimeState state);  ///< at once, while the place is built
  void Toggle(bool day, bool withTween);
  void OnTouch();                      ///< not heard while the last change still fades
  void OnSceneInitialized();

  void ToggleRotate(bool day, bool withTween);
  void ToggleAlpha(bool day, bool withTween);
  void ToggleLightingControllers(bool day, bool withTween);
  void ToggleDayRenders(bool on);
  void ToggleNightRenders(bool on);
  void ShowDayGameobject(bool show);
  void ShowNightGameobject(bool show);
  void UpdateAlpha(float blend);       ///< 0: all day, 1: all night
  void OnDayNightTweenSwitchComplete();
  void PlayBGM();                      ///< the sounds of the place at this time of day
  void UpdateSunPosition();
  void KillRotateTween() { rotateTween.Kill(); }
  void KillChangeAlphaTween() { changeAlphaTween.Kill(); }

  void LateUpdate() override;
  void OnDestroy() override;

 private:
  using Renderers = std::vector<Ref<Renderer>>;
  static void UpdateSvgAlpha(const Renderers& pictures, float opacity);
  static void UpdateSpriteAlpha(const Renderers& sprites, float opacity) { UpdateSvgAlpha(sprites, opacity); }
  void FindParts();
  void FindShaded(SceneObject& object);

  /// A picture seen in moonlight.
  struct Shaded {
    Ref<PictureRenderer> picture;
    Color byDay, byNight;
  };
  std::vector<Shaded> shaded;

  Renderers dayList, nightList, daySprites, nightSprites;  ///< vector pictures, and others
  std::vector<Ref<VeskLightingController>> lightingControllers;
  std::vector<Ref<SceneObject>> nightShowGameobject, dayShowGameobject;
  Ref<CameraController> cameraController;
  Ref<SceneObject> worldCenter;               ///< the disc of the sky, upright by day
  float minPercent = 0.2f, maxPercent = 0.25f;  ///< of the view's width, at the left and right end of the place
  std::string daySound, nightSound;
  /// Also takes the objects tagged "Day" and "Night", and gives every picture that has a twin for the night ("House"
  /// and "HouseNight") or a light ("HouseLight") that one on top.
  bool findsParts = false;

  Color wallsByNight = White;       ///< moonlight on what is behind everybody: walls and floors
  Color furnitureByNight = White;   ///< and on what stands in the place
  Color twinsByNight = White;       ///< and on pictures made for the night

  bool isDay = true, isSceneInit = false, partsFound = false;
  float blend = 0;
  Tween changeAlphaTween, rotateTween;
};

}  // namespace QX::Vesk::Core
