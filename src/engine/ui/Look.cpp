/*
 * Builds the standard elements out of smaller ones. Piece creates an object that fills its parent,
 * Box and Text add an image or a label to it, and Bar and Plate are made of boxes. Callers then
 * adjust the returned element, often with Inset.
 */
#include "engine/ui/Look.h"

#include "engine/data/Palette.h"

namespace engine {

Color Look::Of(const char* paletteName) {
  // This grey is the result if the lookup doesn't set a colour.
  Color color{0.5f, 0.5f, 0.5f, 1};
  Palette::Find(paletteName, color);
  return color;
}

UIRect* Look::Piece(SceneObject* parent, std::string name) {
  auto* rect = SceneObject::Create(std::move(name), parent)->Add<UIRect>();
  rect->anchorMin = {0, 0};
  rect->anchorMax = {1, 1};
  rect->sizeDelta = {};
  return rect;
}

Image* Look::Box(SceneObject* parent, std::string name, const Color& color, float corner) {
  auto* image = Piece(parent, std::move(name))->Owner().Add<Image>();
  image->color = color;
  image->cornerRadius = corner;
  return image;
}

Label* Look::Text(SceneObject* parent, std::string name, std::string text, const Color& color) {
  auto* label = Piece(parent, std::move(name))->Owner().Add<Label>();
  label->text = std::move(text);
  label->color = color;
  label->style.size = TextSize;
  return label;
}

Image* Look::Bar(SceneObject* parent, std::string name, const Color& color, Vec2 at, Vec2 size, float degrees) {
  auto* image = Box(parent, std::move(name), color, size.y / 2);
  auto* rect = image->Get<UIRect>();
  rect->anchorMin = rect->anchorMax = {0.5f, 0.5f};
  rect->sizeDelta = size;
  rect->anchoredPosition = at;
  image->Owner().SetLocalAngle(degrees);
  return image;
}

Image* Look::Plate(SceneObject* owner, const Color& color) {
  constexpr float thickness = 6;
  auto* edge = Box(owner, "Edge", Lerp(color, Of("ink"), 0.3f).WithAlpha(color.a));
  auto* face = Box(owner, "Face", color);
  // The edge ends 6 units below the top and the face 6 units above the bottom, so a strip of the
  // edge shows under the face.
  Inset(edge->Get<UIRect>(), 0, 0, 0, thickness);
  Inset(face->Get<UIRect>(), 0, thickness, 0, 0);
  // The face goes first and the edge second, which leaves the edge at index 0 and the face at 1.
  // AddStandardLook relies on this to find the edge.
  face->Owner().SetSiblingIndex(0);
  edge->Owner().SetSiblingIndex(0);
  return face;
}

void Look::AddStandardLook(Control& control, const Color& color) {
  control.graphic = Plate(&control.Owner(), color);
  control.edge = control.Owner().Child(0)->Get<Graphic>();
}

bool Look::HasOwnLook(const SceneObject& o) {
  return o.Get<Graphic>() || o.GetBelow<Image>(Inactive::Include);
}

// Changes the size only along axes where the anchors are apart; otherwise the element keeps its
// size. With left 20, right 10 and a centred pivot in a parent 200 wide, the size is 200 - 30 =
// 170 and the offset 5, so it spans 20 to 190.
void Inset(UIRect* rect, float left, float bottom, float right, float top) {
  const Vec2 span = rect->anchorMax - rect->anchorMin;
  if (span.x > 0) rect->sizeDelta.x = -left - right;
  if (span.y > 0) rect->sizeDelta.y = -bottom - top;
  rect->anchoredPosition = {Lerp(left, -right, rect->pivot.x), Lerp(bottom, -top, rect->pivot.y)};
}

}  // namespace engine
