#pragma once
#include <optional>

#include "engine/drawing/Picture.h"
#include "engine/drawing/Text.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/UIRect.h"

namespace engine {

/// What is seen in a canvas. It is drawn in tree order, children over parents. Its object gets a UIRect if it
/// has none.
class Graphic : public Component {
  DESCRIBED(Graphic, Component, "Graphic")
 public:
  Color color = White;
  bool catchesTouches = true;
  void CrossFadeAlpha(float to, float seconds);  ///< apart from `color`
  virtual void Draw(DrawList& list, const UIRect& rect, const Color& tint) = 0;
  /// Where it draws, around the pivot; what lies outside its masks is passed over.
  virtual Rect DrawnArea(const UIRect& rect) const { return rect.LocalRect(); }
  void Awake() override;
  void Update() override;

 private:
  friend class CanvasTree;
  Color controlTint = White;  // from the control that it belongs to
  float fade = 1, fadeTo = 1, fadeSpeed = 0;
};

/// A picture or plain colour that fills its rectangle.
class Image : public Graphic {
  DESCRIBED(Image, Graphic, "Image")
 public:
  std::shared_ptr<Picture> picture;  ///< none: a filled rectangle
  std::shared_ptr<Texture> texture;  ///< instead of a picture
  bool keepAspect = false;
  std::optional<Rect> border;        ///< corners of this size keep it: left, bottom, right, top
  float cornerRadius = 0;            ///< of a filled rectangle
  float fill = 1;                    ///< the part shown from the left, for progress bars
  void SetNativeSize();
  void Draw(DrawList& list, const UIRect& rect, const Color& tint) override;
};

class Label : public Graphic, public IPointerClick {
  DESCRIBED(Label, Graphic, "Label")
 public:
  std::string text;
  TextStyle style{.size = 32};       ///< sizes in canvas units
  TextAnchor anchor = TextAnchor::Middle;
  bool wrap = true;
  bool shrinkToFit = false;          ///< smaller letters rather than an overflow
  bool fitHeight = false;            ///< its rectangle is as high as the text
  WiredEvent<std::string> onLink;    ///< the target of a link that was tapped
  Vec2 PreferredSize(float width = 0) const;
  const TextLayout& Layout() const;
  Vec2 TopLeft(const Rect& rect) const;  ///< of the text within the rectangle
  void Draw(DrawList& list, const UIRect& rect, const Color& tint) override;
  Rect DrawnArea(const UIRect& rect) const override;
  void LateUpdate() override;
  bool TakesClick(const PointerData& p) const override;  ///< only on a link
  void OnPointerClick(const PointerData& p) override;

 private:
  const TextLayout::Link* LinkUnder(Vec2 screen) const;
  mutable std::optional<TextLayout> layout;
  mutable std::string laidOut;
  mutable TextStyle laidOutStyle;
  mutable Vec2 laidOutIn;
  mutable bool laidOutShrunk = false, laidOutWrapped = false;
};

/// Shows only what lies within its rectangle.
class RectMask : public Component {
  NAMED(RectMask, Component, "RectMask")
};

}  // namespace engine
