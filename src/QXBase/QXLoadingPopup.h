#pragma once
#include <set>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Shows that something takes a while, as long as anybody holds it.
class QXLoadingPopup {
 public:
  static void ShowPopup(const std::string& accessPoint) { holders.insert(accessPoint); }
  static void ClosePopup(const std::string& accessPoint) { holders.erase(accessPoint); }

 private:
  static inline std::set<std::string> holders;
};

}  // namespace QX::Base
