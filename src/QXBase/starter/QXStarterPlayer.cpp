/*
 * Runs the opening of the app: the film if the build wants it, else the static logo. A film that
 * ends by itself raises OnComplete directly, while an interrupted one starts the logo, whose end
 * raises it. Initialize connects these events, so it must run before Play.
 */
#include "QXBase/starter/QXStarterPlayer.h"

#include "QXBase/QXBase.h"
#include "QXBase/starter/QXStarterLogHelper.h"
#include "QXBase/starter/QXStarterLogo.h"
#include "QXBase/starter/QXStarterVideo.h"

namespace QX::Base {

void QXStarterPlayer::Describe(Description& d) {
  Component::Describe(d);
  d("logo", logo)("video", video)("Skip", &QXStarterPlayer::Skip);
}

void QXStarterPlayer::Initialize() {
  logo->OnLogoComplete.Add(this, &QXStarterPlayer::RaiseOnComplete);
  logo->Initialize();
  video->OnInterrupted.Add(this, &QXStarterPlayer::Video_OnInterrupted);
  video->OnComplete.Add(this, &QXStarterPlayer::Video_OnComplete);
  video->Initialize();
}

bool QXStarterPlayer::IsLogoRequired() { return !QXBase::Instance().RuntimeCoreData.qxStarterData.showIntroVideo; }

void QXStarterPlayer::Play() {
  if (IsLogoRequired()) {
    QXStarterLogHelper::Log("Video will not be played. Displaying static logo.");
    video->DisableVideo();
    return logo->Play();
  }
  isStarterVideoPlaying = true;
  video->Play();
}

void QXStarterPlayer::Skip() { video->Skip(); }

void QXStarterPlayer::Video_OnInterrupted() {
  isStarterVideoPlaying = false;
  logo->Play();
}

void QXStarterPlayer::Video_OnComplete() {
  isStarterVideoPlaying = false;
  OnComplete();
}

// The film accepts an interruption only from the start of playback until it ends, fails or is
// interrupted. A pause while it is still being prepared changes nothing.
void QXStarterPlayer::OnPause(bool paused) {
  if (paused && video && video->CanBeInterrupted() && !IsLogoRequired()) video->Interrupt();
}

}  // namespace QX::Base
