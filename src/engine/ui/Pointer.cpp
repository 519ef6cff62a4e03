/*
 * Turns touches into pointer events for UI elements. Each step, UI::Update places the canvases,
 * ends fingers that have vanished and passes each touch to Follow, which calls Press, Move or
 * Lift. The shared list `fingers` remembers between steps which objects were chosen at the press,
 * so later events go to them even when the finger has moved elsewhere. Hit tests go through
 * UI::ElementAt, from the front canvas to the back.
 */
#include "engine/ui/Pointer.h"

#include <algorithm>
#include <ranges>

#include "engine/drawing/Camera.h"
#include "engine/objects/World.h"
#include "engine/platform/Input.h"
#include "engine/ui/CanvasTree.h"
#include "engine/ui/UIRect.h"

namespace engine {

void PointerTrigger::Describe(Description& d) {
  Component::Describe(d);
  d("onDown", onDown)("onUp", onUp)("onClick", onClick);
}

namespace {

/// Returns how many pixels a finger can move before it drags: 0.08 inches, as small hands aren't steady.
float DragThreshold() { return 0.08f * Screen::Dpi(); }

struct Finger {
  int id = 0;
  Vec2 position, pressPosition;
  bool over = false;      // true if this step began with the finger on an element, even one that a click has closed since
  // A lifted finger stays in the list until the next UI::Update, so UI::IsOver can still answer
  // for it during the rest of this step.
  bool lifted = false;
  bool dragging = false;
  // The element that was pressed, and the objects that get the finger's events until it is lifted.
  Ref<SceneObject> element, down, click, drag;
};
std::vector<Finger> fingers;

template <class I> std::vector<Component*> Listeners(SceneObject& o) {
  std::vector<Component*> found;
  for (auto* c : o.Components()) if (c->IsActive() && c->Exists() && dynamic_cast<I*>(c)) found.push_back(c);
  return found;
}

/// Returns the nearest object, from the element up through its parents, that has the interface and wants this event.
template <class I> SceneObject* HandlerFrom(SceneObject* element, const PointerData& data) {
  for (auto* o = element; o; o = o->Parent())
    for (auto* c : Listeners<I>(*o)) {
      if constexpr (std::is_same_v<I, IPointerClick>) if (!dynamic_cast<I*>(c)->TakesClick(data)) continue;
      return o;
    }
  return nullptr;
}

template <class I> void Send(SceneObject* to, void (I::*event)(const PointerData&), const char* name, const PointerData& data) {
  if (!to) return;
  for (auto* c : Listeners<I>(*to))
    if (c->Exists()) World::Guard(*c, name, [&] { (dynamic_cast<I*>(c)->*event)(data); });
}

PointerData DataOf(const Finger& f, Vec2 delta = {}) {
  return {f.id, f.position, delta, f.pressPosition, f.dragging, f.element};
}

void Press(Finger& f) {
  SceneObject* element = UI::ElementAt(f.position);
  f.over = element;
  f.element = element;
  const PointerData data = DataOf(f);
  // The three searches are separate, so different objects can share a finger: in a scrolling list,
  // a button can get the press and the click while the ScrollView gets the drag.
  f.down = HandlerFrom<IPointerDown>(element, data);
  f.click = HandlerFrom<IPointerClick>(element, data);
  f.drag = HandlerFrom<IDragHandler>(element, data);
  Send(f.down, &IPointerDown::OnPointerDown, "OnPointerDown", data);
}

void LetGo(Finger& f) {
  Send(f.down, &IPointerUp::OnPointerUp, "OnPointerUp", DataOf(f));
  // Cleared so that OnPointerUp is sent once per press, either when a drag takes over or at the
  // lift.
  f.down = nullptr;
}

// Keeps two fingers from dragging the same object. The second one can begin its drag when it moves
// after the first is lifted.
bool IsDraggedByAnother(const Finger& f) {
  return std::ranges::any_of(fingers, [&](auto& o) { return o.id != f.id && o.dragging && o.drag == f.drag; });
}

void Move(Finger& f, Vec2 to) {
  const Vec2 delta = to - f.position;
  f.position = to;
  // Without a drag handler the finger never counts as dragging, so it can still click after
  // moving.
  if (delta == Vec2{} || !f.drag) return;
  if (!f.dragging) {
    if (Distance(to, f.pressPosition) < DragThreshold() || IsDraggedByAnother(f)) return;
    f.dragging = true;
    // Once a drag has begun, lifting the finger no longer clicks, even back at the starting point.
    f.click = nullptr;
    if (f.down != f.drag) LetGo(f);  // the pressed object loses the finger to the one that is dragged
    Send(f.drag, &IDragHandler::OnBeginDrag, "OnBeginDrag", DataOf(f, delta));
  }
  // Also runs in the step in which the drag begins, so OnBeginDrag is followed at once by an
  // OnDrag with the same delta.
  Send(f.drag, &IDragHandler::OnDrag, "OnDrag", DataOf(f, delta));
}

void Lift(Finger& f, bool canceled) {
  f.lifted = true;
  const PointerData data = DataOf(f);
  // Looked up before OnPointerUp is sent, as that handler may change what is under the finger. The
  // click counts only if this is the same object that was chosen at the press.
  SceneObject* clicked = f.click && !canceled ? HandlerFrom<IPointerClick>(UI::ElementAt(f.position), data) : nullptr;
  LetGo(f);
  if (clicked && clicked == f.click) Send(clicked, &IPointerClick::OnPointerClick, "OnPointerClick", data);
  if (f.dragging) Send(f.drag, &IDragHandler::OnEndDrag, "OnEndDrag", data);
  f.dragging = false;
}

void Follow(const Touch& touch) {
  auto known = std::ranges::find(fingers, touch.finger, &Finger::id);
  if (touch.phase == TouchPhase::Began) {
    // A new touch can reuse the id of a known finger. The old press is then ended without a click,
    // which keeps each id in the list just once.
    if (known != fingers.end()) {
      Lift(*known, true);
      fingers.erase(known);
    }
    fingers.push_back({touch.finger, touch.position, touch.position});
    return Press(fingers.back());
  }
  if (known == fingers.end()) return;
  known->over = UI::IsOver(touch.position);
  Move(*known, touch.position);
  if (touch.phase == TouchPhase::Ended || touch.phase == TouchPhase::Canceled) Lift(*known, touch.phase == TouchPhase::Canceled);
}

}  // namespace

void UI::Update() {
  for (auto* canvas : std::vector(Canvas::All())) CanvasTree::Place(*canvas);
  const std::vector<Touch> touches = Input::Touches();
  // Must come before the next loop, which would otherwise lift these fingers a second time.
  std::erase_if(fingers, [](auto& f) { return f.lifted; });
  for (auto& f : fingers)
    if (std::ranges::find(touches, f.id, &Touch::finger) == touches.end()) Lift(f, true);
  for (auto& touch : touches) Follow(touch);
}

SceneObject* UI::ElementAt(Vec2 screen) {
  for (auto* canvas : std::vector(Canvas::All()) | std::views::reverse) {
    // Placed again before each test, since handlers may have moved elements since the step began.
    CanvasTree::Place(*canvas);
    if (auto* found = CanvasTree::ElementAt(*canvas, screen)) return found;
  }
  return nullptr;
}

bool UI::IsOver(Vec2 screen) { return ElementAt(screen); }

bool UI::IsOver(int finger) {
  auto known = std::ranges::find(fingers, finger, &Finger::id);
  return known != fingers.end() && known->over;
}

void UI::Reset() { fingers.clear(); }

}  // namespace engine
