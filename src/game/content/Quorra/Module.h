#pragma once

namespace QX::Vesk::Quorra {

/// Lists the classes and records of this pack, place by place.
void RegisterQuorra();

}  // namespace QX::Vesk::Quorra
