#include "game/core/scenes/save/OldGifts.h"

#include <algorithm>
#include <utility>

#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {

using enum AnimalType;
using enum AnimalCostumeType;

/// The clothes that friends had by default in old editions, including the coats of the doctor and the police officer. Never change
/// this list, even if the default clothes change.
constexpr std::pair<AnimalType, AnimalCostumeType> FirstClothes[]{
    {Bear, Costume15}, {Brollo, Costume14}, {Cat, Costume13}, {ChildCat, Costume14}, {ChildCow, Costume11}, {ChildDuck, Costume13},
    {ChildHedgehog, Costume12}, {ChildHippo, Costume24}, {ChildMouse, Costume14}, {ChildPig, Costume27}, {ChildRaccoon, Costume12},
    {Cow, Costume17}, {Elephant, Costume18}, {Fox, Costume16}, {Frog, Costume27}, {Giraffe, Costume24}, {Hippo, Costume19},
    {Human01, Costume1}, {Human02, Costume2}, {Human03, Costume3}, {Human04, Costume4}, {Human05, Costume5}, {Human05, Costume32},
    {Human06, Costume6}, {Human07, Costume7}, {Human08, Costume8}, {Human09, Costume9}, {Human09, Costume34}, {Human10, Costume10},
    {HumanChild01, Costume11}, {HumanChild02, Costume12}, {HumanChild03, Costume24}, {HumanChild04, Costume25}, {HumanChild05, Costume26},
    {HumanChild06, Costume11}, {HumanChild07, Costume2}, {Lion, Costume4}, {Monkey, Costume22}, {Owl, Costume6}, {Panda, Costume20},
    {Penguin, Costume7}, {Pig, Costume20}, {Raccoon, Costume21}, {Sheep, Costume23}, {Unicorn, Costume19}};

bool WearsAGift(const AnimalSaveData& one) {
  if (one.costumeType == None) return false;  // only in a damaged record, as friends always wear something
  const auto isHis = [&](auto& clothes) { return clothes.first == one.animalType; };
  return std::ranges::any_of(FirstClothes, isHis) && std::ranges::find(FirstClothes, std::pair(one.animalType, one.costumeType)) == std::end(FirstClothes);
}

void Count(const SaveDatabase::Record& record) {
  if (auto* one = dynamic_cast<AnimalSaveData*>(record.get()); one && WearsAGift(*one)) one->usage = std::max(one->usage, 1);
}

}  // namespace

void MarkDressedFriendsAsMoved(SaveDatabase& database) {
  for (auto& [_, records] : database.ItemData) for (auto& [id, record] : records) Count(record);
  for (auto& [_, orphans] : database.OrphanItems) for (auto& record : orphans) Count(record);
}

}  // namespace QX::Vesk::Core
