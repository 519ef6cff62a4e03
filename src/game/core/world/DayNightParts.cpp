#include <unordered_map>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemBase.h"
#include "game/core/items/SortedRendererData.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/world/DayNightController.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/Veil.h"
#include "game/core/world/VeskLight.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char *DayTag = "Day", *NightTag = "Night", *LightTag = "Light", *BrightTag = "Bright";
constexpr int LightOrder = -41;  // drawn in front of the veils that darken the place at night

/// Finds the variant of a picture by its name. With the word "Night", the variant of "House" is "HouseNight". Of() returns null if
/// there is none.
class Twins {
 public:
  explicit Twins(const char* word) : word(word) {}
  std::shared_ptr<Picture> Of(const Picture& picture) {
    const auto [at, isNew] = twins.try_emplace(&picture);
    const std::string name = picture.Name() + word;
    if (isNew && !picture.Name().empty() && Resources::Exists(Picture::Info(), name)) at->second = Resources::Load<Picture>(name);
    return at->second;
  }

 private:
  const char* word;
  std::unordered_map<const Picture*, std::shared_ptr<Picture>> twins;
};

template <class T> T* AddTwin(const PictureRenderer& day, std::shared_ptr<Picture> picture) {
  auto* night = SceneObject::Create(NightTag, &day.Owner())->Add<T>();
  night->picture = std::move(picture);
  night->flipX = day.flipX;
  night->flipY = day.flipY;
  night->sortingLayer = day.sortingLayer;
  night->sortingOrder = day.sortingOrder;  // the new picture is in front, as it comes later in the tree
  return night;
}

Renderer* AddLight(const PictureRenderer& day, std::shared_ptr<Picture> picture) {
  auto* light = AddTwin<Glow>(day, std::move(picture));
  light->sortingLayer.value = SortingLayers::Find(SortedRendererStaticValues::SortingLayerDock);
  light->sortingOrder = LightOrder;
  return light;
}

}  // namespace

void DayNightController::FindParts() {
  Twins nights(NightTag), lights(LightTag);
  const auto search = [&](auto& self, SceneObject& object) -> void {
    if (object.Get<ItemBase>()) return;  // skips things and friends, as they may leave the place
    for (auto* child : std::vector(object.Children())) self(self, *child);
    if (object.Tag() == DayTag || object.Tag() == NightTag) {
      const bool night = object.Tag() == NightTag;
      if (auto* renderer = object.Get<Renderer>()) (night ? nightList : dayList).push_back(renderer);
      else (night ? nightShowGameobject : dayShowGameobject).push_back(&object);
    } else if (const auto* picture = object.Get<PictureRenderer>(); picture && picture->picture) {
      if (auto twin = nights.Of(*picture->picture)) nightList.push_back(AddTwin<PictureRenderer>(*picture, std::move(twin)));
      if (auto light = lights.Of(*picture->picture)) nightList.push_back(AddLight(*picture, std::move(light)));
    }
  };
  SceneObject* top = &Owner();
  while (top->Parent()) top = top->Parent();
  search(search, *top);
  FindShaded(*top);
}

// Lists the pictures that are tinted at night. Skips objects that are tagged "Day", "Night" or "Bright", lamps, the sky, the dock,
// things and friends.
void DayNightController::FindShaded(SceneObject& object) {
  if (&object == &Owner() || object.Tag() == BrightTag || object.Tag() == DayTag || object.Tag() == NightTag) return;
  if (object.Get<ItemBase>() || object.Get<VeskLight>() || object.Get<CameraController>()) return;
  if (auto* picture = object.Get<PictureRenderer>(); picture && !dynamic_cast<Glow*>(picture)) {
    const bool wall = picture->sortingLayer.value == SortingLayers::Find(SortedRendererStaticValues::SortingLayerBackground) &&
                      !object.Get<SortedRendererData>();  // furniture may be in this layer, too, but has this component
    const bool twin = object.Name() == NightTag;
    const Color& byNight = twin ? twinsByNight : wall ? wallsByNight : furnitureByNight;
    if (byNight != White) shaded.push_back({picture, byNight});
  }
  for (auto* child : object.Children()) FindShaded(*child);
}

}  // namespace QX::Vesk::Core
