#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// The way between the family's games.
class QXApplicationLinkerManager {
 public:
  /// Whether a sibling game sent the child here: its index (1 for Ostrel) and where to go. Asking forgets it.
  static bool HasPortal(int& sourceGameID, int& targetSceneID);
  static void SetPortal(int sourceGameID, int targetSceneID);  ///< what the program was started with
  static void TryOpenAppstore(const std::string& appid);
};

}  // namespace QX::Vesk::Core
