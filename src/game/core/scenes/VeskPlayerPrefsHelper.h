#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class Games;

/// The game's own small settings, in memory and in the preference store. Save... writes them all.
class VeskPlayerPrefsHelper {
 public:
  static VeskPlayerPrefsHelper& Instance();

  bool firstRunEver = true;
  bool seenOstrelOpening = false, seenQuorraOpening = false, seenBelvaneOpening = false;
  int belvaneQuorraOpenedTimes = 0, belvaneQuorraRandomFloor = 0;
  bool firstlyOpenShareMap = true;  ///< the hub map has not been opened yet
  int LookLurraShareMapTimes = 0;   ///< how often it turned to the Lurra island first

  void SaveFirstRunEver(bool v) { firstRunEver = v, Save(); }
  void SaveSeenOstrelOpening(bool v) { seenOstrelOpening = v, Save(); }
  void SaveSeenQuorraOpening(bool v) { seenQuorraOpening = v, Save(); }
  void SaveSeenBelvaneOpening(bool v) { seenBelvaneOpening = v, Save(); }
  void SaveBelvaneQuorraOpenedTimes(int v) { belvaneQuorraOpenedTimes = v, Save(); }
  void SaveBelvaneQuorraRandomFloor(int v) { belvaneQuorraRandomFloor = v, Save(); }
  void SaveFirstlyOpenShareMap(bool v) { firstlyOpenShareMap = v, Save(); }
  void SaveLookLurraShareMapTimes(int v) { LookLurraShareMapTimes = v, Save(); }

  /// The shop's page of an edition, as last heard from the remote settings.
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
