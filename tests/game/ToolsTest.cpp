// Tests tools, soap, pens and instruments in the game's places, as a finger uses them.
#include <set>

#include "FingerTest.h"
#include "common/sound/SoundPlayer.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/Platform.h"
#include "game/content/Ostrel/House2/Mural.h"
#include "game/content/Ostrel/School/Plaster.h"
#include "game/content/Ostrel/School/SchoolThings.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/instruments/ItemInstrument.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/items/tools/WashingEnd.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/scenes/props/GrowsWatered.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/SoundKey.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

// Drives the game by touch: a test visits a place, carries a tool to a target, holds it there for
// a while, and then checks the sounds that are playing or the state of the target. The position of
// the finger is shared by the steps of a test: Carry leaves it where the tool was brought, and
// later strokes are measured from there. Sounds are asked for by name while they play, so these
// checks come soon after the touch. Listener counts key presses instead, where the exact number
// matters.
struct Listener {
  int notes = 0;
  void Hear() { ++notes; }
};

constexpr int MagicWand = 40519;  // the item id of MagicTruncheon

struct ToolsTest : FingerTest {
  // Things that can be dragged are aimed at by their visible middle, everything else by the middle
  // of the first collider at or below the object. A wrong path is recorded as a failure, and the
  // zero vector after the comma is returned, so the test runs on with a useless point.
  static Vec2 MiddleOf(const char* path) {
    auto* object = Scenes::FindObject(path);
    if (!object) return ADD_FAILURE() << "there is no " << path, Vec2{};
    auto* thing = object->Get<ItemDraggable>();
    return thing ? Seen::MiddleOf(*thing) : object->GetBelow<Collider2D>()->WorldBounds().Center().XY();
  }
  // Things and places play their sounds through two different players, and a test needn't know
  // which of them a sound belongs to.
  static bool Heard(const std::string& sound) {
    return ItemSoundManager::Instance()->IsSoundPlaying(sound) || PlaceSounds::Player()->IsSoundPlaying(sound);
  }
};

TEST_F(ToolsTest, TappedInstrumentsPlayTheirOwnSound) {
  std::set<InstrumentType> heard;
  for (int place : {House1, House2, Restaurant, NewYear, ToyStore, Cinema, PlayGround, Beach, Mountain, Atlantis, AmusementPark, FairytaleRide}) {
    Visit(place);
    for (auto* instrument : InReach<ItemInstrument>()) {
      stage.Tap(stage.ScreenPoint(Vec3(*SpotOf(*instrument))));
      stage.Run(0.1f);
      // The sound's name is built from the name of the enum member, so the two must stay spelled
      // alike.
      EXPECT_TRUE(Heard("Play_" + NameOf(instrument->GetInstrumentType()))) << instrument->Path();
      heard.insert(instrument->GetInstrumentType());
      // Lets the note fade. Heard knows only names, so a note that still sounds could pass for
      // that of the next instrument of the same kind.
      stage.Run(1);
    }
  }
  // One is taken off for None. A new kind of instrument makes this fail until a place that has it
  // is in the list above.
  EXPECT_EQ(heard.size(), EnumOf(InstrumentType::None).members.size() - 1) << "not all kinds of instruments were found";
}

