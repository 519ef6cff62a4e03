#pragma once
#include <string>
#include <vector>

namespace QX::Vesk::Core {

/// Reports things, friends and looks that exist in the assets but in no place, so that a child can never find them.
std::vector<std::string> UnmetThings();

}  // namespace QX::Vesk::Core
