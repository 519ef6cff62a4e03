/*
 * Starts the modules one by one, behind a flag set beforehand so that nested calls return at once.
 */
#include "engine/Engine.h"

#include "engine/Modules.h"

namespace engine {

void StartEngine() {
  static bool started = false;
  if (started) return;
  started = true;
  StartObjects();
  StartData();
  StartTime();
  StartPhysics();
  StartDrawing();
  StartUI();
  StartSound();
  StartVideo();
  StartWeb();
}

}  // namespace engine
