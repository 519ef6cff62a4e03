#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Stores the answers of grown-ups to questions about privacy. An answer holds in all games of the family. Each game also keeps its
/// own copy; if copies differ, the refusal counts.
class PrivacyAnswers {
 public:
  static bool Has(const std::string& key);
  /// `yes` is the value that means consent. It is also returned if there is no answer yet.
  static int Get(const std::string& key, int yes);
  static void Keep(const std::string& key, int answer);
  static void Forget(const std::string& key);
};

}  // namespace QX::Base
