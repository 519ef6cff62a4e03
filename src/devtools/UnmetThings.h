#pragma once
#include <string>
#include <vector>

namespace QX::Vesk::Core {

/// What the catalogues hold and no place has, neither its furniture nor its list of things: nobody can ever meet it.
std::vector<std::string> UnmetThings();

}  // namespace QX::Vesk::Core
