/*
 * Shows one of two logos as a chain of timed steps: fade in, stay, fade out, hide, then
 * OnLogoComplete. Initialize must run before Play, because it chooses `fader`.
 */
#include "QXBase/starter/QXStarterLogo.h"

#include "QXBase/starter/QXStarterFader.h"
#include "QXBase/starter/QXStarterVideo.h"

namespace QX::Base {

void QXStarterLogo::Describe(Description& d) {
  Component::Describe(d);
  d("faderChinese", faderChinese)("faderEnglish", faderEnglish);
}

void QXStarterLogo::Initialize() {
  faderChinese->Hide();
  faderEnglish->Hide();
  fader = QXStarterVideo::IsDeviceChinese() ? faderChinese : faderEnglish;
}

void QXStarterLogo::Play() {
  // The logo may be gone when the fade ends, so the callback checks this reference before using
  // it.
  const Ref<QXStarterLogo> self(this);
  fader->Show();
  fader->FadeIn(FadeDuration, [self] { if (self) self->FadeOutLater(); });
}

void QXStarterLogo::FadeOutLater() { CallLater(&QXStarterLogo::FadeOut, StayDuration); }

void QXStarterLogo::FadeOut() {
  const Ref<QXStarterLogo> self(this);
  fader->FadeOut(FadeDuration, [self] { if (self) self->HandleOnGone(); });
}

void QXStarterLogo::HandleOnGone() {
  fader->Hide();
  OnLogoComplete();
}

}  // namespace QX::Base
