#pragma once
#include <functional>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Offers a newer version of the game, if the remote settings know of one.
class UpdateChecker {
 public:
  /// Returns true if it offers an update. The callback then gets true if the update is accepted.
  static bool CheckForUpdate(std::function<void(bool)> updateMessageClosedCallback);
  static void ShowUpdateMessage(std::function<void(bool)> callback);
  static std::string GetUpdateMessageTitle();
  static std::string GetUpdateMessageDescription();
  static std::string GetUpdateMessageConfirm();
  static std::string GetUpdateMessageDeny();
  static std::string GetGameName();
};

}  // namespace QX::Vesk::Core
