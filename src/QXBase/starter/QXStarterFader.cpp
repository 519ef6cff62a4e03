/*
 * Fades by changing the image's alpha and runs the callback from a separate timed routine.
 */
#include "QXBase/starter/QXStarterFader.h"

namespace QX::Base {

void QXStarterFader::Describe(Description& d) {
  Component::Describe(d);
  d("image", image);
}

void QXStarterFader::Show() { image->SetEnabled(true); }
void QXStarterFader::Hide() { image->SetEnabled(false); }

void QXStarterFader::Fade(bool isFadeIn, float time, std::function<void()> callback) {
  // Jumps to the opposite alpha first, so the fade covers the full range whatever the image showed
  // before.
  image->CrossFadeAlpha(isFadeIn ? 0 : 1, 0);
  image->CrossFadeAlpha(isFadeIn ? 1 : 0, time);
  StartRoutine(CallLater(time, std::move(callback)));
}

Routine QXStarterFader::CallLater(float time, std::function<void()> callback) {
  co_await Seconds(time);
  if (callback) callback();
}

}  // namespace QX::Base
