#pragma once
#include <memory>
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace QX::Base {

NAMED_ENUM(QXPermissionStatus, Authorized, Denied, NotDetermined, Restricted, Provisional)
NAMED_ENUM(QXPermissionPhotoLibraryAccessLevel, AddOnly = 1, ReadWrite)
NAMED_ENUM(ShowRationaleType, Never, IfRequired, Always)

struct QXPermissionType {
  static constexpr const char *Camera = "CAMERA", *Microphone = "RECORD_AUDIO", *IOSPhotoLibrary = "PhotoLibrary", *IOSNotification = "Notification";
  static constexpr const char *AndroidWriteExternalStorage = "WRITE_EXTERNAL_STORAGE", *AndroidReadExternalStorage = "READ_EXTERNAL_STORAGE";
};

/// What the system is asked leave for.
struct QXPermissionData {
  std::string permissionType;
  virtual ~QXPermissionData() = default;

 protected:
  explicit QXPermissionData(std::string type) : permissionType(std::move(type)) {}
};
struct QXPermissionCameraData : QXPermissionData { QXPermissionCameraData() : QXPermissionData(QXPermissionType::Camera) {} };
struct QXPermissionMicrophoneData : QXPermissionData { QXPermissionMicrophoneData() : QXPermissionData(QXPermissionType::Microphone) {} };
struct QXPermissionWriteExternalStorageDataAndroid : QXPermissionData {
  QXPermissionWriteExternalStorageDataAndroid() : QXPermissionData(QXPermissionType::AndroidWriteExternalStorage) {}
};
struct QXPermissionReadExternalStorageDataAndroid : QXPermissionData {
  QXPermissionReadExternalStorageDataAndroid() : QXPermissionData(QXPermissionType::AndroidReadExternalStorage) {}
};
struct QXPermissionPhotoLibraryDataIOS : QXPermissionData {
  QXPermissionPhotoLibraryAccessLevel accessLevel;
  std::string accessLevelString;
  explicit QXPermissionPhotoLibraryDataIOS(QXPermissionPhotoLibraryAccessLevel level = QXPermissionPhotoLibraryAccessLevel::AddOnly)
      : QXPermissionData(QXPermissionType::IOSPhotoLibrary), accessLevel(level), accessLevelString(engine::NameOf(level)) {}
};
struct QXPermissionNotificationDataIOS : QXPermissionData { QXPermissionNotificationDataIOS() : QXPermissionData(QXPermissionType::IOSNotification) {} };

/// What is said in the module's own words, by the kind of permission.
class QXPermissionDefaultRationale {
 public:
  static std::string AcceptText();
  static std::string DeclineText();
  static std::string Rationale(const std::string& permissionType);     ///< why the game asks
  static std::string SettingsText(const std::string& permissionType);  ///< that it can be allowed in the settings
};

/// How the system is asked: with which explanation before it, and in whose window.
struct QXPermissionRequestData {
  std::shared_ptr<QXPermissionData> permissionData;
  ShowRationaleType showRationale = ShowRationaleType::IfRequired;
  std::string rationale;
  bool nativePopup = false;
  virtual ~QXPermissionRequestData() = default;

 protected:
  QXPermissionRequestData(std::shared_ptr<QXPermissionData> data, ShowRationaleType show, std::string rationale, bool nativePopup);
};
/// For one kind. What isn't given is made: the kind's data, and its usual explanation.
template <class Data>
struct QXPermissionRequestDataFor : QXPermissionRequestData {
  explicit QXPermissionRequestDataFor(std::shared_ptr<Data> data = nullptr, ShowRationaleType show = ShowRationaleType::IfRequired,
                                      std::string rationale = {}, bool nativePopup = false)
      : QXPermissionRequestData(data ? data : std::make_shared<Data>(), show, std::move(rationale), nativePopup) {}
};
using QXPermissionRequestCameraData = QXPermissionRequestDataFor<QXPermissionCameraData>;
using QXPermissionRequestMicrophoneData = QXPermissionRequestDataFor<QXPermissionMicrophoneData>;
using QXPermissionRequestWriteExternalStorageDataAndroid = QXPermissionRequestDataFor<QXPermissionWriteExternalStorageDataAndroid>;
using QXPermissionRequestReadExternalStorageDataAndroid = QXPermissionRequestDataFor<QXPermissionReadExternalStorageDataAndroid>;
using QXPermissionRequestPhotoLibraryDataIOS = QXPermissionRequestDataFor<QXPermissionPhotoLibraryDataIOS>;
using QXPermissionRequestNotificationDataIOS = QXPermissionRequestDataFor<QXPermissionNotificationDataIOS>;

}  // namespace QX::Base
