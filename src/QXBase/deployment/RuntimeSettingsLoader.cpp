/*
 * Looks up text settings in a JSON file that is loaded on first use and kept while the loader
 * lives.
 */
#include "QXBase/deployment/RuntimeSettingsLoader.h"

#include "common/logging/QXLogger.h"
#include "engine/data/Asset.h"
#include "engine/data/Json.h"

namespace QX::Deploy {

using namespace engine;

// Defined here because the header only declares Json, and unique_ptr needs the whole class to
// delete it.
RuntimeSettingsLoader::RuntimeSettingsLoader() = default;
RuntimeSettingsLoader::~RuntimeSettingsLoader() = default;

bool RuntimeSettingsLoader::Load() {
  if (settings) return true;
  std::string problem;
  const auto file = std::dynamic_pointer_cast<TextAsset>(Resources::Load(TextAsset::Info(), "QXRuntimeSettings", &problem));
  const auto json = file ? Json::Parse(file->text, &problem) : std::nullopt;
  if (json && json->IsObject()) settings = std::make_unique<Json>(*json);
  else QXLogger::LogError("RuntimeSettingsLoader", "Failed loading runtime settings, ensure the file exists and is not corrupted");
  return settings != nullptr;
}

bool RuntimeSettingsLoader::GetValue(const std::string& key, std::string& value) {
  value.clear();
  // Load comes first, as settings is null until it succeeds. A value that is no text, such as a
  // number, counts as missing.
  if (!Load() || !(*settings)[key].IsText()) return false;
  value = (*settings)[key].Text();
  return true;
}

}  // namespace QX::Deploy
