/*
 * Plays with the toys and machines of the toy shop in its real scene. SetUp restarts the game and
 * goes to the shop, then the tests find objects by path or name and use them through direct calls,
 * drops and drag scripts while the stage's time runs. Several tests leave for the shopping centre
 * and return, some with a restart on the way, to see what the save keeps. The objects are looked
 * up again after such a trip, since pointers from the earlier visit no longer count.
 */
#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/content/Quorra/Shared/QuorraMusicPlayer.h"
#include "game/content/Quorra/Shared/QuorraVehicle.h"
#include "game/content/Quorra/ToyStore/StackingToys.h"
#include "game/content/Quorra/ToyStore/TapPlayAnimationInteract.h"
#include "game/content/Quorra/ToyStore/ToyStoreDinosaur.h"
#include "game/content/Quorra/ToyStore/ToyStoreDinosaurController.h"
#include "game/content/Quorra/ToyStore/ToyStoreDoor.h"
#include "game/content/Quorra/ToyStore/ToyStoreLetterCube.h"
#include "game/content/Quorra/ToyStore/ToyStoreLighting.h"
#include "game/content/Quorra/ToyStore/ToyStoreRocket.h"
#include "game/content/Quorra/ToyStore/ToyStoreStage.h"
#include "game/content/Quorra/ToyStore/ToyStoreStageStars.h"
#include "game/content/Quorra/ToyStore/ToyStoreTrain.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

struct ToyStoreTest : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(ToyStore);
  }
  // Only for objects on the lower floor; things upstairs need Find with their full path.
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
    // The wait after the expected end must stay shorter than 0.6 of the length, or a prolonged
    // movement would go unnoticed. The drummer's 1.22 seconds allow 0.73: a movement begun again
    // at the second tap would end at 1.96, and the check comes at 1.92.
    stage.Run(length * 0.4f + 0.7f);  // the second tap doesn't prolong the movement
    EXPECT_TRUE(toy->CanPlayAnimation() && !Sounds(sound)) << name;
  }
}

TEST_F(ToyStoreTest, TheTrainGoesRoundAndDrivesOnAtTheNextVisit) {
  auto* train = At<ToyStoreTrain>("Railway");
  auto* body = &At<QuorraVehicle>("Railway/Train")->Owner();
  train->ToggleTrain();
  stage.Run(0.1f);
  EXPECT_TRUE(Sounds("ToyStore_Train_Chugging") && Sounds("ToyStore_Train_ChooChoo"));
  // The train drives to the left, so x falls until the train appears again on the right. The limit
  // of 100 steps, or 5 seconds, ends the loop even if the train never comes.
  for (int i = 0; i < 100 && body->LocalPosition().x < 1; ++i) {
    stage.Run(0.05f);
    // If a tap can stop the train, it must stop before the tunnel hides it.
    if (train->CanInteract()) { EXPECT_GT(body->LocalPosition().x - At<QuorraVehicle>("Railway/Train")->StoppingDistance(), -2.55f); }
  }
  EXPECT_FALSE(train->CanInteract() && body->LocalPosition().x < -2.55f);
  for (int i = 0; i < 100 && body->LocalPosition().x < 1; ++i) stage.Run(0.05f);
  // The loop ends at the first step that finds x at 1 or more. A value above 4 there means the
  // train jumped to the right end and didn't drive back through the middle.
  EXPECT_GT(body->LocalPosition().x, 4) << "the train comes back at the right end";

  EXPECT_TRUE(At<ActionAreaAttach>("Railway/Train/Wagon")->TriggerAction(Thing("RubberDucky"), true));
  EXPECT_TRUE(At<ActionAreaAttach>("Railway/Train/WagonEnd")->TriggerAction(Thing("ToyFox"), true));
  stage.Run(1);
  const float left = body->LocalPosition().x;
  Go(ShoppingCentre);
  // The restart makes sure that the train's place and its passengers come from the save and not
  // from objects still in memory.
  Restart("Quorra");
  Go(ToyStore);
  body = &At<QuorraVehicle>("Railway/Train")->Owner();
  train = At<ToyStoreTrain>("Railway");
  EXPECT_EQ(Holder("RubberDucky"), "/ToyStore/Downstairs/Railway/Train/Wagon") << "the duck still sits in the wagon";
  EXPECT_EQ(Holder("ToyFox"), "/ToyStore/Downstairs/Railway/Train/WagonEnd");
  EXPECT_TRUE(At<QuorraVehicle>("Railway/Train")->Driving() && Sounds("ToyStore_Train_Chugging"));
  // Driving on makes x smaller than before, and the limit of 6 units rules out a train that began
  // again somewhere else.
  EXPECT_TRUE(body->LocalPosition().x < left && body->LocalPosition().x > left - 6) << "the train drives on from where it was";
  // The train counts as not driving at once, while its sound gets a second to end.
  train->ToggleTrain();
  EXPECT_FALSE(At<QuorraVehicle>("Railway/Train")->Driving());
  stage.Run(1);
  EXPECT_FALSE(Sounds("ToyStore_Train_Chugging"));
}

