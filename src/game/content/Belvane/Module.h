#pragma once

namespace QX::Vesk::Belvane {

/// Lists the classes and records of this pack, place by place.
void RegisterBelvane();

}  // namespace QX::Vesk::Belvane
