#pragma once

namespace QX::Vesk::Core {

/// Why nothing can be saved.
enum class SaveTrouble { None, DiskFull, OtherUser, NotAllowed };

}  // namespace QX::Vesk::Core
