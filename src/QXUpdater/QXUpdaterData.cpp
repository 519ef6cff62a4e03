#include "QXUpdater/QXUpdaterData.h"

#include "QXBase/utilities/IsBlank.h"
#include "QXUpdater/QXUpdater.h"
#include "engine/data/Describe.h"

namespace QX::Base {

void QXUpdaterData::AlertData::Describe(Description& d) {
  d("title", title)("message", message)("buttonOkay", buttonOkay)("buttonCancel", buttonCancel);
  d("hasTwoButtons", hasTwoButtons)("isRequired", isRequired)("appStoreUrl", appStoreUrl);
}

void QXUpdaterData::Describe(Description& d) {
  Described::Describe(d);
  d("core", core)("gameCustomisable", gameCustomisable)("cmsDataVersion", cmsDataVersion);
}

QXUpdaterData QXUpdaterData::FromText(const std::string& json) {
  QXUpdaterData data;
  std::string error;
  const auto read = Json::Parse(json, &error);
  if (read && read->IsObject())
    FromJson(data, *read, [](int, const std::string& what) { QXUpdater::LogWarning("updaterData: " + what); });
  else QXUpdater::LogWarning("updaterData: " + error);
  return data;
}

namespace {

bool Validate(const QXUpdaterData::AlertData& alert, const char* what) {
  QXUpdater::Log(std::string("Validating ") + what + " data.");
  const std::pair<const std::string&, const char*> texts[] = {{alert.title, "Title is not set."},
                                                              {alert.message, "Message text is not set."},
                                                              {alert.buttonOkay, "Okay button text is not set."},
                                                              {alert.buttonCancel, "Cancel button text is not set."},
                                                              {alert.appStoreUrl, "App Store URL is missing."}};
  for (auto& [text, warning] : texts) if (IsBlank(text)) QXUpdater::LogWarning(warning);
  QXUpdater::Log("Validation complete.");
  return !IsBlank(alert.appStoreUrl);
}

}  // namespace

bool QXUpdaterDataValidator::ValidateCoreData(const QXUpdaterData& data) { return Validate(data.core, "core"); }
bool QXUpdaterDataValidator::ValidateGameCustomisableData(const QXUpdaterData& data) {
  return Validate(data.gameCustomisable, "game customisable");
}

}  // namespace QX::Base
