#pragma once

namespace QX::Vesk::Ostrel {

/// Lists the classes and records of this pack, place by place.
void RegisterOstrel();

}  // namespace QX::Vesk::Ostrel