TEST_F(ToolsTest, ToolsWorkOnTheirTargetsLikeATap) {
  struct Case {
    int place;
    const char *tool, *thing, *sound;
  };
  for (auto& c : std::initializer_list<Case>{
           {House1, "WateringCan", "SmallPlant3", "PickUp_Leaves"},
           {House2, "WateringCan", "/House2/Downstairs/Palm", "LeavesRustle"},
           {Park, "WateringCan", "/Park/Ground/Flower2", "FlowerSing"},
           {Street, "WateringCan", "/Ostrel1/Ground/Flowers1", "LeavesRustle"},
           {School, "WateringCan", "SmallPlant1", "FlowerSing"},
           {School, "BluePencil", "/School/Blackboard", "PenWrites"},
           {Ship, "WateringCan", "ShipFlower", "FlowerSing"},
           {Spa, "WateringCan", "SmallPlant1", "FlowerSing"},
           {DeepSea, "WateringCan", "Weed1", "LeavesRustle"},
           {Restaurant, "ViolinPart", "Violin", "Play_Violin"},
           {NewYear, "Drumstick", "/ChineseNewYear/Ground/Drum/Skin", "NewYear_Drum"},
           {ToyStore, "GlockenspielStick", "Glockenspiel", "Play_Glockenspiel"},
           {PlayGround, "Drumstick", "AfricanDrum02", "Play_LowDrum"},
           {AmusementPark, "Hammer", "/AmusementPark/Ground/BellTower", "Amusement_Strike"},
           {FirstAidCenter, "ToothBrush", "/FirstAidCenter/Ground/Crocodile/Tooth3", "FirstAid_Tooth"}}) {
    Visit(c.place);
    const Vec2 at = MiddleOf(c.thing);
    Carry(*Thing(c.tool), at, 0.3f);
    const Vec2 there = finger;
    // Some tools work as soon as they arrive, and then no stroke is made. Others need movement: up
    // to five strokes go 0.7 units up and back, with 0.2 of stage time at each end, so 5 * 2 * 0.2
    // = 2 at most. The loop stops at the first sound, before it can fade.
    for (int strokes = 0; strokes < 5 && !Heard(c.sound); ++strokes)
      for (const float height : {0.7f, 0.0f}) MoveFinger(there + Vec2{0, height}), stage.Run(0.2f);
    EXPECT_TRUE(Heard(c.sound)) << c.tool << " made no sound on " << c.thing;
    LetGo();
  }
}

TEST_F(ToolsTest, FlowersOnlyGrowWhileTheWateringCanRests) {
  struct Case {
    int place;
    const char* flower;
  };
  for (auto& [place, flower] : {Case{Park, "/Park/Ground/Flower2"}, Case{Park, "/Park/Ground/Flower"}, Case{Street, "/Ostrel1/Ground/Flower:3"}}) {
    Visit(place);
    // Finds the flower anew at each call, because the place is left and opened again further down
    // and a kept pointer might not outlive that.
    const auto height = [&] { return Scenes::FindObject(flower)->GetBelow<PictureRenderer>()->WorldBounds().Size().y; };
    const float before = height();
    const Vec2 at = MiddleOf(flower);
    Carry(*Thing("WateringCan"), at + Vec2{-3.5f, 0.5f}, 0.2f);
    const Vec2 beside = finger;
    // Sweeps 7 units to the right and back without a rest. At i = 25 the can has gone 3.5 units
    // and is over the flower, at i = 50 it turns, and at i = 75 it passes the flower again.
    // Neither pass may make the flower grow.
    for (int i = 1; i <= 100; ++i) MoveFinger(beside + Vec2{7 * (i < 50 ? i : 100 - i) / 50.0f, 0});
    stage.Run(0.1f);
    EXPECT_FLOAT_EQ(height(), before) << flower;
    // Undoes the offset of -3.5 and 0.5 with which the can was carried here, so that it now rests
    // at the flower's middle.
    MoveFinger(beside + Vec2{3.5f, -0.5f});
    stage.Run(1.5f);
    EXPECT_GT(height(), before * 1.15f) << flower;
    LetGo();
    stage.Run(20);
    EXPECT_GT(height(), before * 1.15f) << flower;
    Go(House1);
    Go(place);
    // The comparison works both ways: a flower that can be dragged must still be larger after the
    // return, and one that is fixed to its place must have lost its growth.
    const bool isThing = Scenes::FindObject(flower)->Get<ItemDraggable>();
    EXPECT_EQ(height() > before * 1.15f, isThing) << flower << ": only flowers that can be picked up should keep their size";
  }
}

