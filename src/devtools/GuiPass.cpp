/*
 * Runs a tool's OnGUI in two kinds of calls. GuiSurface::Update passes the touches but no draw
 * list, so the tool reacts without drawing; GuiSurface::Draw passes a list but neither taps nor
 * drags, so the tool only draws. Both go through the same Gui calls, which therefore have to work
 * with and without a list.
 */
#include "devtools/GuiPass.h"

#include <cmath>

#include "engine/drawing/DrawList.h"
#include "engine/platform/Platform.h"

namespace QXCommon {
namespace {

constexpr int OverAllElse = 99;
const Color Face(0.25f, 0.28f, 0.36f, 0.95f), HeldFace(0.4f, 0.45f, 0.56f, 0.95f);
TextStyle StyleFor(const GuiWords& words) { return {.size = words.size, .align = words.align, .markup = words.markup}; }

}  // namespace

Vec2 Gui::SizeOf(const std::string& text, float size) { return TextLayout(text, StyleFor({.size = size})).Size(); }

void Gui::Box(const Rect& area, const Color& color, float corner) { if (list) list->AddRect(OnScreen(area), Affine{}, color, corner); }

void Gui::Text(const Rect& area, const std::string& text, const GuiWords& words) {
  if (!list || text.empty()) return;
  const TextLayout layout(text, StyleFor(words));
  const Vec2 rest = area.Size() - layout.Size();
  const float x = words.align == TextAlign::Left ? 0 : words.align == TextAlign::Center ? rest.x / 2 : rest.x;
  // Turns y around, as the list counts it from the bottom. On a screen 720 high, text 20 high in
  // an area with y 100 and height 40 goes to 720 - 100 - 10 = 610. Rounding keeps it on whole
  // pixels.
  list->AddText(layout, {std::round(area.x + x), std::round(screen.y - area.y - rest.y / 2)}, Affine{}, words.color);
}

bool Gui::Button(const Rect& area, const std::string& text, const GuiWords& words, bool enabled) {
  const bool held = enabled && input.held && area.Contains(*input.held);
  const float strength = enabled ? 1 : 0.4f;
  Box(area, (held ? HeldFace : Face).WithAlpha(strength));
  Text(area, text, {words.color.WithAlpha(strength), words.size, words.align});
  return enabled && IsTapped(area);
}

bool Gui::RepeatButton(const Rect& area, const std::string& text, const GuiWords& words) {
  Button(area, text, words);
  // Reports a hold only while touches are handled, so once per update and not again for the
  // drawing.
  return !IsDrawing() && input.held && area.Contains(*input.held);
}

void Gui::BeginClip(const Rect& area) { if (list) list->PushClip(OnScreen(area)); }
void Gui::EndClip() { if (list) list->PopClip(); }

void GuiPass::Awake() {
  auto* canvas = SceneObject::Create("Gui", &Owner())->Add<Canvas>();
  canvas->order = OverAllElse;
  SceneObject::Create("Surface", &canvas->Owner())->Add<GuiSurface>()->pass = this;
}

Vec2 GuiSurface::FromTop(Vec2 position) { return {position.x, Platform::Current().ScreenSize().y - position.y}; }

void GuiSurface::Update() {
  Graphic::Update();
  if (!pass) return;
  Gui gui;
  gui.screen = Platform::Current().ScreenSize();
  gui.input = input;
  // The tool gets a copy, and the tap and the dragged distance are cleared before OnGUI, so each
  // is handled only once. A held finger stays until it is lifted.
  input.tap.reset();
  input.dragged = {};
  pass->OnGUI(gui);
  if (!pass) return;  // OnGUI may have destroyed the tool
  Get<UIRect>()->InCanvas()->referenceSize = gui.screen;  // makes one canvas unit one pixel
  auto* rect = Get<UIRect>();
  // The surface receives touches only where it lies, so it follows the tool's area, which may
  // change with each call.
  const Rect area = gui.OnScreen(pass->GuiArea(gui));
  rect->anchorMin = rect->anchorMax = rect->pivot = {0, 0};
  rect->anchoredPosition = area.Min();
  rect->sizeDelta = area.Size();
}

void GuiSurface::Draw(DrawList& list, const UIRect&, const Color&) {
  if (!pass) return;
  Gui gui;
  gui.screen = Platform::Current().ScreenSize();
  // Only the held finger is needed here, to draw its button in the lighter color.
  gui.input.held = input.held;
  gui.list = &list;
  pass->OnGUI(gui);
}

}  // namespace QXCommon
