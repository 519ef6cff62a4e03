/*
 * Saves one picture at a time to the user's photos, after a permission check if the helper names a
 * permission. TrySavePhoto keeps the path and then saves at once, asks for permission or reports a
 * denial; once permission is granted, HandleOnAuthorized goes on with the saving. The helper for
 * the current system raises an event with the result, which clears isSaving and is passed on to
 * the saver's listeners.
 */
#include "QXMyCenter/utilities/QXMyCenterUtils_PhotoSaver.h"

#include <ctime>
#include <filesystem>

#include "QXBase/permissions/QXPermissionHandler.h"
#include "common/logging/QXLogger.h"
#include "engine/platform/Platform.h"

namespace QX::MyCenter {

using Handler = QXMyCenterUtils_GenericNativeCallbackHandler;
using Helper = QXMyCenterUtils_PhotoSavingHelper;
using Saver = QXMyCenterUtils_PhotoSaver;

// The desktop helper creates no callback component, so this can be null.
Helper::~QXMyCenterUtils_PhotoSavingHelper() { if (callbackHandler) Destroy(&callbackHandler->Owner()); }
void Helper::Initialize() {
  callbackHandler = Handler::Create();
  callbackHandler->OnSuccess.Add(this, &Helper::HandleOnSuccess);
  callbackHandler->OnFailed.Add(this, &Helper::HandleOnFailed);
}
void Helper::HandleOnSuccess() {
  QXLogger::Log(CLASS_NAME(), "OnSucceedSavePhoto");
  OnSavedPhotoSucceed();
}
void Helper::HandleOnFailed() {
  QXLogger::Log(CLASS_NAME(), "OnFailedSavePhoto");
  OnSavedPhotoFailed();
}
std::string Helper::PhotoFileName() {
  const std::time_t now = std::time(nullptr);
  std::tm local{};
  localtime_r(&now, &local);
  char text[40];
  // Fourteen digits, ".png" and the closing zero take 19 of the 40 characters.
  std::strftime(text, sizeof text, "%Y%m%d%H%M%S.png", &local);
  return text;
}

void QXMyCenterUtilsPhotoSavingHelperAndroid::Initialize() {
  // This has to run first, because the plug-in is given callbackHandler's name below.
  Helper::Initialize();
  TargetPermissionData = std::make_shared<Base::QXPermissionWriteExternalStorageDataAndroid>();
  TargetPermissionRequestData = std::make_shared<Base::QXPermissionRequestWriteExternalStorageDataAndroid>();
  Platform::Current().CallPlugin(JavaClassName, "Initialize", {callbackHandler->Name(), Handler::SuccessCallbackMethodName, Handler::FailedCallbackMethodName});
}
void QXMyCenterUtilsPhotoSavingHelperAndroid::SavePhotoToDevice(const std::string& photoPath) {
  Platform::Current().CallPlugin(JavaClassName, "SaveImage", {photoPath, PhotoFileName()});
}

void QXMyCenterUtilsPhotoSavingHelperIOS::Initialize() {
  Helper::Initialize();
  TargetPermissionData = std::make_shared<Base::QXPermissionPhotoLibraryDataIOS>(Base::QXPermissionPhotoLibraryAccessLevel::AddOnly);
  TargetPermissionRequestData = std::make_shared<Base::QXPermissionRequestPhotoLibraryDataIOS>();
}

void QXMyCenterUtilsPhotoSavingHelperDesktop::SavePhotoToDevice(const std::string& photoPath) {
  namespace fs = std::filesystem;
  const fs::path folder = Platform::Current().PicturesFolder();
  std::string name = PhotoFileName();
  // Two pictures can be saved within the same second, so this looks for a free name. If
  // 20240507143005.png exists, it tries 20240507143005-2.png and then 20240507143005-3.png. The
  // first 14 characters are the digits without ".png", and the time is read again for each try.
  for (int i = 2; fs::exists(folder / name); ++i) name = PhotoFileName().substr(0, 14) + "-" + std::to_string(i) + ".png";
  std::error_code error;
  // With an error code passed in, a failed copy returns false instead of throwing a file system
  // error. An existing file isn't overwritten.
  if (fs::copy_file(photoPath, folder / name, error)) return OnSavedPhotoSucceed();
  QXLogger::LogError(CLASS_NAME(), "The picture can't be saved: " + error.message());
  OnSavedPhotoFailed();
}

Saver::QXMyCenterUtils_PhotoSaver() {
  switch (Platform::Current().System()) {
    case OperatingSystem::IOS: photoSavingHelper = std::make_unique<QXMyCenterUtilsPhotoSavingHelperIOS>(); break;
    case OperatingSystem::Android: photoSavingHelper = std::make_unique<QXMyCenterUtilsPhotoSavingHelperAndroid>(); break;
    case OperatingSystem::Desktop: photoSavingHelper = std::make_unique<QXMyCenterUtilsPhotoSavingHelperDesktop>(); break;
  }
  // On phones this fills in the permission that TrySavePhoto reads. The desktop helper leaves it
  // null.
  photoSavingHelper->Initialize();
  photoSavingHelper->OnSavedPhotoSucceed.Add(this, &Saver::HandleOnSucceed);
  photoSavingHelper->OnSavedPhotoFailed.Add(this, &Saver::HandleOnFailed);
  QXPermissionHandler::Instance().OnPermissionRequestAuthorized.Add(this, &Saver::HandleOnAuthorized);
  QXPermissionHandler::Instance().OnPermissionRequestDenied.Add(this, &Saver::HandleOnDenied);
}
Saver::~QXMyCenterUtils_PhotoSaver() {
  // The permission handler is shared and can outlive this saver. Without the removal it would call
  // an object that is gone.
  QXPermissionHandler::Instance().OnPermissionRequestAuthorized.RemoveAll(this);
  QXPermissionHandler::Instance().OnPermissionRequestDenied.RemoveAll(this);
}

void Saver::TrySavePhoto(const std::string& path) {
  // A call during a save is dropped without an event, and its path isn't kept.
  if (isSaving) return;
  photoPath = path;
  const auto& needed = photoSavingHelper->TargetPermissionData;
  auto& permissions = QXPermissionHandler::Instance();
  // The null test comes first, as HasPermission needs the object behind the pointer.
  if (!needed || permissions.HasPermission(*needed)) return SavePhotoToDevice();
  if (permissions.CanRequestPermission(*needed)) return permissions.RequestPermission(photoSavingHelper->TargetPermissionRequestData);
  QXLogger::Log(CLASS_NAME, "Can NOT request permission: " + needed->permissionType);
  // Takes the same way as a refusal by the user, so listeners receive OnDenied in both cases.
  HandleOnDenied(needed->permissionType);
}

void Saver::SavePhotoToDevice() {
  // An empty path starts nothing and leaves isSaving false, so that later calls aren't blocked.
  if (photoPath.empty()) return;
  // Must be set before the call, as the desktop helper reports its result while still inside it.
  // Set afterwards, the flag would stay true and block later saves.
  isSaving = true;
  photoSavingHelper->SavePhotoToDevice(photoPath);
}

void Saver::HandleOnAuthorized(std::string permissionType) {
  const auto& needed = photoSavingHelper->TargetPermissionData;
  // Results are told apart by their type, so an answer about a different permission must not start
  // a save.
  if (!needed || permissionType != needed->permissionType) return;
  OnAuthorized();
  SavePhotoToDevice();
  QXLogger::Log(CLASS_NAME, "Authorized Save Photo Permission");
}
void Saver::HandleOnDenied(std::string permissionType) {
  const auto& needed = photoSavingHelper->TargetPermissionData;
  if (!needed || permissionType != needed->permissionType) return;
  isSaving = false;
  OnDenied();
  QXLogger::Log(CLASS_NAME, "Denied Save Photo Permission");
}
void Saver::HandleOnSucceed() {
  // Cleared before the event, so that a listener can start the next save from its handler.
  isSaving = false;
  OnSavedPhotoSucceed();
}
void Saver::HandleOnFailed() {
  isSaving = false;
  OnSavedPhotoFailed();
}

}  // namespace QX::MyCenter
