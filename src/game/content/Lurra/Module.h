#pragma once

namespace QX::Vesk::Lurra {

/// Lists the classes and records of this pack, place by place.
void RegisterLurra();

}  // namespace QX::Vesk::Lurra
