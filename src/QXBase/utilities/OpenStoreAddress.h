#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Opens a shop's page on the system. Addresses come from outside, so only https ones are opened, and those of a
/// phone's own shop on phones.
void OpenStoreAddress(const std::string& address);

}  // namespace QX::Base
