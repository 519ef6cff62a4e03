/*
 * Turns template names into screens: ForOrientation picks the name that fits the screen's current
 * shape, and MakeScreen loads that template and returns a copy that outlives the scene.
 */
#include "QXBase/ui/Screens.h"

#include "QXBase/orientation/QXBaseOrientationController.h"
#include "engine/objects/Template.h"

namespace QX::Base {

SceneObject* MakeScreen(const std::string& templateName) {
  const auto original = Resources::Load<Template>(templateName);
  if (!original) return nullptr;
  auto* made = Copy(*original);
  made->KeepAcrossScenes();
  return made;
}

std::string ForOrientation(const std::string& name) {
  return name + (QXBaseOrientationController::Instance().IsLandscape() ? "_Landscape" : "_Portrait");
}

}  // namespace QX::Base
