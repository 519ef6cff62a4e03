#pragma once
#include <optional>

#include "common/scrollers/Scroller.h"
#include "engine/ui/Pointer.h"

namespace engine { class UIRect; }

namespace QXCommon {

/// Lets a finger scroll `container`, a row of UI elements, sideways within `viewport`. Canvas::match must be 0 or 1.
class UIScrollView : public Component, public IDragHandler {
  DESCRIBED(UIScrollView, Component, "QXCommon.UIScrollView")
 public:
  Ref<UIRect> viewport, container;

  void Start() override;
  void Update() override;
  void OnDisable() override;
  void OnBeginDrag(const PointerData& pointer) override;
  void OnDrag(const PointerData&) override {}
  void OnEndDrag(const PointerData& pointer) override;

 private:
  static Bounds ConvertRectToBound(const UIRect& rect);
  float UnitsPerPixel() const;  // canvas units per pixel; 0 if the Canvas is missing or unsuitable

  std::optional<Scroller> scroller;  // empty until the first drag
  std::optional<int> finger;
  float lastX = 0;            // x of the finger that drags, in pixels
};

}  // namespace QXCommon
