#include "devtools/RandomSwipes.h"

#include <algorithm>

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycaster.h"
#include "engine/data/Describe.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/Renderer.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/ui/Pointer.h"
#include "game/core/items/ItemBase.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/PullHandle.h"

namespace QX::Vesk::Core {
namespace {

constexpr int StepsToWatch = 60, StepsBetweenLooks = 10, StepsOfGlide = 120, StepsOfAnswer = 120;

bool IsBoolOrInt(const Json& value) { return value.GetKind() == Json::Kind::Bool || value.GetKind() == Json::Kind::Int; }

/// Adds all bool and integer fields of the object and its children. Doors, lamps and the like keep their state in them.
void AddSwitches(SceneObject& object, std::map<std::string, std::string>& to) {
  if (object.Get<ItemBase>()) return;
  for (auto* component : object.Components()) {
    // Pictures may change by themselves, as blinking lamps do.
    if (!component->Exists() || dynamic_cast<Renderer*>(component)) continue;
    const std::string name = object.Path() + "#" + std::string(component->GetClass().ShortName()) + ".";
    const Json fields = ToJson(*component);
    for (auto& [field, value] : fields.Members())
      // Leaves out "chosen", the paint on a mural's brush: it rightly changes if the swipe begins on a tin of paint.
      if (IsBoolOrInt(value) && field != "chosen") to[name + field] = value.Write(-1);
  }
  for (auto* child : object.Children()) if (child->Exists()) AddSwitches(*child, to);
}

/// Returns the furniture that contains `part`, or else `part` itself. Null if `part` belongs to a thing or the dock.
SceneObject* PieceOf(SceneObject& part) {
  if (part.GetAbove<ItemBase>() || part.GetAbove<AnimalDock>()) return nullptr;
  auto* piece = part.GetAbove<SaveableObjectStatic>();
  const bool isPlace = !piece || piece->Get<LocalSceneManager>() || piece->Get<CameraController>();
  return isPlace ? &part : &piece->Owner();
}

}  // namespace

RandomSwipes::RandomSwipes(const Options& options) : RandomRounds(options) {
  QXInput::Instance().OnTouchDown.Add(this, &RandomSwipes::NoteTouch);
}

RandomSwipes::~RandomSwipes() {
  QXInput::Instance().OnTouchDown.RemoveAll(this);
  if (touched) touched->OnTouchAndRelease.RemoveAll(this);
}

RandomSwipes::Switches RandomSwipes::ReadSwitches() const {
  Switches switches;
  if (piece) AddSwitches(*piece, switches);
  return switches;
}

std::optional<RandomRounds::Way> RandomSwipes::Begin() {
  if (isTap && WatchPiece()) return {};
  isTap = !isTap;
  if (isTap) return Way{.from = spot, .to = spot, .rest = StepsOfAnswer};
  const float width = float(Screen::Width()), way = width * Random::Range(0.3f, 0.6f);
  const Vec2 to(spot.x > width / 2 ? spot.x - way : spot.x + way, spot.y);
  return Way{.from = spot, .to = to, .steps = Random::Range(8, 30), .rest = StepsOfGlide};
}

void RandomSwipes::ChooseSpot() {
  spot = {Random::Range(0.0f, float(Screen::Width())), Random::Range(0.0f, float(Screen::Height()))};
  QXTouch finger(0, TouchPhase::Began, spot, {}, 0, UI::IsOver(spot), true);
  const auto* found = QXRaycaster::FindReceiver(finger).raycastReceiver.Get();
  piece = found ? PieceOf(found->Owner()) : nullptr;
}

bool RandomSwipes::WatchPiece() {
  if (stepsWatched == StepsToWatch) return stepsWatched = 0, false;
  if (stepsWatched == 0) ChooseSpot();
  if (stepsWatched++ % StepsBetweenLooks) return true;
  Switches now = ReadSwitches();
  if (stepsWatched == 1) restless.clear();
  else for (auto& [name, value] : now) if (before[name] != value) restless.insert(name);
  before = std::move(now);
  return true;
}

/// Called when the finger goes down, after QXRaycaster has stored in `touch` which object is there.
void RandomSwipes::NoteTouch(QXTouch* touch) {
  touched = touch->raycastReceiver;
  // A tap also counts as heard if nothing listens for it, so that End() reports no fault.
  isHeard = !touched || touched->OnTouchAndRelease.Empty();
  if (touched) touchedAt = Camera::Main()->WorldToScreen(touched->Position());
  if (!isHeard) touched->OnTouchAndRelease.Add(this, &RandomSwipes::NoteTap);
}

void RandomSwipes::End() {
  if (touched) touched->OnTouchAndRelease.RemoveAll(this);
  const std::string what = touched ? touched->Path() : "empty space";
  if (isTap) {
    // True if the object has moved away from the finger, as boats do. The tap then can't reach it.
    const bool hasMoved = touched && Distance(Camera::Main()->WorldToScreen(touched->Position()), touchedAt) > 0.5f;
    if (touched && PieceOf(touched->Owner()) && !isHeard && !hasMoved) Complain("nothing has noticed the tap on " + what);
    return;
  }
  if (HasLeft()) return Complain("the swipe on " + what + " has opened another place");
  // Ignores swipes that didn't begin on `piece`, and swipes on a handle, which may be pulled.
  if (!touched || PieceOf(touched->Owner()) != piece || touched->Get<PullHandle>()) return;
  for (auto& [name, value] : ReadSwitches())
    if (!restless.contains(name) && before.contains(name) && before[name] != value)
      return Complain("the swipe on " + what + " has changed " + name + " from " + before[name] + " to " + value);
}

}  // namespace QX::Vesk::Core
