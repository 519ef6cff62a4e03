// Tests that a tool doesn't stay on the friend on whom it was used. It goes into her hand, or lies beside her.
#include "FingerTest.h"
#include "engine/objects/Template.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/world/AnimalDock.h"

namespace QX::Vesk::Core {
namespace {

struct ToolsAsideTest : FingerTest {
  static bool HasInHand(const Animal& who, const ItemDraggable& tool) {
    return who.LeftHandArea()->Holds(&tool) || who.RightHandArea()->Holds(&tool);
  }
  /// Returns a friend with two free hands, or null. Prefers friends who stand.
  Animal* WithFreeHands() {
    auto friends = InReach<Animal>();
    std::erase_if(friends, [](auto* one) { return !one->LeftHandArea()->CanAttach() || !one->RightHandArea()->CanAttach(); });
    const auto standing = std::ranges::find_if(friends, [](auto* one) { return one->HoldingArea()->IsFloorArea(); });
    return standing != friends.end() ? *standing : friends.empty() ? nullptr : friends.front();
  }
  /// Holds the tool's middle `height` units above the friend's eyes, and drops it.
  void Use(ItemDraggable& tool, const Animal& who, float height) {
    Carry(tool, who.FacePosition() + Vec2{0, height} - (Seen::MiddleOf(tool) - tool.Position().XY()));
    LetGo();
    stage.Run(2);
  }
};

TEST_F(ToolsAsideTest, FriendsTakeUsedToolsIntoTheirFreeHands) {
  const struct { int place; float height; std::vector<const char*> tools; } cases[] = {
      {FirstAidCenter, -1, {"Injector"}},
      {HairSalon, 0.3f, {"HairScissors", "HairSpray", "HairComb"}},
      {Spa, 0, {"FacialMaskStick"}},
  };
  for (auto& c : cases) {
    SaveDataManager::DeleteSaveData();  // so that each game begins with its own friends
    Visit(c.place);
    auto* who = WithFreeHands();
    ASSERT_TRUE(who);
    for (size_t i = 0; i < c.tools.size(); ++i) {
      auto* tool = Thing(c.tools[i]);
      Use(*tool, *who, c.height);
      const auto* holder = tool->HoldingArea();
      ASSERT_TRUE(holder) << c.tools[i];
      EXPECT_EQ(HasInHand(*who, *tool), i < 2) << c.tools[i] << " is in " << holder->Path();
      EXPECT_EQ(who->HatArea()->PossessedObjects().size(), 0u);
    }
  }
}

/// Older editions left tools on friends' heads, even on those of sleepers.
TEST_F(ToolsAsideTest, ToolsOnAFriendsHeadMoveToTheHand) {
  Visit(House1);
  auto* tool = Copy(*Resources::Load<Template>("GameItems/Lurra/FirstAidCenter/Forfex"))->Get<ItemDraggable>();
  tool->Initialize();
  for (auto* path : {"/House1/Downstairs/Animal", "/House1/Upstairs/ChildrensBed/Sleep/Animal"}) {
    auto* who = Scenes::FindObject(path)->Get<Animal>();
    ASSERT_TRUE(who->HatArea()->ForceTriggerAction(tool));
    stage.Run(2);
    EXPECT_TRUE(HasInHand(*who, *tool)) << path;
  }
}

/// Outside the dock, the tool would fall to the floor. The dock has none.
TEST_F(ToolsAsideTest, ToolsStayOnDockFriendsWithFullHands) {
  Visit(FirstAidCenter);
  auto* who = LocalSceneManager::Find()->AnimalDock()->Owner().GetBelow<Animal>();
  auto* tool = Thing("Forfex");
  ASSERT_TRUE(who && who->LeftHandArea()->ForceTriggerAction(Thing("Injector")) && who->RightHandArea()->ForceTriggerAction(Thing("Cup")));
  ASSERT_TRUE(who->HatArea()->ForceTriggerAction(tool));
  stage.Run(2);
  EXPECT_EQ(tool->HoldingArea(), who->HatArea());
}

}  // namespace
}  // namespace QX::Vesk::Core
