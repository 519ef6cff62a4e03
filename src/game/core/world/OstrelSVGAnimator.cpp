/*
 * Turns elapsed time into pictures: LateUpdate() moves `progress` by the time step, and
 * UpdateMesh() converts it into an index into `frames` for the renderer. When a pass reaches its
 * end, AnimationEnded() either begins another or calls Finish(), which ends playback and raises
 * OnComplete. Play() and Pause() switch the advance on and off, whereas Stop() also resets the
 * position and the repetition count. The length of a pass is cached and recalculated by the two
 * setters.
 */
#include "game/core/world/OstrelSVGAnimator.h"

#include <cmath>

#include "engine/time/Time.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(WrapMode) {
  static const EnumInfo info("WrapMode", {{"ONCE", 0}, {"LOOP", 1}, {"PING_PONG", 2}});
  return info;
}

void OstrelSVGAnimator::Describe(Description& d) {
  Component::Describe(d);
  d("frames", frames)("useStandardFPS", useStandardFPS)("fps", fps)("wrapMode", wrapMode)("playOnAwake", playOnAwake)
   ("delayPlayTime", delayPlayTime)("timeScale", timeScale)("direction", direction)("loops", loops)("rewind", rewind)
   ("progress", progress)("isUpdateMeshOnEnable", isUpdateMeshOnEnable)("OnComplete", OnComplete)("OnPlay", OnPlay)
   ("OnStop", OnStop)("OnFrameChange", OnFrameChange);
  d("Play", &OstrelSVGAnimator::Play)("Pause", &OstrelSVGAnimator::Pause)("Stop", &OstrelSVGAnimator::Stop)
   ("Restart", static_cast<void (OstrelSVGAnimator::*)()>(&OstrelSVGAnimator::Restart))
   ("DelayRestart", &OstrelSVGAnimator::DelayRestart)("ResetFrame", &OstrelSVGAnimator::ResetFrame)
   ("UpdateFrame", &OstrelSVGAnimator::UpdateFrame)("LastFrame", &OstrelSVGAnimator::LastFrame);
}

/// Returns the duration of one pass in seconds, or 0 if the animation stands still.
float OstrelSVGAnimator::PassLength() const { return Rate() > 0 ? frames.size() / Rate() : 0; }

void OstrelSVGAnimator::SetFrames(std::vector<std::shared_ptr<Picture>> to) {
  frames = std::move(to);
  duration = PassLength();
}

void OstrelSVGAnimator::SetFramePerSecond(float to) {
  // Needs the old rate, so it must run before `fps` is overwritten. If `fps` sets the pace, 2
  // seconds at 10 frames per second are frame 20, which becomes 1 second at 20.
  progress = to > 0 ? progress / to * fps : 0;
  fps = to;
  duration = PassLength();
}

float OstrelSVGAnimator::Duration() {
  if (duration < 0) duration = PassLength();
  return duration;
}

float OstrelSVGAnimator::NormalizedProgress() { return Duration() > 0 ? Clamp01(progress / Duration()) : 0; }

PictureRenderer* OstrelSVGAnimator::SvgRender() {
  TryInitialize();
  return svgRenderer;
}

void OstrelSVGAnimator::TryInitialize() {
  if (!svgRenderer) svgRenderer = Get<PictureRenderer>();
}

void OstrelSVGAnimator::Awake() { TryInitialize(); }

void OstrelSVGAnimator::OnEnable() {
  if (isUpdateMeshOnEnable) UpdateMesh();
}

void OstrelSVGAnimator::Start() {
  if (!playOnAwake) return;
  if (delayPlayTime > 0) InvokeHelper::Invoke(this, &OstrelSVGAnimator::Play, delayPlayTime);
  else Play();
}

void OstrelSVGAnimator::Play() {
  if (!_isPlaying) OnPlay();
  _isPlaying = true;
}

void OstrelSVGAnimator::Pause() { _isPlaying = false; }

void OstrelSVGAnimator::Stop() {
  currentLoop = 0;
  Rewind();
  if (_isPlaying) OnStop();
  _isPlaying = false;
}

