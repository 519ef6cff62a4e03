#include <SDL.h>

#include <chrono>
#include <thread>

#include "engine/drawing/DrawEngine.h"
#include "engine/platform/DesktopPlatform.h"

namespace engine {

void DesktopPlatform::Present() {
  // Updates the window's size. If it has changed since the frame was begun, the frame is scaled to fill the window.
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