TEST_F(ToyStoreTest, RingsPileUpOnTheUnpackedStick) {
  auto* stick = dynamic_cast<StackingTubeStick*>(Thing("StackingTubeStick"));
  auto* red = Thing("StackingTubeRed");
  auto* blue = Thing("StackingTubeBlue");
  auto* slot = stick->ownedAreas.at(0).Get();
  EXPECT_TRUE(stick->Packed());
  EXPECT_FALSE(slot->Transform().IsActive()) << "a stick in its carton takes no rings";
  stick->OnItemTap();
  EXPECT_TRUE(slot->TriggerAction(red, false));
  // The stick's slot takes a single ring. The next ring goes onto the area of the ring below, so
  // the pile is a chain from stick to red to blue.
  EXPECT_FALSE(slot->CanItemTriggerArea(blue, false));
  EXPECT_TRUE(red->ownedAreas.at(0)->TriggerAction(blue, false));
  stage.Run(0.5f);
  auto* group = blue->Component::Owner().Get<SortingGroup>();
  // A ring in the pile has its own sorting group switched off. It must be on again once the ring
  // lies on the table.
  EXPECT_FALSE(group->Enabled());
  EXPECT_GT(blue->Position().y, red->Position().y + 0.1f);

  red->ownedAreas.at(0)->InterruptAction(blue);
  EXPECT_TRUE(At<ActionArea>("TownTable/Top")->TriggerAction(blue, false));
  EXPECT_TRUE(group->Enabled());
}

TEST_F(ToyStoreTest, AnArrowFliesFromItsBowAndAPacifierStaysInTheMouth) {
  const Vec3 bow = Thing("ToyBow")->Position();
  // The arrow is let go just above the bow, which must shoot it more than 3 units to the right. It
  // then has to end on the floor like other things, not stay with the bow.
  Drop(Thing("ToyArrow"), bow.XY() + Vec2{0, 0.3f});
  EXPECT_GT(Thing("ToyArrow")->Position().x, bow.x + 3);
  EXPECT_TRUE(Thing("ToyArrow")->HoldingArea()->IsFloorArea());

  auto* cow = Find<Animal>("/ToyStore/Downstairs/Animal");
  // Let go 0.2 below the face position, the pacifier must be held by the cow itself and lie within
  // 0.25 of its mouth point.
  Drop(Thing("BabyPacifier"), cow->FacePosition() - Vec2{0, 0.2f});
  EXPECT_EQ(Thing("BabyPacifier")->Parent(), cow);
  EXPECT_LT(Distance(Thing("BabyPacifier")->Position().XY(), cow->Owner().Find("Body/Breath/Head/MouthPoint")->Position().XY()), 0.25f);
}

