#include "game/core/scenes/QXApplicationLinkerManager.h"

#include <utility>

#include "engine/platform/Platform.h"

namespace QX::Vesk::Core {
namespace {
int source = 0, target = 0;
}

void QXApplicationLinkerManager::SetPortal(int sourceGameID, int targetSceneID) {
  source = sourceGameID;
  target = targetSceneID;
}

bool QXApplicationLinkerManager::HasPortal(int& sourceGameID, int& targetSceneID) {
  sourceGameID = std::exchange(source, 0);
  targetSceneID = std::exchange(target, 0);
  return sourceGameID > 0;
}

void QXApplicationLinkerManager::TryOpenAppstore(const std::string& appid) { Platform::Current().OpenUrl(appid); }

}  // namespace QX::Vesk::Core
