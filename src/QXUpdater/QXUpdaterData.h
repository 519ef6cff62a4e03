#pragma once
#include <optional>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/ClassInfo.h"

namespace QX::Base {

/// What the backend says about newer versions.
class QXUpdaterData : public Described {
  DESCRIBED(QXUpdaterData, Described, "QX.Updater.QXUpdaterData")
 public:
  struct AlertData {
    std::string title, message, buttonOkay, buttonCancel;
    bool hasTwoButtons = false;
    bool isRequired = false;      ///< the app can't be used without the update
    std::string appStoreUrl;
    void Describe(Description& d);
    AlertData Copy() const { return *this; }
  };
  AlertData core;                 ///< the framework's own
  AlertData gameCustomisable;     ///< for the game to tell in its way
  std::string cmsDataVersion;

  /// What is missing or of the wrong kind stays empty. Nothing when the text is no record at all.
  static std::optional<QXUpdaterData> FromText(const std::string& json);
};

struct QXUpdaterConstants {
  static constexpr const char *ApiVersion = "2", *EventSeen = "UpdatePopup_Seen", *EventTap = "UpdatePopup_Tap", *EventTapButtonParam = "Button";
};

/// An alert counts when it knows the shop. Missing texts are only told.
struct QXUpdaterDataValidator {
  static bool ValidateCoreData(const QXUpdaterData& data);
  static bool ValidateGameCustomisableData(const QXUpdaterData& data);
};

}  // namespace QX::Base
