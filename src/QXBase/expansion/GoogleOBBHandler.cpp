/*
 * Brings the expansion file onto an Android device in two stages, first the storage permission and
 * then the file. Initialize starts the first stage, and later steps follow from answers: to the
 * permission request, to the explaining dialog, or from the return to the game, which arrives in
 * OnPause. The routes that find the permission granted meet in BeginDownload, and
 * OnDownloadComplete is raised when the file is found. The downloader is static, so
 * GetFilePathInOBB needs no handler object, but it does need the package name and version that
 * Initialize stored.
 */
#include "QXBase/expansion/GoogleOBBHandler.h"

#include "common/logging/QXLogger.h"
#include "engine/data/Files.h"
#include "engine/platform/Platform.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

void LogLine(const std::string& message) { QXLogger::Log("OBB", message); }
std::string Ask(const char* question, const std::vector<std::string>& arguments = {}) {
  return Platform::Current().CallPlugin("QXExpansionFileAndroid", question, arguments);
}

void QuitApp() {
  LogLine("QUIT application is called in the Android Device");
  Loop::Quit();
}

}  // namespace

void ExpansionFileDownloader::Initialize() const { Ask("Initialize", {key, packageName, std::to_string(versionNumber)}); }
void ExpansionFileDownloader::FetchOBB() const { Ask("FetchOBB"); }
std::string ExpansionFileDownloader::GetExpansionFilePath() const {
  return Ask("GetExternalStorageState") == "mounted" ? Ask("GetExternalStorageDirectory") + "/Android/obb/" + packageName : "";
}
// Version 7 of the package "a.b" gives "/main.7.a.b.obb" below the folder. An empty folder means
// unusable storage and must not lead to a search in the root directory.
std::string ExpansionFileDownloader::GetMainOBBPath(const std::string& folder) const {
  const std::string file = folder + "/main." + std::to_string(versionNumber) + "." + packageName + ".obb";
  return !folder.empty() && Files::Exists(file) ? file : "";
}

using Self = GoogleOBBHandler;

std::string Self::GetFilePathInOBB(const std::string& name) {
  const std::string file = downloader.GetMainOBBPath(downloader.GetExpansionFilePath());
  // In a jar address, the part before "!/" is the archive and the part after it is the path
  // inside.
  return file.empty() ? "" : "jar:file://" + file + "!/" + name;
}

void Self::Initialize(const std::string& googleLVLkey, const std::string& packageName, int bundleVersionNum) {
  LogLine("GoogleOBBHandler is initialized");
  downloader = {googleLVLkey, packageName, bundleVersionNum};
  QXAndroidNativePopUpLocalisation::GetPopUpLocalisation(popUp.Heading, popUp.MainText, popUp.Yes, popUp.No);
  RequestAccessIfMissing();
  // This covers only a permission that was there from the start. After a request,
  // HandleOnAuthorized or OnPause begins the download.
  if (isExternalStorageAccessAllowed) BeginDownload();
  else LogLine("External storage access is not allowed OBB Download will NOT happen.");
}

void Self::RequestAccessIfMissing() {
  isExternalStorageAccessAllowed = androidPermissionHelper.HasPermission(permissionData);
  if (isExternalStorageAccessAllowed)
    return LogLine("The permission is already granted to the app. The isExternalStorageAccessAllowed value is :- True");
  LogLine("asking for storage access");
  if (androidPermissionHelper.CanRequestPermission(permissionData)) RequestPermission();
  else ShowStoragePopup(&Self::CheckIfUserManuallyEnabledPermission);
}

void Self::RequestPermission() {
  // Only one of the two events answers a request. StopListening therefore removes both handlers,
  // or the unused one would still be there at the next request.
  androidPermissionHelper.OnAuthorized.AddOnce(this, &Self::HandleOnAuthorized);
  androidPermissionHelper.OnDenied.AddOnce(this, &Self::HandleOnDenied);
  androidPermissionHelper.RequestPermission(permissionData);
}

void Self::StopListening() {
  androidPermissionHelper.OnAuthorized.RemoveAll(this);
  androidPermissionHelper.OnDenied.RemoveAll(this);
}

void Self::HandleOnAuthorized(std::string type) {
  LogLine("Permission is granted for " + type);
  isExternalStorageAccessAllowed = true;
  StopListening();
  BeginDownload();
}

void Self::HandleOnDenied(std::string type) {
  LogLine("Permission denied for " + type);
  isExternalStorageAccessAllowed = false;
  StopListening();
  ShowStoragePopup(&Self::HandleUserResponse);
}

void Self::BeginDownload() {
  LogLine("External storage is allowed. Proceeding with download");
  // From now on, OnPause looks for the file at each return to the game.
  initialized = true;
  downloader.Initialize();
  DownloadIfMissing();
}

void Self::DownloadIfMissing() {
  // The shop's page pauses the app, so the next check comes from OnPause. If the file is still
  // missing then, the page opens again.
  if (downloader.GetMainOBBPath(downloader.GetExpansionFilePath()).empty()) return downloader.FetchOBB();
  LogLine("DispatchComplete is called");
  LogLine(OnDownloadComplete.Empty() ? "OnDownloadComplete is came out as NULL" : "OnDownloadComplete is NOT null");
  // Raised again at each later return while the file exists. A listener that must run once has to
  // remove itself, as OBBDownloadManager::LoadNextScene does.
  OnDownloadComplete();
}

void Self::OnPause(bool paused) {
  if (paused) return;
  if (initialized) DownloadIfMissing();
  // Clears the flag while reading it, so that one visit to the settings leads to one check of the
  // permission.
  if (!std::exchange(waitingForUserToManuallyEnablePermission, false)) return;
  isExternalStorageAccessAllowed = androidPermissionHelper.HasPermission(permissionData);
  if (isExternalStorageAccessAllowed) BeginDownload();
  else ShowStoragePopup(&Self::CheckIfUserManuallyEnabledPermission);
}

// The answer's handler stays subscribed until it removes itself, so both handlers do that first.
// Otherwise a second dialog would call it twice.
void Self::ShowStoragePopup(void (GoogleOBBHandler::*answer)(UserResponse)) {
  LogLine("You need to allow storage access for playing this game");
  popUpManager.Initialize(popUp.Heading, popUp.MainText, popUp.Yes, popUp.No);
  popUpManager.OnUserResponse.Add(this, answer);
  popUpManager.TriggerNativePopUp();
}

// Used after a refusal. Yes repeats the system's request as long as that is possible, and
// otherwise leads to the app's settings.
void Self::HandleUserResponse(UserResponse response) {
  popUpManager.OnUserResponse.Remove(this, &Self::HandleUserResponse);
  LogLine("User response is " + NameOf(response));
  if (response == UserResponse::NO) QuitApp();
  else if (androidPermissionHelper.CanRequestPermission(permissionData)) RequestPermission();
  else OpenAppSettings();
}

// Checks no permission itself. It opens the settings, and OnPause checks when the player comes
// back.
void Self::CheckIfUserManuallyEnabledPermission(UserResponse response) {
  popUpManager.OnUserResponse.Remove(this, &Self::CheckIfUserManuallyEnabledPermission);
  response == UserResponse::NO ? QuitApp() : OpenAppSettings();
}

void Self::OpenAppSettings() {
  // Set before the settings open, because the return from them is recognised by this flag.
  waitingForUserToManuallyEnablePermission = true;
  androidPermissionHelper.ShowAppSettings();
}

}  // namespace QX::Base
