#pragma once
#include <string>

#include "game/core/scenes/save/HierarchyData.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

/// What a saved tree holds, as a text: who and what, in what state, and who has what. Two of the same text are the same
/// to a child. Where exactly a thing is doesn't count: that changes whenever its friend is shown in another place.
std::string SavedThings(const HierarchyData& tree, const SaveRecords& records);

}  // namespace QX::Vesk::Core
