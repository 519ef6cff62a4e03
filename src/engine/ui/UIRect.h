#pragma once
#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"

namespace engine {

class Canvas;

/// Gives an object a rectangle in its parent's. The anchors are two points of the parent's rectangle, 0 to
/// 1; the rectangle is as large as what they span plus `sizeDelta`, and `anchoredPosition` leads from the
/// anchors' pivot point to its own. Placed anew whenever a value or the parent changes, before drawing
/// and hit tests at the latest. When the object is moved by other means, `anchoredPosition` follows.
class UIRect : public Component {
  DESCRIBED(UIRect, Component, "UIRect")
 public:
  Vec2 anchorMin{0.5f, 0.5f}, anchorMax{0.5f, 0.5f}, pivot{0.5f, 0.5f};
  Vec2 anchoredPosition, sizeDelta{100, 100};

  Rect LocalRect() const;             ///< around the pivot, in canvas units
  Vec2 Size() const { return LocalRect().Size(); }
  void SetSize(Vec2 size);            ///< keeps the anchors
  void WorldCorners(Vec3 (&corners)[4]) const;  ///< lower left, upper left, upper right, lower right
  Rect ScreenRect() const;            ///< the box around its corners, in pixels
  bool ContainsScreenPoint(Vec2 screen) const;
  Vec2 ScreenToLocal(Vec2 screen) const;
  Canvas* InCanvas() const;
  void Place();                       ///< writes the object's local position from the values
  void Awake() override { Place(); }

 private:
  friend class CanvasTree;
  void PlaceIn(const Rect& parent);
  Rect RectIn(Vec2 parentSize) const;
  struct {
    bool valid = false, sized = false;
    Vec2 anchored, position, size;
    Rect local;
  } placed;                           // how it was left last time
};

enum class CanvasMode { Overlay, Camera };
const EnumInfo& EnumOf(CanvasMode);

/// The root of a tree of UI elements. Its units are those of a screen `referenceSize` large; `match` 0
/// keeps the width, 1 the height, and values between mix. An overlay lies over all cameras by `order`; a
/// camera canvas is drawn with a camera, behind those of higher depth. Either way world places below it are
/// pixels of the screen. A canvas within another one is an ordinary element of that.
class Canvas : public Component {
  DESCRIBED(Canvas, Component, "Canvas")
 public:
  CanvasMode mode = CanvasMode::Overlay;
  float depth = 100;                  ///< among cameras, in camera mode
  int order = 0;
  Vec2 referenceSize{1280, 720};
  float match = 0.5f;
  float leastShare = 0;               ///< of the reference size, which any screen leaves on either side, so that nothing is cut off
  bool useSafeArea = false;

  float ScaleFactor() const;          ///< pixels for one canvas unit
  Vec2 Size() const;                  ///< in canvas units
  void Place();                       ///< puts the object in the middle of its part of the screen
  static const std::vector<Canvas*>& All();  ///< active ones, lowest first
  void Awake() override;
  void OnEnable() override;
  void OnDisable() override;
};

/// Fades and switches off all below it.
class CanvasGroup : public Component {
  DESCRIBED(CanvasGroup, Component, "CanvasGroup")
 public:
  float alpha = 1;
  bool interactable = true, blocksTouches = true;
};

/// Told when the rectangle has another size than before.
struct IRectListener {
  virtual ~IRectListener() = default;
  virtual void OnRectChanged() = 0;
};

}  // namespace engine
