/*
 * Describes permissions, and requests for them, as data that the handler and the system helpers
 * read. Each kind of permission fixes its type string in its constructor, and the helpers tell
 * permissions apart by that string. A request joins one permission with its explanation and the
 * choice of when and how to show it. The constructors of both base structs are protected, so
 * callers create the derived kinds.
 */
#pragma once
#include <memory>
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace QX::Base {

// The names matter as well as the values: the Android helper parses the plug-in's answer by these
// names, so a renamed status would no longer be recognised.
NAMED_ENUM(QXPermissionStatus, Authorized, Denied, NotDetermined, Restricted, Provisional)
NAMED_ENUM(QXPermissionPhotoLibraryAccessLevel, AddOnly = 1, ReadWrite)
NAMED_ENUM(ShowRationaleType, Never, IfRequired, Always)

struct QXPermissionType {
  // These are plain character pointers. Compare them with a std::string, since == between two
  // pointers compares addresses and not text.
  static constexpr const char *Camera = "CAMERA", *Microphone = "RECORD_AUDIO", *IOSPhotoLibrary = "PhotoLibrary", *IOSNotification = "Notification";
  static constexpr const char *AndroidWriteExternalStorage = "WRITE_EXTERNAL_STORAGE", *AndroidReadExternalStorage = "READ_EXTERNAL_STORAGE";
};

/// A permission that the operating system can give, such as for the camera.
struct QXPermissionData {
  // Also forms part of the keys under which the desktop helper stores answers, so a changed string
  // loses the answers stored before.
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
  // Taken from the level's name at construction. A later change to accessLevel doesn't update it.
  std::string accessLevelString;
  explicit QXPermissionPhotoLibraryDataIOS(QXPermissionPhotoLibraryAccessLevel level = QXPermissionPhotoLibraryAccessLevel::AddOnly)
      : QXPermissionData(QXPermissionType::IOSPhotoLibrary), accessLevel(level), accessLevelString(engine::NameOf(level)) {}
};
struct QXPermissionNotificationDataIOS : QXPermissionData { QXPermissionNotificationDataIOS() : QXPermissionData(QXPermissionType::IOSNotification) {} };

/// The default texts about a permission, in the game's language.
class QXPermissionDefaultRationale {
 public:
  static std::string AcceptText();
  static std::string DeclineText();
  static std::string Rationale(const std::string& permissionType);     ///< explains why the game needs the permission
  static std::string SettingsText(const std::string& permissionType);  ///< offers to give the permission in the system's settings
};

/// A request for a permission, with the explanation that the game may show first.
struct QXPermissionRequestData {
  // Must not be null, as the handler reads the type from it without a check.
  std::shared_ptr<QXPermissionData> permissionData;
  // With IfRequired, the handler explains just its sensitive permissions, and those just on
  // Android with the Chinese region or language.
  ShowRationaleType showRationale = ShowRationaleType::IfRequired;
  // Default texts are translated when the request is made, so a later change of language doesn't
  // reach them.
  std::string rationale;
  // Chooses the system's own popup for the explanation instead of the game's generic one.
  bool nativePopup = false;
  virtual ~QXPermissionRequestData() = default;

 protected:
  QXPermissionRequestData(std::shared_ptr<QXPermissionData> data, ShowRationaleType show, std::string rationale, bool nativePopup);
};
/// A request for one kind of permission. By default it uses that kind's data and explanation.
template <class Data>
struct QXPermissionRequestDataFor : QXPermissionRequestData {
  // Without data, a new Data with its default arguments is used. For the photo library this means
  // the level AddOnly.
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
