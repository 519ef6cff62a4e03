#pragma once

namespace QX::Vesk::Core {

void RegisterAreas();

}  // namespace QX::Vesk::Core
