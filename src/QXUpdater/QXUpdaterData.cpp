/*
 * Reads the backend's update alerts from JSON and checks them. FromText parses the text into an
 * object, then fills a QXUpdaterData from it. The two Describe functions pair each field with its
 * key, so a key changed there must match the JSON. The validator's two functions run the same
 * check, one on each alert.
 */
#include "QXUpdater/QXUpdaterData.h"

#include "QXBase/data/SectionText.h"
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

std::optional<QXUpdaterData> QXUpdaterData::FromText(const std::string& json) {
  std::string error;
  const auto read = ParseObject(json, error);
  // The comma runs the log call first, then returns the empty optional.
  if (!read) return QXUpdater::LogWarning("updaterData: " + error), std::nullopt;
  QXUpdaterData data;
  // A problem with one field is only logged, so the data is still returned with the fields that
  // could be read.
  FromJson(data, *read, [](int, const std::string& what) { QXUpdater::LogWarning("updaterData: " + what); });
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
  // Only the URL decides. An alert with a URL but a blank title and message logs two warnings and
  // still returns true.
  return !IsBlank(alert.appStoreUrl);
}

}  // namespace

bool QXUpdaterDataValidator::ValidateCoreData(const QXUpdaterData& data) { return Validate(data.core, "core"); }
bool QXUpdaterDataValidator::ValidateGameCustomisableData(const QXUpdaterData& data) {
  return Validate(data.gameCustomisable, "game customisable");
}

}  // namespace QX::Base
