#pragma once
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {

/// For two editions that play at once: takes over what another one has written to the file since this one read
/// it, except in the places that this one has saved itself. No thing is lost, and none is there twice.
void MergeSave(SaveDatabase& mine, SaveDatabase& theirs);

}  // namespace QX::Vesk::Core
