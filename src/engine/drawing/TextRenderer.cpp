/*
 * Shows a text at an object. The layout is made when it is first needed and supplies the size for
 * the bounds, whose top left corner is where Draw places the text.
 */
#include "engine/drawing/DrawList.h"
#include "engine/drawing/Text.h"
#include "engine/objects/Description.h"

namespace engine {

void TextRenderer::Describe(Description& d) {
  Renderer::Describe(d);
  d("text", text)("style", style)("anchor", anchor)("width", width);
}

const TextLayout& TextRenderer::Layout() const {
  // Compares with copies of what the layout was made from, so that the public fields can be
  // changed freely. `anchor` isn't compared, as it only moves the box.
  if (!layout || laidOutText != text || laidOutStyle != style || laidOutWidth != width) {
    layout.emplace(text, style, width);
    laidOutText = text;
    laidOutStyle = style;
    laidOutWidth = width;
  }
  return *layout;
}

/// Returns the text's box. `style.align` and `anchor` decide whether its edge or middle is at the object.
Bounds TextRenderer::LocalBounds() const {
  const Vec2 size = Layout().Size();
  const float left = style.align == TextAlign::Left ? 0 : style.align == TextAlign::Center ? -size.x / 2 : -size.x;
  const float top = anchor == TextAnchor::Top ? 0 : anchor == TextAnchor::Middle ? size.y / 2 : size.y;
  return {{left, top - size.y, 0}, {left + size.x, top, 0}};
}

void TextRenderer::Draw(DrawList& list) {
  if (text.empty()) return;
  const Bounds box = LocalBounds();
  list.AddText(Layout(), {box.min.x, box.max.y}, Owner().World(), color);
}

}  // namespace engine
