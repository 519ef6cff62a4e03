// Tests that a tool only changes the target that the child means, and nothing that it passes.
#include "FingerTest.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/SaveData.h"
#include "game/core/scenes/save/SaveWriter.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

struct OnlyMeantTest : FingerTest {
  struct Case {
    int place;
    const char *tool, *one;
    Vec2 spot;  ///< where the tool is held, relative to the friend's face or the furniture's position
  };
  static std::vector<Case> Cases() {
    const Vec2 hair{0, 0.9f}, face{0, -0.1f};
    return {{HairSalon, "HairScissors", "/HairSalon/Floor/Stool/Seat/Animal", hair},
            {HairSalon, "ElectricShaver", "/HairSalon/Floor/Stool/Seat/Animal", hair},
            {HairSalon, "HairSpray", "/HairSalon/Floor/Stool/Seat/Animal", hair},
            {Spa, "FacialMaskStick", "/Spa/Floor/Stool/Seat/Animal", face},
            {Beach, "BeachShovel_02", "/Beach/Ground/Castle", {0, 1}},
            {Desert, "Shovel", "/Desert/Ground/Heap1", {0, 0.6f}},
            {FairytaleRide, "GiantAxe", "/FairytaleRide/Ground/Beanstalk", {0, 2}}};
  }
  /// Returns a description of a friend's looks, or the saved state of a piece of furniture.
  static std::string LookOf(const char* path) {
    auto* object = Scenes::FindObject(path);
    if (!object) return ADD_FAILURE() << "there is no " << path, "";
    auto* who = object->Get<Animal>();
    if (!who) return SaveWriter().Write(*object->Get<SaveableObjectStatic>()->GetSaveData());
    const auto& look = *who->AnimalVisual();
    const Color mask = object->Find("Body/Breath/Head/FaceMask")->Get<PictureRenderer>()->color;
    return NameOf(look.GetHairType()) + " " + NameOf(look.GetHairColor()) + (mask.a > 0 ? " masked" : "") + (look.HaveMud ? " muddy" : "");
  }
  static Vec2 SpotOn(const Case& c) {
    auto* object = Scenes::FindObject(c.one);
    auto* who = object->Get<Animal>();
    return (who ? who->FacePosition() : object->Position().XY()) + c.spot;
  }
  /// Carries the tool to a spot beside the target.
  void Bring(const Case& c) {
    Visit(c.place);
    Carry(*Thing(c.tool), SpotOn(c) + Vec2{-3.5f, 0.5f}, 0.2f);
  }
};

TEST_F(OnlyMeantTest, ToolsOnlyChangeTargetsThatTheyRestOn) {
  for (auto& c : Cases()) {
    Bring(c);
    const auto before = LookOf(c.one);
    const Vec2 beside = finger;
    for (int side = 0; side < 2; ++side) Move(beside + Vec2{side ? 0.0f : 7.0f, 0}, 0.9f);
    EXPECT_EQ(LookOf(c.one), before) << c.tool << " changed a target that it only passed";
    Move(beside + Vec2{3.5f, -0.5f}, 0.4f);
    stage.Run(0.5f);
    EXPECT_NE(LookOf(c.one), before) << c.tool;
    LetGo();
  }
}

TEST_F(OnlyMeantTest, ToolsDroppedOnATargetChangeIt) {
  auto cases = Cases();
  cases.push_back({Spa, "SpaSponge", "/Spa/Floor/Stool/Seat/Animal", {}});
  for (auto& c : cases) {
    Bring(c);
    if (auto* who = Scenes::FindObject(c.one)->Get<Animal>()) who->LetItemMud();
    const auto before = LookOf(c.one);
    Move(finger + Vec2{3.5f, -0.5f}, 0.3f);
    stage.Release();
    stage.Run(0.5f);
    EXPECT_NE(LookOf(c.one), before) << c.tool;
  }
}