/// Writes a flower's growth into the save as earlier versions did. With `isOnItsWayHome`, the flower was thrown into the bin, and
/// reappears when its place opens.
TEST_F(ToolsTest, FlowersKeepTheirSizeFromEarlierVersions) {
  struct Case {
    int place;
    const char* name;
    bool isOnItsWayHome;
  };
  for (auto& [place, name, isOnItsWayHome] : {Case{Park, "/Park/Ground/Flower", false}, {House1, "Flower", false}, {House1, "Flower", true}}) {
    Visit(place);
    Thing(name)->Get<GrowsWatered>()->SetGrown(0.5f);
    // The id is kept instead of the pointer, as the flower is a new object once the place is
    // loaded from the changed save.
    const std::string id = Thing(name)->UniqueDataID();
    if (isOnItsWayHome) LocalSceneManager::Instance()->NotifyOrphanItem(Thing(name), false);
    ASSERT_TRUE(LocalSceneManager::Instance()->SaveSceneData());
    const std::string file = Platform::Current().SharedFolder() + "savedata.json";
    auto save = *Json::ReadFile(file);
    int grown = 0;
    // Turns a record of today into an old one. A growth of 0.5 moves from the record itself into
    // its EffectSaveData, and a plant's record gets the type of a plain item. Records that had
    // grown are counted, so that the test can't pass on a save in which there was nothing to
    // change.
    const auto age = [&](Json& record) {
      const double growth = record["Growth"].Number();
      record.Remove("Growth");
      if (Json* shared = record.Find("EffectSaveData")) shared->Set("Growth", Json(growth));
      if (record["$type"].Text().ends_with(".ItemPlantSaveData")) record.Set("$type", Json("QX.Vesk.Core.ItemSaveData"));
      grown += growth > 0;
    };
    // For the flower from the bin, the records of the places stay untouched. The count can then
    // come only from the orphans, which proves that the flower was really saved among them.
    if (!isOnItsWayHome) for (auto& saved : save.Find("ItemData")->Items()) for (auto& [_, record] : saved.Find("Value")->Members()) age(record);
    for (auto& [_, orphans] : save.Find("OrphanItems")->Members()) for (auto& record : orphans.Items()) age(record);
    ASSERT_GT(grown, 0) << name;
    // The changed file must be written before the manager's statics are reset, because the next
    // visit is meant to read it.
    Files::Write(file, save.Write(-1));
    SaveDataManager::ResetStatics();
    Visit(place);
    const auto things = Scenes::FindAll<ItemDraggable>();
    const auto flower = std::ranges::find_if(things, [&](auto* thing) { return thing->UniqueDataID() == id; });
    ASSERT_NE(flower, things.end()) << name;
    EXPECT_FLOAT_EQ((*flower)->Get<GrowsWatered>()->Grown(), 0.5f) << name << (isOnItsWayHome ? " back from the bin" : "");
  }
}

/// The drumstick's head isn't where the finger is. The finger decides which drum sounds.
TEST_F(ToolsTest, DrumsticksPlayTheDrumUnderTheFinger) {
  Visit(PlayGround);
  const auto stick = SpotOf(*Thing("Drumstick"));
  ASSERT_TRUE(stick);
  stage.Press(stage.ScreenPoint(Vec3(*stick)));
  // Lifts the stick first and gives it time to follow, so that it is properly held before the
  // finger goes to the drum. The neighbour, AfricanDrum02, plays Play_LowDrum, so a wrong choice
  // would be noticed.
  MoveFinger(*stick + Vec2{0, 1.5f});
  stage.Run(0.3f);
  MoveFinger(MiddleOf("AfricanDrum01"));
  stage.Run(0.2f);
  EXPECT_TRUE(Heard("Play_HighDrum"));
  LetGo();
}

TEST_F(ToolsTest, WandsWorkOnAllThingsLikeATap) {
  Visit(Cafe);
  auto* wand = Thing("Scepter");
  Carry(*wand, MiddleOf("Snail"), 0.6f);
  EXPECT_TRUE(Heard("SnailWhistle"));
  LetGo();
  Carry(*wand, MiddleOf("/EnchantedCafe/Ground/Ride"), 0.6f);
  EXPECT_TRUE(Heard("Cafe_CupRide"));
  LetGo();

  // An egg hatches after several taps, but after only one wave of the wand.
  auto* egg = Thing("/EnchantedCafe/Ground/Eggcup2/Egg/HatchableEgg");
  ASSERT_TRUE(egg);
  Carry(*wand, Seen::MiddleOf(*egg), 0.8f);
  LetGo();
  // A hatched egg is only hidden and inactive, so the pointer can still be asked for its state.
  EXPECT_EQ(egg->CurrentState(), ObjectState::InActiveAndHiding) << "the egg hasn't hatched";
}

