#pragma once
#include "engine/drawing/Picture.h"

namespace engine {

class Camera;

/// Draws each frame: the cameras by depth, and the canvases between and in front of them.
class DrawEngine {
 public:
  /// Needs a current GL context (3.3 core or GLES 3). If this returns false, the game runs without drawing.
  static bool Start();
  static void Stop();
  static bool Running();
  /// Draws a frame. Returns false if it looks the same as the last one, so that the window needn't be updated.
  static bool DrawFrame();
  /// Copies the last frame to the window, stretched if the window's size has changed.
  static void CopyToWindow(int width, int height);
  static Pixels ShownFrame();
  static void ShowAgain();  ///< Called when the window has lost its content. The next DrawFrame then returns true.
  /// Waits until all pictures that are needed have been rasterised at full sharpness.
  static void FinishPictures();
  static void DrawCamera(Camera& camera, const Texture& target);
  /// Draws the present frame into a new texture, with all pictures at full sharpness.
  static std::shared_ptr<Texture> DrawToTexture();

  struct Stats { int batches, vertices, drawn, atlasPages; double milliseconds; };
  static Stats LastFrame();

 private:
  static void MoveTexturesToMemory();  ///< copies all textures to memory before the GL context is destroyed
};

}  // namespace engine
