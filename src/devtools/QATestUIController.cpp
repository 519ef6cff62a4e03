#include "devtools/QATestUIController.h"

#include "engine/objects/Template.h"

namespace QX::Base {

QATestUIController* QATestUIController::Instance() {
  static constexpr const char* name = "Managers/QATestManager";
  if (instance || !Resources::Exists(Template::Info(), name)) return instance;
  if (auto original = Resources::Load<Template>(name)) {
    auto* menu = Copy(*original);
    menu->KeepAcrossScenes();
    instance = menu->GetOrAdd<QATestUIController>();
  }
  return instance;
}

}  // namespace QX::Base
