/*
 * Gives the remote settings names and types. Initialize() hands RemoteValues a description of this
 * build for the fetch, and the getters ask RemoteValues on each call, so nothing is stored here
 * and an answer can change once new values have arrived.
 */
#include "game/core/scenes/VeskRemoteConfig.h"

#include "QXBase/QXBase.h"
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "QXBase/QXBaseTestMode.h"
#include "game/core/scenes/RemoteValues.h"

namespace QX::Vesk::Core {

void VeskRemoteConfig::Initialize() { RemoteValues::Fetch(UserAttributes(), CollectAppAttributes()); }

AppAttributes VeskRemoteConfig::CollectAppAttributes() {
  AppAttributes app;
  // Read at the moment of the fetch, so the framework's build data must be filled in before
  // Initialize() runs.
  app.BundleVersion = QXBase::Instance().RuntimeCoreData.buildInformationData.bundleVersion;
  app.IsAndroid = QXBaseRuntimePlatformHelper::IsCurrentPlatformAndroid();
  app.IsTestMode = QXBaseTestMode::Instance().IsEnabled();
  return app;
}

const Json& VeskRemoteConfig::AppConfig() { return RemoteValues::All(); }

std::string VeskRemoteConfig::Env() { return RemoteValues::GetText("_Env"); }
std::string VeskRemoteConfig::Rule() { return RemoteValues::GetText("_Rule"); }
std::string VeskRemoteConfig::Variant() { return RemoteValues::GetText("_Variant"); }
std::string VeskRemoteConfig::AssignmentID() { return RemoteValues::GetText("assignmentID"); }

// The second argument is the default: without a remote value the pop-out is on, whereas
// IsLinkToStoreEnabled() is off.
bool VeskRemoteConfig::ShouldShowLinkToAllveskPopOut() { return RemoteValues::GetBool("HasLinkToAllveskPopOut", true); }
int VeskRemoteConfig::GetExpectedPopOutShowTimes() { return RemoteValues::GetInt("LinkToAllveskPopOutTimes", 5); }
bool VeskRemoteConfig::ShouldFirstSessionShowPopOut() {
  return RemoteValues::GetBool("ShouldFirstSessionPlayShowLinkToAllveskPopOut", true);
}
bool VeskRemoteConfig::IsLinkToStoreEnabled() { return RemoteValues::GetBool("IsStoreLinkEnabled", false); }

}  // namespace QX::Vesk::Core
