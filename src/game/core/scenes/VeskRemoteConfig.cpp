#include "game/core/scenes/VeskRemoteConfig.h"

#include "game/core/scenes/RemoteValues.h"

namespace QX::Vesk::Core {

void VeskRemoteConfig::Initialize() { RemoteValues::Fetch(); }

std::string VeskRemoteConfig::Env() { return RemoteValues::GetText("_Env"); }
std::string VeskRemoteConfig::Rule() { return RemoteValues::GetText("_Rule"); }
std::string VeskRemoteConfig::Variant() { return RemoteValues::GetText("_Variant"); }

bool VeskRemoteConfig::ShouldShowLinkToAllveskPopOut() { return RemoteValues::GetBool("HasLinkToAllveskPopOut", true); }
int VeskRemoteConfig::GetExpectedPopOutShowTimes() { return RemoteValues::GetInt("LinkToAllveskPopOutTimes", 5); }
bool VeskRemoteConfig::ShouldFirstSessionShowPopOut() {
  return RemoteValues::GetBool("ShouldFirstSessionPlayShowLinkToAllveskPopOut", true);
}
bool VeskRemoteConfig::IsLinkToStoreEnabled() { return RemoteValues::GetBool("IsStoreLinkEnabled", false); }

}  // namespace QX::Vesk::Core
