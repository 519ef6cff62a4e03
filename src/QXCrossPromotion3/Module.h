#pragma once

namespace QX::CrossPromotion3 {

/// Registers the module's classes with the engine.
void RegisterClasses();

}  // namespace QX::CrossPromotion3
