#pragma once
#include <functional>

#include "common/Prelude.h"

namespace QX::Analytics {

/// Calls analytics services. Where that needs consent, the calls wait until a grown-up has answered. After a refusal, they are
/// dropped.
class WithConsent {
 public:
  static constexpr size_t MostWaiting = 500;  ///< limit of calls waiting for consent; further ones are dropped
  static void Do(std::function<void()> tell);
  static void Wait();
  static void Allow();
  static void Forget();  ///< drops all waiting calls
};

}  // namespace QX::Analytics