/// A finger carries the hairdresser, who holds scissors. They cut the hair of a customer to whom they are held, but not while they
/// only pass.
TEST_F(OnlyMeantTest, CarriedFriendsUseTheToolInTheirHand) {
  Visit(HairSalon);
  const char* path = "/HairSalon/Floor/Machine/Seat/Animal";
  auto* customer = Scenes::FindObject(path)->Get<Animal>();
  auto* dresser = Scenes::FindObject("/HairSalon/Floor/Stool/Seat/Animal")->Get<Animal>();
  auto* scissors = Thing("HairScissors");
  ASSERT_TRUE(dresser->LeftHandArea()->ForceTriggerAction(scissors));
  const auto before = LookOf(path);
  LookAt(dresser->FacePosition());
  finger = dresser->FacePosition();
  stage.Press(stage.ScreenPoint(Vec3(finger)));
  MoveFinger(finger + Vec2{0, 0.8f});
  stage.Run(0.4f);
  const auto toHair = [&] { return customer->FacePosition() + Vec2{0, 0.9f} - scissors->Component::Owner().GetBelow<ToolEnd>()->Position().XY(); };
  Move(finger + toHair() + Vec2{-3, 0}, 0.6f);  // passes the customer
  EXPECT_EQ(LookOf(path), before);
  Move(finger + toHair(), 0.4f);
  stage.Run(0.3f);
  Move(finger + toHair(), 0.1f);
  stage.Run(0.6f);
  EXPECT_NE(LookOf(path), before);
  LetGo();
}

/// A sponge is taken from a friend's hand. It must wash her if held to her face, but not if put back.
TEST_F(OnlyMeantTest, ToolsWorkOnTheFriendWhoHeldThem) {
  Visit(Spa);
  auto* who = Scenes::FindObject("/Spa/Floor/Stool/Seat/Animal")->Get<Animal>();
  auto* sponge = Thing("SpaSponge");
  ASSERT_TRUE(who->LeftHandArea()->ForceTriggerAction(sponge));
  who->LetItemMud();
  for (const bool isUsed : {false, true}) {
    const auto spot = SpotOf(*sponge);
    ASSERT_TRUE(spot);
    finger = *spot;
    stage.Press(stage.ScreenPoint(Vec3(finger)));
    stage.Run(0.15f);
    if (isUsed) Move(who->FacePosition(), 0.3f), stage.Run(0.6f);
    else Move(finger + Vec2{0.2f, 0.8f}, 0.25f), Move(*spot, 0.25f), stage.Run(0.2f);
    LetGo();
    EXPECT_EQ(who->AnimalVisual()->HaveMud, !isUsed);
  }
}

/// A tool is held at the edge of the screen, so that the view scrolls past all friends.
TEST_F(OnlyMeantTest, ToolsIgnoreFriendsThatTheViewScrollsPast) {
  for (auto* name : {"HairScissors", "Shampoo"}) {
    Visit(HairSalon);
    auto* tool = Thing(name);
    std::map<std::string, std::string> looks;
    for (auto* who : Scenes::FindAll<Animal>()) who->LetItemMud(), looks[who->Owner().Path()] = LookOf(who->Owner().Path().c_str());
    const auto spot = SpotOf(*tool);
    ASSERT_TRUE(spot) << name;
    stage.Press(stage.ScreenPoint(Vec3(*spot)));
    stage.Run(0.2f);
    LookAt({23, 5});  // no friend is at this view's left edge, where the tool is held first
    const Vec2 edge{200, stage.ScreenPoint(Vec3{0, 4.5f, 0}).y};
    for (int i = 0; i < 20; ++i) stage.MoveTo(edge + Vec2{0, float(i % 2)});
    const float before = Camera::Main()->Position().x;
    stage.Run(9);
    EXPECT_LT(Camera::Main()->Position().x, before - 12) << name;
    for (auto& [path, look] : looks) EXPECT_EQ(LookOf(path.c_str()), look) << name;
    LetGo();
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
