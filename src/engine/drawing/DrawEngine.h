#pragma once
#include "engine/drawing/Picture.h"

namespace engine {

class Camera;

/// Owns the graphics context and puts each frame together: cameras by depth, then canvases.
class DrawEngine {
 public:
  /// Needs a current GL context (3.3 core or GLES 3). Without one everything else still runs, undrawn.
  static bool Start();
  static void Stop();
  static bool Running();
  /// False when it looks like the one before: then there is nothing new to show.
  static bool DrawFrame();
  /// Puts the last frame onto the window, stretched if that has another size by now.
  static void CopyToWindow(int width, int height);
  static Pixels ShownFrame();
  static void ShowAgain();  ///< the window has lost what it showed
  /// Waits until every picture asked for is there at its full sharpness.
  static void FinishPictures();
  /// Draws what one camera shows into a texture, now.
  static void DrawCamera(Camera& camera, const Texture& target);
  /// The frame as it would be shown, sharp, in a texture of the screen's size.
  static std::shared_ptr<Texture> DrawToTexture();

  struct Stats { int batches, vertices, drawn, atlasPages; double milliseconds; };
  static Stats LastFrame();

 private:
  static void SaveTextures();  ///< off the card, before the context goes
};

}  // namespace engine
