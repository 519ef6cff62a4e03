/*
 * Loads the build's settings from a text resource into `coreData` and fills gaps in the app's
 * identity from the platform. Each load starts from defaults, so it also discards whatever was put
 * into `coreData` since the last one. The advertising identifier arrives separately and is written
 * into the same object, so it has to come after the load.
 */
#include "QXBase/data/QXBaseData.h"

#include "common/logging/QXLogger.h"
#include "engine/data/Asset.h"
#include "engine/data/Describe.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

constexpr const char* Tag = "<color=orange>QXBaseData</color>";

// A text that can't be parsed is logged as an error and leaves the target as it was. Problems with
// single fields are only warnings, with their line in the JSON text.
void Read(const std::string& text, QXBaseRuntimeCoreData& to) {
  std::string error;
  if (const auto json = Json::Parse(text, &error))
    FromJson(to, *json, [](int line, const std::string& what) {
      QXLogger::LogWarning(Tag, "QXBaseRuntimeData, line " + std::to_string(line) + ": " + what);
    });
  else QXLogger::LogError(Tag, "QXBaseRuntimeData, " + error);
}

/// Fills in this app's id and version. The settings file usually lacks them, as all games share it.
void CompleteIdentity(BuildInformationData& build) {
  // Only empty fields are filled, so values in the settings file take precedence over the
  // platform's.
  if (build.bundleIdentifier.empty()) build.bundleIdentifier = Platform::Current().AppId();
  if (build.bundleVersion.empty()) build.bundleVersion = Platform::Current().AppVersion();
  if (build.platform.empty()) build.platform = "Unknown";  // the app store of this build; a PC has none
}

}  // namespace

const QXBaseRuntimeCoreData& QXBaseData::GetRuntimeCoreData() {
  QXLogger::Log(Tag, "Reading runtime core data.");
  // Without this reset, a field missing from the file could keep its value from an earlier call.
  coreData = {};
  jsonData.clear();
  // A missing resource isn't an error: the text stays empty, parsing is skipped and the defaults
  // remain.
  if (Resources::Exists(TextAsset::Info(), BaseRuntimeDataResource))
    jsonData = Resources::Load<TextAsset>(BaseRuntimeDataResource)->text;
  if (!jsonData.empty()) Read(jsonData, coreData);
  // This comes after reading, when it is known which fields the file left empty. It also runs
  // without a file, so the identity is filled in then too.
  CompleteIdentity(coreData.buildInformationData);
  ReadDeviceInformationData();
  // The caller gets a reference to the member, so the next call changes the data under everyone
  // who kept it.
  return coreData;
}

void QXBaseData::ReadDeviceInformationData() { QXLogger::Log(Tag, "Reading device information data."); }

void QXBaseData::OnRequestAdvertisingIdentifierComplete(const std::string& advertisingId, bool trackingEnabled,
                                                        const std::string&) {
  coreData.deviceInformationData.advertisingIdentifier = advertisingId;
  coreData.deviceInformationData.advertisingIdentifierEnabled = trackingEnabled;
}

}  // namespace QX::Base
