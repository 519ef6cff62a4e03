/*
 * Supplies the texts shown around a permission request. A permission's type is looked up in a
 * table of translation keys, and the language manager translates the key. A type without an entry
 * gives a message that names it. The request's constructor uses the same lookup when its caller
 * passes a blank text.
 */
#include "QXBase/permissions/QXPermissionData.h"

#include <map>

#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/utilities/IsBlank.h"

namespace QX::Base {
namespace {

using Keys = std::map<std::string, const char*>;
const Keys Rationales{{"CAMERA", "PermissionCamera"}, {"RECORD_AUDIO", "PermissionMicrophone"},
                      {"WRITE_EXTERNAL_STORAGE", "PermissionStorageWrite"}, {"READ_EXTERNAL_STORAGE", "PermissionStorageRead"}};
// Both storage permissions share one name, so the user reads the same word for reading and
// writing.
const Keys Names{{"CAMERA", "Camera"}, {"RECORD_AUDIO", "Microphone"}, {"WRITE_EXTERNAL_STORAGE", "ExternalStorage"},
                 {"READ_EXTERNAL_STORAGE", "ExternalStorage"}, {"PhotoLibrary", "PhotoLibrary"}, {"Notification", "Notifications"}};

std::string Translated(const std::string& key) { return QXBaseLanguageManager::Instance().GetModuleLocalizedText("QXPermissions", key); }

}  // namespace

using Texts = QXPermissionDefaultRationale;

std::string Texts::AcceptText() { return Translated("OK"); }
std::string Texts::DeclineText() { return Translated("Cancel"); }
std::string Texts::Rationale(const std::string& permissionType) {
  const auto key = Rationales.find(permissionType);
  return key == Rationales.end() ? "Missing rationale for permission " + permissionType : Translated(key->second);
}
std::string Texts::SettingsText(const std::string& permissionType) {
  const auto key = Names.find(permissionType);
  if (key == Names.end()) return "Missing key for permission " + permissionType;
  const std::string place = "[permission]", name = Translated(key->second);
  std::string text = Translated("SettingsRedirect");
  // The search goes on behind the inserted name, so a name that contained the placeholder itself
  // couldn't cause an endless loop.
  for (size_t at = text.find(place); at != text.npos; at = text.find(place, at + name.size())) text.replace(at, place.size(), name);
  return text;
}

// The default text reads the type from the member, because data has been moved from by then. This
// relies on permissionData being declared before rationale.
QXPermissionRequestData::QXPermissionRequestData(std::shared_ptr<QXPermissionData> data, ShowRationaleType show, std::string text, bool nativePopup)
    : permissionData(std::move(data)), showRationale(show),
      rationale(IsBlank(text) ? Texts::Rationale(permissionData->permissionType) : std::move(text)), nativePopup(nativePopup) {}

}  // namespace QX::Base
