#pragma once
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// For two editions that play at once: takes over what another one has written to the file since this one read
/// it, except in the places that this one has saved itself. No thing is lost, and none is there twice.
/// `friendsBefore` are as this one has read or written them last: who is different now was played with here since.
void MergeSave(SaveDatabase& mine, SaveDatabase& theirs, const SaveDatabase::FriendStates& friendsBefore);

}  // namespace QX::Vesk::Core
