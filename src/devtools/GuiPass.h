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

/// What a tool draws and asks in one pass. Places are pixels of the screen, y down from its upper left corner.
class Gui {
 public:
  Vec2 Screen() const { return screen; }
  bool IsDrawing() const { return list; }  ///< else fingers are asked; only then anything may change
  static Vec2 SizeOf(const std::string& text, float size);

  void Box(const Rect& area, const Color& color, float corner = 6);
  void Text(const Rect& area, const std::string& text, const GuiWords& words = {});
  bool Button(const Rect& area, const std::string& text, const GuiWords& words = {}, bool enabled = true);  ///< whether it was tapped
  bool RepeatButton(const Rect& area, const std::string& text, const GuiWords& words = {});  ///< whether it is held
  bool IsTapped(const Rect& area) const { return input.tap && area.Contains(*input.tap); }
  Vec2 Dragged(const Rect& area) const { return input.dragFrom && area.Contains(*input.dragFrom) ? input.dragged : Vec2{}; }
  void BeginClip(const Rect& area);  ///< only what lies within is seen until the end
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

/// For developers' tools that are written rather than laid out: each pass says what is there, and hears at once what
/// fingers do with it. It lies over everything, and takes touches only within its area.
class GuiPass : public Component {
  NAMED(GuiPass, Component, "QXCommon.GuiPass")
 public:
  virtual void OnGUI(Gui& gui) = 0;
  virtual Rect GuiArea(const Gui& gui) const = 0;
  void Awake() override;
};

/// The element by which a pass reaches the canvas.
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
