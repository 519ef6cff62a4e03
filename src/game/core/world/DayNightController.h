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

/// Shows a place by day or at night. A tap on the sun, the moon or a window fades from one set of pictures to the other, turns the
/// sky by 180 degrees, and changes light and music. All places of a pack share the time of day, which is saved.
///
/// This object is the parent of the sun and the moon, and moves sideways with the view.
class DayNightController : public SaveableObjectStatic {
  DESCRIBED(DayNightController, SaveableObjectStatic, "QX.Vesk.Core.DayNightController")
 public:
  static constexpr float DAY_NIGHT_TRANSITION_TIME = 2;

  TimeState GetTimeState() const { return isDay ? TimeState::Day : TimeState::Night; }
  void SetTimeState(TimeState state);  ///< Called while the place is built. Switches without a transition.
  void Toggle(bool day, bool withTween);
  void OnTouch();                      ///< Called when a DayNightSwitch is tapped. Does nothing during a transition.
  void OnSceneInitialized();

  void ToggleRotate(bool day, bool withTween);
  void ToggleAlpha(bool day, bool withTween);
  void ToggleLightingControllers(bool day, bool withTween);
  void ToggleDayRenders(bool on);
  void ToggleNightRenders(bool on);
  void ShowDayGameobject(bool show);
  void ShowNightGameobject(bool show);
  void UpdateAlpha(float blend);       ///< from 0 for the day to 1 for the night
  void OnDayNightTweenSwitchComplete();
  void PlayBGM();                      ///< plays the place's background sound for the time of day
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

  /// A picture that is tinted at night.
  struct Shaded {
    Ref<PictureRenderer> picture;
    Color byNight;
  };
  std::vector<Shaded> shaded;

  /// Pictures that are only shown by day, or only at night. Sprites are treated like other pictures.
  Renderers dayList, nightList, daySprites, nightSprites;
  std::vector<Ref<VeskLightingController>> lightingControllers;
  std::vector<Ref<SceneObject>> nightShowGameobject, dayShowGameobject;
  Ref<CameraController> cameraController;
  Ref<SceneObject> worldCenter;               ///< the sky's disc, which is turned by 180 degrees at night
  /// The sun's x while the view is at the place's left and right end, as a share of the view's width.
  float minPercent = 0.2f, maxPercent = 0.25f;
  std::string daySound, nightSound;
  /// If true, objects that are tagged "Day" or "Night" are only shown at that time. At night, the variants "HouseNight" and
  /// "HouseLight" of a picture "House" are drawn over it, if they exist.
  bool findsParts = false;

  Color wallsByNight = White;       ///< tints walls and floors at night
  Color furnitureByNight = White;
  Color twinsByNight = White;       ///< tints night variants, such as the picture "HouseNight"

  bool isDay = true, isSceneInit = false, partsFound = false;
  float blend = 0;
  Tween changeAlphaTween, rotateTween;
};

}  // namespace QX::Vesk::Core
