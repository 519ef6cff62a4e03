/*
 * Stores the testers' mode switch in the preferences and announces each setting of it through an
 * event.
 */
#include "devtools/QXBaseTestMode.h"

#include <memory>

#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {
std::unique_ptr<QXBaseTestMode> testMode;
constexpr const char* key = "QXBaseTestMode";
}  // namespace

QXBaseTestMode& QXBaseTestMode::Instance() {
  if (!testMode) testMode = std::make_unique<QXBaseTestMode>();
  return *testMode;
}
void QXBaseTestMode::ResetStatics() { testMode.reset(); }

bool QXBaseTestMode::IsEnabled() const {
  // In a store installation a stored 1 has no effect.
  return Platform::Current().InstallationKind() != Installation::Store && Preferences::GetInt(key) == 1;
}

void QXBaseTestMode::SetEnabled(bool on) {
  // Stored before the event, so listeners that call IsEnabled read the new value.
  Preferences::Set(key, int(on));
  OnTestModeToggled(on);
}

}  // namespace QX::Base
