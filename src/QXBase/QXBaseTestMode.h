#pragma once
#include "common/NamedEnum.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

NAMED_ENUM(QXBaseTestModeTierType, Production, Preview, Staging)
NAMED_ENUM(QXBaseTestModeForcedRegion, None, CN, US, GB, DE)

/// A hidden mode for testers. Only developer builds permit it.
class QXBaseTestMode {
 public:
  static QXBaseTestMode& Instance();
  Event<bool> OnTestModeToggled;  ///< as it is stored, permitted or not
  Event<> OnTestModeHidden;
  void Initialize();              ///< ends by telling how it stands
  bool IsEnabled() const;
  void SetEnabled(bool on);       ///< remembered from run to run, like all the rest

  /// Which backend we talk to, and where it shall believe us to be. Anything special only while enabled.
  QXBaseTestModeTierType TierType() const;
  QXBaseTestModeForcedRegion ForcedRegion() const;
  void SetTierType(QXBaseTestModeTierType tier);
  void SetForcedRegion(QXBaseTestModeForcedRegion region);
};

}  // namespace QX::Base
