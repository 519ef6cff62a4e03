/*
 * Checks that a friend survives a restart with his hair colour, his hat and his sleep in bed, and
 * that default ids stay with their things when a scene gains others. SetUp() builds a small place
 * in the test's own assets, writes its default data, restarts and enters it. The first test
 * changes the cat, leaves the place, restarts and reads him again. The second writes default data
 * for two lists of things and compares the ids by look.
 */
#include "../scenes/PlaceTest.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

/// House1 has a bed, and a floor with a cat and a crown.
struct CharacterSavingTest : PlaceTest {
  void SetUp() override {
    const std::string project = Resources::ProjectFolder() + "templates/", own = assets.path + "templates/";
    for (auto* folder : {"characters", "hats", "GameItems/Shared"}) std::filesystem::create_directory_symlink(project + folder, own + folder);
    assets.Write("scenes/House1.json", R"({"objects": [{"template": "places/Place", "name": "House1",
        "LocalSceneManager": {"ownedAreas": ["Floor", "Bed"]}, "children": [
          {"name": "Floor", "at": [0, -3], "BoxCollider2D": {"size": [20, 1]}, "ActionAreaAttach": {"isFloorArea": true}},
          {"name": "Bed", "at": [3, 1], "BoxCollider2D": {"size": [4, 1]},
           "ActionAreaAttachSlot": {"triggerAnimalPose": true, "animalPose": "Sleep"}}]}]})");
    assets.Write("scenes/House1Items.json", R"({"objects": [{"name": "/House1/Floor", "children": [
        {"template": "characters/Cat", "at": [-2, 0]}, {"template": "hats/Crown", "at": [-5, 0]}]}]})");
    Restart();
    ASSERT_TRUE(DefaultDataAuthor::WriteDefaultData());
    Restart();
    Go(10100);
  }
  // Looks only among the active items of the current place and gives null when the item isn't
  // there. The cast is unchecked, so `itemId` must belong to a draggable item, as 100 (the cat)
  // and 600 (the crown) do.
  static ItemDraggable* Find(int itemId) {
    for (ItemBase* item : LocalSceneManager::Find()->ActiveItems())
      if (item->ItemId() == itemId) return static_cast<ItemDraggable*>(item);
    return nullptr;
  }
  static Animal* Cat() { return Find(100) ? Find(100)->AsAnimal() : nullptr; }
};

TEST_F(CharacterSavingTest, ASleepingFriendIsRestoredWithHisHat) {
  ASSERT_TRUE(Cat());
  EXPECT_EQ(Cat()->AnimalVisual()->GetAnimalType(), AnimalType::Cat);
  EXPECT_EQ(Cat()->AnimalVisual()->GetAnimalCostumeType(), AnimalCostumeType::Costume13);
  const auto state = std::dynamic_pointer_cast<AnimalSaveData>(Cat()->GetSaveData());
  state->hairTint = {0.5f, 0.25f, 0.75f, 1};  // partly dyed hair has such a colour
  // Differs from 10100, where the cat stands, so a value filled in again from the present place
  // would fail the check below.
  state->orignalDefaultLocation = 10200;
  Cat()->ApplySaveData(state);
  ASSERT_TRUE(Cat()->HatArea()->TriggerAction(Find(600), false));
  ASSERT_TRUE(Put(Cat(), "Bed", {3, 1}));
  // Leaving and restarting means the cat has to come back from stored data. Older pointers to him
  // are of no use then, which is why Cat() searches anew on each call.
  Go(10200);
  Restart();
  Go(10100);

  ASSERT_TRUE(Cat());
  const auto now = std::dynamic_pointer_cast<AnimalSaveData>(Cat()->GetSaveData());
  EXPECT_EQ(now->hairTint, state->hairTint);
  EXPECT_EQ(now->orignalDefaultLocation, 10200);
  EXPECT_EQ(Cat()->Owner().Parent()->Name(), "Bed");
  // The bed is at x = 3, and a sleeper turned by 90 degrees has his origin 3.05 further right, at
  // 6.05.
  EXPECT_NEAR(Cat()->Position().x, 3 + 3.05f, 0.01f);
  EXPECT_NEAR(Cat()->AnimalLimpManager()->BodyTransform()->LocalAngle(), 90, 0.01f);
  EXPECT_EQ(Cat()->AnimalVisual()->GetAnimalFaceType(), AnimalFaceType::Sleeping);
  ASSERT_EQ(Cat()->HatArea()->PossessedObjects().size(), 1u);
  EXPECT_NEAR(Cat()->HatArea()->PossessedObjects().front()->Position().x, Cat()->AnimalVisual()->HatPosition().x, 0.01f);
}

TEST_F(CharacterSavingTest, NewThingsDontChangeTheIdsOfOthers) {
  // Replaces the things on the floor, makes default data from them and returns the id for each
  // look. A list should hold each look only once, as a second cat would overwrite the first in the
  // map.
  const auto idsOfNewGame = [&](const std::vector<std::string>& things) {
    std::string list;
    for (auto& thing : things) list += (list.empty() ? "" : ", ") + ("{\"template\": \"" + thing + "\"}");
    assets.Write("scenes/House1Items.json", R"({"objects": [{"name": "/House1/Floor", "children": [)" + list + "]}]}");
    Restart();
    EXPECT_TRUE(DefaultDataAuthor::WriteDefaultData());
    std::map<std::string, std::string> ids;
    const auto defaults = SaveDataManager::LoadDefaultData(true);
    for (auto& [id, record] : *defaults->GetSceneItemData(10100)) {
      if (auto* animal = dynamic_cast<AnimalSaveData*>(record.get())) ids[NameOf(animal->animalType)] = id;
      if (auto* hat = dynamic_cast<AnimalHatSaveData*>(record.get())) ids["hat " + std::to_string(hat->hatType)] = id;
    }
    return ids;
  };
  const auto before = idsOfNewGame({"characters/Cat", "hats/Crown", "hats/Cap"});
  // Two newcomers join and the order changes, so ids given out by position would move: the cat
  // goes from first to last.
  const auto after = idsOfNewGame({"hats/ChefHat", "hats/Cap", "characters/Hippo", "hats/Crown", "characters/Cat"});
  // Without the counts, an empty `before` would let the loop pass with nothing compared.
  EXPECT_EQ(before.size(), 3u);
  EXPECT_EQ(after.size(), 5u);
  for (auto& [look, id] : before) EXPECT_EQ(after.at(look), id) << look;
}

}  // namespace
}  // namespace QX::Vesk::Core
