#pragma once
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// Merges the save in memory, `mine`, with `theirs`, which another edition has written to the file. The result is in `mine`. Places
/// that this edition has changed come from `mine`, all others from `theirs`. No thing is lost or duplicated. `friendsBefore` are
/// the friends' states when this edition last read or wrote the file: those who differ now were changed here.
void MergeSave(SaveDatabase& mine, SaveDatabase& theirs, const SaveDatabase::FriendStates& friendsBefore);

}  // namespace QX::Vesk::Core
