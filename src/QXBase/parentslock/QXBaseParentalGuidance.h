#pragma once
#include "QXBase/sound/QXBaseSFXPlayer.h"

namespace QX::Base {

/// A voice that asks for a grown-up, in the player's language.
class QXBaseParentalGuidance {
 public:
  static constexpr const char* ParentalGuidanceResourcesSFXFolderName = "ParentalGuidance";
  static inline int CurrentSoundID = 0;
  static void PlayGuidanceRequiredSFX(bool ignoreGameSFXState) {
    CurrentSoundID = QXBaseSFXPlayer::Instance().PlayLocalizedSFX(ParentalGuidanceResourcesSFXFolderName, ignoreGameSFXState);
  }
  static void StopGuidanceRequiredSFX() {  ///< another sound in its place goes on
    if (QXBaseSFXPlayer::Instance().CurrentSoundID() == CurrentSoundID) QXBaseSFXPlayer::Instance().StopSFX(CurrentSoundID);
    CurrentSoundID = 0;
  }
};

}  // namespace QX::Base
