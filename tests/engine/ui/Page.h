#pragma once
#include <gtest/gtest.h>

#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/ui/Controls.h"

namespace engine {

/// A stage with a canvas that uses the coordinates of touches: pixels from the lower left corner.
struct Page : testing::Test {
  Stage stage;
  SceneObject* canvas = MakeCanvas();

  SceneObject* MakeCanvas(int order = 0) {
    auto* made = stage.Add("Canvas")->Add<Canvas>();
    made->order = order;
    return &made->Owner();
  }
  /// Adds a rectangle, whose position is relative to the parent's lower left corner.
  static UIRect* Place(Rect area, SceneObject* parent, std::string name = "Piece") {
    auto* rect = SceneObject::Create(std::move(name), parent)->Add<UIRect>();
    rect->anchorMin = rect->anchorMax = rect->pivot = {0, 0};
    rect->anchoredPosition = area.Min();
    rect->sizeDelta = area.Size();
    return rect;
  }
  template <class T> T* Put(Rect area, SceneObject* parent = nullptr, std::string name = "Piece") {
    return Place(area, parent ? parent : canvas, std::move(name))->Owner().template Add<T>();
  }
};

}  // namespace engine
