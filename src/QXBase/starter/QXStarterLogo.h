#pragma once
#include "QXBase/starter/QXStarterPlayer.h"

namespace QX::Base {

class QXStarterFader;

/// The maker's logo: it comes, stays and goes.
class QXStarterLogo : public Component, public IQXStarterInitializable {
  DESCRIBED(QXStarterLogo, Component, "QX.Starter2.Core.QXStarterLogo")
 public:
  static constexpr float FadeDuration = 1.6f, StayDuration = 2;
  Ref<QXStarterFader> faderChinese, faderEnglish;
  Event<> OnLogoComplete;
  void Initialize() override;  ///< chooses by the device's language
  void Play();

 private:
  void Stay();
  void FadeOut();
  void HandleOnGone();
  Ref<QXStarterFader> fader;
};

}  // namespace QX::Base
