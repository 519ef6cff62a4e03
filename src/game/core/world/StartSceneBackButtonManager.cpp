#include "game/core/world/StartSceneBackButtonManager.h"

#include "QXBase/QXGenericPopupManager.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/QuitGameConfirmWindow.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskLocalizationHelper.h"

namespace QX::Vesk::Core {

bool StartSceneBackButtonManager::OnBack() {
  if (!CanPopOut || VeskLoader::IsLoading()) return false;
  PopUpBackConfirmWindow();
  return true;
}

void StartSceneBackButtonManager::PopUpBackConfirmWindow() {
  // The scene's own window is nicer than the device's.
  if (auto* window = QuitGameConfirmWindow::Instance()) return window->PopOutDialogWindow();
  const QXGenericPopupConfiguration question(VeskLocalizationHelper::QuitGameHeader(), VeskLocalizationHelper::LocalizedYes(),
                                             VeskLocalizationHelper::LocalizedNo(), HeaderIcons::Brollo_Pobble_Wave, "", true, false);
  QXGenericPopupManager::ShowPopup(question, [](bool yes) { if (yes) Loop::Quit(); });
}

}  // namespace QX::Vesk::Core