TEST_F(ToolsTest, AWandStartsARideWhereATapDoes) {
  Visit(FairytaleRide);
  auto* wand = Thing("MagicTruncheon");
  Carry(*wand, MiddleOf("/FairytaleRide/Ground/Train/Cars/Engine"));
  EXPECT_TRUE(Heard("Fairytale_TrainRides"));
  LetGo();
  Carry(*wand, MiddleOf("/FairytaleRide/Ground/Dragon/Whole/Head/Skull"));
  EXPECT_TRUE(Heard("PostPigeonFly"));
  LetGo();
}

/// The swing hangs from an oak, whose trunk reacts to a tap with a laugh.
TEST_F(ToolsTest, AWandStartsTheSwingThatItTouches) {
  Visit(Park);
  auto* wand = ItemDraggablePoolManager::Instance().GetItem(MagicWand);
  wand->Owner().SetActive(true);
  wand->Initialize();
  // The wand and the friend from the seat are set down well apart. If he stayed on the swing, the
  // wand could work on him instead of the board.
  Drop(wand, {50, 1});
  Drop(Thing("/Park/Ground/Oak/Seat/Sit/Animal"), {46, 1});
  // The board is 2.84 units below the seat's origin. ToWorld converts the point, so the aim also
  // holds if the seat is turned or scaled.
  Carry(*wand, Scenes::FindObject("/Park/Ground/Oak/Seat")->ToWorld(Vec3{0, -2.84f}).XY());  // its board
  EXPECT_TRUE(Heard("SwingCreak"));
  EXPECT_FALSE(Heard("OakLaughs"));
  LetGo();
}

TEST_F(ToolsTest, AWandForAFriendLeavesTheFurnitureBehindHimAlone) {
  Visit(FairytaleRide);
  auto* wand = Thing("MagicTruncheon");
  auto* frog = Scenes::FindObject("/FairytaleRide/Ground/Animal:4")->Get<Animal>();
  Drop(wand, {50, 1});
  Take(*wand, frog->FacePosition());
  for (const float up : {2.0f, 0.0f}) MoveFinger(frog->FacePosition() + Vec2{0, up});
  stage.Run(0.8f);
  // Shows that the wand did work on the frog. Without this, the dragon's silence below would prove
  // nothing.
  EXPECT_TRUE(Heard("StarChime"));
  EXPECT_FALSE(Heard("PostPigeonFly")) << "the dragon behind the frog has flown off";
  LetGo();
}

TEST_F(ToolsTest, FriendsCarriedWithAWandHatchNoEggs) {
  Visit(Cafe);
  auto* egg = Thing("/EnchantedCafe/Ground/Eggcup2/Egg/HatchableEgg");
  auto* wand = Thing("Scepter");
  auto* friend_ = InReach<Animal>().front();
  // The wand has to leave the area that holds it before it is given to the friend's hand.
  wand->HoldingArea()->InterruptAction(wand);
  ASSERT_TRUE(egg && friend_->RightHandArea()->TriggerAction(wand, false));
  stage.Run(1);
  // Held for 1.5, nearly twice the 0.8 after which the same wand hatches this egg when the finger
  // holds it. The egg stays whole because of the friend, not for lack of time.
  Carry(*friend_, Seen::MiddleOf(*egg), 1.5f);
  LetGo();
  EXPECT_EQ(egg->CurrentState(), ObjectState::Active);
}

TEST_F(ToolsTest, ToolsThatLieAtTheirTargetAreSilent) {
  Visit(ToyStore);
  auto* stick = Thing("GlockenspielStick");
  // Drop leaves the stick at the same target at which a carried one plays, so only the missing
  // finger makes the difference.
  Drop(stick, MiddleOf("Glockenspiel"));
  EXPECT_FALSE(Heard("Play_Glockenspiel"));
}

