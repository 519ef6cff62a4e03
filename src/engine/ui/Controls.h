#pragma once
#include "engine/ui/BackKey.h"
#include "engine/ui/Elements.h"

namespace engine {

/// Base class of buttons, sliders and other controls. It is tinted while it is pressed or disabled. A control without a picture
/// gets the standard look when it starts, see Look.h.
class Control : public Component, public IPointerDown, public IPointerUp {
  DESCRIBED(Control, Component, "Control")
 public:
  bool interactable = true;
  Ref<Graphic> graphic;              ///< the element that is tinted; null: the one on this object
  bool tints = true;
  Color pressedTint{0.85f, 0.85f, 0.85f, 1}, disabledTint{0.8f, 0.8f, 0.8f, 0.5f};
  bool IsInteractable() const;       ///< also depends on the CanvasGroups of this object and its parents
  bool IsPressed() const { return fingers > 0; }
  Color Tint() const;
  Graphic* Target() const;           ///< the element that is tinted, or null
  void Awake() override;
  void OnPointerDown(const PointerData&) override;
  void OnPointerUp(const PointerData&) override;
  void OnDisable() override;

 private:
  friend class CanvasTree;
  friend class Look;
  Ref<Graphic> edge;                 // the background's darker lower edge; hidden while the control is disabled
  int fingers = 0;
};

class Button : public Control, public IPointerClick {
  DESCRIBED(Button, Control, "Button")
 public:
  WiredEvent<> onClick;
  void Click();                      ///< acts like a tap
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
  Ref<SceneObject> mark;             ///< shown while the toggle is on
  Ref<ToggleGroup> group;            ///< only one toggle of a group can be on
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
  void Show();                       ///< opens the list of options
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
  int maxLength = 0;                 ///< in characters; 0: no limit
  bool digitsOnly = false, secret = false;
  WiredEvent<std::string> onChanged, onSubmit;
  const std::string& Text() const { return text; }
  void Set(std::string to, bool tell = true);
  void Focus();
  void Unfocus();
  bool HasFocus() const;
  bool OnBack() override;            ///< closes the keyboard
  void Start() override;
  void Update() override;
  void OnDisable() override;
  void OnPointerClick(const PointerData&) override;

 private:
  void AddStandardLook();
  void RefreshTexts();
  void PlaceCaret();
  void Edit();
  void Insert(std::string_view typed);
  size_t NextCaretIndex(bool forward) const;
  std::string text;
  size_t caret = 0;                  // position in `text`, in bytes
  float labelAt = 0, shift = 0;      // the label's x at rest, and how far a long text is pushed to the left
  double blinkFrom = 0;
  Ref<UIRect> bar;
};

/// Shows a part of a larger content that a finger can scroll. Add a RectMask to the same object to hide the rest. Drags in a
/// direction in which the view can't scroll go to a surrounding ScrollView.
class ScrollView : public Component, public IDragHandler {
  DESCRIBED(ScrollView, Component, "ScrollView")
 public:
  Ref<UIRect> content;
  bool horizontal = false, vertical = true;
  float elasticity = 0.1f, deceleration = 0.135f;
  WiredEvent<> onChanged;
  /// From 0 to 1: 0 is the left or lower end of the content, 1 the right or upper end.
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
  Ref<ScrollView> outer;             // the surrounding ScrollView that handles the current drag, or null
};

enum class LayoutKind { Row, Column, Grid };
const EnumInfo& EnumOf(LayoutKind);

/// Arranges the active children one after another, in the order of the tree.
class Layout : public Component {
  DESCRIBED(Layout, Component, "Layout")
 public:
  LayoutKind kind = LayoutKind::Column;
  Vec2 spacing, cell{100, 100};      ///< `cell`: size of a grid's cells
  float left = 0, right = 0, top = 0, bottom = 0;
  TextAlign align = TextAlign::Center;
  int columns = 0;                   ///< of a grid; 0: as many as fit
  bool stretch = false;              ///< gives children the full height of a row or width of a column
  bool fitSelf = false;              ///< adapts the layout's own size to its children
  void Rebuild();
  void Awake() override;
  void LateUpdate() override;

 private:
  void PlaceRow(const std::vector<UIRect*>& children, Vec2 size);
  void PlaceColumn(const std::vector<UIRect*>& children, Vec2 size);
  void PlaceGrid(const std::vector<UIRect*>& children, Vec2 size);
};

}  // namespace engine
