#pragma once
#include <memory>
#include <string>

#include "QXBase/expansion/ExpansionFileDownloader.h"
#include "QXBase/expansion/QXAndroidNativePopUp.h"
#include "QXBase/permissions/QXPermissionHelperAndroid.h"

namespace QX::Base {

/// Makes sure that the game's expansion file is on the device. Asks for access to the storage, then opens the shop's download page,
/// again after each return to the game, until the file exists.
class GoogleOBBHandler : public Component {
  NAMED(GoogleOBBHandler, Component, "QX.Starter2.Core.GoogleOBBHandler")
 public:
  using UserResponse = QXAndroidNativePopUp::UserResponse;
  Event<> OnDownloadComplete;
  void Initialize(const std::string& googleLVLkey, const std::string& packageName, int bundleVersionNum);
  bool IsExternalStorageAllowed() const { return isExternalStorageAccessAllowed; }
  /// Returns the address of a file inside the expansion file. Empty if there is no expansion file.
  static std::string GetFilePathInOBB(const std::string& name);
  void OnPause(bool paused) override;

 private:
  struct PopUpText { std::string Heading, MainText, Yes, No; };
  void RequestAccessIfMissing();
  void RequestPermission();
  void StopListening();
  void HandleOnAuthorized(std::string type);
  void HandleOnDenied(std::string type);
  void BeginDownload();
  void DownloadIfMissing();
  void ShowStoragePopup(void (GoogleOBBHandler::*answer)(UserResponse));
  void HandleUserResponse(UserResponse response);
  void CheckIfUserManuallyEnabledPermission(UserResponse response);
  void OpenAppSettings();

  static inline ExpansionFileDownloader downloader;
  QXPermissionWriteExternalStorageDataAndroid permissionData;
  QXPermissionHelperAndroid androidPermissionHelper;
  QXAndroidNativePopUpManager popUpManager;
  PopUpText popUp;
  bool isExternalStorageAccessAllowed = false, initialized = false, waitingForUserToManuallyEnablePermission = false;
};

}  // namespace QX::Base
