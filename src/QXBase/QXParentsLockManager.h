#pragma once
#include <functional>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// The gate that only grown-ups pass: a question that small children can't answer.
class QXParentsLockManager {
 public:
  void Initialize();  ///< by the framework's host
  static bool IsActiveAndVisible() { return visible; }
  /// True when it was passed.
  static void Show(std::function<void(bool)> outcome, const std::string& accessPoint = {});
  static void ResetStatics() { visible = false; }

 private:
  static inline bool visible = false;
};

}  // namespace QX::Base
