#pragma once
#include "engine/ui/BackKey.h"
#include "engine/ui/Elements.h"

namespace engine {

/// What all controls share: on or off, and a tint while pressed. One that has no picture of its own when it
/// starts gets the engine's usual looks, see Look.h.
class Control : public Component, public IPointerDown, public IPointerUp {
  DESCRIBED(Control, Component, "Control")
 public:
  bool interactable = true;
  Ref<Graphic> graphic;              ///< tinted; empty: the one on this object
  bool tints = true;
  Color pressedTint{0.85f, 0.85f, 0.85f, 1}, disabledTint{0.8f, 0.8f, 0.8f, 0.5f};
  bool IsInteractable() const;       ///< its groups count too
  bool IsPressed() const { return fingers > 0; }
  Color Tint() const;
  Graphic* Target() const;           ///< what is tinted
  void Awake() override;
  void OnPointerDown(const PointerData&) override;
  void OnPointerUp(const PointerData&) override;
  void OnDisable() override;

 private:
  friend class CanvasTree;
  friend class Look;
  Ref<Graphic> edge;                 // of a thick plate; a control that is off lies flat
  int fingers = 0;                   // that hold it down
};

class Button : public Control, public IPointerClick {
  DESCRIBED(Button, Control, "Button")
 public:
  WiredEvent<> onClick;
  void Click();                      ///< as if tapped
  void Start() override;
  void OnPointerClick(const PointerData&) override;
};

class ToggleGroup : public Component {
  DESCRIBED(ToggleGroup, Component, "ToggleGroup")
 public:
  bool allowNone = false;
};

class Toggle : public Control, public IPointerClick {
  DESCRIBED(Toggle, Control, "Toggle")
 public:
  Ref<SceneObject> mark;             ///< shown while on
  Ref<ToggleGroup> group;            ///< of which only one is on
  WiredEvent<bool> onChanged;
  bool IsOn() const { return on; }
  void Set(bool to, bool tell = true);
  void Start() override;
  void OnPointerClick(const PointerData&) override;

 private:
  bool on = false;
};

class Slider : public Control, public IDragHandler {
  DESCRIBED(Slider, Control, "Slider")
 public:
  float min = 0, max = 1;
  bool whole = false, vertical = false;
  Ref<UIRect> fill, handle;
  WiredEvent<float> onChanged;
  float Value() const { return value; }
  void Set(float to, bool tell = true);
  void Start() override;
  void OnPointerDown(const PointerData&) override;
  void OnBeginDrag(const PointerData&) override {}
  void OnDrag(const PointerData&) override;
  void OnEndDrag(const PointerData&) override {}

 private:
  void Place();
  float value = 0;
};

class Dropdown : public Control, public IPointerClick {
  DESCRIBED(Dropdown, Control, "Dropdown")
 public:
  std::vector<std::string> options;
  Ref<Label> caption;
  WiredEvent<int> onChanged;
  int Value() const { return value; }
  void Set(int to, bool tell = true);
  void Show();                       ///< the list, over everything in the canvas
  void Hide();
  void Start() override;
  void OnDisable() override;
  void OnPointerClick(const PointerData&) override;

 private:
  void ShowCaption();
  int value = 0;
  Ref<SceneObject> list;
};

class InputField : public Control, public IPointerClick, public BackKey::Handler {
  DESCRIBED(InputField, Control, "InputField")
 public:
  Ref<Label> label, placeholder;
  int maxLength = 0;                 ///< characters; 0: any
  bool digitsOnly = false, secret = false;
  WiredEvent<std::string> onChanged, onSubmit;
  const std::string& Text() const { return text; }
  void Set(std::string to, bool tell = true);
  void Focus();
  void Unfocus();
  bool HasFocus() const;
  bool OnBack() override;            ///< puts the keyboard away
  void Start() override;
  void Update() override;
  void OnDisable() override;
  void OnPointerClick(const PointerData&) override;

 private:
  void Dress();
  void Show();
  void PlaceCaret();
  void Edit();
  void Insert(std::string_view typed);
  size_t NextStop(bool forward) const;
  std::string text;
  size_t caret = 0;                  // bytes
  float labelAt = 0, shift = 0;      // a text longer than its field is pushed to the left
  double blinkFrom = 0;
  Ref<UIRect> bar;
};

/// A window onto something larger that a finger can push, with swing and elastic ends. Put a RectMask beside it.
/// Within another one it leaves the drags along which it can't move to that.
class ScrollView : public Component, public IDragHandler {
  DESCRIBED(ScrollView, Component, "ScrollView")
 public:
  Ref<UIRect> content;
  bool horizontal = false, vertical = true;
  float elasticity = 0.1f, deceleration = 0.135f;
  WiredEvent<> onChanged;
  /// 0 to 1, from the left and from the bottom.
  Vec2 NormalizedPosition() const;
  void SetNormalizedPosition(Vec2 to);
  void StopMoving() { velocity = {}; }
  void OnBeginDrag(const PointerData&) override;
  void OnDrag(const PointerData&) override;
  void OnEndDrag(const PointerData&) override;
  void Awake() override;
  void Start() override;
  void LateUpdate() override;

 private:
  struct Room { Vec2 min, max; };
  Room RoomLeft() const;
  const UIRect* Window() const;
  void MoveContent(Vec2 by);
  Vec2 velocity, contentFrom, fingerFrom, lastPlace;
  bool dragging = false;
  Ref<ScrollView> outer;             // has taken over the drag
};

enum class LayoutKind { Row, Column, Grid };
const EnumInfo& EnumOf(LayoutKind);

/// Places the active children one after another, in their order.
class Layout : public Component {
  DESCRIBED(Layout, Component, "Layout")
 public:
  LayoutKind kind = LayoutKind::Column;
  Vec2 spacing, cell{100, 100};      ///< cells are for a grid
  float left = 0, right = 0, top = 0, bottom = 0;
  TextAlign align = TextAlign::Center;
  int columns = 0;                   ///< of a grid; 0: as many as fit
  bool stretch = false;              ///< rows give their children the full height, columns the width
  bool fitSelf = false;              ///< its own rectangle grows with the content
  void Rebuild();
  void Awake() override;
  void LateUpdate() override;

 private:
  void PlaceRow(const std::vector<UIRect*>& children, Vec2 size);
  void PlaceColumn(const std::vector<UIRect*>& children, Vec2 size);
  void PlaceGrid(const std::vector<UIRect*>& children, Vec2 size);
};

}  // namespace engine