TEST_F(ToolsTest, AllSoapWashesFriendsAndPets) {
  for (int place : {House1, House2, Restaurant, Supermarket, HairSalon, PetStore, Spa, SwimmingPool}) {
    Visit(place);
    auto* friend_ = InReach<Animal>().front();
    const auto pets = InReach<ItemPet>();
    int washed = 0;
    for (auto* thing : InReach<ItemDraggable>()) {
      auto* soap = thing->Component::Owner().GetBelow<WashingEnd>();
      // GetBelow can also find soap in a friend's hand, so friends are skipped, and so are things
      // that only dry.
      if (!soap || soap->OnlyDries() || thing->AsAnimal()) continue;
      friend_->LetItemMud();
      Carry(*thing, friend_->FacePosition() - Vec2{0, 0.3f}, 2 * Washing::Takes + 0.4f);
      EXPECT_FALSE(friend_->AnimalVisual()->HaveMud) << thing->Path();
      LetGo();
      ++washed;
      // The count has just gone up, so it is 1 for the first soap of a place. Only that one is
      // tried on a pet, while every soap is tried on the friend.
      if (pets.empty() || washed > 1) continue;
      pets.front()->LetItemMud();
      Carry(*thing, Seen::MiddleOf(*pets.front()), 2 * Washing::Takes + 0.4f);
      EXPECT_FALSE(pets.front()->PetVisual()->HaveMud()) << thing->Path();
      LetGo();
    }
    // Without this, a place in which no soap was found would pass unnoticed.
    EXPECT_GT(washed, 0) << place;
  }
}

TEST_F(ToolsTest, TheElephantsWaterWashesMuddyFriends) {
  Visit(Desert);
  auto* muddy = InReach<Animal>().front();
  auto* elephant = Scenes::FindObject("/Desert/Ground/Elephant");
  muddy->LetItemMud();
  PutFriend(*muddy, elephant->Position().XY() + Vec2{-2, 1});
  // The friend must still be muddy beside the elephant, so that the tap alone accounts for the
  // washing.
  EXPECT_TRUE(muddy->AnimalVisual()->HaveMud);
  stage.Tap(stage.ScreenPoint(elephant->Position() + Vec3{0.4f, 1.5f, 0}));
  stage.Run(0.5f);
  EXPECT_FALSE(muddy->AnimalVisual()->HaveMud);
}

TEST_F(ToolsTest, ASpongeWashesTheDishInTheSink) {
  Visit(Restaurant);
  auto* plate = Thing("/Restaurant/Downstairs/Worktop/Shelf/Plate");
  Drop(plate, Scenes::FindObject("/Restaurant/Downstairs/Sink")->Position().XY() + Vec2{0.2f, 1.8f});
  Carry(*Thing("/Restaurant/Downstairs/Sink/Off/Top/WashingSponge"), Seen::MiddleOf(*plate), 0.6f);
  EXPECT_TRUE(Heard("Lathering"));
  LetGo();
}

/// A held sponge is above the finger, but must wash the flat pan under the finger.
TEST_F(ToolsTest, PansAreWashedByASpongeOrRunningWater) {
  Visit(Restaurant);
  auto* pan = Thing("CookingPan");
  const Vec2 sink = Scenes::FindObject("/Restaurant/Downstairs/Sink")->Position().XY();
  Drop(pan, sink + Vec2{0.2f, 1.8f});
  const auto sponge = SpotOf(*Thing("WashingSponge"));
  ASSERT_TRUE(sponge);
  stage.Press(stage.ScreenPoint(Vec3(*sponge)));
  MoveFinger(sink + Vec2{-1, 4});
  stage.Run(0.3f);
  // Here the finger itself goes to the pan's middle, whereas Carry would be given the point for
  // the sponge.
  MoveFinger(Seen::MiddleOf(*pan));
  stage.Run(0.6f);
  EXPECT_TRUE(Heard("Lathering"));
  LetGo();
  stage.Tap(stage.ScreenPoint(Vec3(sink + Vec2{0.34f, 2.35f})));
  stage.Run(1);
  EXPECT_TRUE(pan->EffectManager()->IsDripping());
}

