/*
 * Checks that a scene outside the known places leaves the save and its writer as they were, even
 * with a toy lying in it.
 */
#include "PlaceTest.h"
#include "engine/objects/Template.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(PlaceTest, ASceneThatIsNoPlaceIsNotSaved) {
  Go(10100);
  LinkerGameGlobalManager::Instance().TrySaveGameState();
  const std::string save = Save(), writer = Writer();
  assets.Write("scenes/Playroom.json", Assets::House("Playroom", R"("Floor")"));
  Scenes::Load("Playroom");
  auto* place = LocalSceneManager::Instance();
  place->Initialize();
  auto* toy = Copy(*Resources::Load<Template>("GameItems/Ostrel/House1/Ball1"))->Get<ItemDraggable>();
  toy->Initialize();
  Put(toy, "Floor", {0, -3});
  place->NotifyOrphanItem(toy, false);
  EXPECT_FALSE(place->SaveSceneData());
  LinkerGameGlobalManager::Instance().TrySaveGameState();
  EXPECT_EQ(Save(), save);
  EXPECT_EQ(Writer(), writer);
  // The toy mustn't be saved with the next place either.
  Go(10200);
  Go(10100);
  // An unknown scene in this pack has the id 10000 - 1000000 = -990000, so this number would
  // betray the toy.
  EXPECT_EQ(Save().find("-990000"), std::string::npos);
}

}  // namespace
}  // namespace QX::Vesk::Core
