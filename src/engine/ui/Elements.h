#pragma once
#include <optional>

#include "engine/drawing/Picture.h"
#include "engine/drawing/Text.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/UIRect.h"

namespace engine {

/// What is seen in a canvas. It is drawn in tree order, children over parents.
class Graphic : public Component {
  DESCRIBED(Graphic, Component, "Graphic")
 public:
  Color color = White;
  bool catchesTouches = true;
  void CrossFadeAlpha(float to, float seconds);  ///< apart from `color`
  float FadeAlpha() const { return fade; }
  virtual void Draw(DrawList& list, const UIRect& rect, const Color& tint) = 0;
  void Update() override;

 private:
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
  ~Label() override;
  std::string text;
  TextStyle style;                   ///< sizes in canvas units
  TextAnchor anchor = TextAnchor::Middle;
  bool wrap = true;
  bool shrinkToFit = false;
  WiredEvent<std::string> onLink;    ///< the target of a link that was tapped
  Vec2 PreferredSize(float width = 0) const;
  const TextLayout& Layout() const;
  void Draw(DrawList& list, const UIRect& rect, const Color& tint) override;
  void OnPointerClick(const PointerData& p) override;

 private:
  mutable std::unique_ptr<TextLayout> layout;
  mutable std::string laidOut;
};

/// Shows only what lies within its rectangle.
class RectMask : public Component {
  NAMED(RectMask, Component, "RectMask")
};

}  // namespace engine
