/*
 * Prepares the film in the device's language, plays it on request and reports how it ended.
 * Preparation begins in Initialize and can fail before or after Play, so `isAskedFor` and
 * `hasFailed` decide which of the two starts the fallback. A normal end goes through Complete to
 * OnComplete, an error or interruption through FallBack to OnInterrupted. Both routines switch off
 * the camera and the player before they raise their event.
 */
#include "QXBase/starter/QXStarterVideo.h"

#include "QXBase/QXBaseLanguage.h"
#include "QXBase/QXGameSettingsProxyManager.h"
#include "QXBase/starter/QXStarterLogHelper.h"
#include "engine/drawing/Camera.h"
#include "engine/sound/Sound.h"
#include "engine/video/VideoPlayer.h"

namespace QX::Base {

constexpr float WidthOfName = 13;  // units; width of the film's middle part, which contains the maker's name

void QXStarterVideo::Describe(Description& d) {
  Component::Describe(d);
  d("videoCamera", videoCamera)("videoPlayer", videoPlayer)("videoClipEnglish", videoClipEnglish)("videoClipChinese", videoClipChinese);
}

bool QXStarterVideo::IsDeviceChinese() {
  const auto language = QXBaseLanguageChecker::GetLanguage();
  return language == QXBaseLanguage::ChineseSimplified || language == QXBaseLanguage::ChineseTraditional;
}

void QXStarterVideo::Initialize() {
  // This must be read before the first FitCamera, which overwrites the camera's size and runs
  // again on each update.
  usualSize = videoCamera->size;
  FitCamera();
  videoPlayer->clip = IsDeviceChinese() ? videoClipChinese : videoClipEnglish;
  videoPlayer->OnEnd.Add(this, &QXStarterVideo::HandleOnEnd);
  videoPlayer->OnError.Add(this, &QXStarterVideo::HandleOnError);
  videoPlayer->OnFrameDropped.Add(this, &QXStarterVideo::HandleOnFrameDropped);
  videoPlayer->Prepare();
}

/// Fits the film to the screen. A portrait screen shows only the middle part with the maker's name.
void QXStarterVideo::FitCamera() {
  const float width = float(Screen::Width()), height = float(Screen::Height());
  const bool isPortrait = height > width;
  // On a screen of 1080 x 1920, `part` is 0.5625 * 1.45, about 0.816. The picture then takes 81.6%
  // of the height, with about 9.2% free below and above it.
  const float part = isPortrait ? width / height * 1.45f : 1;
  videoCamera->viewport.height = part;
  videoCamera->viewport.y = (1 - part) * 0.5f;
  videoCamera->size = isPortrait ? WidthOfName / 2 / videoCamera->Aspect() : usualSize;
}

void QXStarterVideo::Play() {
  isAskedFor = true;
  // An error before this call started no fallback, because nobody had asked for the film yet. It
  // is started here instead.
  StartRoutine(hasFailed ? FallBack() : PlayWhenPrepared());
}

Routine QXStarterVideo::PlayWhenPrepared() {
  while (!videoPlayer->IsPrepared() && !hasFailed) co_await NextFrame();
  co_await EndOfFrame();
  // HandleOnError has already started FallBack in this case. Going on would play a film that is
  // being replaced by the logo.
  if (hasFailed) co_return;
  canBeInterrupted = true;
  const bool isHeard = QXGameSettingsProxyManager::Instance().GetSettingState(QXGameSettingsProxySetting::SFX);
  if (auto* jingle = videoPlayer->Get<SoundSource>()) jingle->SetMute(!isHeard);
  videoPlayer->Play();
}

void QXStarterVideo::Skip() {
  const float time = videoPlayer->Time();
  // Skips forwards only, and only once playback has advanced. A tap at 3 seconds jumps to 7, and a
  // second tap then has no effect.
  if (!videoPlayer->IsPlaying() || time <= 0 || time >= VideoSkipTargetTime) return;
  QXStarterLogHelper::Log("Skipping video.");
  videoPlayer->Pause();
  videoPlayer->SetTime(VideoSkipTargetTime);
  videoPlayer->Play();
}

void QXStarterVideo::HandleOnFrameDropped() {
  ++frameDropCount;
  QXStarterLogHelper::LogError("Frame drop occurred in video.");
}

void QXStarterVideo::HandleOnError(std::string error) {
  QXStarterLogHelper::LogError("VideoPlayer has reported an error: " + error);
  // Without this, a pause during the fallback would start a second one, and OnInterrupted would be
  // raised twice.
  canBeInterrupted = false;
  hasFailed = true;
  videoPlayer->OnError.Remove(this, &QXStarterVideo::HandleOnError);
  if (isAskedFor) StartRoutine(FallBack());
}

void QXStarterVideo::HandleOnEnd() {
  canBeInterrupted = false;
  QXStarterLogHelper::Log("Completed video playback with " + std::to_string(frameDropCount) + " frame drops.");
  StartRoutine(Complete());
}

Routine QXStarterVideo::Complete() {
  co_await NextFrame();
  DisableVideo();
  OnComplete();
}

void QXStarterVideo::Interrupt() {
  canBeInterrupted = false;
  StartRoutine(FallBack());
}

Routine QXStarterVideo::FallBack() {
  QXStarterLogHelper::Log("Falling back to static logo.");
  videoPlayer->Stop();
  co_await NextFrame();
  DisableVideo();
  OnInterrupted();
}

void QXStarterVideo::DisableVideo() {
  videoCamera->SetEnabled(false);
  videoPlayer->SetEnabled(false);
}

}  // namespace QX::Base
