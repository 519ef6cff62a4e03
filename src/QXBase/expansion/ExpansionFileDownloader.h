#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Gets the expansion file, the large part of the game that isn't in the app itself, from a phone's app shop.
struct ExpansionFileDownloader {
  std::string key;  ///< the app's public key at the shop; set for each build, never logged
  std::string packageName;
  int versionNumber = 1;

  void Initialize() const;
  std::string GetExpansionFilePath() const;  ///< the expansion file's folder; empty if the shared storage can't be used
  std::string GetMainOBBPath(const std::string& folder) const;  ///< the expansion file's path; empty if it doesn't exist
  void FetchOBB() const;                     ///< opens the shop's download page, which pauses the app
};

}  // namespace QX::Base
