#pragma once

namespace QX::Vesk::Core {

/// True while the open place is set up, and while it is left. All friends and things then return to their areas as if they were
/// dropped. Don't play sounds, pay money or change anything for them.
bool IsPlaceOpening();

}  // namespace QX::Vesk::Core
