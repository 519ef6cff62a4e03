#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// The way between the family's games. All of them are editions of this program: through a portal one ends and the other
/// begins. Only places that exist can be asked for, and only editions that are here can be started.
class QXApplicationLinkerManager {
 public:
  /// Whether a sibling game sent the child here: its index (1 for Ostrel) and where to go, 0 for the main place.
  /// Asking forgets it.
  static bool HasPortal(int& sourceGameID, int& targetSceneID);
  static void SendHere(int sourceGameID, int targetSceneID);
  static bool HasPlace(int sceneId);  ///< whether this place of the family, in whatever edition, is built already
  static bool HasApplicationInstalled(const std::string& appurl);
  /// Sends the child to a place of another edition. False when there is no such edition or place.
  static bool TryOpenApplication(const std::string& appurl, int targetSceneId);
  static void TryOpenAppstore(const std::string& appid);  ///< an address, or the id by which the shop knows the game

  static std::string GetSharedFolderPath(const std::string& groupIdentifier = {});
  // A PC asks for no leave to write files.
  static bool GetExternalStoragePermission() { return true; }
  static void RequestExternalStoragePermission() {}
  static bool ShouldShowExternalStoragePermissionRationale();
  static void ResetStatics();
};

}  // namespace QX::Vesk::Core
