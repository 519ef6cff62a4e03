#include "../ShopTest.h"
#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXRaycastReceiver.h"
#include "devtools/PlaceInspector.h"
#include "engine/math/Random.h"
#include "game/content/Quorra/Floor1/ItemWrappingPaper.h"
#include "game/content/Quorra/Floor1/QuorraFloor1Atm.h"
#include "game/content/Quorra/Floor1/QuorraFloor1Fountain.h"
#include "game/content/Quorra/Floor1/QuorraFloor1Spring.h"
#include "game/content/Quorra/Floor1/QuorraFloor1WrappingTable.h"
#include "game/content/Quorra/Floor1/QuorraFloor1WrappingWallPaperManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Quorra {
namespace {

struct Floor1Test : ShopTest {
  void SetUp() override {
    Go(ShoppingCentre);
    // The view doesn't always begin on this floor.
    LocalSceneManager::Instance()->CameraController()->SetCameraPosition({20, 0}, 0);
  }
  template <class T> static T* At(const std::string& path) { return Find<T>("/ShoppingQuorra/Floor1/Floor/" + path); }
  static ItemDraggable* First(const char* area) {
    return dynamic_cast<ItemDraggable*>(At<ActionAreaAttach>(area)->PossessedObjects().front());
  }
  static bool Sounds(const char* name) { return PlaceSounds::Player()->IsSoundPlaying(name); }
  /// Lets a finger pick up the thing and drop it on the floor.
  static void CarryOff(ItemDraggable* thing) {
    QXTouch touch(-100, TouchPhase::Began, {}, {}, 0, false, true);
    thing->PassToFinger({&touch, thing->Position(), nullptr, nullptr});
    thing->Component::Owner().SetPosition({20, 0.8f, 0});
    thing->ReleaseImmidiately();
  }
};

TEST_F(Floor1Test, TheCashMachineGivesOneCoinAtATime) {
  auto* atm = At<QuorraFloor1Atm>("Atm");
  auto* cash = At<ActionAreaAttach>("Atm/Cash");
  using enum QuorraFloor1Atm::AtmState;
  ItemDraggable* coin = nullptr;
  while (atm->GetAtmState() == Standby) {
    coin = First("Atm/Cash");
    EXPECT_EQ(coin->CurrentState(), ObjectState::InActive);
    atm->TryToDrawCash();
    stage.Run(2);
    atm->TryToDrawCash();  // has no effect, as the coin hasn't been taken yet
    EXPECT_EQ(atm->GetAtmState(), DrawingCash);
    EXPECT_EQ(coin->CurrentState(), ObjectState::Active);
    EXPECT_NEAR(coin->Position().y, atm->moneyMoveEndPoint->Position().y, 1e-3f);
    CarryOff(coin);
  }
  EXPECT_EQ(atm->GetAtmState(), Empty);
  atm->TryToDrawCash();
  EXPECT_TRUE(Sounds("ATMError"));
  stage.Run(3);

  // A coin that is put back can't be picked up. A drawn coin that nobody takes is back inside the machine when the place reopens.
  Drop(coin, atm->Position().XY() + Vec2{0, 2});
  EXPECT_EQ(coin->HoldingArea(), cash);
  EXPECT_EQ(coin->CurrentState(), ObjectState::InActive);
  atm->TryToDrawCash();
  stage.Run(2);
  Go(Cinema);
  Go(ShoppingCentre);
  EXPECT_EQ(At<QuorraFloor1Atm>("Atm")->GetAtmState(), Standby);
  EXPECT_EQ(First("Atm/Cash")->CurrentState(), ObjectState::InActive);
  EXPECT_GT(First("Atm/Cash")->Position().y, At<QuorraFloor1Atm>("Atm")->moneyMoveStartPoint->Position().y) << "the coin should be inside the machine";
}

TEST_F(Floor1Test, ATapTogglesTheNearestFountainJet) {
  auto* fountain = At<QuorraFloor1Fountain>("Fountain");
  const auto touch = [&](int jet) {
    QXRaycastHit hit;
    hit.worldPosition = fountain->waters[jet]->Position() + Vec3{0.1f, 0.3f};
    fountain->OnTouch(hit);
  };
  using enum FountainWaterState;
  touch(2);
  touch(2);  // has no effect, as the water is still rising
  EXPECT_EQ(fountain->waters[2]->waterState, start);
  EXPECT_EQ(fountain->waters[0]->waterState, stopped);
  stage.Run(1);
  EXPECT_EQ(fountain->waters[2]->waterState, loop);
  EXPECT_TRUE(Sounds("General_WaterFountain"));
  touch(2);
  stage.Run(2);
  EXPECT_EQ(fountain->waters[2]->waterState, stopped);
  EXPECT_FALSE(Sounds("General_WaterFountain"));
}

TEST_F(Floor1Test, ARideBouncesWhileSomebodySitsOnIt) {
  auto* ride = At<QuorraFloor1Spring>("SpringDuck");
  auto* seat = At<ActionAreaAttachSlot>("SpringDuck/Seat/Slot");
  auto* friend_ = At<ItemDraggable>("Animal");
  const float rest = ride->seatTransform->LocalPosition().y;
  seat->ForceTriggerAction(friend_);
  stage.Run(0.1f);
  seat->InterruptAction(friend_);
  stage.Run(0.5f);
  EXPECT_FALSE(Sounds("General_SpringRocker")) << "the friend left before the ride could start";
  seat->ForceTriggerAction(friend_);
  stage.Run(0.344f);
  EXPECT_NEAR(ride->seatTransform->LocalPosition().y, rest - 0.3f, 0.06f);
  EXPECT_TRUE(Sounds("General_SpringRocker"));
  seat->InterruptAction(friend_);
  stage.Run(2.1f);
  EXPECT_NEAR(ride->seatTransform->LocalPosition().y, rest, 1e-3f);
  EXPECT_FALSE(Sounds("General_SpringRocker"));
}

TEST_F(Floor1Test, GiftsAreWrappedOnTheTable) {
  auto* table = At<QuorraFloor1WrappingTable>("GiftTable");
  auto* slot = At<ActionAreaAttachSlot>("GiftTable/Wrapping");
  auto* top = At<ActionAreaAttach>("GiftTable/Top");
  auto* niche = At<ActionAreaAttach>("GiftTable/Niche");
  auto* bear = First("GiftTable/Top");
  table->ChangePaperColor(WrapEffectType::ShoppingQuorraGiftGreen);
  slot->TriggerAction(bear, false);
  EXPECT_EQ(bear->EffectManager()->GetSaveData().WrapType, WrapEffectType::ShoppingQuorraGiftGreen);
  EXPECT_TRUE(bear->IsWrapped() && slot->Holds(bear));
  stage.Run(0.7f);
  EXPECT_TRUE(top->Holds(bear) && !slot->Holds(bear));

  // The niche doesn't keep wrapped things. They move to the top of the table.
  niche->TriggerAction(bear, false);
  EXPECT_TRUE(top->Holds(bear));
  auto* brick = First("GiftTable/Niche");
  brick->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_TRUE(top->Holds(brick));

  // The bear is unwrapped, wrapped again, and caught by a finger in mid-air.
  bear->EffectManager()->UnWrapItem(false);
  LocalSceneManager::Show(bear->Position().XY());
  stage.Run(1);
  Random::Seed(1);  // with this seed, the bear hops to a spot where nothing hides it
  slot->TriggerAction(bear, false);
  stage.Run(0.2f);
  const Vec2 spot = stage.ScreenPoint(bear->Position() + Vec3{0, 0.3f});
  stage.Press(spot);
  stage.MoveTo(spot + Vec2{0, 60});
  stage.Run(0.4f);
  const Vec3 caught = bear->Position();
  stage.Run(0.4f);
  EXPECT_LT(Distance(bear->Position(), caught), 0.2f);
  EXPECT_FALSE(bear->HoldingArea());
  stage.Release();
  EXPECT_TRUE(bear->HoldingArea()) << "the bear lands in an area when the finger lets go";
  Drop(bear, {20, 0.8f});
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(Floor1Test, WrappingPaperWrapsThingsButNoFriends) {
  auto* stock = At<ActionAreaAttach>("GiftRolls/Stock");
  auto* sheet = dynamic_cast<ItemWrappingPaper*>(First("GiftRolls/Stock"));
  sheet->SetPaperType(WrapEffectType::ShoppingQuorraGiftYellow);
  const auto letGoOver = [&](ItemDraggable* thing) {
    stock->InterruptAction(sheet);
    sheet->ToggleObject(ObjectState::Active, true);
    sheet->Component::Owner().SetPosition(thing->Position() + Vec3{0, 0.3f});
    sheet->OnDragEnd(nullptr);
    EXPECT_TRUE(stock->Holds(sheet));
    EXPECT_EQ(sheet->CurrentState(), ObjectState::InActiveAndHiding);
    return thing->IsWrapped();
  };
  EXPECT_FALSE(letGoOver(At<ItemDraggable>("Animal")));
  auto* bear = First("GiftTable/Top");
  bear->EffectManager()->SetCanWrap(false);
  EXPECT_FALSE(letGoOver(bear));
  bear->EffectManager()->SetCanWrap(true);
  EXPECT_TRUE(letGoOver(bear));
  auto* ring = Find<ActionAreaAttach>("/ShoppingQuorra/Floor4/Floor/BalloonTable/Ring1");
  EXPECT_TRUE(letGoOver(dynamic_cast<ItemDraggable*>(ring->PossessedObjects().front()))) << "a big balloon can be wrapped, too";
  EXPECT_TRUE(letGoOver(Make("GameItems/Lurra/AmusementPark/ParkMap"))) << "and so can a map, which is also touched at a child object";
  auto* suitcase = Make("GameItems/Ostrel/House1/BigBox");
  suitcase->OnItemTap();  // an open suitcase is also touched at a child object
  suitcase->ToggleObject(ObjectState::InActiveAndHiding, true);
  EXPECT_FALSE(letGoOver(suitcase)) << "a hidden thing isn't wrapped";

  // A sheet that another finger holds isn't wrapped: it returns to the stack, and the next finger must get paper, not a parcel.
  auto* other = dynamic_cast<ItemDraggable*>(stock->PossessedObjects().front());
  ASSERT_NE(other, sheet);
  stock->InterruptAction(other);
  other->ToggleObject(ObjectState::Active, true);
  other->Component::Owner().SetPosition({40, 5, 0});
  EXPECT_FALSE(letGoOver(other));
  other->TryToAttach();

  // If a finger holds a sheet of paper when the child leaves, the sheet is back in the stack at the next visit.
  const size_t sheets = stock->PossessedObjects().size();
  QXTouch touch(-100, TouchPhase::Began, {}, {}, 0, false, true);
  auto* green = Find<QXRaycastReceiver>("/ShoppingQuorra/Floor1/Floor/GiftRolls/Green");
  At<QuorraFloor1WrappingWallPaperManager>("GiftRolls")->OnTouchDrag({&touch, green->Position(), nullptr, green});
  EXPECT_EQ(stock->PossessedObjects().size(), sheets - 1);
  Go(Cinema);
  Go(ShoppingCentre);
  EXPECT_EQ(At<ActionAreaAttach>("GiftRolls/Stock")->PossessedObjects().size(), sheets);
}

}  // namespace
}  // namespace QX::Vesk::Quorra
