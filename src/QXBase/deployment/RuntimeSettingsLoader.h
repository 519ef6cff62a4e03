#pragma once
#include <memory>
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace engine { class Json; }

namespace QX::Deploy {

/// The keys of assets/texts/QXRuntimeSettings.json. All values in that file are texts.
NAMED_ENUM(CommonRuntimeSettings, VCSVersion, EngineVersion, BuildEnvironment, Platform, Plan, BundleVersion, BundleIdentifier,
           BundleVersionCode, AdvertisementEnabled, IsOBBEnabled, AndroidTargetSDK)

struct IRuntimeSettingsLoader {
  virtual ~IRuntimeSettingsLoader() = default;
  /// Returns false and empties `value` if there is no text for the key.
  virtual bool GetValue(const std::string& key, std::string& value) = 0;
};

/// Reads the settings file at the first call, and tries again after a failure.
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
