#pragma once
#include <vector>

#include "engine/math/Shapes.h"

namespace engine {

class Canvas;
class DrawList;
class SceneObject;
class UIRect;

/// Walks through the objects of a canvas to place them, to draw them and to find the one under a finger.
class CanvasTree {
 public:
  static void Place(Canvas& canvas);
  static void Draw(Canvas& canvas, DrawList& list);
  /// Returns the frontmost object that catches touches at this point, or null. Call Place first.
  static SceneObject* ElementAt(const Canvas& canvas, Vec2 screen);

 private:
  struct Painter;
  static void PlaceBelow(SceneObject& parent, const Rect& area, std::vector<UIRect*>& resized);
  static SceneObject* Find(SceneObject& at, Vec2 screen);
};

}  // namespace engine
