#include "game/core/items/Seen.h"

#include <algorithm>

#include "engine/drawing/Camera.h"
#include "engine/drawing/CameraEye.h"
#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/drawing/RenderOrder.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {

std::vector<const PictureRenderer*> Seen::FrontToBack(const ItemDraggable* carried) {
  const auto* place = LocalSceneManager::Find();
  const Camera* camera = place && place->CameraController() ? place->CameraController()->MainCamera.Get() : nullptr;
  if (!camera) return {};
  static RenderOrder order;  // keeps its memory
  std::vector<const PictureRenderer*> pictures;
  for (auto* renderer : order.For(CameraEye(*camera)))
    if (auto* picture = dynamic_cast<PictureRenderer*>(renderer); picture && !(carried && picture->Owner().IsBelow(&carried->Component::Owner())))
      pictures.push_back(picture);
  std::ranges::reverse(pictures);
  return pictures;
}

std::vector<const PictureRenderer*> Seen::At(Vec2 point, const ItemDraggable* carried) {
  auto pictures = FrontToBack(carried);
  std::erase_if(pictures, [&](auto* picture) { return !PictureMask::Hides(*picture, point); });
  return pictures;
}

Vec2 Seen::MiddleOf(const ItemDraggable& item) {
  const auto* effects = item.EffectManager();
  return effects ? item.Component::Owner().ToWorld(effects->ItemBounds().Center()).XY() : item.Position().XY();
}

}  // namespace QX::Vesk::Core
