#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// A shop's way to bring the large part of a game onto a phone, beside the app itself.
struct ExpansionFileDownloader {
  std::string key;  ///< the app's public one at the shop; a setting of the build, never logged
  std::string packageName;
  int versionNumber = 1;

  void Initialize() const;
  std::string GetExpansionFilePath() const;                         ///< empty while the shared storage can't be used
  std::string GetMainOBBPath(const std::string& folder) const;      ///< empty while the file isn't there
  void FetchOBB() const;                                            ///< opens the shop's page; the app is paused meanwhile
};

}  // namespace QX::Base
