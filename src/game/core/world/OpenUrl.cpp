/*
 * Opens web addresses for scene events, which find the method under the name given in Describe.
 */
#include "game/core/world/OpenUrl.h"

#include "engine/data/Log.h"
#include "engine/platform/Platform.h"

namespace QX::Vesk::Core {

void OpenUrl::Describe(Description& d) {
  Component::Describe(d);
  d("OpenURL", &OpenUrl::OpenURL);
}

void OpenUrl::OpenURL(std::string url) {
  if (url.starts_with("https://") || url.starts_with("http://")) Platform::Current().OpenUrl(url);
  else Log::Warning(Path() + " may only open web pages, not " + url);
}

}  // namespace QX::Vesk::Core
