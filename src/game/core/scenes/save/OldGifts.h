#pragma once

namespace QX::Vesk::Core {

class SaveDatabase;

/// Marks friends as moved by the child if they don't wear their default clothes. For saves of old editions, which didn't mark a
/// friend when the child gave him clothes.
void MarkDressedFriendsAsMoved(SaveDatabase& database);

}  // namespace QX::Vesk::Core
