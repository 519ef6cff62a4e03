#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Opens a shop's page outside the game. As addresses come from servers, only https is allowed, and on Android also "market:".
void OpenStoreAddress(const std::string& address);

}  // namespace QX::Base
