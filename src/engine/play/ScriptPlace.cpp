/*
 * Turns a word of a script into a place, and the place into the pixel that a finger touches.
 * Parsing only decides the kind of place and reads its numbers. Objects and cameras are consulted
 * when the pixel is asked for, so it fits where things are at that moment. The object lookup also
 * serves the script's conditions.
 */
#include "engine/play/ScriptPlace.h"

#include <stdexcept>

#include "engine/data/Numbers.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Scenes.h"
#include "engine/physics/Collider2D.h"
#include "engine/play/ScriptWords.h"
#include "engine/ui/UIRect.h"

namespace engine {
namespace {

bool IsOnScreen(Vec2 pixels) {
  return pixels.x >= 0 && pixels.y >= 0 && pixels.x <= Screen::Width() && pixels.y <= Screen::Height();
}

/// Converts a point in the world to pixels on the screen, through the frontmost camera that shows it. Throws if none does.
Vec2 PixelsOf(Vec3 point, int layer, const std::string& name) {
  const auto& cameras = Camera::All();
  if (cameras.empty()) throw std::runtime_error("there is no camera, so no object or point of the scene is on the screen");
  for (size_t i = cameras.size(); i-- > 0;) {
    if (!cameras[i]->mask.Has(layer) || cameras[i]->target) continue;
    const Vec2 seen = cameras[i]->WorldToViewport(point).XY(), pixels = cameras[i]->WorldToScreen(point).XY();
    if (seen.x >= 0 && seen.y >= 0 && seen.x <= 1 && seen.y <= 1 && IsOnScreen(pixels)) return pixels;
  }
  throw std::runtime_error(name + " isn't on the screen, so no finger can touch it");
}

/// Returns the pixel where a finger can touch the object. Throws if it is out of view.
Vec2 TouchPoint(const SceneObject& object) {
  if (auto* rect = object.Get<UIRect>()) {
    const Vec2 middle = rect->ScreenRect().Center();
    if (!IsOnScreen(middle)) throw std::runtime_error(object.Path() + " isn't on the screen, so no finger can touch it");
    return middle;
  }
  Vec3 point = object.Position();
  // An object's position can lie outside its collider, where a touch would miss it. The middle of
  // the collider's bounds is used then: with bounds from 2,0 to 4,2 for an object at 0,0, the
  // finger goes to 3,1.
  if (auto* collider = object.Get<Collider2D>(); collider && !collider->Contains(point.XY()))
    point = {collider->WorldBounds().Center().XY(), point.z};
  return PixelsOf(point, object.Layer(), object.Path());
}

}  // namespace

// An active object wins over an inactive one of the same name, and both win over names that only
// the game knows.
SceneObject* TryFindForScript(const std::string& pathOrName) {
  if (auto* active = Scenes::FindObject(pathOrName)) return active;
  if (auto* any = Scenes::FindObject(pathOrName, Inactive::Include)) return any;
  return findByGameName ? findByGameName(pathOrName) : nullptr;
}

SceneObject& FindForScript(const std::string& pathOrName) {
  if (auto* object = TryFindForScript(pathOrName)) return *object;
  throw std::runtime_error("there is no object " + pathOrName);
}

ScriptPlace ScriptPlace::Parse(const std::string& word) {
  ScriptPlace place;
  const auto comma = word.find(',');
  if (word.starts_with("world:")) {
    const auto point = ScriptWords::Pair(word.substr(6));
    if (!point) throw std::runtime_error("\"" + word + "\" should look like world:1.5,2");
    place.kind = Kind::World;
    place.point = *point;
  } else if (auto pixels = ScriptWords::Pair(word)) {
    place.point = *pixels;
  } else if (comma != word.npos && comma > 1 && word[comma - 1] == '%' && word.back() == '%') {
    // Cuts out both percent signs so that Pair can read the rest: "50%,20%" becomes "50,20" and
    // then the shares 0.5 and 0.2, which on a screen of 1280 by 720 are the pixels 640,144.
    const auto share = ScriptWords::Pair(word.substr(0, comma - 1) + word.substr(comma, word.size() - comma - 1));
    if (!share) throw std::runtime_error("\"" + word + "\" should look like 50%,20%");
    place.kind = Kind::Share;
    place.point = *share / 100;
  } else {
    // Nothing is checked yet: a mistyped coordinate also ends up here, and fails as a missing
    // object when it is looked up.
    place.kind = Kind::Object;
    place.object = word;
  }
  return place;
}

std::string ScriptPlace::CoveredBy(Vec2& pixels) const {
  return kind == Kind::Object && findCover ? findCover(FindForScript(object), pixels) : "";
}

Vec2 ScriptPlace::OnScreen() const {
  switch (kind) {
    case Kind::Pixels: return point;
    case Kind::Share: return point * Vec2(Screen::Width(), Screen::Height());
    case Kind::World:
      // A bare point belongs to no layer, so layer 0 is used, and cameras that don't show that
      // layer are passed over.
      return PixelsOf(point, 0, "world:" + Numbers::Write(point.x) + "," + Numbers::Write(point.y));
    case Kind::Object: break;
  }
  const SceneObject& target = FindForScript(object);
  // The lookup also returns inactive objects, so they must be refused here.
  if (!target.IsActive()) throw std::runtime_error(object + " is hidden, so no finger can touch it");
  return TouchPoint(target);
}

}  // namespace engine
