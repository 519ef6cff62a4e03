#pragma once
#include <string>

#include "game/core/world/Singleton.h"

namespace QX::Vesk::Core {

/// Switches that the makers can turn from afar. It asks for them once, when it is made, and tells nothing of the
/// device or the child.
class VeskRemoteConfig : public Singleton<VeskRemoteConfig> {
 public:
  void Initialize() override;
  static std::string Env();
  static std::string Rule();
  static std::string Variant();
  static std::string AssignmentID() { return {}; }
  static bool ShouldShowLinkToAllveskPopOut();
  static int GetExpectedPopOutShowTimes();
  static bool ShouldFirstSessionShowPopOut();
  /// Whether portals to games that aren't here lead to their pages in the shop.
  static bool IsLinkToStoreEnabled();
};

}  // namespace QX::Vesk::Core
