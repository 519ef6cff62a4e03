#pragma once
#include <functional>
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/core/world/DataStatistics.h"

namespace engine { class Camera; }
namespace QXCommon { class QXTouch; }

namespace QX::Vesk::Core {

class SharedOstrelPortal;

/// The map's camera. A finger moves the view sideways. Then the view glides to a stop point. When a place is tapped, the camera
/// zooms in and the screen turns white.
class SharedOstrelCamera : public Component {
  DESCRIBED(SharedOstrelCamera, Component, "QX.Vesk.Core.SharedOstrelCamera")
 public:
  /// In seconds. The screen begins to turn white after the delay.
  static constexpr float CAMERA_ZOOM_DURATION = 1, WHITE_SCREEN_FADE_IN_DELAY = 0.4f;
  static constexpr float CAMERA_NORMAL_HALF_HEIGHT = 12.3f, CAMERA_ZOOM_IN_HALF_HEIGHT = 5;  ///< half the height of the view, in units
  static constexpr float IslandHalfWidth = 20.8f;  ///< smallest half width of the view on a wide screen, in units
  /// Smallest half height and half width of the view on a portrait screen, in units.
  static constexpr float PortraitHalfHeight = 23.5f, PortraitHalfWidth = 10.8f;
  /// Speed in units per step. When a finger lets go, a faster view glides on to the next stop point, and a slower one to the
  /// nearest.
  static constexpr float CAMERA_MIN_GLIDE_SPEED = 0.01f;

  Ref<SceneObject> leftBoarder, rightBoarder;
  std::vector<Ref<SceneObject>> cameraStopPoints;  ///< one for each pack, from left to right
  std::vector<Ref<SharedOstrelPortal>> portals;    ///< the map's places; if empty, Initialize adds all of them
  float checkDistance = 10;                        ///< labels stay at the view's edge while their places are up to this many units outside
  Ref<PictureRenderer> whiteMask;

  /// Shows island `gameIndex`, counted from 1. On up to three later visits, the view glides there from the newest island.
  void Initialize(int gameIndex);
  void ZoomIn(Vec3 position, std::function<void()> callback);
  void ToggleCameraFunction(bool on) { cameraEnabled = on; }
  void ResetZoomInState();
  void KillZoom() { zoomSequence.Kill(); }
  static float NormalSize();  ///< half the height of the view on this screen, in units

  void Update() override;
  void LateUpdate() override;
  void OnPause(bool paused) override;
  void OnDestroy() override;

 private:
  void PlaceAt(SceneObject* point);
  void Fit();
  void Tour(SceneObject* home);
  void OnLoaderCompleted();
  void EndTour();
  void HandleOnTouchDown(QXTouch* touch);
  void HandleOnTouchUp(QXTouch* touch);
  void TweenToTargetPoint();
  int TargetPoint() const;
  void UpdatePortalLabelPosition();
  // Return the units per pixel, and half the width of the view in units.
  static float UnitsPerPixel();
  static float ScreenHalfWidth();

  bool initialized = false, cameraEnabled = true;
  bool isOnTour = false;
  Ref<Camera> camera;
  Sequence zoomSequence;
  Tween cameraMoveTweener;
  Vec3 cameraOriginalPosition;
  std::optional<int> fingerId;
  int stopPoint = 0;               // index of the stop point where the view is or to which it glides
  float fittedSize = 0;
  DataStatistics dragData{5};
  float deltaOffset = 0;
};

}  // namespace QX::Vesk::Core
