#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace engine { class Description; }

namespace QX::Base {

/// An app of the family, as it is written into the file that all of them share.
struct QXBaseIOSAppData {
  std::string bundleID, dataPath;
  void Describe(Description& d);
};

/// Knows which other games of the family are installed, on devices where apps of one maker share a folder.
class QXBaseAppGroupManager {
 public:
  static constexpr const char* AppGroupName = "group.org.vesk.games";
  static constexpr const char* JSONFileName = "QXGamesGroupData.json";
  static QXBaseAppGroupManager& Instance();
  void Initialize();
  std::vector<std::string> GetInstalledAppsList() const { return installedApps; }
  static std::string GetSharedFolderPath();  ///< empty where there is none

 private:
  std::vector<std::string> installedApps;
};

}  // namespace QX::Base
