#pragma once

namespace QX::Vesk::Core {

/// The reason why the game can't be saved. OtherUser: the file or folder belongs to another user.
enum class SaveTrouble { None, DiskFull, OtherUser, NotAllowed };

}  // namespace QX::Vesk::Core
