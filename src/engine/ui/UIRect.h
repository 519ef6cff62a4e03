#pragma once
#include "engine/math/Shapes.h"
#include "engine/objects/Component.h"

namespace engine {

class Canvas;

/// A rectangle within the parent's rectangle. `anchorMin` and `anchorMax` are two points of the parent: {0, 0} is its lower left
/// corner, {1, 1} its upper right. The size is the distance between these anchors plus `sizeDelta`. `anchoredPosition` moves the
/// rectangle relative to them. If other code moves the object, `anchoredPosition` is adapted.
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
  } placed;
};

/// Overlays are in front of all cameras. Other canvases are sorted among the cameras by `depth`.
enum class CanvasMode { Overlay, Camera };
const EnumInfo& EnumOf(CanvasMode);

/// The root of a tree of UI elements. World positions on a canvas are pixels of the screen. A canvas within another one is an
/// ordinary element.
class Canvas : public Component {
  DESCRIBED(Canvas, Component, "Canvas")
 public:
  CanvasMode mode = CanvasMode::Overlay;
  float depth = 100;                  ///< in camera mode: the canvas covers cameras with this `depth` or less
  int order = 0;                      ///< for overlays: the highest `order` is in front
  Vec2 referenceSize{1280, 720};
  /// 0: the screen is `referenceSize.x` canvas units wide. 1: it is `referenceSize.y` units high. Between: a compromise.
  float match = 0.5f;
  /// Shrinks the canvas until at least this share of `referenceSize` fits on the screen, in width and in height. 0: no limit.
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

/// Changes the opacity of its object and all children. Can also disable their controls, or let touches pass through them.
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
