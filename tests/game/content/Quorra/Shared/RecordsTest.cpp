/*
 * Checks in three places that unknown fields put into an object's record come back in the next
 * record it gives.
 */
#include "../ShopTest.h"
#include "engine/data/Json.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Quorra {
namespace {

struct RecordsTest : ShopTest {};

TEST_F(RecordsTest, RecordsKeepUnknownFieldsOfNewerVersions) {
  Restart("Quorra");
  for (int place : {20100, 20300, 20500}) {
    Go(place);
    for (auto* object : Scenes::FindAll<SaveableObject>(Inactive::Include)) {
      // An empty Json is enough, since the comparison below is between pointers and not contents.
      const auto newer = std::make_shared<const Json>();
      object->OwnSaveData()->unknownMembers = newer;
      EXPECT_EQ(object->GetSaveData()->unknownMembers, newer) << object->Path();
    }
  }
}

}  // namespace
}  // namespace QX::Vesk::Quorra
