/*
 * Keeps a few settings as fields of one shared object and mirrors them in the preferences. EachKey
 * is the table that ties each field to its key and default; loading, saving and deleting all walk
 * through it, so an entry added there is covered by all three. The first call of Instance() builds
 * the object and loads the values, and a field that is changed directly reaches the preferences
 * only with the next Save().
 */
#include "game/core/scenes/VeskPlayerPrefsHelper.h"

#include <memory>

#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "engine/data/Preferences.h"
#include "game/core/scenes/VeskApplicationLinkerHelper.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {
namespace {

std::unique_ptr<VeskPlayerPrefsHelper> helper;

}  // namespace

VeskPlayerPrefsHelper& VeskPlayerPrefsHelper::Instance() {
  if (!helper) helper.reset(new VeskPlayerPrefsHelper);
  return *helper;
}
// The next Instance() builds a new object, which reads the preferences again. References from
// earlier calls are invalid after this.
void VeskPlayerPrefsHelper::ResetStatics() { helper.reset(); }

VeskPlayerPrefsHelper::VeskPlayerPrefsHelper() {
  // Must be set before Load(), because EachKey passes it on as a key. The game's name in it gives
  // each game its own count.
  key_lookLurraShareMap = "lookLurraShareMap" + NameOf(VeskGameName::GameName());
  Load();
}

// Calls f(key, field, default) for each setting. Load deduces one type T from the field and the
// default, so both must have exactly the same type; a plain "" in place of std::string() wouldn't
// compile.
template <class F> void VeskPlayerPrefsHelper::EachKey(F&& f) {
  f("firstrunever", firstRunEver, true);
  f("ostlpnng", seenOstrelOpening, false);
  f("qrapnng", seenQuorraOpening, false);
  f("bvnepnng", seenBelvaneOpening, false);
  f("bvnempnedtimes", belvaneQuorraOpenedTimes, 0);
  f("bvnerandomfloor", belvaneQuorraRandomFloor, 0);
  f("cachedstorelinkostrel", cachedRemoteSettingStoreLinkOstrel, std::string());
  f("cachedstorelinkquorra", cachedRemoteSettingStoreLinkQuorra, std::string());
  f("cachedstorelinkpet", cachedRemoteSettingStoreLinkPet, std::string());
  f("cachedstorelinkbelvane", cachedRemoteSettingStoreLinkBelvane, std::string());
  f("firstlyOpenShareMap", firstlyOpenShareMap, true);
  f(key_lookLurraShareMap, LookLurraShareMapTimes, 0);
}

void VeskPlayerPrefsHelper::Load() {
  EachKey([]<class T>(const std::string& key, T& value, const T& fallback) {
    if constexpr (std::is_same_v<T, std::string>) value = Preferences::GetText(key, fallback);
    else if constexpr (std::is_same_v<T, bool>) value = Preferences::GetInt(key, fallback) == 1;
    else value = Preferences::GetInt(key, fallback);
  });
}

void VeskPlayerPrefsHelper::Save() {
  EachKey([]<class T>(const std::string& key, const T& value, const T&) {
    if constexpr (std::is_same_v<T, std::string>) Preferences::Set(key, value);
    else Preferences::Set(key, int(value));
  });
  Preferences::Flush();
}

void VeskPlayerPrefsHelper::DeleteKey(const std::string& key) { Preferences::Delete(key); }
void VeskPlayerPrefsHelper::CleanPlayerPrefs() {
  // Removes only the stored keys. The fields keep their values, and the next Save() writes them
  // again.
  EachKey([](const std::string& key, auto&, auto&&) { Preferences::Delete(key); });
}

std::string* VeskPlayerPrefsHelper::StoreLinkOf(Games game) {
  switch (game) {
    case Games::Ostrel: return &cachedRemoteSettingStoreLinkOstrel;
    case Games::Quorra: return &cachedRemoteSettingStoreLinkQuorra;
    case Games::Belvane: return &cachedRemoteSettingStoreLinkBelvane;
    case Games::Lurra: return &cachedRemoteSettingStoreLinkPet;
    default: return nullptr;
  }
}

std::string VeskPlayerPrefsHelper::GetCachedStoreLink(Games game) const {
  const std::string* cached = const_cast<VeskPlayerPrefsHelper*>(this)->StoreLinkOf(game);
  // Ends here for a game without a field, with an empty text, and for a field that has a link.
  // Only an empty field goes on to the package id.
  if (!cached || !cached->empty()) return cached ? *cached : "";
  const bool knownById = QXBaseRuntimePlatformHelper::IsCurrentPlatform<Runtime::Platforms::Amazon>() ||
                         QXBaseRuntimePlatformHelper::IsCurrentPlatform<Runtime::Platforms::Google>();
  return knownById ? VeskApplicationLinkerHelper::PackageId(game) : "";
}

void VeskPlayerPrefsHelper::SaveStoreLink(Games game, const std::string& storeLink) {
  std::string* cached = StoreLinkOf(game);
  // Compares with what a reader would get, so on Google or Amazon a link equal to the package id
  // isn't stored while the field is empty.
  if (!cached || storeLink == GetCachedStoreLink(game)) return;
  *cached = storeLink;
  Save();
}

}  // namespace QX::Vesk::Core
