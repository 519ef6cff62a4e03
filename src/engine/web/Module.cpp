/*
 * Registers the web page component, and has WebPageHost::Use() called with null when the loop
 * resets.
 */
#include "engine/Modules.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "engine/web/WebPage.h"
#include "engine/web/WebPageHost.h"

namespace engine {

void StartWeb() {
  Registry::Add<WebPage>();
  Loop::HookReset([] { WebPageHost::Use(nullptr); });
}

}  // namespace engine
