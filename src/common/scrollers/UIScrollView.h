#pragma once
#include <optional>

#include "common/scrollers/Scroller.h"
#include "engine/ui/Pointer.h"

namespace engine { class UIRect; }

namespace QXCommon {

/// Scrolls a row of UI elements sideways behind a window. For its canvas, `match` must be 0 or 1.
class UIScrollView : public Component, public IDragHandler {
  DESCRIBED(UIScrollView, Component, "QXCommon.UIScrollView")
 public:
  Ref<UIRect> viewport, container;

  void Start() override;
  void Update() override;
  void OnDisable() override;  ///< lets go
  void OnBeginDrag(const PointerData& pointer) override;
  void OnDrag(const PointerData&) override {}
  void OnEndDrag(const PointerData& pointer) override;

 private:
  static Bounds ConvertRectToBound(const UIRect& rect);
  float UnitsPerPixel() const;  // of the canvas; 0 when it can't be used

  std::optional<Scroller> scroller;  // from the first drag on
  std::optional<int> finger;  // that drags
  float lastX = 0;            // of that finger
};

}  // namespace QXCommon
