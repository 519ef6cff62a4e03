#pragma once
#include <string>

#include "game/core/world/Singleton.h"

namespace engine { class Json; }

namespace QX::Vesk::Core {

struct AppAttributes;

/// Remote settings that switch parts of the game; see RemoteValues. They are read when this object is created.
class VeskRemoteConfig : public Singleton<VeskRemoteConfig> {
 public:
  void Initialize() override;
  static AppAttributes CollectAppAttributes();  ///< describes this build for RemoteValues::Fetch()
  static const Json& AppConfig();               ///< returns all remote settings
  static std::string Env();
  static std::string Rule();
  static std::string Variant();
  static std::string AssignmentID();  ///< a service's id for this set of values; usually empty
  static bool ShouldShowLinkToAllveskPopOut();
  static int GetExpectedPopOutShowTimes();
  static bool ShouldFirstSessionShowPopOut();
  /// True if portals to games that aren't installed lead to their pages in the shop.
  static bool IsLinkToStoreEnabled();
};

}  // namespace QX::Vesk::Core
