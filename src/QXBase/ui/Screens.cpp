#include "QXBase/ui/Screens.h"

#include "QXBase/orientation/QXBaseOrientationController.h"
#include "common/logging/QXLogger.h"
#include "engine/drawing/Picture.h"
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

std::shared_ptr<Texture> TextureFromBytes(const std::string& bytes, const std::string& name) {
  const Pixels pixels = DecodeImage(bytes.data(), bytes.size());
  if (!pixels.Empty()) return Texture::Create(pixels);
  QXLogger::LogError("Pictures", name + " is neither a PNG nor a JPEG picture");
  return nullptr;
}

}  // namespace QX::Base
