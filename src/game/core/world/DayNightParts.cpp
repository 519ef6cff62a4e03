#include <unordered_map>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemBase.h"
#include "game/core/world/DayNightController.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char *DayTag = "Day", *NightTag = "Night";

/// The same picture by night; null when there is none.
class NightPictures {
 public:
  std::shared_ptr<Picture> Of(const Picture& picture) {
    const auto [at, isNew] = twins.try_emplace(&picture);
    const std::string name = picture.Name() + NightTag;
    if (isNew && !picture.Name().empty() && Resources::Exists(Picture::Info(), name)) at->second = Resources::Load<Picture>(name);
    return at->second;
  }

 private:
  std::unordered_map<const Picture*, std::shared_ptr<Picture>> twins;
};

Renderer* AddTwin(const PictureRenderer& day, std::shared_ptr<Picture> picture) {
  auto* night = SceneObject::Create(NightTag, &day.Owner())->Add<PictureRenderer>();
  night->picture = std::move(picture);
  night->flipX = day.flipX;
  night->flipY = day.flipY;
  night->sortingLayer = day.sortingLayer;
  night->sortingOrder = day.sortingOrder;  // and in front, as it comes later in the tree
  return night;
}

}  // namespace

void DayNightController::FindParts() {
  NightPictures twins;
  const auto search = [&](auto& self, SceneObject& object) -> void {
    if (object.Get<ItemBase>()) return;  // things come and go
    for (auto* child : std::vector(object.Children())) self(self, *child);
    if (object.Tag() == DayTag || object.Tag() == NightTag) {
      const bool night = object.Tag() == NightTag;
      if (auto* renderer = object.Get<Renderer>()) (night ? nightList : dayList).push_back(renderer);
      else (night ? nightShowGameobject : dayShowGameobject).push_back(&object);
    } else if (const auto* picture = object.Get<PictureRenderer>(); picture && picture->picture) {
      if (auto twin = twins.Of(*picture->picture)) nightList.push_back(AddTwin(*picture, std::move(twin)));
    }
  };
  SceneObject* top = &Owner();
  while (top->Parent()) top = top->Parent();
  search(search, *top);
}

}  // namespace QX::Vesk::Core
