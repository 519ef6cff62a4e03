#pragma once
#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"

namespace engine {

class Canvas;

/// A rectangle within the parent's rectangle. The anchors are two points there, from 0 to 1. The size is the distance between them
/// plus `sizeDelta`. `anchoredPosition` moves the pivot away from its place between the anchors. The position is updated before
/// drawing and touches. If other code moves the object, `anchoredPosition` is adapted.
class UIRect : public Component {
  DESCRIBED(UIRect, Component, "UIRect")
 public:
  Vec2 anchorMin{0.5f, 0.5f}, anchorMax{0.5f, 0.5f}, pivot{0.5f, 0.5f};
  Vec2 anchoredPosition, sizeDelta{100, 100};

  Rect LocalRect() const;             ///< relative to the pivot, in canvas units
  Vec2 Size() const { return LocalRect().Size(); }
  void SetSize(Vec2 size);            ///< keeps the anchors and changes `sizeDelta`
  void WorldCorners(Vec3 (&corners)[4]) const;  ///< in the order lower left, upper left, upper right, lower right
  Rect ScreenRect() const;            ///< the bounding box, in pixels
  bool ContainsScreenPoint(Vec2 screen) const;
  Vec2 ScreenToLocal(Vec2 screen) const;
  Canvas* InCanvas() const;
  void Place();                       ///< calculates the object's local position from the values above
  void Awake() override { Place(); }

 private:
  friend class CanvasTree;
  void PlaceIn(const Rect& parent);
  Rect RectIn(Vec2 parentSize) const;
  struct {
    bool valid = false, sized = false;
    Vec2 anchored, position, size;
    Rect local;
  } placed;                           // the values of the last placement
};

enum class CanvasMode { Overlay, Camera };
const EnumInfo& EnumOf(CanvasMode);

/// The root of a tree of UI elements. `referenceSize` is the screen's size in canvas units: `match` 0 keeps the width, 1 the
/// height, and values between them are a compromise. An overlay is drawn in front of all cameras, sorted by `order`. In camera
/// mode, a canvas is drawn between the cameras, sorted by `depth`. World positions on a canvas are pixels of the screen. A canvas
/// within another one is an ordinary element.
class Canvas : public Component {
  DESCRIBED(Canvas, Component, "Canvas")
 public:
  CanvasMode mode = CanvasMode::Overlay;
  float depth = 100;                  ///< drawing order among the cameras, in camera mode
  int order = 0;
  Vec2 referenceSize{1280, 720};
  float match = 0.5f;
  /// Share of `referenceSize` that fits on any screen, in both directions, so that nothing is cut off. 0: no limit.
  float leastShare = 0;
  bool useSafeArea = false;

  float ScaleFactor() const;          ///< pixels per canvas unit
  Vec2 Size() const;                  ///< in canvas units
  void Place();                       ///< moves the object to the middle of the screen or its safe area, and sets its scale
  static const std::vector<Canvas*>& All();  ///< active canvases that aren't within another one, from back to front
  void Awake() override;
  void OnEnable() override;
  void OnDisable() override;
};

/// Changes the opacity of all elements below it in the tree, and can disable them.
class CanvasGroup : public Component {
  DESCRIBED(CanvasGroup, Component, "CanvasGroup")
 public:
  float alpha = 1;
  bool interactable = true, blocksTouches = true;
};

/// Implemented by components that are told when the size of their object's rectangle has changed.
struct IRectListener {
  virtual ~IRectListener() = default;
  virtual void OnRectChanged() = 0;
};

}  // namespace engine
