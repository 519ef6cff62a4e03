#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace engine { class Description; }

namespace QX::Base {

/// An installed game, as listed in the file that all of the maker's games share.
struct QXBaseIOSAppData {
  std::string bundleID, dataPath;
  void Describe(Description& d);
};

/// Lists the maker's installed games, on systems where the apps of one maker share a folder.
class QXBaseAppGroupManager {
 public:
  static constexpr const char* AppGroupName = "group.org.vesk.games";
  static constexpr const char* JSONFileName = "QXGamesGroupData.json";
  static QXBaseAppGroupManager& Instance();
  void Initialize();
  std::vector<std::string> GetInstalledAppsList() const { return installedApps; }
  static std::string GetSharedFolderPath();  ///< empty if the apps share no folder

 private:
  std::vector<std::string> installedApps;
};

}  // namespace QX::Base
