/*
 * Finds the edition of this program that belongs to an app id, and sends the child there or to a
 * shop page. TryOpenApplication() checks the edition and the place before it hands over to
 * GameStart. In the other direction, SendHere() leaves a note in `portal`, which HasPortal() hands
 * out once and clears.
 */
#include "game/core/scenes/QXApplicationLinkerManager.h"

#include <algorithm>
#include <cctype>
#include <optional>

#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/Platform.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/VeskApplicationLinkerHelper.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

// Changes only the letters A to Z, whatever the locale, and leaves the bytes of other characters
// alone.
std::string Lower(std::string text) {
  for (char& c : text) if (c >= 'A' && c <= 'Z') c += 'a' - 'A';
  return text;
}

/// Returns the game with this app id, such as "org.vesk.ostrel". Empty if there is none.
std::optional<Games> GameAt(const std::string& address) {
  for (auto& member : EnumOf(Games{}).members) {
    const auto game = static_cast<Games>(member.value);
    if (game != Games::Shared && Lower(VeskApplicationLinkerHelper::GetAppURL(game)) == Lower(address)) return game;
  }
  return {};
}

// A source of 0 means that no game has sent the child.
struct Portal { int source = 0, target = 0; } portal;

}  // namespace

void QXApplicationLinkerManager::ResetStatics() { portal = {}; }
void QXApplicationLinkerManager::SendHere(int sourceGameID, int targetSceneID) { portal = {sourceGameID, targetSceneID}; }

// Both arguments are overwritten even if the result is false. After SendHere(1, 10100), the first
// call gives 1, 10100 and true, the second 0, 0 and false.
bool QXApplicationLinkerManager::HasPortal(int& sourceGameID, int& targetSceneID) {
  sourceGameID = portal.source;
  targetSceneID = portal.target;
  ResetStatics();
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
  // The running game is refused too, as it can't be left for itself.
  if (!game || !VeskGameName::HasEdition(*game) || *game == VeskGameName::GameName()) {
    Log::Warning("there is no other game at \"" + appurl + "\"");
    return false;
  }
  // 0 stands for the main place and needs no check. Other places must exist and belong to the
  // chosen game.
  if (targetSceneId != 0 && (ItemTypeHelper::GetGame(targetSceneId) != *game || !HasPlace(targetSceneId))) {
    Log::Warning(NameOf(*game) + " has no place " + std::to_string(targetSceneId));
    return false;
  }
  GameStart::GoTo(*game, targetSceneId);
  return true;
}

void QXApplicationLinkerManager::TryOpenAppstore(const std::string& appid) {
  // An id such as "org.vesk.ostrel" is added to the shop's address. A full address contains ':'
  // and '/', so it is opened unchanged. The test for an empty text is needed because all_of() is
  // true for it.
  const bool isId = !appid.empty() && std::ranges::all_of(appid, [](unsigned char c) {
    return c < 128 && (std::isalnum(c) || c == '.' || c == '_');
  });
  const std::string shop = LinkerGameGlobalManager::TargetPlatform == PlatformType::GOOGLE
                               ? "https://play.google.com/store/apps/details?id="
                               : "https://www.amazon.com/gp/mas/dl/android?p=";
  Platform::Current().OpenUrl(isId ? shop + appid : appid);
}

// The group identifier makes no difference: all callers get the same folder.
std::string QXApplicationLinkerManager::GetSharedFolderPath(const std::string&) { return Platform::Current().SharedFolder(); }

bool QXApplicationLinkerManager::ShouldShowExternalStoragePermissionRationale() {
  Log::Info("<debug> _ShouldShowExternalStoragePermissionRationale ");
  return false;
}

}  // namespace QX::Vesk::Core
