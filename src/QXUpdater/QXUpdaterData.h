#pragma once
#include <optional>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/ClassInfo.h"

namespace QX::Base {

/// The backend's alerts about newer versions of the game.
class QXUpdaterData : public Described {
  DESCRIBED(QXUpdaterData, Described, "QX.Updater.QXUpdaterData")
 public:
  struct AlertData {
    std::string title, message, buttonOkay, buttonCancel;
    bool hasTwoButtons = false;
    bool isRequired = false;
    std::string appStoreUrl;
    void Describe(Description& d);
    AlertData Copy() const { return *this; }
  };
  AlertData core;                 ///< shown by the framework
  AlertData gameCustomisable;     ///< for the game to show in its own way
  std::string cmsDataVersion;

  /// Missing or wrong fields stay empty. Returns no value if the text isn't a JSON object.
  static std::optional<QXUpdaterData> FromText(const std::string& json);
};

struct QXUpdaterConstants {
  static constexpr const char *ApiVersion = "2", *EventSeen = "UpdatePopup_Seen", *EventTap = "UpdatePopup_Tap", *EventTapButtonParam = "Button";
};

/// Checks that alerts about newer versions have an `appStoreUrl`. Other missing texts are only logged.
struct QXUpdaterDataValidator {
  static bool ValidateCoreData(const QXUpdaterData& data);
  static bool ValidateGameCustomisableData(const QXUpdaterData& data);
};

}  // namespace QX::Base
