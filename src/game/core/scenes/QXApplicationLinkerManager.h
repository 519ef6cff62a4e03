#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Leads the child from one game of the family to another. All of them are editions of this program: one ends, and the other
/// begins. Only editions and places that exist can be opened.
class QXApplicationLinkerManager {
 public:
  /// True if another game has sent the child here. `sourceGameID` is then that game's number (1 for Ostrel), and `targetSceneID`
  /// the place to open (0 for the main place). The next call returns false.
  static bool HasPortal(int& sourceGameID, int& targetSceneID);
  static void SendHere(int sourceGameID, int targetSceneID);
  static bool HasPlace(int sceneId);  ///< true if the place exists in any edition
  static bool HasApplicationInstalled(const std::string& appurl);
  /// Sends the child to a place of another edition. Returns false if there is no such edition or place.
  static bool TryOpenApplication(const std::string& appurl, int targetSceneId);
  static void TryOpenAppstore(const std::string& appid);  ///< opens a game's page in the shop; `appid` may also be a full address

  static std::string GetSharedFolderPath(const std::string& groupIdentifier = {});
  // Writing files needs no permission on a PC.
  static bool GetExternalStoragePermission() { return true; }
  static void RequestExternalStoragePermission() {}
  static bool ShouldShowExternalStoragePermissionRationale();
  static void ResetStatics();
};

}  // namespace QX::Vesk::Core
