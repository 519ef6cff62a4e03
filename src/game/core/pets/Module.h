#pragma once

namespace QX::Vesk::Core {

void RegisterPets();

}  // namespace QX::Vesk::Core
