#pragma once
#include "engine/math/Vec.h"
#include "engine/objects/WiredEvent.h"
#include "engine/objects/Component.h"

namespace engine {

struct PointerData {
  int finger = 0;
  Vec2 position, delta, pressPosition;  ///< in pixels
  bool dragging = false;
  SceneObject* pressed = nullptr;
};

// Interfaces for components of UI elements. The frontmost element under a finger gets the event, or else its nearest parent that
// has the interface.
struct IPointerDown { virtual ~IPointerDown() = default; virtual void OnPointerDown(const PointerData&) = 0; };
struct IPointerUp { virtual ~IPointerUp() = default; virtual void OnPointerUp(const PointerData&) = 0; };
/// Called when a finger is pressed and lifted on the same element without a drag.
struct IPointerClick {
  virtual ~IPointerClick() = default;
  virtual void OnPointerClick(const PointerData&) = 0;
  /// Returns false to leave the click to a parent, as a text in a button does.
  virtual bool TakesClick(const PointerData&) const { return true; }
};
struct IDragHandler {
  virtual ~IDragHandler() = default;
  virtual void OnBeginDrag(const PointerData&) = 0;
  virtual void OnDrag(const PointerData&) = 0;
  virtual void OnEndDrag(const PointerData&) = 0;
};

/// Raises events to which scene files can connect calls.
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
  /// True if, when this step began, the finger was on a UI element that catches touches.
  static bool IsOver(int finger);
  static bool IsOver(Vec2 screen);
  static SceneObject* ElementAt(Vec2 screen);
  static void Update();  ///< sends the pointer events; called once per step, before all updates
  static void Reset();
};

}  // namespace engine
