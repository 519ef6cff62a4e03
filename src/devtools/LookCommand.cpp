#include "devtools/LookCommand.h"

#include <algorithm>
#include <optional>
#include <stdexcept>

#include "common/touch/QXRaycaster.h"
#include "common/touch/QXRaycastReceiver.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/Renderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/play/Script.h"
#include "engine/play/ScriptPlace.h"
#include "engine/play/ScriptWords.h"
#include "engine/ui/UIRect.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

// A spot is free if no button is within `Around` units. To find one, the view moves in steps of `Step` units.
constexpr float Around = 0.4f, Step = 0.5f;
constexpr int MostSteps = 12;

/// True if the spot is in view, and no button is on it or close to it.
bool IsFree(const Camera& view, const std::vector<ViewButton>& buttons, Vec2 spot) {
  const Vec2 seen = view.WorldToViewport(Vec3(spot)).XY();
  if (seen.x < 0 || seen.y < 0 || seen.x > 1 || seen.y > 1) return false;
  for (const Vec2 by : {Vec2{}, Vec2{Around, 0}, Vec2{-Around, 0}, Vec2{0, Around}, Vec2{0, -Around}})
    for (auto& button : buttons)
      if (button.Covers(view.WorldToViewport(Vec3(spot + by)).XY())) return false;
  return true;
}

/// Returns the middle of the object's collider or picture. It is often visible even if a button covers the object's position.
Vec2 MiddleOf(const SceneObject& object) {
  if (const auto* collider = object.Get<Collider2D>()) return collider->WorldBounds().Center().XY();
  const auto* renderer = object.GetBelow<Renderer>();
  return renderer ? renderer->WorldBounds().Center().XY() : object.Position().XY();
}

/// Moves the view to the spot. If buttons cover both the spot and the object's middle, moves the view on until the spot is free.
void LookBesideButtons(const Camera& view, Vec2 spot, Vec2 middle) {
  TestFinger::LookAt(spot);
  const auto buttons = ViewButton::All(view);
  if (IsFree(view, buttons, spot) || IsFree(view, buttons, middle)) return;
  for (int step = 1; step <= MostSteps; ++step)
    for (const Vec2 way : {Vec2{1, 0}, Vec2{-1, 0}, Vec2{0, -1}, Vec2{0, 1}}) {
      TestFinger::LookAt(spot + way * (step * Step));
      if (IsFree(view, buttons, spot)) return;
    }
  TestFinger::LookAt(spot);
}

bool BelongTogether(const SceneObject& a, const SceneObject& b) { return a.IsBelow(&b) || b.IsBelow(&a); }

/// Called before a script touches `meant` at `pixels`. If one of the view's buttons is in front, moves `pixels` to the middle of
/// `meant`, or throws if that is covered, too. If anything else is in front of a touchable object, returns an error message.
std::string FindCover(const SceneObject& meant, Vec2& pixels) {
  const auto* place = LocalSceneManager::Find();
  // Nothing in the place can cover UI elements.
  if (!place || !place->CameraController() || !place->CameraController()->MainCamera || meant.Get<UIRect>()) return "";
  QXTouch touch(QXTouch::freeFingerId + 1, TouchPhase::Began, pixels, {}, 0, false, true);
  const auto hit = QXRaycaster::FindReceiver(touch);
  if (!hit.raycastReceiver || BelongTogether(meant, hit.raycastReceiver->Owner())) return "";
  const std::string what = meant.Path() + " is covered by " + hit.raycastReceiver->Owner().Path();
  const auto buttons = ViewButton::All(*place->CameraController()->MainCamera);
  if (std::ranges::any_of(buttons, [&](auto& button) { return BelongTogether(button.shape->Owner(), hit.raycastReceiver->Owner()); })) {
    const auto& view = *place->CameraController()->MainCamera;
    if (!IsFree(view, buttons, MiddleOf(meant)))
      throw std::runtime_error(what + ". Use the command \"look\" before the touch: it moves the view so that the object is free");
    pixels = view.WorldToScreen(Vec3(MiddleOf(meant))).XY();
    return "";
  }
  return meant.GetBelow<QXRaycastReceiver>() ? what : "";
}

}  // namespace

void AddLookToScripts() {
  ScriptPlace::findCover = &FindCover;
  Script::AddCommand("look", [](ScriptWords& words) -> ScriptDeed {
    const std::string at = words.Next("an object, or world:1.5,2");
    return [=] {
      const auto* place = LocalSceneManager::Find();
      if (!place || !place->CameraController()) throw std::runtime_error("no place is open, so there is no view to move");
      const auto* object = at.starts_with("world:") ? nullptr : &FindForScript(at);
      const std::optional<Vec2> spot = object ? object->Position().XY() : ScriptWords::Pair(at.substr(6));
      if (!spot) throw std::runtime_error("\"" + at + "\" should look like world:1.5,2");
      if (object) LookBesideButtons(*place->CameraController()->MainCamera, *spot, MiddleOf(*object));
      else TestFinger::LookAt(*spot);
      return true;
    };
  });
}

}  // namespace QX::Vesk::Core
