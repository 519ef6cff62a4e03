/*
 * Loads a game's optional popup template by a fixed asset name and notes on the asset whether the
 * template is set.
 */
#include "QXBase/popups/QXGenericPopupCustomUIConfig.h"

#include "common/logging/QXLogger.h"

namespace QX::Base {

using Config = QXGenericPopupCustomUIConfig;

void Config::Describe(Description& d) {
  DataAsset::Describe(d);
  d("popup", popup);
}

std::shared_ptr<Config> Config::LoadConfigSetup() {
  const std::string name = std::string(Folder) + FileName;
  const auto config = Resources::Exists(DataAsset::Info(), name) ? Resources::Load<Config>(name) : nullptr;
  if (config) {
    // An asset can exist with an empty `popup`, so callers must check this flag as well as null.
    config->isConfigured = config->popup != nullptr;
    QXLogger::Log("QXGenericPopup Custom UI Config Load: " + name);
  } else {
    QXLogger::Log("QXGenericPopup Custom UI Config: Config is null");
  }
  return config;
}

}  // namespace QX::Base
