#pragma once
#include <memory>
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace engine { class Json; }

namespace QX::Deploy {

/// The keys of assets/texts/QXRuntimeSettings.json, whose values are all texts.
NAMED_ENUM(CommonRuntimeSettings, VCSVersion, EngineVersion, BuildEnvironment, Platform, Plan, BundleVersion, BundleIdentifier,
           BundleVersionCode, AdvertisementEnabled, IsOBBEnabled, AndroidTargetSDK)

struct IRuntimeSettingsLoader {
  virtual ~IRuntimeSettingsLoader() = default;
  virtual bool GetValue(const std::string& key, std::string& value) = 0;  ///< false, and an empty value, when there is none
};

/// Reads the file when it is first asked, and again as long as that fails.
class RuntimeSettingsLoader : public IRuntimeSettingsLoader {
 public:
  RuntimeSettingsLoader();
  ~RuntimeSettingsLoader() override;
  bool GetValue(const std::string& key, std::string& value) override;

 private:
  bool Load();
  std::unique_ptr<engine::Json> settings;
};

}  // namespace QX::Deploy
