/*
 * Holds the first scene until the expansion file is there, then loads the scene that follows in
 * the build order. Outside Android, and in the editor, Start goes on at once. Otherwise it hands
 * the build's key data to the GoogleOBBHandler, whose OnDownloadComplete leads to LoadNextScene.
 */
#include "QXBase/expansion/OBBDownloadManager.h"

#include <algorithm>

#include "QXBase/expansion/GoogleOBBHandler.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Describe.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

// A missing or unreadable asset is logged as an error and gives the default data: empty strings
// and version 1.
GoogleLVLKeyData ReadKey(const TextAsset* holder) {
  GoogleLVLKeyData data;
  std::string error = "the file is missing";
  const auto json = holder ? Json::Parse(holder->text, &error) : std::nullopt;
  if (json) FromJson(data, *json, [](int, const std::string& what) { QXLogger::LogWarning("OBB", "LVLKeyData: " + what); });
  else QXLogger::LogError("OBB", "LVLKeyData: " + error);
  return data;
}

}  // namespace

void GoogleLVLKeyData::Describe(Description& d) {
  Described::Describe(d);
  d("LVLKey", LVLKey)("packageName", packageName)("bundleVersionNumber", bundleVersionNumber);
}

void OBBDownloadManager::Describe(Description& d) {
  Component::Describe(d);
  d("googlePlayGoogleLvlKeyHolder", googlePlayGoogleLvlKeyHolder)("googleOBBDownloadHandler", googleOBBDownloadHandler);
}

void OBBDownloadManager::Start() {
  Platform& device = Platform::Current();
  if (device.System() != OperatingSystem::Android || device.InstallationKind() == Installation::Editor) return LoadNextScene();
  QXLogger::Log("OBB", "OBBDownloader scene is fired up.");
  // Must come before Initialize, which raises the event during the call if the permission and the
  // file are both there already.
  googleOBBDownloadHandler->OnDownloadComplete.Add(this, &OBBDownloadManager::LoadNextScene);
  const GoogleLVLKeyData data = ReadKey(googlePlayGoogleLvlKeyHolder.get());
  QXLogger::Log("OBB", data.LVLKey.empty() ? "There is no LVLKeyData." : "Using LVLKeyData.");
  googleOBBDownloadHandler->Initialize(data.LVLKey, data.packageName, data.bundleVersionNumber);
}

void OBBDownloadManager::LoadNextScene() {
  // The event can be raised again at a later return to the game, which must not load the scene
  // twice.
  googleOBBDownloadHandler->OnDownloadComplete.Remove(this, &OBBDownloadManager::LoadNextScene);
  const auto& order = Scenes::BuildOrder();
  const auto own = std::ranges::find(order, Owner().InScene()->Name());
  // In the order A, B, C, scene A loads B. The last scene, or one that isn't in the list, loads
  // nothing.
  if (own != order.end() && own + 1 != order.end()) Scenes::Load(*(own + 1));
}

}  // namespace QX::Base
