#pragma once

namespace QX::CrossPromotion3 {

/// Lists the module's classes.
void RegisterClasses();

}  // namespace QX::CrossPromotion3
