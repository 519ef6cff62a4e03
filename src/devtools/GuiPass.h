#pragma once
#include <optional>
#include <string>

#include "common/Prelude.h"
#include "engine/drawing/Text.h"
#include "engine/ui/Elements.h"

namespace QXCommon {

struct GuiWords {
  Color color = White;
  float size = 15;
  TextAlign align = TextAlign::Center;
  bool markup = false;
};

/// Draws a tool's window and reports touches on it. Positions are in pixels from the screen's upper left corner; y points down.
class Gui {
 public:
  Vec2 Screen() const { return screen; }
  /// True while the window is drawn. False while touches are handled: only then may the tool change anything.
  bool IsDrawing() const { return list; }
  static Vec2 SizeOf(const std::string& text, float size);

  void Box(const Rect& area, const Color& color, float corner = 6);
  void Text(const Rect& area, const std::string& text, const GuiWords& words = {});
  /// Draws a button. Returns true if it was tapped.
  bool Button(const Rect& area, const std::string& text, const GuiWords& words = {}, bool enabled = true);
  /// Draws a button. Returns true as long as a finger holds it.
  bool RepeatButton(const Rect& area, const std::string& text, const GuiWords& words = {});
  bool IsTapped(const Rect& area) const { return input.tap && area.Contains(*input.tap); }
  Vec2 Dragged(const Rect& area) const { return input.dragFrom && area.Contains(*input.dragFrom) ? input.dragged : Vec2{}; }
  void BeginClip(const Rect& area);  ///< hides whatever is drawn outside the area until EndClip()
  void EndClip();

 private:
  friend class GuiSurface;
  struct Input {
    std::optional<Vec2> tap, held, dragFrom;
    Vec2 dragged;
  };
  Rect OnScreen(const Rect& area) const { return {area.x, screen.y - area.y - area.height, area.width, area.height}; }
  Vec2 screen;
  Input input;
  DrawList* list = nullptr;
};

/// Base class for developers' tools with a window in front of everything else. OnGUI draws it and, in separate calls, handles
/// touches within GuiArea.
class GuiPass : public Component {
  NAMED(GuiPass, Component, "QXCommon.GuiPass")
 public:
  virtual void OnGUI(Gui& gui) = 0;
  virtual Rect GuiArea(const Gui& gui) const = 0;
  void Awake() override;
};

/// The UI element that draws a GuiPass and receives its touches.
class GuiSurface : public Graphic, public IPointerDown, public IPointerUp, public IPointerClick, public IDragHandler {
  NAMED(GuiSurface, Graphic, "QXCommon.GuiSurface")
 public:
  Ref<GuiPass> pass;
  void Update() override;
  void Draw(DrawList& list, const UIRect& rect, const Color& tint) override;
  void OnPointerDown(const PointerData& p) override { input.held = FromTop(p.position); }
  void OnPointerUp(const PointerData&) override { input.held.reset(); }
  void OnPointerClick(const PointerData& p) override { input.tap = FromTop(p.position); }
  void OnBeginDrag(const PointerData& p) override { input.dragFrom = FromTop(p.pressPosition); }
  void OnDrag(const PointerData& p) override { input.dragged += Vec2{p.delta.x, -p.delta.y}; }
  void OnEndDrag(const PointerData&) override { input.dragFrom.reset(); }

 private:
  static Vec2 FromTop(Vec2 position);
  Gui::Input input;
};

}  // namespace QXCommon
