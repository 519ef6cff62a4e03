/*
 * Answers the back key with a question, and quits the game if the player says yes.
 */
#include "game/core/world/StartSceneBackButtonManager.h"

#include "QXBase/QXGenericPopupManager.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskLocalizationHelper.h"

namespace QX::Vesk::Core {

bool StartSceneBackButtonManager::OnBack() {
  // False reports that the key wasn't used, so no question appears during loading.
  if (!CanPopOut || VeskLoader::IsLoading()) return false;
  PopUpBackConfirmWindow();
  return true;
}

void StartSceneBackButtonManager::PopUpBackConfirmWindow() {
  const QXGenericPopupConfiguration question(VeskLocalizationHelper::QuitGameHeader(), VeskLocalizationHelper::LocalizedYes(),
                                             VeskLocalizationHelper::LocalizedNo(), HeaderIcons::Brollo_Pobble_Wave, "", true, false);
  // The callback captures nothing, so the answer may come after this object is gone.
  QXGenericPopupManager::ShowPopup(question, [](bool yes) { if (yes) Loop::Quit(); });
}

}  // namespace QX::Vesk::Core
