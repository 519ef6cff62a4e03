#pragma once
#include "QXBase/sound/QXBaseSFXPlayer.h"

namespace QX::Base {

/// Plays a voice that asks for a grown-up, in the game's language.
class QXBaseParentalGuidance {
 public:
  static constexpr const char* ParentalGuidanceResourcesSFXFolderName = "ParentalGuidance";
  static inline int CurrentSoundID = 0;
  static void PlayGuidanceRequiredSFX(bool ignoreGameSFXState) {
    CurrentSoundID = QXBaseSFXPlayer::Instance().PlayLocalizedSFX(ParentalGuidanceResourcesSFXFolderName, ignoreGameSFXState);
  }
  static void StopGuidanceRequiredSFX() {  ///< does nothing if another sound has replaced the voice
    if (QXBaseSFXPlayer::Instance().CurrentSoundID() == CurrentSoundID) QXBaseSFXPlayer::Instance().StopSFX(CurrentSoundID);
    CurrentSoundID = 0;
  }
};

}  // namespace QX::Base
