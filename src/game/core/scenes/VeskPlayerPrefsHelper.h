#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class Games;

/// The running game's small settings, in memory and in the preferences. Each Save… function writes all of them.
class VeskPlayerPrefsHelper {
 public:
  static VeskPlayerPrefsHelper& Instance();

  bool firstRunEver = true;
  bool seenOstrelOpening = false, seenQuorraOpening = false, seenBelvaneOpening = false;
  int belvaneQuorraOpenedTimes = 0, belvaneQuorraRandomFloor = 0;
  bool firstlyOpenShareMap = true;  ///< true until the map is opened
  int LookLurraShareMapTimes = 0;   ///< how many visits to the map began at the island of Lurra

  void SaveFirstRunEver(bool v) { firstRunEver = v, Save(); }
  void SaveSeenOstrelOpening(bool v) { seenOstrelOpening = v, Save(); }
  void SaveSeenQuorraOpening(bool v) { seenQuorraOpening = v, Save(); }
  void SaveSeenBelvaneOpening(bool v) { seenBelvaneOpening = v, Save(); }
  void SaveBelvaneQuorraOpenedTimes(int v) { belvaneQuorraOpenedTimes = v, Save(); }
  void SaveBelvaneQuorraRandomFloor(int v) { belvaneQuorraRandomFloor = v, Save(); }
  void SaveFirstlyOpenShareMap(bool v) { firstlyOpenShareMap = v, Save(); }
  void SaveLookLurraShareMapTimes(int v) { LookLurraShareMapTimes = v, Save(); }

  /// Returns the last known address of an edition's page in the shop. If there is none, returns the game's id for Google and
  /// Amazon.
  std::string GetCachedStoreLink(Games game) const;
  void SaveStoreLink(Games game, const std::string& storeLink);

  void DeleteKey(const std::string& key);
  void CleanVeskPlayerPrefs() { CleanPlayerPrefs(); }
  void CleanPlayerPrefs();
  void Load();
  void Save();
  static void ResetStatics();

 private:
  VeskPlayerPrefsHelper();
  std::string* StoreLinkOf(Games game);
  template <class F> void EachKey(F&& f);

  std::string key_lookLurraShareMap;
  std::string cachedRemoteSettingStoreLinkOstrel, cachedRemoteSettingStoreLinkQuorra;
  std::string cachedRemoteSettingStoreLinkPet, cachedRemoteSettingStoreLinkBelvane;
};

}  // namespace QX::Vesk::Core
