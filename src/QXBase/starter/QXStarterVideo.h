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

/// Plays the maker's film. If the film has failed before Play is called, Play raises OnInterrupted.
class QXStarterVideo : public Component, public IQXStarterInitializable {
  DESCRIBED(QXStarterVideo, Component, "QX.Starter2.Core.QXStarterVideo")
 public:
  static constexpr float VideoSkipTargetTime = 7;
  Ref<Camera> videoCamera;
  Ref<VideoPlayer> videoPlayer;
  std::shared_ptr<VideoClip> videoClipEnglish, videoClipChinese;
  Event<> OnComplete;     ///< the film has ended
  Event<> OnInterrupted;  ///< the film was interrupted or can't be played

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
  float usualSize = 0;  // the camera's `size` on a wide screen
};

}  // namespace QX::Base
