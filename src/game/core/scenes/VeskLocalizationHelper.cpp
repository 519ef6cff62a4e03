#include "game/core/scenes/VeskLocalizationHelper.h"

#include "QXBase/QXBaseLanguageManager.h"

namespace QX::Vesk::Core {

void VeskLocalizationHelper::Initialize() {
  QXBaseLanguageManager::Instance().LoadModuleLanguage("QuitGameConfirm");
  QXBaseLanguageManager::Instance().LoadModuleLanguage("Vesk");
}

}  // namespace QX::Vesk::Core
