#pragma once
#include <string>

#include "game/core/world/Singleton.h"

namespace engine { class Json; }

namespace QX::Vesk::Core {

struct AppAttributes;

/// Switches that the makers can turn from afar. It asks for them once, when it is made.
class VeskRemoteConfig : public Singleton<VeskRemoteConfig> {
 public:
  void Initialize() override;
  static AppAttributes CollectAppAttributes();  ///< this build, as the fetch describes it
  static const Json& AppConfig();               ///< all that is set at this moment
  static std::string Env();
  static std::string Rule();
  static std::string Variant();
  static std::string AssignmentID();  ///< by which a service knows this set of values; mostly empty
  static bool ShouldShowLinkToAllveskPopOut();
  static int GetExpectedPopOutShowTimes();
  static bool ShouldFirstSessionShowPopOut();
  /// Whether portals to games that aren't here lead to their pages in the shop.
  static bool IsLinkToStoreEnabled();
};

}  // namespace QX::Vesk::Core
