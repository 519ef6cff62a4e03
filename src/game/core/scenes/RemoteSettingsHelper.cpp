/*
 * Builds names of remote settings, reads their values from RemoteValues and turns them into
 * results for callers. Request() serves both shop queries; store links also go through the cache
 * in the player prefs, which steps in when no link arrives. Season texts are parsed into the enum.
 */
#include "game/core/scenes/RemoteSettingsHelper.h"

#include "engine/data/Log.h"
#include "game/core/scenes/RemoteValues.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/VeskSeason.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {
namespace {

/// Reads the remote setting for a shop and a game into `text`. Its name is made like "StoreLink_Google_Ostrel". Returns false for
/// an unknown shop.
bool Request(const char* what, PlatformType shop, Games game, std::string& text) {
  // Indexed by the value of PlatformType, so the order must match that enum.
  static constexpr const char* names[]{"iOS", "Google", "Amazon", "Huawei", "Oppo"};
  // Cleared before the check, so an unknown shop doesn't leave the caller's old text in place.
  text.clear();
  if (!EnumOf(shop).Has(int(shop))) return Log::Info("Unknown platform, aborting..."), false;
  const std::string key = std::string(what) + "_" + names[int(shop)] + "_" + NameOf(game);
  Log::Info("Requesting remote setting : " + key);
  text = RemoteValues::GetText(key);
  return true;
}

}  // namespace

bool RemoteSettingsHelper::TryGetAppStoreLink(Games game, PlatformType targetPlatform, std::string& link) {
  if (!Request("StoreLink", targetPlatform, game, link)) return false;
  auto& cache = VeskPlayerPrefsHelper::Instance();
  if (link.empty()) {
    Log::Info("Failed to get remote setting, referencing last cached version.");
    link = cache.GetCachedStoreLink(game);
  } else {
    // The closed mark is stored like an address, so it also applies later when the setting is
    // missing.
    cache.SaveStoreLink(game, link);
  }
  return !link.empty() && link != closedPortalString;
}

bool RemoteSettingsHelper::TryGetAppStoreVersion(std::string& version, PlatformType targetPlatform) {
  return Request("LiveVersion", targetPlatform, VeskGameName::GameName(), version) && !version.empty();
}

bool RemoteSettingsHelper::TryGetVeskSeason(VeskSeason& season) {
  return TryConvertStringToVeskSeason(RemoteValues::GetText("VeskSeason"), season);
}

bool RemoteSettingsHelper::TryConvertStringToVeskSeason(const std::string& text, VeskSeason& season) {
  const auto known = ParseEnum<VeskSeason>(text, true);
  // An unknown text also overwrites `season`, with Normal. A caller that wants to keep its old
  // value must pass another variable.
  season = known.value_or(VeskSeason::Normal);
  return known.has_value();
}

// The default of -1 tells the caller that no version is set.
int RemoteSettingsHelper::TryGetVeskSeasonVersion() { return RemoteValues::GetInt("VeskSeasonVersion", -1); }
bool RemoteSettingsHelper::TryGetBelvaneShowAtlantisAndDesert() { return RemoteValues::GetBool("ShowAtlantisAndDesert", false); }
int RemoteSettingsHelper::TryGetBelvaneShowAtlantisAndDesertVersion() {
  return RemoteValues::GetInt("ShowAtlantisAndDesertVersion", -1);
}

}  // namespace QX::Vesk::Core
