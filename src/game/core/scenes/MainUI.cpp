#include "game/core/scenes/MainUI.h"

namespace QX::Vesk::Core {

MainUI& MainUI::Instance() {
  if (!instance) {
    auto* object = SceneObject::Create("MainUI");
    object->KeepAcrossScenes();
    instance = object->Add<MainUI>();
  }
  return *instance;
}

void MainUI::UpdateButtons() {}
void MainUI::Hide() {}

}  // namespace QX::Vesk::Core
