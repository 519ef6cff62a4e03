/*
 * Keeps the first `unsureSince` through later requests, so asking again doesn't restart
 * `Patience`.
 */
#include "engine/platform/WindowSight.h"

namespace engine {

void WindowSight::Ask(double now) {
  waiting = true;
  asked = now;
  if (!unsureSince) unsureSince = now;
}

void WindowSight::Hear(bool shown) {
  waiting = false;
  if (shown) unsureSince.reset();
}

}  // namespace engine
