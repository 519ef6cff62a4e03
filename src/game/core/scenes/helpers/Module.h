#pragma once

namespace QX::Vesk::Core {

void RegisterHelpers();

}  // namespace QX::Vesk::Core
