/*
 * Passes a shop's address to the system or to an Android plugin, depending on its scheme.
 */
#include "QXBase/utilities/OpenStoreAddress.h"

#include "engine/data/LetterCase.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

void OpenStoreAddress(const std::string& address) {
  Platform& device = Platform::Current();
  const std::string scheme = LowerCase(address.substr(0, address.find(':')));
  if (scheme == "https") device.OpenUrl(address);
  else if (scheme == "market" && device.System() == OperatingSystem::Android) device.CallPlugin("QXStoreAndroid", "Open", {address});
  else Log::Warning("The address of the shop isn't opened, as it doesn't begin with https: " + address);
}

}  // namespace QX::Base
