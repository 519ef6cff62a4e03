#include "QXBase/QXBaseTestMode.h"

#include "QXBase/QXBase.h"
#include "QXBase/Single.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {
constexpr const char *EnabledKey = "QXBaseTestMode", *TierKey = "QXBaseTestModeTier", *RegionKey = "QXBaseTestModeRegion";

/// What is stored, as long as it names a member.
template <class E> E Stored(const char* key) {
  const int value = Preferences::GetInt(key);
  return EnumOf(E{}).Has(value) ? static_cast<E>(value) : E{};
}
}  // namespace

QXBaseTestMode& QXBaseTestMode::Instance() { return Single<QXBaseTestMode>::Get(); }

void QXBaseTestMode::Initialize() {
  if (QXBase::Instance().RuntimeCoreData.baseInformationData.forceTestModeOn) Preferences::Set(EnabledKey, 1);
  OnTestModeToggled(Preferences::GetInt(EnabledKey) == 1);
}

bool QXBaseTestMode::IsEnabled() const {
  return Platform::Current().InstallationKind() != Installation::Store && Preferences::GetInt(EnabledKey) == 1;
}

void QXBaseTestMode::SetEnabled(bool on) {
  Preferences::Set(EnabledKey, int(on));
  OnTestModeToggled(on);
}

QXBaseTestModeTierType QXBaseTestMode::TierType() const {
  return IsEnabled() ? Stored<QXBaseTestModeTierType>(TierKey) : QXBaseTestModeTierType::Production;
}
QXBaseTestModeForcedRegion QXBaseTestMode::ForcedRegion() const {
  return IsEnabled() ? Stored<QXBaseTestModeForcedRegion>(RegionKey) : QXBaseTestModeForcedRegion::None;
}
void QXBaseTestMode::SetTierType(QXBaseTestModeTierType tier) { Preferences::Set(TierKey, int(tier)); }
void QXBaseTestMode::SetForcedRegion(QXBaseTestModeForcedRegion region) { Preferences::Set(RegionKey, int(region)); }

}  // namespace QX::Base
