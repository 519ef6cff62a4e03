/*
 * Builds app ids from the running app's own id: its beginning is kept, the last word is replaced
 * by that of the wanted game, and some shops add an ending. Place numbers and game names are first
 * turned into a Games value and then take the same path.
 */
#include "game/core/scenes/VeskApplicationLinkerHelper.h"

#include <algorithm>
#include <cctype>

#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {

std::string VeskApplicationLinkerHelper::ANDROUD_PREFIX() {
  const std::string own = Platform::Current().AppId();
  // "org.vesk.ostrel" gives "org.vesk.", with the dot. Without a dot, rfind() returns npos, adding
  // 1 wraps to 0, and the prefix is empty.
  return own.substr(0, own.rfind('.') + 1);
}

std::string VeskApplicationLinkerHelper::PackageId(Games game) {
  std::string word = game == Games::Lurra ? "pet" : NameOf(game);
  std::ranges::transform(word, word.begin(), [](unsigned char c) { return char(std::tolower(c)); });
  return ANDROUD_PREFIX() + word;
}

std::string VeskApplicationLinkerHelper::GetAppURL(Games game) {
  const bool isHuawei = QXBaseRuntimePlatformHelper::IsCurrentPlatform<Runtime::Platforms::Huawei>();
  const bool isOppo = QXBaseRuntimePlatformHelper::IsCurrentPlatform<Runtime::Platforms::Oppo>();
  // With the prefix "org.vesk.", Lurra on Huawei becomes "org.vesk.pet.huawei".
  return PackageId(game) + (isHuawei && game == Games::Lurra ? ".huawei" : "") + (isOppo ? OPPO_SUBFIX : "");
}

std::string VeskApplicationLinkerHelper::GetAppURL(int sceneId) {
  const Games game = ItemTypeHelper::GetGame(sceneId);
  // The number may yield a value that is no member of Games, so it is checked before a name is
  // made from it.
  if (EnumOf(game).Has(int(game))) return GetAppURL(game);
  Log::Error("  GetAppURL sceneId == " + std::to_string(sceneId) + " is in no game");
  return "";
}

std::string VeskApplicationLinkerHelper::GetAppURL(const std::string& game) {
  if (const auto known = ParseEnum<Games>(game)) return GetAppURL(*known);
  Log::Error("  GetAppURL game == " + game + " is no game");
  return "";
}

}  // namespace QX::Vesk::Core
