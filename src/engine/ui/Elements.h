#pragma once
#include <optional>

#include "engine/drawing/Picture.h"
#include "engine/drawing/Text.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/UIRect.h"

namespace engine {

/// Base class of everything that is visible on a canvas. Children are drawn in front of their parent. If the object has no UIRect,
/// it gets one.
class Graphic : public Component {
  DESCRIBED(Graphic, Component, "Graphic")
 public:
  Color color = White;
  bool catchesTouches = true;
  void CrossFadeAlpha(float to, float seconds);  ///< fades to `to` times the opacity of `color`
  virtual void Draw(DrawList& list, const UIRect& rect, const Color& tint) = 0;
  /// Returns the area in which Draw draws, relative to the pivot. If masks hide all of it, Draw isn't called.
  virtual Rect DrawnArea(const UIRect& rect) const { return rect.LocalRect(); }
  void Awake() override;
  void Update() override;

 private:
  friend class CanvasTree;
  Color controlTint = White;  // set by the control that tints this element
  float fade = 1, fadeTo = 1, fadeSpeed = 0;
};

class Image : public Graphic {
  DESCRIBED(Image, Graphic, "Image")
 public:
  std::shared_ptr<Picture> picture;  ///< null: a filled rectangle
  std::shared_ptr<Texture> texture;  ///< shown instead of `picture` if set
  bool keepAspect = false;
  std::optional<Rect> border;  ///< the picture's margins that aren't stretched: left, bottom, right, top
  float cornerRadius = 0;            ///< for a filled rectangle
  float fill = 1;                    ///< share of the width that is shown, from the left, as in a progress bar
  void SetNativeSize();
  void Draw(DrawList& list, const UIRect& rect, const Color& tint) override;
};

class Label : public Graphic, public IPointerClick {
  DESCRIBED(Label, Graphic, "Label")
 public:
  std::string text;
  TextStyle style{.size = 32};       ///< sizes are in canvas units
  TextAnchor anchor = TextAnchor::Middle;
  bool wrap = true;
  bool shrinkToFit = false;          ///< makes the letters smaller if the text doesn't fit
  bool fitHeight = false;            ///< adapts the rectangle's height to the text
  WiredEvent<std::string> onLink;    ///< raised when a link is tapped, with the link's target
  Vec2 PreferredSize(float width = 0) const;
  const TextLayout& Layout() const;
  Vec2 TopLeft(const Rect& rect) const;
  void Draw(DrawList& list, const UIRect& rect, const Color& tint) override;
  Rect DrawnArea(const UIRect& rect) const override;
  void LateUpdate() override;
  bool TakesClick(const PointerData& p) const override;  ///< true if the finger is on a link
  void OnPointerClick(const PointerData& p) override;

 private:
  const TextLayout::Link* LinkUnder(Vec2 screen) const;
  mutable std::optional<TextLayout> layout;
  mutable std::string laidOut;
  mutable TextStyle laidOutStyle;
  mutable Vec2 laidOutIn;
  mutable bool laidOutShrunk = false, laidOutWrapped = false;
};

/// Hides all parts of its object and children that are outside the object's rectangle.
class RectMask : public Component {
  NAMED(RectMask, Component, "RectMask")
};

}  // namespace engine
