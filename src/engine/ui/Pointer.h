#pragma once
#include "engine/math/Vec.h"
#include "engine/objects/WiredEvent.h"
#include "engine/objects/Component.h"

namespace engine {

struct PointerData {
  int finger = 0;
  Vec2 position, delta, pressPosition;  ///< pixels
  bool dragging = false;
  SceneObject* pressed = nullptr;
};

// Interfaces that components on UI objects may have. The topmost element under a finger gets the event; if
// it has no such interface, the nearest one above it in the tree does.
struct IPointerDown { virtual ~IPointerDown() = default; virtual void OnPointerDown(const PointerData&) = 0; };
struct IPointerUp { virtual ~IPointerUp() = default; virtual void OnPointerUp(const PointerData&) = 0; };
/// Down and up on the same element, without a drag taking over in between.
struct IPointerClick {
  virtual ~IPointerClick() = default;
  virtual void OnPointerClick(const PointerData&) = 0;
  /// False leaves the click to the next one above, as a text does in a button.
  virtual bool TakesClick(const PointerData&) const { return true; }
};
struct IDragHandler {
  virtual ~IDragHandler() = default;
  virtual void OnBeginDrag(const PointerData&) = 0;
  virtual void OnDrag(const PointerData&) = 0;
  virtual void OnEndDrag(const PointerData&) = 0;
};

/// The same events, wired in scene data.
class PointerTrigger : public Component, public IPointerDown, public IPointerUp, public IPointerClick {
  DESCRIBED(PointerTrigger, Component, "PointerTrigger")
 public:
  WiredEvent<> onDown, onUp, onClick;
  void OnPointerDown(const PointerData&) override { onDown(); }
  void OnPointerUp(const PointerData&) override { onUp(); }
  void OnPointerClick(const PointerData&) override { onClick(); }
};

class UI {
 public:
  /// Whether a UI element that catches touches lies under this finger.
  static bool IsOver(int finger);
  static bool IsOver(Vec2 screen);
  static SceneObject* ElementAt(Vec2 screen);
  static void Update();  ///< once a step, before all updates: sends the pointer events
  static void Reset();
};

}  // namespace engine