TEST_F(ToolsTest, APenWritesOnEachSheet) {
  using Ostrel::SchoolExamPaper;
  for (int place : {House2, Street, PostOffice, School, ToyStore, Ship, Desert}) {
    Visit(place);
    if (InReach<Ostrel::SchoolPenItem>().empty()) {  // brings a pen if the place has none
      auto* pen = Copy(*Resources::Load<Template>("GameItems/Ostrel/School/GreenPencil"))->Get<Ostrel::SchoolPenItem>();
      pen->Initialize();
      Drop(pen, Camera::Main()->Position().XY());
    }
    for (auto* sheet : Scenes::FindAll<SchoolExamPaper>())  // takes sheets out of drawers and letter boxes
      if (sheet->CurrentState() != ObjectState::Active && !sheet->IsWrapped()) Drop(sheet, Camera::Main()->Position().XY());
    // Asked for only now, so that the sheets just taken out of drawers are among them.
    const auto sheets = InReach<SchoolExamPaper>();
    EXPECT_FALSE(sheets.empty()) << place;
    for (auto* sheet : sheets) {
      if (sheet->PaperIndex() != SchoolExamPaper::Blank) continue;  // already written on, perhaps together with the previous sheet
      Carry(*InReach<Ostrel::SchoolPenItem>().front(), Seen::MiddleOf(*sheet));
      EXPECT_NE(sheet->PaperIndex(), SchoolExamPaper::Blank) << sheet->Path();
      LetGo();
    }
  }
}

/// Short and long strokes must write, even if they go far beyond the sheet.
TEST_F(ToolsTest, PensWriteWithStrokesButNotWhilePassing) {
  using Ostrel::SchoolExamPaper;
  for (const float width : {0.4f, 0.9f, 1.6f}) {
    Visit(School);
    const auto* sheet = InReach<SchoolExamPaper>().front();
    const Vec2 middle = Seen::MiddleOf(*sheet);
    ASSERT_NO_FATAL_FAILURE(Take(*Thing("BluePencil"), middle));
    Move(middle + Vec2{-3, 0.1f}, 0.6f);
    // Crosses the whole sheet at 6 / 0.8 = 7.5 units per unit of time, and then once more in the
    // other direction. Neither crossing may leave any writing.
    Move(middle + Vec2{3, -0.1f}, 0.8f);
    Move(middle + Vec2{-3, 0.1f}, 0.8f);
    EXPECT_EQ(sheet->PaperIndex(), SchoolExamPaper::Blank) << "the pen wrote though it only crossed the sheet";
    Move(middle, 0.3f);
    // Six strokes go right and left in turn while they climb from -0.1 to 0.15. With a width of
    // 1.6, a full stroke covers 3.2 units in about 0.42, which is roughly 7.7 and no slower than
    // the crossings above. So speed alone can't tell writing from passing; the turns near the
    // sheet matter.
    for (int i = 0; i < 6; ++i) Move(middle + Vec2{i % 2 ? -width : width, i * 0.05f - 0.1f}, 0.15f + width / 6);
    EXPECT_NE(sheet->PaperIndex(), SchoolExamPaper::Blank) << "the pen didn't write with strokes of " << 2 * width << " units";
    LetGo();
  }
}

TEST_F(ToolsTest, APenColoursTheButterflyIn) {
  Visit(School);
  auto* butterfly = Scenes::FindAll<Ostrel::Mural>().front();
  Carry(*Thing("BluePencil"), butterfly->Position().XY() + Vec2{1.2f, 3.4f});
  EXPECT_EQ(butterfly->Chosen(), static_cast<Ostrel::SchoolPenItem*>(Thing("BluePencil"))->tin);
  LetGo();
}

TEST_F(ToolsTest, FiguresTakePaintFromAPotAndKeepIt) {
  Visit(School);
  const auto colour = [] { return static_cast<Ostrel::SchoolPlaster*>(Thing("Gypsum1"))->Colour(); };
  Carry(*Thing("Cuvette3"), MiddleOf("Gypsum1"));
  LetGo();
  // The colours count from zero and the pots from one: Cuvette3 gives 2, and in the next test
  // Cuvette4 gives 3.
  EXPECT_EQ(colour(), 2);
  Go(Street);
  Go(School);
  EXPECT_EQ(colour(), 2);
  WashOff(*Thing("Gypsum1"));
  EXPECT_EQ(colour(), Ostrel::SchoolPlaster::White);
}

