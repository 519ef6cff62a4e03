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

/// Plays a flip-book on the picture renderer of its object, forward or backward: doors, lids, blinking eyes.
/// It moves on after all updates, so that it shows what they decided.
class OstrelSVGAnimator : public Component {
  DESCRIBED(OstrelSVGAnimator, Component, "QX.Vesk.Core.OstrelSVGAnimator")
 public:
  static constexpr float standardFPS = 18;
  bool useStandardFPS = true;       ///< else the rate is FramePerSecond
  WrapMode wrapMode = WrapMode::ONCE;
  bool playOnAwake = true;
  float delayPlayTime = -1;         ///< above 0: that start comes so much later
  float timeScale = 1;
  bool direction = true;            ///< forward
  int loops = -1;                   ///< passes after the first; below 0: for ever
  bool rewind = false;              ///< shows the beginning again at the end
  float progress = 0;               ///< seconds, 0 to Duration
  bool isUpdateMeshOnEnable = true;

  OnCompleteEvent OnComplete;       ///< ran to its end; Stop doesn't raise it
  WiredEvent<> OnPlay, OnStop;
  OnFrameChangeEvent OnFrameChange;

  const std::vector<std::shared_ptr<Picture>>& Frames() const { return frames; }
  void SetFrames(std::vector<std::shared_ptr<Picture>> to);
  float FramePerSecond() const { return fps; }
  void SetFramePerSecond(float to);  ///< the same picture stays
  float Duration();                  ///< of one pass
  float NormalizedProgress();        ///< 0 to 1
  bool IsPlaying() const { return _isPlaying; }
  PictureRenderer* SvgRender();

  void Play();                       ///< goes on from where it stands
  void Pause();
  void Stop();                       ///< to the beginning, which is shown at the next redraw
  void Restart();
  void DelayRestart(float delayTime);
  /// Only from the very beginning or past this part of the way, so that quick taps don't make it stutter.
  void Restart(float canRestartProgress);
  void ResetFrame();                 ///< shows the beginning
  void UpdateMesh();                 ///< shows what `progress` says
  void UpdateFrame(int index);       ///< shows a picture and changes nothing else, as does LastFrame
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
  float duration = -1;               // below 0: not yet known
  bool _isPlaying = false;
  Ref<PictureRenderer> svgRenderer;
};

}  // namespace QX::Vesk::Core
