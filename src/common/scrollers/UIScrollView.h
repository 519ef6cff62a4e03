#pragma once
#include <optional>

#include "common/scrollers/Scroller.h"
#include "engine/ui/Pointer.h"

namespace engine { class UIRect; }

namespace QXCommon {

/// Lets a finger scroll `container`, a row of UI elements, sideways within `viewport`. Their canvas must have a `match` of 0 or 1.
class UIScrollView : public Component, public IDragHandler {
  DESCRIBED(UIScrollView, Component, "QXCommon.UIScrollView")
 public:
  Ref<UIRect> viewport, container;

  void Start() override;
  void Update() override;
  void OnDisable() override;  ///< stops following the finger
  void OnBeginDrag(const PointerData& pointer) override;
  void OnDrag(const PointerData&) override {}
  void OnEndDrag(const PointerData& pointer) override;

 private:
  static Bounds ConvertRectToBound(const UIRect& rect);
  float UnitsPerPixel() const;  // canvas units for a pixel; 0 if the canvas can't be used

  std::optional<Scroller> scroller;  // empty until the first drag
  std::optional<int> finger;  // the finger that drags
  float lastX = 0;            // x of that finger, in pixels
};

}  // namespace QXCommon
