// The moving toys of the toy store, where they stand.
#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/content/Quorra/Shared/QuorraVehicle.h"
#include "game/content/Quorra/ToyStore/StackingToys.h"
#include "game/content/Quorra/ToyStore/TapPlayAnimationInteract.h"
#include "game/content/Quorra/ToyStore/ToyStoreTrain.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int ToyStore = 20300, ShoppingCentre = 20100;

struct ToyStoreTest : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(ToyStore);
  }
  template <class T> static T* At(const std::string& path) { return Find<T>("/ToyStore/Downstairs/" + path); }
  static bool Sounds(const char* name) { return PlaceSounds::Player()->IsSoundPlaying(name); }
};

TEST_F(ToyStoreTest, AToyMovesOnceWithItsSoundAndEffect) {
  struct Case { const char *toy, *sound; float length; };
  for (auto [name, sound, length] : {Case{"Drummer", "ToyStore_Drummer", 22 / 18.0f}, Case{"Top", "ToyStore_Top", 3}}) {
    auto* toy = At<TapPlayAnimationInteract>(name);
    auto* effect = At<EffectController>(std::string(name) + "/Effect");
    toy->TryPlayAnimation();
    EXPECT_TRUE(Sounds(sound) && effect->IsPlaying()) << name;
    stage.Run(length * 0.6f);
    EXPECT_FALSE(toy->CanPlayAnimation()) << name;
    toy->TryPlayAnimation();
    stage.Run(length * 0.4f + 0.7f);  // the second tap didn't make it longer
    EXPECT_TRUE(toy->CanPlayAnimation() && !Sounds(sound)) << name;
  }
}

TEST_F(ToyStoreTest, TheTrainGoesRoundAndDrivesOnAtTheNextVisit) {
  auto* train = At<ToyStoreTrain>("Railway");
  auto* body = &At<QuorraVehicle>("Railway/Train")->Owner();
  train->ToggleTrain();
  stage.Run(0.1f);
  EXPECT_TRUE(Sounds("ToyStore_Train_Chugging") && Sounds("ToyStore_Train_ChooChoo"));
  for (int i = 0; i < 100 && body->LocalPosition().x < 1; ++i) {
    stage.Run(0.05f);
    // Whoever can stop it, stops it in view.
    if (train->CanInteract()) { EXPECT_GT(body->LocalPosition().x - At<QuorraVehicle>("Railway/Train")->StoppingDistance(), -2.9f); }
  }
  EXPECT_FALSE(train->CanInteract() && body->LocalPosition().x < -2.9f);
  for (int i = 0; i < 100 && body->LocalPosition().x < 1; ++i) stage.Run(0.05f);
  EXPECT_GT(body->LocalPosition().x, 4) << "it comes out at the right";

  const float left = body->LocalPosition().x;
  Go(ShoppingCentre);
  Go(ToyStore);
  body = &At<QuorraVehicle>("Railway/Train")->Owner();
  train = At<ToyStoreTrain>("Railway");
  EXPECT_TRUE(At<QuorraVehicle>("Railway/Train")->Driving() && Sounds("ToyStore_Train_Chugging"));
  EXPECT_TRUE(body->LocalPosition().x < left && body->LocalPosition().x > left - 6) << "it drove on from there";
  train->ToggleTrain();
  EXPECT_FALSE(At<QuorraVehicle>("Railway/Train")->Driving());
}

TEST_F(ToyStoreTest, RingsPileUpOnTheUnpackedStick) {
  auto* stick = dynamic_cast<StackingTubeStick*>(Thing("StackingTubeStick"));
  auto* red = Thing("StackingTubeRed");
  auto* blue = Thing("StackingTubeBlue");
  auto* slot = stick->ownedAreas.at(0).Get();
  EXPECT_FALSE(slot->Transform().IsActive()) << "in its carton";
  stick->Unpack();
  EXPECT_TRUE(slot->TriggerAction(red, false));
  EXPECT_FALSE(slot->CanItemTriggerArea(blue, false));
  EXPECT_TRUE(red->ownedAreas.at(0)->TriggerAction(blue, false));
  stage.Run(0.5f);
  auto* group = blue->Component::Owner().Get<SortingGroup>();
  EXPECT_FALSE(group->Enabled());
  EXPECT_GT(blue->Position().y, red->Position().y + 0.1f);

  red->ownedAreas.at(0)->InterruptAction(blue);
  EXPECT_TRUE(At<ActionArea>("TownTable/Top")->TriggerAction(blue, false));
  EXPECT_TRUE(group->Enabled());
}

TEST_F(ToyStoreTest, TheScriptPlaysThrough) { Play("toystore"); }

}  // namespace
}  // namespace QX::Vesk::Quorra
