#include <SDL.h>

#include <chrono>
#include <thread>

#include "engine/drawing/DrawEngine.h"
#include "engine/platform/DesktopPlatform.h"

namespace engine {

void DesktopPlatform::Present() {
  // Where the window was pulled to another size since the frame was begun, its new picture is empty, and filled as a whole.
  SDL_PumpEvents();
  const Vec2 size = ScreenSize();
  DrawEngine::CopyToWindow(int(size.x), int(size.y));
  SDL_GL_SwapWindow(window);
}

void DesktopPlatform::WaitUntil(double seconds) {
  std::this_thread::sleep_for(std::chrono::duration<double>(seconds - Seconds()));
}

void DesktopPlatform::Rest() { SDL_WaitEventTimeout(nullptr, 200); }

}  // namespace engine