void OstrelSVGAnimator::Restart() {
  Stop();
  Play();
}

void OstrelSVGAnimator::DelayRestart(float delayTime) {
  Stop();
  InvokeHelper::Invoke(this, &OstrelSVGAnimator::Play, delayTime);
}

void OstrelSVGAnimator::Restart(float canRestartProgress) {
  constexpr float atStart = 0.05f;
  const float place = NormalizedProgress();
  // The tests are mirrored for backward play, which begins at 1. With `canRestartProgress` 0.6, a
  // forward animation restarts at 0.03 or 0.7, but continues at 0.3.
  if (direction ? place > canRestartProgress || place < atStart : place < canRestartProgress || place > 1 - atStart) Restart();
}

void OstrelSVGAnimator::Rewind() { progress = direction ? 0 : Duration(); }

void OstrelSVGAnimator::ResetFrame() {
  Rewind();
  UpdateMesh();
}

void OstrelSVGAnimator::LateUpdate() {
  if (!_isPlaying) return;
  if (Rate() > 0) Advance();
  UpdateMesh();
}

void OstrelSVGAnimator::Advance() {
  const float step = Time::Delta() * timeScale;
  if (direction && progress >= 0) {
    progress += step;
    if (progress >= Duration()) AnimationEnded();
  } else if (!direction && progress <= Duration()) {
    progress -= step;
    if (progress <= 0) AnimationEnded();
  }
  const float length = Duration();
  // Carries the overshoot into the next pass: with a length of 1, 1.05 becomes 0.05 and, going
  // backward, -0.05 becomes 0.95. The other modes cut it off.
  if (wrapMode == WrapMode::LOOP) progress = length > 0 ? progress - std::floor(progress / length) * length : 0;
  else if (wrapMode == WrapMode::ONCE || wrapMode == WrapMode::PING_PONG) progress = Clamp(progress, 0, length);
}

void OstrelSVGAnimator::AnimationEnded() {
  const bool repeats = wrapMode == WrapMode::LOOP || wrapMode == WrapMode::PING_PONG;
  // With `loops` 2, currentLoop rises to 1 and 2, and the third end finishes. In PING_PONG each
  // direction is a pass of its own, so `loops` 1 means once there and once back.
  if (repeats && (loops < 0 || currentLoop < loops)) {
    ++currentLoop;
    if (wrapMode == WrapMode::PING_PONG) direction = !direction;
  } else if (repeats || wrapMode == WrapMode::ONCE) {
    Finish();
  }
}

// In the mode ONCE without `rewind`, `progress` stays at the end, so a later Play() finishes again
// at its next step. Restart() is needed to see the animation again.
void OstrelSVGAnimator::Finish() {
  if (rewind) {
    Stop();
  } else {
    _isPlaying = false;
    if (wrapMode != WrapMode::ONCE) currentLoop = loops;
    OnStop();
  }
  OnComplete(this);
}

void OstrelSVGAnimator::UpdateMesh() {
  TryInitialize();
  const int count = static_cast<int>(frames.size());
  if (!count) return;
  // Gives the pictures equal shares of the pass: with 10 of them, 0.34 becomes 3.4 - 0.5 = 2.9, so
  // index 3. At the very end 9.5 rounds to 10, which the clamp brings back to 9.
  const int index = std::clamp(static_cast<int>(std::nearbyint(NormalizedProgress() * count - 0.5f)), 0, count - 1);
  // Needed even if the index is unchanged, as a direct call of UpdateFrame() or LastFrame()
  // changes the picture without updating currentIndex.
  UpdateFrame(index);
  if (index == currentIndex) return;
  currentIndex = index;
  OnFrameChange(this, index);
}

void OstrelSVGAnimator::UpdateFrame(int index) {
  if (index < 0 || index >= static_cast<int>(frames.size()) || !SvgRender()) return;
  if (svgRenderer->picture != frames[index]) svgRenderer->picture = frames[index];
}

void OstrelSVGAnimator::LastFrame() { UpdateFrame(static_cast<int>(frames.size()) - 1); }

}  // namespace QX::Vesk::Core