TEST_F(ToolsTest, FiguresCanBePaintedFromTinsAndPots) {
  Visit(School);
  auto* figure = static_cast<Ostrel::SchoolPlaster*>(Thing("Gypsum3"));
  auto* butterfly = Scenes::FindAll<Ostrel::Mural>().front();
  const auto tin = [&](const char* name) { return butterfly->Component::Owner().Find(name)->Position().XY() + Vec2{0, 0.4f}; };
  Drop(figure, tin("White") + Vec2{2, -2});
  // The view must be settled before the press, because ScreenPoint depends on where the camera is.
  LookAt(tin("Teal"));
  stage.Press(stage.ScreenPoint(Vec3(tin("Green"))));
  MoveFinger(Seen::MiddleOf(*figure));
  stage.Run(0.4f);
  LetGo();
  EXPECT_EQ(figure->Colour(), 2) << "the brush should paint the figure";
  // Now the figure goes to the paint instead of the brush to the figure. The three ways end in the
  // colours 2, 7 and 3, so no check can pass on the colour left by the one before.
  Carry(*figure, tin("Teal"));
  LetGo();
  EXPECT_EQ(figure->Colour(), 7) << "the tin should colour the figure";
  Carry(*figure, MiddleOf("Cuvette4"));
  LetGo();
  EXPECT_EQ(figure->Colour(), 3) << "the pot on the shelf should colour the figure";
}

TEST_F(ToolsTest, AFingerPlaysARowOfKeysWithoutScrolling) {
  for (int place : {House1, Restaurant, ShoppingCentre, ToyStore, PlayGround, Cinema, Spa, Desert, Atlantis, FirstAidCenter}) {
    Visit(place);
    // Groups the keys by the object that holds them. The inner map sorts them by the x of their
    // middle, so the finger later runs from left to right.
    std::map<SceneObject*, std::map<float, SoundKey*>> rows;
    for (auto* key : Scenes::FindAll<SoundKey>()) {
      auto* holder = key->Owner().Parent();
      if (holder->Get<Collider2D>()) holder = holder->Parent();  // the key may be a part of a chime's bar
      rows[holder][key->Get<Collider2D>()->WorldBounds().Center().x] = key;
    }
    EXPECT_FALSE(rows.empty()) << place;
    for (auto& [holder, keys] : rows) {
      const auto middle = [](const SoundKey* key) { return key->Get<Collider2D>()->WorldBounds().Center().XY(); };
      // The keys keep pointers to these listeners. A std::map doesn't move its elements when
      // others are added, so the addresses stay valid while the loop below fills it.
      std::map<SoundKey*, Listener> heard;
      for (auto& [x, key] : keys) key->OnPress.Add(&heard[key], &Listener::Hear);
      LookAt(middle(keys.begin()->second));
      const Vec3 view = Camera::Main()->Position();
      finger = middle(keys.begin()->second);
      stage.Press(stage.ScreenPoint(Vec3(finger)));
      // Goes to each key in four short steps, as a sliding finger does. For the first key, all
      // four steps stay on the spot where the finger was pressed, and that key must not sound
      // again.
      for (auto& [x, key] : keys)
        for (const Vec2 from = finger; const float part : {0.25f, 0.5f, 0.75f, 1.0f}) MoveFinger(Lerp(from, middle(key), part)), stage.Run(0.03f);
      LetGo();
      for (auto& [key, listener] : heard) EXPECT_EQ(listener.notes, 1) << key->Path();
      EXPECT_LT(Distance(Camera::Main()->Position(), view), 0.05f) << holder->Path();
      // The listeners end with this round, but the keys live on in the scene and would otherwise
      // keep pointers to them.
      for (auto& [key, listener] : heard) key->OnPress.RemoveAll(&listener);
    }
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
