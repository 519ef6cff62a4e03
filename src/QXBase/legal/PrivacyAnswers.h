#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Stores the answers of grown-ups to questions about privacy, for all editions and also in this edition's preferences. If editions
/// have stored different answers, the refusal counts.
class PrivacyAnswers {
 public:
  static bool Has(const std::string& key);
  /// `yes` is the value that means consent. It is also returned if there is no answer yet.
  static int Get(const std::string& key, int yes);
  static void Keep(const std::string& key, int answer);
  static void Forget(const std::string& key);
};

}  // namespace QX::Base
