#pragma once
#include <memory>
#include <string>

#include "QXBase/starter/QXStarterPlayer.h"

namespace engine {
class Camera;
class VideoClip;
class VideoPlayer;
}  // namespace engine

namespace QX::Base {

/// The maker's film. What goes wrong with it before it is asked for is remembered until then.
class QXStarterVideo : public Component, public IQXStarterInitializable {
  DESCRIBED(QXStarterVideo, Component, "QX.Starter2.Core.QXStarterVideo")
 public:
  static constexpr float VideoSkipTargetTime = 7;
  Ref<Camera> videoCamera;
  Ref<VideoPlayer> videoPlayer;
  std::shared_ptr<VideoClip> videoClipEnglish, videoClipChinese;
  Event<> OnComplete;     ///< it came to its end
  Event<> OnInterrupted;  ///< it was given up

  static bool IsDeviceChinese();
  void Initialize() override;
  void Play();
  void Skip();
  void Interrupt();
  void DisableVideo();
  bool CanBeInterrupted() const { return canBeInterrupted; }
  void Update() override { FitCamera(); }

 private:
  void FitCamera();
  Routine PlayWhenPrepared();
  Routine Complete();
  Routine FallBack();
  void HandleOnEnd();
  void HandleOnError(std::string error);
  void HandleOnFrameDropped();
  bool canBeInterrupted = false, isAskedFor = false, hasFailed = false;
  int frameDropCount = 0;
  float usualSize = 0;  // what the camera sees of the film on a wide screen
};

}  // namespace QX::Base
