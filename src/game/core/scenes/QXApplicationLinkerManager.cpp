#include "game/core/scenes/QXApplicationLinkerManager.h"

#include <algorithm>
#include <cctype>
#include <chrono>
#include <filesystem>
#include <optional>

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/Platform.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/VeskApplicationLinkerHelper.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

std::string Lower(std::string text) {
  for (char& c : text) if (c >= 'A' && c <= 'Z') c += 'a' - 'A';
  return text;
}

/// Which game an address means; only those of the family have one.
std::optional<Games> GameAt(const std::string& address) {
  for (auto& member : EnumOf(Games{}).members) {
    const auto game = static_cast<Games>(member.value);
    if (game != Games::Shared && Lower(VeskApplicationLinkerHelper::GetAppURL(game)) == Lower(address)) return game;
  }
  return {};
}

/// Where a game looks for who was sent to it.
std::string Inbox(Games game) { return Platform::Current().SharedFolder() + "portal" + NameOf(game) + ".json"; }

/// A note that was never fetched, because the game couldn't start, must not lead anybody astray later.
bool IsRecent(const std::string& file) {
  std::error_code error;
  const auto written = std::filesystem::last_write_time(file, error);
  const auto age = std::chrono::abs(std::filesystem::file_time_type::clock::now() - written);
  return !error && age < std::chrono::minutes(2);
}

bool LeaveNote(Games game, int source, int target) {
  Json note = Json::Object();
  note.Set("source", source);
  note.Set("target", target);
  return Files::Write(Inbox(game), note.Write());
}

}  // namespace

bool QXApplicationLinkerManager::HasPortal(int& sourceGameID, int& targetSceneID) {
  sourceGameID = targetSceneID = 0;
  const std::string file = Inbox(VeskGameName::GameName());
  if (!Files::Exists(file)) return false;
  const bool isRecent = IsRecent(file);
  std::string error;
  const auto note = Json::ReadFile(file, &error);
  Files::Delete(file);
  if (!note) return Log::Warning(file + ": " + error), false;
  if (!isRecent) return false;
  sourceGameID = (*note)["source"].Int();
  targetSceneID = (*note)["target"].Int();
  const bool isOurs = ItemTypeHelper::GetGame(targetSceneID) == VeskGameName::GameName();
  if (targetSceneID != 0 && (!isOurs || !HasPlace(targetSceneID))) {
    Log::Warning(file + ": this game has no place " + std::to_string(targetSceneID) + "; going to the main place");
    targetSceneID = 0;
  }
  return sourceGameID > 0;
}

bool QXApplicationLinkerManager::HasPlace(int sceneId) {
  if (!ItemTypeHelper::GetSceneType(sceneId)) return false;
  const std::string name = ItemTypeHelper::GetSceneName(sceneId);
  return !name.empty() && Scenes::Exists(name);
}

bool QXApplicationLinkerManager::HasApplicationInstalled(const std::string& appurl) {
  const auto game = GameAt(appurl);
  return game && VeskGameName::HasEdition(*game);
}

bool QXApplicationLinkerManager::TryOpenApplication(const std::string& appurl, int targetSceneId) {
  const auto game = GameAt(appurl);
  if (!game || !VeskGameName::HasEdition(*game) || *game == VeskGameName::GameName()) {
    Log::Warning("there is no other game at \"" + appurl + "\"");
    return false;
  }
  if (targetSceneId != 0 && (ItemTypeHelper::GetGame(targetSceneId) != *game || !HasPlace(targetSceneId))) {
    Log::Warning(NameOf(*game) + " has no place " + std::to_string(targetSceneId));
    return false;
  }
  if (!LeaveNote(*game, LinkerGameGlobalManager::GameIndex(), targetSceneId)) return false;
  if (Platform::Current().OpenEdition(Lower(NameOf(*game)))) return true;
  Files::Delete(Inbox(*game));
  return false;
}

void QXApplicationLinkerManager::TryOpenAppstore(const std::string& appid) {
  const bool isId = !appid.empty() && std::ranges::all_of(appid, [](unsigned char c) {
    return c < 128 && (std::isalnum(c) || c == '.' || c == '_');
  });
  const std::string shop = LinkerGameGlobalManager::TargetPlatform == PlatformType::GOOGLE
                               ? "https://play.google.com/store/apps/details?id="
                               : "https://www.amazon.com/gp/mas/dl/android?p=";
  Platform::Current().OpenUrl(isId ? shop + appid : appid);
}

std::string QXApplicationLinkerManager::GetSharedFolderPath(const std::string&) { return Platform::Current().SharedFolder(); }

bool QXApplicationLinkerManager::ShouldShowExternalStoragePermissionRationale() {
  Log::Info("<debug> _ShouldShowExternalStoragePermissionRationale ");
  return false;
}

}  // namespace QX::Vesk::Core
