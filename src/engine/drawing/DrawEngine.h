#pragma once
#include "engine/drawing/Picture.h"

namespace engine {

class Camera;
class DrawList;

/// Owns the graphics context and puts each frame together: cameras by depth, then canvases.
class DrawEngine {
 public:
  /// Needs a current GL context (3.3 core or GLES 3). Without one everything else still runs, undrawn.
  static bool Start();
  static void Stop();
  static bool Running();
  static void DrawFrame();
  /// Waits until every picture asked for is there at its full sharpness.
  static void FinishPictures();
  static void Submit(const DrawList& list, const float (&toClip)[6], int targetWidth, int targetHeight);

  struct Stats { int batches, vertices, drawn, atlasPages; double milliseconds; };
  static Stats LastFrame();
};

}  // namespace engine
