#pragma once
#include <vector>

namespace engine {

class Canvas;
class DrawList;

/// How canvases get into the picture without drawing knowing the UI: the UI names one source, which is asked
/// each frame for the canvases to show.
struct CanvasPass {
  Canvas* canvas = nullptr;
  bool overlay = true;  ///< over all cameras; otherwise among them, by `depth`
  float depth = 0;      ///< lowest first; of overlays their order. Equal ones keep the order in the list
  /// Adds what the canvas shows. The list's space is the screen's pixels from the lower left, as are its clips.
  void (*draw)(Canvas& canvas, DrawList& list) = nullptr;
};
using CanvasSource = void (*)(std::vector<CanvasPass>& passes);
/// Once, when the UI starts.
void SetCanvasSource(CanvasSource source);

}  // namespace engine
