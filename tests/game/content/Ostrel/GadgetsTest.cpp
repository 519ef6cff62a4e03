/*
 * Checks the fish tank, the tableware and the phone in House1. Each test enters the house itself
 * and then uses finger scripts, direct calls or both. The fork is read again after a restart, so
 * its look has to come from the save.
 */
#include "game/content/Ostrel/House1/Gadgets.h"

#include "../../HomeTest.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Core {
namespace {

struct GadgetsTest : HomeTest {
  void Play(const char* script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
};

TEST_F(GadgetsTest, FedFishRiseAndTheTinReturnsToItsPlace) {
  Go(House1);
  Play("drag 15%,97% to 85%,97% in 0.5\nwait 1.5\ndrag 15%,97% to 55%,97% in 0.5\nwait 1.5");
  const auto* surface = Scenes::FindObject("/House1/Upstairs/FishTank/Water")->Get<Collider2D>();
  // The tin is held over the tank for nine seconds, which gives the fish time to swim up.
  Play("press FishFood\nmove world:13.9,8.9 in 0.3\nwait 9\nrelease\nwait 1");
  // A fish counts as risen when it is less than 0.15 below the water's upper edge.
  for (auto* fish : {"Goldfish", "LilacFish"})
    EXPECT_GT(Scenes::FindObject(fish)->Position().y, surface->WorldBounds().max.y - 0.15f) << fish;
  EXPECT_EQ(Holder("FishFood"), "/House1/Upstairs/FishTank/Top");
}

TEST_F(GadgetsTest, TablewareKeepsItsLook) {
  const char* fork = "/House1/Downstairs/KitchenTable/Top/Plate/Top/Fork";
  // Finds the fork at each call, so the same lambda serves before and after the restart.
  const auto look = [&] { return Scenes::FindObject(fork)->Get<PictureRenderer>()->picture->Name(); };
  Go(House1);
  EXPECT_EQ(look(), "house1/ForkHeart");
  Go(Street);
  Restart();
  Go(House1);
  EXPECT_EQ(look(), "house1/ForkHeart");
}

TEST_F(GadgetsTest, AWrappedPhoneIsOff) {
  Go(House1);
  auto* phone = dynamic_cast<Ostrel::OstrelHouse1Phone*>(Thing("Phone"));
  Play("tap Phone\nwait 0.2");
  EXPECT_TRUE(phone->IsOn());
  // The phone was on until now, so it is the wrapping that switches it off.
  phone->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  EXPECT_FALSE(phone->IsOn());
}

}  // namespace
}  // namespace QX::Vesk::Core
