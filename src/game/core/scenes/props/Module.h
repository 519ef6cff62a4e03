#pragma once

namespace QX::Vesk::Core {

void RegisterProps();

}  // namespace QX::Vesk::Core
