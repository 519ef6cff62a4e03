#pragma once
#include <functional>

#include "common/Prelude.h"

namespace QX::Analytics {

/// What services are told about people goes through here. Where consent may be needed and nobody has answered yet, it
/// waits, in its order; a no forgets it.
class WithConsent {
 public:
  static constexpr size_t MostWaiting = 500;  ///< what comes then is lost
  static void Do(std::function<void()> tell);
  static void Wait();
  static void Allow();
  static void Forget();  ///< what waits
};

}  // namespace QX::Analytics
