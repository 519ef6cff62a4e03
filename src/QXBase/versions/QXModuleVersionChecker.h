#pragma once
#include <map>
#include <string>
#include <typeindex>

#include "QXBase/data/ModuleRecords.h"
#include "QXBase/data/QXBaseRuntimeCoreData.h"

namespace QX::Base {

/// Names the changelog of a module. The first line that begins with "v " contains the module's version.
struct IModuleVersionInformation {
  std::type_index TargetModuleInformationType;  ///< the class of the module's data, by which GetModuleVersion finds the version
  std::string ChangelogPath;
  IModuleVersionInformation(std::type_index type, std::string path) : TargetModuleInformationType(type), ChangelogPath(std::move(path)) {}
  virtual ~IModuleVersionInformation() = default;
};

// One struct for each module's changelog:
struct QXBaseModuleVersionInformation : IModuleVersionInformation {
  QXBaseModuleVersionInformation() : IModuleVersionInformation(typeid(BaseInformationData), "Assets/QXBase/changelog.txt") {}
};
struct QXUpdaterModuleVersionInformation : IModuleVersionInformation {
  QXUpdaterModuleVersionInformation() : IModuleVersionInformation(typeid(UpdaterInformationData), "Assets/QXUpdater/changelog.txt") {}
};
struct QXWeChatModuleVersionInformation : IModuleVersionInformation {
  QXWeChatModuleVersionInformation() : IModuleVersionInformation(typeid(WeChatInformationData), "Assets/QXWeChat/changelog.txt") {}
};
struct QXAnalyticsModuleVersionInformation : IModuleVersionInformation {
  QXAnalyticsModuleVersionInformation() : IModuleVersionInformation(typeid(AnalyticsInformationData), "Assets/QXAnalytics/changelog.txt") {}
};
struct QXMyCenterModuleVersionInformation : IModuleVersionInformation {
  QXMyCenterModuleVersionInformation() : IModuleVersionInformation(typeid(MyCenterInformationData), "Assets/QXMyCenter/changelog.txt") {}
};
struct QXPermissionsModuleVersionInformation : IModuleVersionInformation {
  QXPermissionsModuleVersionInformation() : IModuleVersionInformation(typeid(PermissionInformationData), "Assets/QXPermissions/changelog.txt") {}
};
struct QXCrossPromotion3ModuleVersionInformation : IModuleVersionInformation {
  QXCrossPromotion3ModuleVersionInformation()
      : IModuleVersionInformation(typeid(CrossPromotion3InformationData), "Assets/QXCrossPromotion3/changelog.txt") {}
};
struct QXGameSettingsModuleVersionInformation : IModuleVersionInformation {
  QXGameSettingsModuleVersionInformation() : IModuleVersionInformation(typeid(GameSettingsInformationData), "Assets/QXGameSettings/changelog.txt") {}
};

/// Reads the version of each module from its changelog. The version is empty if that file is missing.
class QXModuleVersionChecker {
 public:
  static constexpr const char* ChangelogVersionIndicator = "v ";
  static void GatherModulesVersions();
  static std::string GetModuleVersion(std::type_index targetModuleDataType);
  static std::string GetVersionFromChangelog(const std::string& path);

 private:
  static inline std::map<std::type_index, std::string> modulesVersionDictionary;
};

}  // namespace QX::Base
