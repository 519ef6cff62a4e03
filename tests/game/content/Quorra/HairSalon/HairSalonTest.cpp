/*
 * Runs the hair salon: the machine that gives the friend in its chair a new style, the sprays, the
 * television, the broom and the till. The fixture loads the salon and keeps the machine's seat and
 * the friend who sits there from the start. Tests either call the machine directly and let a fixed
 * time pass, or play a script of finger movements. Going to another place and back replaces the
 * objects, so pointers are then looked up again.
 */
#include <cmath>

#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Quorra/HairSalon/HairSalonChangeHairAreaSlot.h"
#include "game/content/Quorra/HairSalon/QuorraHairSalonTV.h"
#include "game/content/Quorra/HairSalon/HairSalonTools.h"
#include "game/core/items/ActionAreaChangeHair.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetSaveData.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/SecretAnimalHolder.h"

namespace QX::Vesk::Quorra {
namespace {

struct HairSalonTest : ShopTest {
  void SetUp() override {
    Go(20400);
    machine = Find<HairSalonChangeHairAreaSlot>("/HairSalon/Floor/Machine/Seat");
    customer = machine->GetTargetAnimal();
    // Nearly every test relies on a friend who already sits in the chair, so the test stops here
    // if there is none.
    ASSERT_TRUE(customer);
  }
  /// Puts a new friend into the chair, and the last one onto the floor.
  Animal* Next(const char* who) {
    // The chair must be free before the next friend can sit down, so the last one is taken out and
    // put on the floor first.
    if (auto* last = machine->GetTargetAnimal()) {
      machine->InterruptAction(last);
      last->TryToAttach({}, Vec2{9, 1});
    }
    auto* next = Make<Animal>(std::string("characters/") + who);
    EXPECT_TRUE(machine->TriggerAction(next, false));
    return next;
  }
  // Waits long enough for a whole run of the machine: the hair changes after about 3.5 seconds,
  // and the machine is free again within 6.5.
  void Treat() {
    machine->OnTapchangeHairModule();
    stage.Run(6.5f);
  }
  static bool Heard(const char* sound) { return LocalSceneManager::Instance()->SoundPlayer()->IsSoundPlaying(sound); }
  HairSalonChangeHairAreaSlot* machine = nullptr;
  // The friend who sat in the chair at the start. Next doesn't change this pointer.
  Animal* customer = nullptr;
};

// Nineteen presses must lead back to the first style. The set drops repeats, so a size of 19 shows
// that no style came twice on the way.
TEST_F(HairSalonTest, TheButtonOffersEveryStyleInTurn) {
  const int first = machine->CurrentHairStyle();
  std::set<int> offered;
  for (int i = 0; i < 19; ++i) {
    offered.insert(machine->CurrentHairStyle());
    machine->OnTapButton();
  }
  EXPECT_EQ(machine->CurrentHairStyle(), first);
  EXPECT_EQ(offered.size(), 19u);
  // The set is sorted, so its first entry is the lowest style on offer. Types with a lower number
  // are not offered.
  EXPECT_EQ(*offered.begin(), static_cast<int>(AnimalHairType::HairStyle1));
}

TEST_F(HairSalonTest, AFriendDroppedOnATakenChairStandsBesideIt) {
  auto* next = Find<Animal>("/HairSalon/Floor/Stool/Seat/Animal");
  // Drops the friend on the customer's face and a little to each side of it.
  for (float beside : {0.0f, -0.6f, 0.6f}) {
    const Vec2 at = customer->FacePosition() + Vec2{beside, 0};
    stage.RunScript("look world:19,5.6\nwait 0.5\ndrag /HairSalon/Floor/Stool/Seat/Animal to world:" + std::to_string(at.x) + "," + std::to_string(at.y) + " in 0.6\nwait 1.5");
    EXPECT_EQ(next->HoldingArea(), Find<ActionAreaAttach>("/HairSalon/Floor"));
    // Far enough aside to leave the face free, but still less than 3 units from the customer.
    EXPECT_GT(std::abs(next->Position().x - customer->Position().x), 0.7f) << beside;  // the customer's face can be seen
    EXPECT_LT(std::abs(next->Position().x - customer->Position().x), 3) << beside;
  }
}

TEST_F(HairSalonTest, AFriendDroppedAtTheMachinesScreenStandsThere) {
  for (const char* height : {"3", "4", "5"}) {  // the finger's height when it drops the customer, in units
    std::string failure;
    // The round before left the customer on the floor, so each round seats him again. In the first
    // round he already sits there and has to be taken out before he can be put in.
    customer->HoldingArea()->InterruptAction(customer);
    ASSERT_TRUE(machine->TriggerAction(customer, false));
    ASSERT_TRUE(stage.RunScript("look world:18,5\nwait 0.5\npress friend:Human05\nmove world:19.9," + std::string(height) + " in 0.6\nwait 0.6\nrelease\nwait 1.5", &failure)) << failure;
    EXPECT_EQ(customer->HoldingArea(), Find<ActionAreaAttach>("/HairSalon/Floor")) << height;
    EXPECT_NEAR(customer->Position().x, 19.9f, 1) << height;
  }
}

TEST_F(HairSalonTest, TheMachineKeepsItsCustomerUntilTheNewHairIsDone) {
  auto* head = Scenes::FindObject("/HairSalon/Floor/Machine/Rail/Head");
  const int style = machine->CurrentHairStyle();
  machine->OnTapchangeHairModule();
  stage.Run(1);
  // The head has come down from its rest at 9.2, and the customer is inactive as long as the
  // machine works on him.
  EXPECT_NEAR(head->LocalPosition().y, 7.66f, 0.01f);
  EXPECT_EQ(customer->CurrentState(), ObjectState::InActive);
  // Both buttons must do nothing during a run. A restart would show below, as the new hair would
  // then come a second late.
  machine->OnTapButton();
  machine->OnTapchangeHairModule();
  EXPECT_EQ(machine->CurrentHairStyle(), style);
  stage.Run(2.4f);
  // This is 3.4 seconds after the start, and the change must come within the next 0.2. The check
  // needs a customer whose first hair differs from the style on offer.
  EXPECT_NE(customer->AnimalVisual()->GetHairType(), static_cast<AnimalHairType>(style));
  stage.Run(0.2f);
  EXPECT_EQ(customer->AnimalVisual()->GetHairType(), static_cast<AnimalHairType>(style));
  stage.Run(2.9f);
  EXPECT_FALSE(machine->IsBusy());
  EXPECT_EQ(customer->CurrentState(), ObjectState::Active);
  EXPECT_NEAR(head->LocalPosition().y, 9.2f, 0.01f);
}

/// A finger already touches the friend when another one starts the machine.
TEST_F(HairSalonTest, AFriendTakenOutOfTheStartingMachineKeepsHisHair) {
  const auto hair = customer->AnimalVisual()->GetHairType();
  machine->OnTapchangeHairModule();
  // Taken out before any time has passed. The 4 seconds that follow reach beyond the moment at
  // which the hair would have changed.
  machine->InterruptAction(customer);
  customer->TryToAttach({}, Vec2{9, 1});
  stage.Run(4);
  EXPECT_EQ(customer->AnimalVisual()->GetHairType(), hair);
}

TEST_F(HairSalonTest, NewHairKeepsTheOldColour) {
  const auto& parts = AnimalPartsManager::Instance();
  auto* look = customer->AnimalVisual();
  // The friend's colour may be Default, which stands for a colour that depends on the hair. It is
  // resolved with the old hair, before the treatment, because another style could have another
  // default.
  const auto before = parts.ResolveHairColor(look->GetAnimalType(), look->GetHairType(), look->GetHairColor());
  Treat();
  EXPECT_EQ(look->GetHairColor(), before);
  // A colour that was chosen needs no resolving and must stay as it is.
  look->SetHairColor(AnimalHairColorType::Green, true);
  Treat();
  EXPECT_EQ(look->GetHairColor(), AnimalHairColorType::Green);
  // Takes the green away as well, so that there is no earlier colour left to keep.
  look->SetHairColor(AnimalHairColorType::Default, true);
  look->SetHairType(AnimalHairType::Bald);  // without old hair, the new hair gets its default colour
  machine->OnTapButton();
  Treat();
  EXPECT_EQ(look->GetHairColor(), parts.GetHairData(static_cast<AnimalHairType>(machine->CurrentHairStyle()))->DefaultColor());
}

TEST_F(HairSalonTest, AnEmptyChairRattlesAndMonstersKeepTheirHair) {
  auto* head = Scenes::FindObject("/HairSalon/Floor/Machine/Rail/Head");
  const Vec3 rest = head->LocalPosition();
  // The machine refuses a monster without getting busy, while the empty chair below makes it
  // rattle.
  auto* monster = Next("Monster08");
  machine->OnTapchangeHairModule();
  EXPECT_FALSE(machine->IsBusy());
  machine->InterruptAction(monster);
  monster->TryToAttach({}, Vec2{9, 1});
  // Repeats the rattle to check that the machine gets free each time and can start again at once.
  for (int i = 0; i < 3; ++i) {
    machine->OnTapchangeHairModule();
    EXPECT_TRUE(machine->IsBusy());
    EXPECT_TRUE(Heard("Item_HairMachine_On"));
    stage.Run(1.47f);
    EXPECT_FALSE(machine->IsBusy());
  }
  stage.Run(0.5f);
  // Compares exactly, so even a small shift left over from the three rattles would fail.
  EXPECT_EQ(head->LocalPosition(), rest);
}

TEST_F(HairSalonTest, AFriendLeftUnderTheMachineCanBeTakenOutLater) {
  machine->OnTapchangeHairModule();
  stage.Run(2);
  // Leaves the salon in the middle of a run, while the friend is inactive. After loading he must
  // be active again, or no finger could take him.
  Go(20100);
  Go(20400);
  machine = Find<HairSalonChangeHairAreaSlot>("/HairSalon/Floor/Machine/Seat");
  ASSERT_TRUE(machine->GetTargetAnimal());
  EXPECT_EQ(machine->GetTargetAnimal()->CurrentState(), ObjectState::Active);
  // Uses a real drag and not InterruptAction, because the question is whether a finger can get
  // hold of him.
  stage.Drag(stage.ScreenPoint({17, 3.4f, 0}), stage.ScreenPoint({13.5f, 1.2f, 0}), 0.5f);
  stage.Run(1);
  EXPECT_FALSE(machine->GetTargetAnimal());
}

TEST_F(HairSalonTest, TheTelevisionNeverRepeatsPicturesOrShowsMonsters) {
  auto* tv = Find<QuorraHairSalonTV>("/HairSalon/Television");
  // Gives the name of the picture shown in a part of the set, or an empty name if there is none.
  const auto look = [](const char* part) {
    auto& picture = Find<PictureRenderer>(std::string("/HairSalon/Television/Set/") + part)->picture;
    return picture ? picture->Name() : "";
  };
  // Compares each picture with the one just before it, so a picture may come back later but not
  // twice in a row.
  for (int i = 0; i < 120; ++i) {
    const std::string head = look("Head"), screen = look("Screen");
    tv->ChangeFrame();
    EXPECT_NE(look("Head"), head);
    EXPECT_NE(look("Screen"), screen);
    EXPECT_EQ(look("Head").find("Monster"), std::string::npos);
  }
  tv->HandleOnTouch({});
  const std::string head = look("Head");
  // Read right after the touch, at the start of the swing. If the second touch restarted the
  // swing, the angle would be the same again.
  const float turn = Find<PictureRenderer>("/HairSalon/Television/Set")->Owner().LocalAngle();
  stage.Run(1.9f);
  EXPECT_EQ(look("Head"), head);
  tv->HandleOnTouch({});  // another touch doesn't restart the television's swing
  EXPECT_NE(Find<PictureRenderer>("/HairSalon/Television/Set")->Owner().LocalAngle(), turn);
  const std::string next = look("Head");
  // The picture changes by itself about 2 seconds after a touch: it is still the same after 1.9
  // seconds and another one after 2.1.
  stage.Run(2.1f);
  EXPECT_NE(look("Head"), next);
}

TEST_F(HairSalonTest, ABroomFindsTheMonsterInTheCurls) {
  auto* hideout = Find<SecretAnimalHolder>("/HairSalon/Floor/Curls/Hideout");
  ASSERT_TRUE(hideout->SecretAnimal());
  std::string failure;
  // The broom is first carried to a point beside the curls and then into them, so it moves through
  // them while held.
  EXPECT_TRUE(stage.RunScript("look world:32,5\nwait 1\npress Broom\nmove world:30,4 in 0.4\nmove /HairSalon/Floor/Curls in 0.4\nwait 0.3\nrelease\nwait 5", &failure)) << failure;
  EXPECT_FALSE(hideout->SecretAnimal());
}

TEST_F(HairSalonTest, HairSprayColoursOnlyTheFriendItIsHeldTo) {
  const Vec2 hair = customer->Owner().GetBelow<ActionAreaChangeHair>()->Position().XY();
  // The view must stand still before the finger moves, as the lambda below turns places into
  // screen points by the present view.
  ASSERT_TRUE(stage.RunScript("look /HairSalon/Floor/Machine/Seat\nwait 1"));
  const auto at = [&](Vec2 spot) { return stage.ScreenPoint(Vec3(spot)); };
  auto* spray = Scenes::FindAll<ShoppingQuorraHairSpray>().front();
  const auto before = customer->AnimalVisual()->GetHairColor();
  stage.Press(at(spray->Position().XY() + Vec2{0, 0.4f}));
  // Moves the finger in equal steps that end exactly at the target: 6 units in 30 steps are 0.2
  // units each.
  const auto move = [&](Vec2 from, Vec2 to, int steps) {
    for (int i = 1; i <= steps; ++i) stage.MoveTo(at(Lerp(from, to, float(i) / float(steps))));
  };
  move(spray->Position().XY(), hair + Vec2{-3, 0}, 20);
  move(hair + Vec2{-3, 0}, hair + Vec2{3, 0}, 30);
  // The spray has passed right across the hair, but moving past must not colour it.
  EXPECT_EQ(customer->AnimalVisual()->GetHairColor(), before);
  move(hair + Vec2{3, 0}, hair, 15);
  stage.Run(0.6f);
  // Checked before the finger lets go, so the hair must change while the spray is held to it.
  EXPECT_EQ(customer->AnimalVisual()->GetHairColor(), spray->Color());
  stage.Release();
}

TEST_F(HairSalonTest, AShortSprayColoursHairOnlyPartly) {
  auto* look = customer->AnimalVisual();
  // Watches the colour that is drawn, which changes gradually.
  auto* hair = customer->Owner().Find("Body/Breath/Head/FrontHair")->Get<PictureRenderer>();
  const Color before = hair->color;
  std::string failure;
  const Vec2 at = customer->Owner().GetBelow<ActionAreaChangeHair>()->Position().XY();
  EXPECT_TRUE(stage.RunScript("look /HairSalon/Floor/Machine/Seat\nwait 1\ndrag HairSpray to world:" + std::to_string(at.x) + "," + std::to_string(at.y) + " in 0.4",
                              &failure)) << failure;
  stage.Run(0.2f);
  EXPECT_NE(hair->color, before);
  EXPECT_NE(hair->color, look->FullHairColor()) << "the hair takes its new colour gradually";
  // Gives the colour time to go on changing. It must still stop short of the full colour, because
  // the spraying was short.
  stage.Run(2);
  // Adds up the differences in red, green and blue. From (1, 0, 0) to (0.5, 0.5, 0) the distance
  // is 1.
  const auto away = [&](Color from) { return std::abs(hair->color.r - from.r) + std::abs(hair->color.g - from.g) + std::abs(hair->color.b - from.b); };
  EXPECT_GT(away(look->FullHairColor()), 0.05f);
  EXPECT_GT(away(before), away(look->FullHairColor())) << "the hair is closer to the new colour than to the old one";
}

TEST_F(HairSalonTest, ThePoodleKeepsItsNewColour) {
  // Looks up the pet at each call, so it also works after the trip at the end.
  const auto color = [] { return std::static_pointer_cast<PetSaveData>(Scenes::FindAll<ItemPet>().front()->GetSaveData())->VisualSettings.Color1; };
  const Vec2 face = Scenes::FindAll<ItemPet>().front()->Position().XY() + Vec2{-0.1f, 0.8f};
  // Puts the blue spray 2 units left of the face and 1 above it. That is close, but it must not
  // colour the poodle yet.
  for (auto* spray : Scenes::FindAll<ShoppingQuorraHairSpray>())
    if (spray->Color() == AnimalHairColorType::Blue) Drop(spray, face + Vec2{-2, 1});
  EXPECT_EQ(color(), PetColor::None);
  std::string failure;
  const auto at = [](Vec2 spot) { return "world:" + std::to_string(spot.x) + "," + std::to_string(spot.y); };
  for (auto* spray : Scenes::FindAll<ShoppingQuorraHairSpray>())
    if (spray->Color() == AnimalHairColorType::Blue)
      EXPECT_TRUE(stage.RunScript("look " + at({face.x, 5}) + "\nwait 1\ndrag " + at(spray->Position().XY() + Vec2{0, 0.4f}) + " to " + at(face) + " in 0.6\nwait 1", &failure)) << failure;
  EXPECT_EQ(color(), PetColor::Blue);
  Go(20100);
  Go(20400);
  EXPECT_EQ(color(), PetColor::Blue);
}

TEST_F(HairSalonTest, CoinsAreSeenAndTakenOnlyWhileTheTillIsOpen) {
  auto* drawer = Find<ActionAreaAttach>("/HairSalon/Floor/Till/Drawer/Coins");
  // A copy of the list, so its size is still the first count after a coin has been taken.
  const auto coins = drawer->PossessedObjects();
  ASSERT_FALSE(coins.empty());
  std::string failure;
  ASSERT_TRUE(stage.RunScript("drag 60%,75% to 90%,75% in 0.5\nwait 1.5", &failure)) << failure;
  // The first round tries to take a coin from the closed till. The tap at its end opens the till
  // for the second.
  for (bool open : {false, true}) {
    EXPECT_EQ(coins[0]->CurrentState(), open ? ObjectState::Active : ObjectState::InActiveAndHiding);
    Vec2 at = stage.ScreenPoint(coins[0]->Position() + Vec3{0, 0.1f, 0});
    stage.Press(at);
    stage.Run(0.1f);
    // Moves the finger by 100 and -140 on the screen in 20 steps, and the stage runs one step
    // after each.
    for (int i = 0; i < 20; ++i, stage.Step()) stage.MoveTo(at += Vec2{5, -7});
    stage.Release();
    stage.Run(1.5f);
    // The bool counts as 0 or 1: the closed till keeps all its coins, and the open one has lost
    // exactly one.
    EXPECT_EQ(drawer->PossessedObjects().size(), coins.size() - open);
    if (!open) ASSERT_TRUE(stage.RunScript("tap /HairSalon/Floor/Till/Drawer\nwait 1", &failure)) << failure;
  }
}

}  // namespace
}  // namespace QX::Vesk::Quorra