TEST_F(ToyStoreTest, ATallTowerSurvivesASave) {
  // Built on a letter cube, the tower is higher than bricks allow. Moved off the cube, it must still survive a save.
  std::vector<ItemDraggable*> tower{Thing("BrickRed"), Thing("BrickYellow"), Thing("BrickPink")};
  for (auto* cube : Scenes::FindAll<ToyStoreLetterCube>())
    if (cube->GetStackingDepth() == 1) tower.push_back(cube);
  // The swap puts a cube at the bottom and the red brick at the end, where resize cuts it off if
  // there are more than eight toys. At least five free cubes are needed, as a shorter list would
  // be filled up with null pointers.
  std::swap(tower.front(), tower.back());
  tower.resize(8);
  for (size_t i = 1; i < tower.size(); ++i) ASSERT_TRUE(tower[i - 1]->ownedAreas.at(0)->TriggerAction(tower[i], false)) << i;
  Drop(tower[1], {23, 0.5f});
  // The second toy takes all those above it along, so of the eight toys only the bottom cube stays
  // behind.
  ASSERT_EQ(tower[1]->GetStackingDepth(), 7);
  ASSERT_TRUE(tower[1]->HoldingArea() && tower[1]->HoldingArea()->IsFloorArea());

  // The ids outlive the scene, unlike the pointers, and serve to find the same toys after the
  // return.
  std::vector<std::string> ids;
  for (auto* toy : tower) ids.push_back(toy->UniqueDataID());
  Go(ShoppingCentre);
  Go(ToyStore);
  std::map<std::string, ItemDraggable*> toys;
  for (auto* toy : Scenes::FindAll<ItemDraggable>()) toys[toy->UniqueDataID()] = toy;
  // The count starts at 2 because toy 0 was left behind and toy 1 stands on the floor. Each of the
  // others must still have its old neighbour as its parent.
  for (size_t i = 2; i < ids.size(); ++i) {
    ASSERT_TRUE(toys[ids[i]]) << i;
    EXPECT_EQ(toys[ids[i]]->Parent(), toys[ids[i - 1]]) << i;
  }
  EXPECT_FALSE(toys[ids.back()]->ownedAreas.at(0)->CanItemTriggerArea(toys[ids.front()], false)) << "the full tower takes no more toys";
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(ToyStoreTest, TheStageKeepsItsStateBetweenVisits) {
  const std::string stagePath = "/ToyStore/Upstairs/Stage";
  auto music = [] { return QuorraMusicPlayer::Instance()->Get<SoundPlayer>()->IsSoundPlaying("BGM_ToyStoreStage"); };
  auto* curtain = Find<ToyStoreDoor>(stagePath + "/Curtain");
  auto* backdrops = Find<ToyStoreStageBGSwitchHelper>(stagePath + "/Backdrops");
  auto* stand = Find<ActionAreaAttach>(stagePath + "/Stand");
  auto* cow = Find<ItemDraggable>("/ToyStore/Upstairs/Animal");
  Drop(cow, {4, 9});
  ASSERT_TRUE(stand->Holds(cow));
  Find<ToyStoreSpeaker>(stagePath + "/Speaker")->PlayMusic();

  // The friend on the stage becomes inactive as soon as the curtain begins to close, and must be
  // active again after it has opened on the next visit.
  curtain->ToggleCurtain();
  stage.Run(0.2f);
  curtain->ToggleCurtain();  // has no effect, as the curtain still moves
  EXPECT_EQ(cow->CurrentState(), ObjectState::InActive);
  stage.Run(1);
  EXPECT_FALSE(curtain->IsOpen());
  const int backdrop = backdrops->CurrentIndex();
  // The backdrop has to differ from the first one, or the comparison after the return would also
  // pass for a stage that restored nothing.
  EXPECT_NE(backdrop, 0);

  Go(ShoppingCentre);
  EXPECT_FALSE(music());
  Go(ToyStore);
  curtain = Find<ToyStoreDoor>(stagePath + "/Curtain");
  EXPECT_FALSE(curtain->IsOpen());
  EXPECT_TRUE(music());
  EXPECT_EQ(Find<ToyStoreStageBGSwitchHelper>(stagePath + "/Backdrops")->CurrentIndex(), backdrop);
  curtain->ToggleCurtain();
  stage.Run(1);
  EXPECT_TRUE(curtain->IsOpen());
  const auto friends = Find<ActionAreaAttach>(stagePath + "/Stand")->PossessedObjects();
  // Exactly one friend may be on the stand, so the save has neither lost nor doubled it.
  ASSERT_EQ(friends.size(), 1u);
  EXPECT_EQ(friends.front()->CurrentState(), ObjectState::Active);
}

TEST_F(ToyStoreTest, FriendsOnTheStageTakeThingsHeldToTheirHands) {
  auto* singer = Find<Animal>("/ToyStore/Upstairs/Animal");
  Drop(singer, {4, 9});
  auto* boards = Find<ActionAreaAttach>("/ToyStore/Upstairs/Stage/Stand");
  ASSERT_TRUE(boards->Holds(singer));
  // Drags the thing with a finger as a player would, after moving the view to the stage, and
  // returns what holds it a second after it is let go.
  const auto bring = [&](const char* thing, Vec2 to) {
    std::string why;
    std::ostringstream script;
    script << "look world:8,5\nwait 0.5\ndrag " << thing << " to world:" << to.x << ',' << to.y << " in 0.6\nwait 1";
    EXPECT_TRUE(stage.RunScript(script.str(), &why)) << why;
    return Thing(thing)->Parent();
  };
  const Vec2 feet = singer->Position().XY();
  EXPECT_EQ(bring("Guitar", feet + Vec2{-0.3f, 0.5f}), singer);
  // The place of release decides who takes the thing: close to the body the singer does, but a
  // unit to the side it goes onto the stage.
  EXPECT_EQ(bring("ToyBow", feet + Vec2{1, 0.1f}), boards->Owner());
}

TEST_F(ToyStoreTest, NoStarTwinklesTwiceInARow) {
  auto* stars = Find<ToyStoreStageStars>("/ToyStore/Upstairs/Stage");
  for (int turn = 0; turn < 6; ++turn) {
    // Two stars twinkle at a time, and two seconds later neither of the new pair may come from the
    // pair noted here.
    const auto before = stars->Twinkling();
    stage.Run(2);
    ASSERT_EQ(stars->Twinkling().size(), 2u);
    for (int star : stars->Twinkling()) EXPECT_EQ(std::ranges::count(before, star), 0);
  }
}

TEST_F(ToyStoreTest, TheDinosaurDoesOneThingAtATime) {
  const std::string path = "/ToyStore/Upstairs/Dinosaur";
  auto* dinosaur = Find<ToyStoreDinosaur>(path);
  auto touch = [&](const char* control) { Find<QXRaycastReceiver>(path + control)->OnReceiverTouchAndRelease({}); };
  auto shows = [&](const char* picture) { return Find<Renderer>(path + picture)->Enabled(); };
  touch("/Lever");
  EXPECT_TRUE(dinosaur->Busy() && shows("/Munch") && !shows("/Resting"));
  // While the dinosaur munches, the button still lights up for a moment, but no dance begins.
  touch("/Button");
  EXPECT_TRUE(shows("/Button/On") && !shows("/Dance"));
  stage.Run(0.2f);
  EXPECT_FALSE(shows("/Button/On"));
  stage.Run(1.5f);
  // By now 1.7 seconds have passed since the lever was pulled. The munching must have ended by
  // itself and left the dinosaur ready for the next touch.
  EXPECT_TRUE(!dinosaur->Busy() && shows("/Resting") && !shows("/Munch"));
  touch("/Lever");
  EXPECT_TRUE(dinosaur->Busy()) << "the lever works again";
}

TEST_F(ToyStoreTest, TheDinosaurChewsOnAToyAndGivesItBack) {
  auto* fish = Thing("ToyPuffer");
  const Vec2 jaws = Find<ActionArea>("/ToyStore/Upstairs/Dinosaur/Resting/Mouth")->Position().XY();
  // The fish leaves its present area before it is moved, so that TryToAttach finds it a new one at
  // the jaws.
  fish->HoldingArea()->InterruptAction(fish);
  fish->Owner().SetPosition(jaws);
  fish->TryToAttach();
  stage.Run(0.7f);
  EXPECT_TRUE(Sounds("ToyStore_Dinosaur_Munch"));
  EXPECT_NEAR(fish->Position().y, jaws.y, 0.3f) << "the toy is still in the dinosaur's mouth";
  stage.Run(2.5f);
  // After about 3 seconds in all, the dinosaur must have let go of the toy. It belongs to the
  // upper floor and is active again, so it can be played with.
  EXPECT_EQ(Holder("ToyPuffer"), "/ToyStore/Upstairs");
  EXPECT_EQ(fish->CurrentState(), ObjectState::Active);
}

TEST_F(ToyStoreTest, EachLampGivesItsShareOfTheShopsLight) {
  auto* veil = Find<Renderer>("/ToyStore/Upstairs/Lighting");
  EXPECT_EQ(veil->color.a, 0);
  auto* lamp = Find<ToyStoreLight>("/ToyStore/Upstairs/StageLamp");  // gives half of the shop's light
  lamp->ToggleLight(false);
  stage.Run(0.2f);
  // The veil darkens gradually: after 0.2 seconds its alpha is near 0.2, on the way to the 0.35
  // that this lamp's share amounts to. Switching the lamp on takes the whole share away again.
  EXPECT_NEAR(veil->color.a, 0.2f, 0.03f);
  stage.Run(0.5f);
  EXPECT_NEAR(veil->color.a, 0.35f, 0.001f);
  lamp->ToggleLight(true);
  stage.Run(0.5f);
  EXPECT_NEAR(veil->color.a, 0, 0.001f);
}

TEST_F(ToyStoreTest, CubesThatSpellANameMakeFriendsGlad) {
  // A name also counts when read backwards, as XAM does for MAX. The whole text must match, so MA
  // is too short and MAXS too long, and small letters don't count.
  for (auto& [text, known] : std::map<std::string, bool>{{"MAX", true}, {"XAM", true}, {"MA", false}, {"MAXS", false}, {"max", false}, {"", false}})
    EXPECT_EQ(ToyStoreLetterCube::IsName(text), known) << text;
  std::map<LetterID, ToyStoreLetterCube*> cubes;
  for (auto* cube : Scenes::FindAll<ToyStoreLetterCube>()) cubes[cube->Letter()] = cube;
  auto* cow = Find<Animal>("/ToyStore/Upstairs/Animal");
  auto glad = [&] { return cow->AnimalVisual()->GetAnimalFaceType() == AnimalFaceType::Happy; };
  auto* top = cubes[LetterID::A]->ownedAreas.at(0).Get();
  // A already stands on M, so X on top of A completes the name from the bottom up.
  EXPECT_EQ(cubes[LetterID::A]->Parent(), cubes[LetterID::M]);
  Drop(cubes[LetterID::L], {12, 1});
  EXPECT_FALSE(glad());
  auto* floor = cubes[LetterID::X]->HoldingArea();
  // X has to leave its own area before the cube A can take it.
  floor->InterruptAction(cubes[LetterID::X]);
  EXPECT_TRUE(top->TriggerAction(cubes[LetterID::X], false));
  EXPECT_TRUE(glad());
  stage.Run(2.2f);
  EXPECT_FALSE(glad());
  Go(ShoppingCentre);
  // The check comes as soon as loading ends, while a sound started by the restored pile would
  // still be playing.
  VeskLoader::LoadSceneWithId(ToyStore);
  ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
  EXPECT_FALSE(ItemSoundManager::Instance()->Get<SoundPlayer>()->IsSoundPlaying("Fame")) << "the pile is from an earlier visit";
}

TEST_F(ToyStoreTest, ATowerCanGrowInFrontOfATable) {
  std::map<LetterID, ToyStoreLetterCube*> cubes;
  for (auto* cube : Scenes::FindAll<ToyStoreLetterCube>()) cubes[cube->Letter()] = cube;
  ItemDraggable* top = cubes[LetterID::L];
  for (auto next : {LetterID::E, LetterID::X, LetterID::A}) {
    // Every cube is let go slightly to the side and above the last one. It must become the child
    // of that cube, which then makes it the top for the next round.
    Drop(cubes[next], top->Position().XY() + Vec2{0.05f, 1.15f});  // a little above the pile, as a child lets it go
    ASSERT_EQ(cubes[next]->Parent(), top) << NameOf(next);
    top = cubes[next];
  }
}

TEST_F(ToyStoreTest, TheRocketAlwaysComesBackToItsPad) {
  auto* pad = Find<ToyStoreRocketInteract>("/ToyStore/Upstairs/Rocket");
  auto* rocket = Find<ToyStoreRocket>("/ToyStore/Upstairs/Rocket/Rocket");
  const Vec3 home = rocket->Position();
  auto* picture = Find<Renderer>("/ToyStore/Upstairs/Rocket/Rocket/Model");
  const int layer = picture->sortingLayer.value;
  // Several flights in a row show that each landing leaves the rocket ready for another launch.
  for (int flight = 0; flight < 4; ++flight) {
    pad->LaunchRocket();
    EXPECT_TRUE(Sounds("ToyStore_Rocket_Fly"));
    // A flight may take up to 60 steps of half a second, or 30 seconds, and the rocket must stay
    // within the shop at each step.
    for (int i = 0; i < 60 && rocket->CurrentState() != ToyStoreRocket::State::Exploded; ++i) {
      stage.Run(0.5f);
      const Vec3 at = rocket->Position();
      EXPECT_TRUE(at.x > -4 && at.x < 44 && at.y > 0 && at.y < 14) << at.x << ", " << at.y;
    }
    ASSERT_EQ(rocket->CurrentState(), ToyStoreRocket::State::Exploded);
    EXPECT_GT(picture->sortingLayer.value, layer) << "the flying rocket is drawn in front of the shop's objects";
    stage.Run(0.5f);
    // Half a second after the explosion all pictures of the rocket must have shrunk to almost
    // nothing.
    for (auto* part : rocket->Owner().GetAllBelow<PictureRenderer>()) EXPECT_LT(part->WorldBounds().Size().x, 0.01f) << part->Path() << " hasn't exploded";
    stage.Run(2.1f);
    EXPECT_EQ(rocket->CurrentState(), ToyStoreRocket::State::StandBy);
    // Being in the right spot isn't enough: the rocket must also be a child of its pad again.
    EXPECT_TRUE(Distance(rocket->Position(), home) < 0.01f && rocket->Owner().Parent() == &pad->Owner());
    EXPECT_EQ(picture->sortingLayer.value, layer);
    EXPECT_FALSE(Sounds("ToyStore_Rocket_Fly"));
  }
}

TEST_F(ToyStoreTest, FriendsInTheRocketFlyAlong) {
  auto* rocket = Find<ToyStoreRocket>("/ToyStore/Upstairs/Rocket/Rocket");
  const Vec3 home = rocket->Position();
  auto* rider = Scenes::FindAll<Animal>().front();
  Drop(rider, home.XY());
  EXPECT_EQ(rider->HoldingArea(), rocket->Seat());
  // Nothing here calls LaunchRocket, so the rocket must start because a friend has taken the seat.
  ASSERT_TRUE(stage.RunUntil([&] { return rocket->CurrentState() == ToyStoreRocket::State::Flying; }));
  stage.Run(1);
  EXPECT_LT(Distance(rider->Position().XY(), rocket->Position().XY()), 1);
  ASSERT_TRUE(stage.RunUntil([&] { return rocket->CurrentState() == ToyStoreRocket::State::StandBy; }, 30));
  EXPECT_EQ(rider->HoldingArea(), rocket->Seat());
  EXPECT_LT(Distance(rocket->Position(), home), 0.01f);
  // The rocket must stand upright again, not keep the tilt of its flight.
  EXPECT_NEAR(rocket->Owner().Up().y, 1, 0.01f);
  // The size is noted while the friend sits in the rocket. If loading scaled a seated friend once
  // more, the size after the restart would differ.
  const float size = rider->Component::Owner().WorldScale().x;
  Go(ShoppingCentre);
  Restart("Quorra");
  Go(ToyStore);
  const auto* seat = Find<ToyStoreRocket>("/ToyStore/Upstairs/Rocket/Rocket")->Seat();
  ASSERT_EQ(seat->PossessedObjects().size(), 1u);
  EXPECT_NEAR(seat->PossessedObjects().front()->Component::Owner().WorldScale().x, size, 0.01f);
}

TEST_F(ToyStoreTest, APresentOpensForAThingHeldOverIt) {
  auto* box = Thing("ToyStoreBoxGreen");
  auto* duck = Thing("RubberDucky");
  const Vec2 at = box->Position().XY();
  // The duck is first put 2 units beside the present, so the drag is a short one that starts
  // outside it.
  Drop(duck, at + Vec2{2, 0});
  std::string failure;
  EXPECT_TRUE(stage.RunScript("drag " + duck->Path() + " to " + box->Path() + " in 0.6\nwait 1.5", &failure)) << failure;
  EXPECT_EQ(duck->Parent(), box);
  // The present holds one thing at a time, so the frog must be out once the duck is in.
  EXPECT_NE(Thing("ToyFrog")->Parent(), box) << "the frog in the present makes way for the duck";
}

}  // namespace
}  // namespace QX::Vesk::Quorra
