/*
 * Lays out a text, keeps the layout until something that shapes it changes, and draws it aligned
 * within its rectangle. Layout is what the other steps measure with: TopLeft aligns its size,
 * DrawnArea and Draw start from there, and LinkUnder uses both to turn a point on the screen into
 * a link.
 */
#include <algorithm>
#include <cmath>

#include "engine/drawing/DrawList.h"
#include "engine/objects/Description.h"
#include "engine/ui/Elements.h"

namespace engine {

void Label::Describe(Description& d) {
  Graphic::Describe(d);
  d("text", text)("style", style)("anchor", anchor)("wrap", wrap)("shrinkToFit", shrinkToFit)("fitHeight", fitHeight)("onLink", onLink);
}

// Measures with the letter size of `style`, even if shrinkToFit makes the shown letters smaller. A
// width of 0 means no wrapping.
Vec2 Label::PreferredSize(float width) const { return TextLayout(text, style, wrap ? width : 0).Size(); }

namespace {
/// Returns the text with the largest letters that fit into the box, but not larger than in `style`.
TextLayout Shrunk(const std::string& text, TextStyle style, bool wrap, Vec2 box) {
  const float smallest = style.size * 0.2f;
  if (wrap && text.find('<') == std::string::npos) {
    // Makes letters up to 30 % smaller if a long word would be broken otherwise.
    const float fit = box.x / std::max(TextLayout(TextLayout(text, style).WithAllLineBreaks(), style).Size().x, 1.0f);
    // If the longest word is 200 units wide and the box 180, `fit` is 0.9 and the letters shrink
    // to 89.1 %. From 0.7 down the size is left to the loop below.
    if (fit < 1 && fit > 0.7f) style.size *= fit * 0.99f;
  }
  for (;;) {
    TextLayout layout(text, style, wrap ? box.x : 0);
    const Vec2 size = layout.Size();
    const float tooWide = size.x / std::max(box.x, 1.0f), tooHigh = size.y / std::max(box.y, 1.0f);
    // At the smallest size the layout is returned even if it is still too large, so the loop
    // always ends.
    if ((tooWide <= 1.001f && tooHigh <= 1.001f) || style.size <= smallest) return layout;
    // Smaller letters also save lines in a wrapped text, so the square root is enough.
    const float by = wrap ? std::sqrt(std::max(tooWide, tooHigh)) : std::max(tooWide, tooHigh);
    // Each round takes off about 2 % or more. A wrapped text twice as high as its box is divided
    // by about 1.41, from size 32 to 22.6, and then measured again.
    style.size = std::max(smallest, style.size / std::max(by, 1.02f));
  }
}
}  // namespace

const TextLayout& Label::Layout() const {
  const auto* rect = Get<UIRect>();
  // A label that neither wraps nor shrinks doesn't depend on its box, so resizing it keeps the
  // layout.
  const Vec2 box = rect && (wrap || shrinkToFit) ? rect->Size() : Vec2{};
  // Whatever influences the layout has to be compared here and stored below; otherwise the label
  // would go on showing an outdated one.
  if (!layout || laidOut != text || laidOutStyle != style || laidOutIn != box || laidOutShrunk != shrinkToFit ||
      laidOutWrapped != wrap) {
    if (shrinkToFit && rect) layout = Shrunk(text, style, wrap, box);
    else layout.emplace(text, style, wrap ? box.x : 0);
    laidOut = text;
    laidOutStyle = style;
    laidOutIn = box;
    laidOutShrunk = shrinkToFit;
    laidOutWrapped = wrap;
  }
  return *layout;
}

Vec2 Label::TopLeft(const Rect& rect) const {
  // Negative if the text is larger than the rectangle; a centred text then sticks out equally on
  // both sides.
  const Vec2 rest = rect.Size() - Layout().Size();
  const float x = style.align == TextAlign::Left ? 0 : style.align == TextAlign::Center ? rest.x / 2 : rest.x;
  const float y = anchor == TextAnchor::Top ? 0 : anchor == TextAnchor::Middle ? rest.y / 2 : rest.y;
  return {rect.x + x, rect.y + rect.height - y};
}

Rect Label::DrawnArea(const UIRect& rect) const {
  const Vec2 topLeft = TopLeft(rect.LocalRect()), size = Layout().Size();
  const float flourish = style.size / 2;  // some letters extend beyond their line
  return {topLeft.x - flourish, topLeft.y - size.y - flourish, size.x + 2 * flourish, size.y + 2 * flourish};
}

void Label::Draw(DrawList& list, const UIRect& rect, const Color& tint) {
  if (text.empty()) return;
  const Affine& place = rect.Owner().World();
  Vec2 at = TopLeft(rect.LocalRect());
  // Only for objects that aren't rotated or skewed. A scale of zero is excluded because of the
  // divisions below.
  if (place.x.y == 0 && place.y.x == 0 && place.x.x != 0 && place.y.y != 0) {
    // Moves the text to whole pixels of the screen, as letters are blurred otherwise.
    const Vec3 seen = place.Point(at);
    // The correction is made in the label's own units: at a scale of 2, a position of 10.4 has to
    // move by -0.4 on the screen, which is -0.2 here.
    at += Vec2{(std::round(seen.x) - seen.x) / place.x.x, (std::round(seen.y) - seen.y) / place.y.y};
  }
  list.AddText(Layout(), at, place, tint);
}

void Label::LateUpdate() {
  auto* rect = fitHeight ? Get<UIRect>() : nullptr;
  // Keeps the width and takes the height that the text needs at this width.
  if (rect) rect->SetSize({rect->Size().x, PreferredSize(rect->Size().x).y});
}

const TextLayout::Link* Label::LinkUnder(Vec2 screen) const {
  const auto* rect = Get<UIRect>();
  if (!rect || Layout().Links().empty()) return nullptr;
  const Vec2 from = rect->ScreenToLocal(screen) - TopLeft(rect->LocalRect());
  // The layout's y runs down from the top of the text, the rectangle's y runs up, hence the sign.
  return Layout().LinkAt({from.x, -from.y});
}

bool Label::TakesClick(const PointerData& p) const { return LinkUnder(p.position); }

void Label::OnPointerClick(const PointerData& p) {
  if (auto* link = LinkUnder(p.position)) onLink(std::string(link->target));
}

}  // namespace engine
