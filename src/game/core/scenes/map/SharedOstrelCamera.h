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

/// The hub map's camera on its rig. A finger pushes the map sideways; let go, it glides to a stop point. A tapped
/// place is dived into behind a white veil.
class SharedOstrelCamera : public Component {
  DESCRIBED(SharedOstrelCamera, Component, "QX.Vesk.Core.SharedOstrelCamera")
 public:
  static constexpr float CAMERA_ZOOM_DURATION = 1, WHITE_SCREEN_FADE_IN_DELAY = 0.4f;  ///< seconds
  static constexpr float CAMERA_NORMAL_FOV = 12.3f, CAMERA_ZOOM_IN_FOV = 5;             ///< half the height seen
  static constexpr float IslandHalfWidth = 20.8f;                                       ///< all of one is always in view
  static constexpr float UprightHalfHeight = 23.5f, UprightHalfWidth = 10.8f;           ///< of a whole island, as an upright screen has it
  static constexpr float CAMERA_TWEEN_TRIGGER = 0.01f;                                  ///< world units a step

  Ref<SceneObject> leftBoarder, rightBoarder;
  std::vector<Ref<SceneObject>> cameraStopPoints;  ///< from left to right, one a pack
  std::vector<Ref<SharedOstrelPortal>> portals;    ///< whose labels stay in view; empty: all of the map
  float checkDistance = 10;                        ///< how far beyond the edge a label shrinks to nothing
  Ref<PictureRenderer> whiteMask;

  /// Begins at the pack's stop point, perhaps after a look at the farthest one.
  void Initialize(int gameIndex);
  void ZoomIn(Vec3 position, std::function<void()> callback);
  void ToggleCameraFunction(bool on) { cameraEnabled = on; }
  void ResetZoomInState();
  void KillZoom() { zoomSequence.Kill(); }
  static float NormalSize();  ///< half the height seen on this screen

  void Update() override;
  void LateUpdate() override;
  void OnPause(bool paused) override;
  void OnDestroy() override;

 private:
  void PlaceAt(SceneObject* point);
  void Fit();  ///< to the screen, when its shape changes
  void Tour(SceneObject* home);
  void OnLoaderCompleted();
  void EndTour();
  void HandleOnTouchDown(QXTouch* touch);
  void HandleOnTouchUp(QXTouch* touch);
  void TweenToTargetPoint();
  int TargetPoint() const;
  void UpdatePortalLabelPosition();
  // World units for a pixel, and for half the screen.
  static float ScreenFactor();
  static float ScreenHalfWidth();

  bool initialized = false, cameraEnabled = true;
  bool isOnTour = false;
  Ref<Camera> camera;
  Sequence zoomSequence;
  Tween cameraMoveTweener;
  Vec3 cameraOriginalPosition;
  std::optional<int> fingerId;
  int stopPoint = 0;               // where it rests or goes to
  float fittedSize = 0;
  DataStatistics dragData{5};
  float deltaOffset = 0;
};

}  // namespace QX::Vesk::Core
