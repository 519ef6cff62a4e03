#pragma once
#include <string>

#include "game/core/scenes/save/HierarchyData.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

/// Describes the objects in a saved tree as a text: their ids, their state, and what each one holds. If two texts are equal, the
/// player sees no difference. Exact positions are left out, as they change whenever a friend is shown elsewhere.
std::string SavedThings(const HierarchyData& tree, const SaveRecords& records);

}  // namespace QX::Vesk::Core
