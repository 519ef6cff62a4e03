#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/WiredEvent.h"

namespace QX::Vesk::Core {

enum class WrapMode { ONCE = 0, LOOP = 1, PING_PONG = 2 };
const EnumInfo& EnumOf(WrapMode);

class OstrelSVGAnimator;
using OnCompleteEvent = WiredEvent<OstrelSVGAnimator*>;
using OnFrameChangeEvent = WiredEvent<OstrelSVGAnimator*, int>;

/// Shows a series of pictures, such as an opening door, on the PictureRenderer of the same object. Runs in LateUpdate, after the
/// updates of all components.
class OstrelSVGAnimator : public Component {
  DESCRIBED(OstrelSVGAnimator, Component, "QX.Vesk.Core.OstrelSVGAnimator")
 public:
  static constexpr float standardFPS = 18;
  bool useStandardFPS = true;       ///< if false, the frame rate is FramePerSecond()
  WrapMode wrapMode = WrapMode::ONCE;
  bool playOnAwake = true;
  float delayPlayTime = -1;         ///< with playOnAwake: seconds until the animation starts
  float timeScale = 1;
  bool direction = true;            ///< true: forward; false: backward
  int loops = -1;                   ///< Repetitions after the first pass; below 0: endless. The mode ONCE ignores this.
  bool rewind = false;              ///< if true, goes back to the beginning after the last pass
  float progress = 0;               ///< current position in seconds, from 0 to Duration()
  bool isUpdateMeshOnEnable = true;

  OnCompleteEvent OnComplete;       ///< raised when the animation ends, but not by Stop()
  WiredEvent<> OnPlay, OnStop;
  OnFrameChangeEvent OnFrameChange;

  const std::vector<std::shared_ptr<Picture>>& Frames() const { return frames; }
  void SetFrames(std::vector<std::shared_ptr<Picture>> to);
  float FramePerSecond() const { return fps; }
  void SetFramePerSecond(float to);  ///< keeps the current picture
  float Duration();                  ///< duration of one pass, in seconds
  float NormalizedProgress();        ///< current position, from 0 to 1
  bool IsPlaying() const { return _isPlaying; }
  PictureRenderer* SvgRender();

  void Play();                       ///< continues from the current position
  void Pause();
  void Stop();                       ///< goes back to the beginning, but doesn't change the picture yet
  void Restart();
  void DelayRestart(float delayTime);
  /// Restarts the animation if it is at its beginning or has passed `canRestartProgress`, from 0 to 1. In between it continues, so
  /// that quick taps don't make it stutter.
  void Restart(float canRestartProgress);
  void ResetFrame();                 ///< goes back to the beginning and shows its picture
  void UpdateMesh();                 ///< shows the picture for the current `progress`
  /// These two show a picture without changing `progress`.
  void UpdateFrame(int index);
  void LastFrame();
  void TryInitialize();
  void FireStopEvent() { OnStop(); }
  void AnimationEnded();

  void Awake() override;
  void OnEnable() override;
  void Start() override;
  void LateUpdate() override;

 private:
  float Rate() const { return useStandardFPS ? standardFPS : fps; }
  float PassLength() const;
  void Advance();
  void Rewind();
  void Finish();
  std::vector<std::shared_ptr<Picture>> frames;
  float fps = 1;
  int currentLoop = 0, currentIndex = -1;
  float duration = -1;               // seconds of one pass; below 0: not calculated yet
  bool _isPlaying = false;
  Ref<PictureRenderer> svgRenderer;
};

}  // namespace QX::Vesk::Core
