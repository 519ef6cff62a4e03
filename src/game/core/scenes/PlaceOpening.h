#pragma once

namespace QX::Vesk::Core {

/// Then everybody and everything comes back to where it was: whoever listens for what comes has no reason to play, pay or change
/// anything. Also while the place is left.
bool IsPlaceOpening();

}  // namespace QX::Vesk::Core
