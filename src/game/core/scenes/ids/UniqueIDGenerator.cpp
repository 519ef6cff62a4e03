/*
 * Creates ids from the running pack's number and 8 random characters, and keeps a set of those
 * already taken. The set is filled from the save before the first id is made.
 */
#include "game/core/scenes/ids/UniqueIDGenerator.h"

#include <unordered_set>

#include "engine/math/Random.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {
namespace {
std::unordered_set<std::string> usedIds;
bool initialized = false;
}  // namespace

std::string UniqueIDGenerator::GenerateUniqueID() {
  // Doesn't read the file again: that could replace the database while a place is being built from it.
  if (!initialized) Initialize(*SaveDataManager::LoadData(false));
  const std::string pack = std::to_string(static_cast<int>(VeskGameName::GameName()));
  // `insert` both checks and reserves the id, so a duplicate just leads to another try.
  for (;;)
    if (auto [id, isNew] = usedIds.insert(pack + GenerateID()); isNew) return *id;
}

void UniqueIDGenerator::Initialize(const SaveDatabase& db) {
  // Adds to the set without clearing it, so ids handed out but not yet saved stay reserved.
  for (auto& [id, _] : db.GetGameItemData(static_cast<int>(VeskGameName::GameName()))) usedIds.insert(id);
  initialized = true;
}

std::string UniqueIDGenerator::GenerateID() {
  std::string id;
  for (int i = 0; i < 8; ++i) id += "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789"[engine::Random::Range(0, 36)];
  return id;
}

// Clearing the flag as well makes the next `GenerateUniqueID` take in the save's ids again.
void UniqueIDGenerator::ResetStatics() {
  usedIds.clear();
  initialized = false;
}

}  // namespace QX::Vesk::Core
