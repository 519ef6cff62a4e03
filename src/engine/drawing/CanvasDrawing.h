#pragma once
#include <vector>

namespace engine {

class Canvas;
class DrawList;

/// A canvas that a frame shows. The user interface provides a list of these, so that drawing doesn't depend on the class Canvas.
struct CanvasPass {
  Canvas* canvas = nullptr;
  bool overlay = true;  ///< True: in front of all cameras. False: between the cameras, by `depth`.
  float depth = 0;      ///< lower ones are drawn first; equal ones keep their order
  /// Adds what the canvas shows to the list, in pixels from the lower left of the screen.
  void (*draw)(Canvas& canvas, DrawList& list) = nullptr;
};
using CanvasSource = void (*)(std::vector<CanvasPass>& passes);
/// Registers the function that is called in each frame to list the canvases.
void SetCanvasSource(CanvasSource source);

}  // namespace engine
