#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// What grown-ups have answered about their privacy, by key. Given in one game, an answer holds in all of the family. Each
/// game also notes in its preferences what it was told, as older ones did: where those differ, the no counts.
class PrivacyAnswers {
 public:
  static bool Has(const std::string& key);
  /// `yes` is the answer that lets games count, and the one that holds until somebody gives another.
  static int Get(const std::string& key, int yes);
  static void Keep(const std::string& key, int answer);
  static void Forget(const std::string& key);
};

}  // namespace QX::Base
