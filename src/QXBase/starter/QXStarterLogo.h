#pragma once
#include "QXBase/starter/QXStarterPlayer.h"

namespace QX::Base {

class QXStarterFader;

/// Fades the maker's logo in, shows it for a moment and fades it out.
class QXStarterLogo : public Component, public IQXStarterInitializable {
  DESCRIBED(QXStarterLogo, Component, "QX.Starter2.Core.QXStarterLogo")
 public:
  static constexpr float FadeDuration = 1.6f, StayDuration = 2;
  Ref<QXStarterFader> faderChinese, faderEnglish;
  Event<> OnLogoComplete;
  void Initialize() override;  ///< chooses the Chinese or the English logo by the device's language
  void Play();

 private:
  void FadeOutLater();
  void FadeOut();
  void HandleOnGone();
  Ref<QXStarterFader> fader;
};

}  // namespace QX::Base
