#pragma once

namespace QX::Vesk {

/// Tells the framework which classes implement its interfaces.
void RegisterFrameworkClasses();

}  // namespace QX::Vesk
