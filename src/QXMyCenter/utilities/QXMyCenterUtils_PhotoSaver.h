#pragma once
#include <memory>
#include <string>

#include "QXBase/permissions/QXPermissionData.h"
#include "QXMyCenter/utilities/QXMyCenterUtils_AppLauncher.h"

namespace QX::MyCenter {

/// Saves a picture to the user's own photos, on one kind of device.
class QXMyCenterUtils_PhotoSavingHelper {
 public:
  virtual ~QXMyCenterUtils_PhotoSavingHelper();
  Event<> OnSavedPhotoSucceed, OnSavedPhotoFailed;
  std::shared_ptr<QXPermissionData> TargetPermissionData;  ///< null if no permission is needed
  std::shared_ptr<QXPermissionRequestData> TargetPermissionRequestData;
  virtual const char* CLASS_NAME() const = 0;
  virtual void Initialize();
  virtual void SavePhotoToDevice(const std::string& photoPath) = 0;
  static std::string PhotoFileName();  ///< returns the current time as a file name, such as "20240507143005.png"

 protected:
  Ref<QXMyCenterUtils_GenericNativeCallbackHandler> callbackHandler;

 private:
  void HandleOnSuccess();
  void HandleOnFailed();
};
class QXMyCenterUtilsPhotoSavingHelperAndroid : public QXMyCenterUtils_PhotoSavingHelper {
 public:
  static constexpr const char* JavaClassName = "com.brollo.qxmycenter.utilities.photosaving.QXMyCenterUtils_PhotoSavingHelperAndroid";
  const char* CLASS_NAME() const override { return "QXMyCenterUtilsPhotoSavingHelperAndroid"; }
  void Initialize() override;
  void SavePhotoToDevice(const std::string& photoPath) override;
};
/// The game has no plug-in for these devices, so saving always fails.
class QXMyCenterUtilsPhotoSavingHelperIOS : public QXMyCenterUtils_PhotoSavingHelper {
 public:
  const char* CLASS_NAME() const override { return "QXMyCenterUtilsPhotoSavingHelperIOS"; }
  void Initialize() override;
  void SavePhotoToDevice(const std::string&) override { OnSavedPhotoFailed(); }
};
/// Copies the photo to the user's pictures folder.
class QXMyCenterUtilsPhotoSavingHelperDesktop : public QXMyCenterUtils_PhotoSavingHelper {
 public:
  const char* CLASS_NAME() const override { return "QXMyCenterUtilsPhotoSavingHelperDesktop"; }
  void Initialize() override {}
  void SavePhotoToDevice(const std::string& photoPath) override;
};

/// Saves a picture file to the user's own photos. Asks for permission if necessary.
class QXMyCenterUtils_PhotoSaver {
 public:
  static constexpr const char* CLASS_NAME = "QXMyCenterUtils_PhotoSaver";
  Event<> OnAuthorized, OnDenied, OnSavedPhotoSucceed, OnSavedPhotoFailed;
  QXMyCenterUtils_PhotoSaver();  ///< call it after the permission module is initialised
  ~QXMyCenterUtils_PhotoSaver();
  void TrySavePhoto(const std::string& photoPath);

 private:
  void SavePhotoToDevice();
  void HandleOnAuthorized(std::string permissionType);
  void HandleOnDenied(std::string permissionType);
  void HandleOnSucceed();
  void HandleOnFailed();
  std::unique_ptr<QXMyCenterUtils_PhotoSavingHelper> photoSavingHelper;
  std::string photoPath;
  bool isSaving = false;
};

}  // namespace QX::MyCenter
