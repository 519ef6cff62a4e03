/*
 * Checks which music plays when friends hold instruments. Giving an instrument to a hand starts
 * its loop in one player and silences the background tune in another; the tests then ask both
 * players what is playing, or read the sound sources for time, volume and position. The background
 * returns when no instrument plays, and also after a while, when the instruments grow soft. Time
 * matters here, since fades and volumes change as the stage runs.
 */
#include <filesystem>
#include <set>

#include "../world/CharacterTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/core/items/instruments/ItemInstrument.h"
#include "game/core/world/InstrumentMusicPlayer.h"
#include "game/core/world/VeskMusicPlayer.h"

namespace QX::Vesk::Core {
namespace {

/// Two friends who can play instruments.
struct InstrumentTest : CharacterTest {
  InstrumentTest() {
    Open();
    Resources::Load<Template>("OstrelMusicPlayer")->Get<VeskMusicPlayer>()->Instantiate();
    // The order counts: tests read instrument sources from the first player and stop the day tune
    // on the second.
    players = {InstrumentMusicPlayer::Instance()->Get<SoundPlayer>(), VeskMusicPlayer::IMusicPlayerInsance()->Get<SoundPlayer>()};
    ada = Character("Human02", -4);
    leo = Character("Cat", 4);
  }
  ItemInstrument* Instrument(const std::string& name) { return Make<ItemInstrument>("GameItems/" + name, {0, 3}); }
  static bool Give(ItemDraggable* thing, Animal* to) { return to->LeftHandArea()->TriggerAction(thing, false); }
  /// Waits until fades are over, and returns the music that plays, in alphabetical order.
  std::string Music() {
    // Each call moves the game on by two seconds, which tests that compare times must count.
    stage.Run(2);
    std::string heard;
    // The part after the last underscore is kept, so BGM_Instrument_Guitar becomes Guitar and
    // BGM_Day becomes Day.
    for (const char* name : {"BGM_Day", "BGM_Instrument_Guitar", "BGM_Instrument_Violin", "BGM_Night"})
      for (auto* player : players)
        if (player->IsSoundPlaying(name)) heard += std::string(name).substr(std::string(name).rfind('_') + 1) + " ";
    return heard;
  }
  std::vector<SoundPlayer*> players;
  Animal *ada, *leo;
};

TEST_F(InstrumentTest, InstrumentsPlayInTimeAndPauseTheBackgroundMusic) {
  EXPECT_EQ(Music(), "Day ");
  auto* violin = Instrument("Ostrel/Restaurant/Violin");
  auto* second = Instrument("Ostrel/Restaurant/Violin");
  auto* guitar = Instrument("Quorra/ToyStore/Guitar");
  ASSERT_TRUE(Give(violin, ada));
  EXPECT_EQ(Face(ada), AnimalFaceType::Happy);
  // The violin gets a head start of 1.3 seconds. With the two seconds in Music() it stands near
  // 3.3, and the guitar must match it; a loop begun from zero would stand near 2.
  stage.Run(1.3f);
  ASSERT_TRUE(Give(guitar, leo));
  EXPECT_EQ(Music(), "Guitar Violin ");
  std::vector<float> times;
  for (auto* source : players[0]->Owner().GetAllBelow<SoundSource>()) if (source->IsPlaying()) times.push_back(source->Time());
  ASSERT_EQ(times.size(), 2u);
  EXPECT_NEAR(times[0], times[1], 1e-3f);
  EXPECT_GT(times[0], 3);

  ASSERT_TRUE(leo->RightHandArea()->TriggerAction(second, false));
  Carry(violin, {0, 3});
  EXPECT_EQ(Music(), "Guitar Violin ");  // the second violin still plays
  // Changes to night while the background is silent; the new tune must be the one that returns at
  // the end.
  VeskMusicPlayer::IMusicPlayerInsance()->ToggleDayNight(false);
  leo->RightHandArea()->InterruptAction(second);
  EXPECT_EQ(Music(), "Guitar ");
  leo->LeftHandArea()->InterruptAction(guitar);
  EXPECT_EQ(Music(), "Night ");
}

TEST_F(InstrumentTest, EveryInstrumentTypeExistsAndPlaysItsLoop) {
  std::set<std::string> silent;
  // Starts with the types whose value is zero or more and drops those that are heard, so a failure
  // prints the missing names.
  for (auto& [name, value] : EnumOf(InstrumentType::None).members) if (value >= 0) silent.insert(std::string(name));
  const std::string folder = Resources::ProjectFolder() + "templates/GameItems";
  for (auto& file : std::filesystem::recursive_directory_iterator(folder)) {
    // The path below the folder without its ending is the template's name, such as
    // Quorra/ToyStore/Guitar.
    const auto original = file.is_regular_file() ? Resources::Load<Template>("GameItems/" + std::filesystem::relative(file, folder).replace_extension().string()) : nullptr;
    if (!original || !original->Get<ItemInstrument>()) continue;
    auto* thing = CopyWithOwner(*original->Get<ItemInstrument>());
    ASSERT_TRUE(Give(thing, ada)) << file.path();
    const std::string kind = NameOf(thing->GetInstrumentType());
    if (players[0]->IsSoundPlaying("BGM_Instrument_" + kind)) silent.erase(kind);
    Destroy(&thing->Component::Owner());
    stage.Step();
  }
  EXPECT_EQ(silent, std::set<std::string>{});
}

TEST_F(InstrumentTest, BackgroundMusicReturnsWhenAllOtherMusicEnds) {
  SoundPlayer::onTuneAlone.Raise(true);  // a stereo begins to play
  auto* guitar = Instrument("Quorra/ToyStore/Guitar");
  ASSERT_TRUE(Give(guitar, ada));
  ada->LeftHandArea()->InterruptAction(guitar);
  EXPECT_EQ(Music(), "");
  SoundPlayer::onTuneAlone.Raise(false);
  EXPECT_EQ(Music(), "Day ");
  players[1]->Stop("BGM_Day");
  EXPECT_EQ(Music(), "");
  VeskMusicPlayer::IMusicPlayerInsance()->ToggleDayNight(false);
  EXPECT_EQ(Music(), "Night ");
}

TEST_F(InstrumentTest, InstrumentsBecomeSoftAfterAWhile) {
  const auto share = [&](const char* name) {
    for (auto* source : players[0]->Owner().GetAllBelow<SoundSource>())
      if (source->IsPlaying() && source->clip->Name().ends_with(name)) return source->shade.volume;
    // Differs from 0, which means that the instrument plays but can't be heard.
    return -1.0f;
  };
  ASSERT_TRUE(Give(Instrument("Quorra/ToyStore/Guitar"), ada));
  EXPECT_EQ(Music(), "Guitar ");
  EXPECT_GT(share("Guitar"), 0.9f);
  stage.Run(25);
  EXPECT_EQ(Music(), "Day Guitar ");
  EXPECT_NEAR(share("Guitar"), 0.3f, 0.05f);

  ASSERT_TRUE(Give(Instrument("Ostrel/Restaurant/Violin"), leo));  // a new instrument makes all of them loud again
  EXPECT_EQ(Music(), "Guitar Violin ");
  EXPECT_GT(share("Guitar"), 0.9f);
  // Ada is now far away. Her guitar falls to volume 0 but still counts as playing, so Music()
  // lists it.
  ada->Owner().SetPosition(Vec2(200, 0));
  stage.Run(25);
  EXPECT_EQ(share("Guitar"), 0);
  EXPECT_GT(share("Violin"), 0.1f);
  EXPECT_EQ(Music(), "Day Guitar Violin ");
}

TEST_F(InstrumentTest, TheNearerOfTwoViolinsIsHeard) {
  ada->Owner().SetPosition(Vec2(200, 0));
  // Ada is far away and gets her violin first, so the source can't just stay where the music
  // began.
  for (auto* player : {ada, leo}) ASSERT_TRUE(Give(Instrument("Ostrel/Restaurant/Violin"), player));
  stage.Run(1);
  for (auto* source : players[0]->Owner().GetAllBelow<SoundSource>())
    if (source->IsPlaying()) EXPECT_NEAR(source->Position().x, leo->Position().x, 2);
}

TEST_F(InstrumentTest, SleepingAndDockedFriendsDontPlay) {
  auto* bed = Area("Bed", {8, 2}, {2, 2}, R"("triggerAnimalPose": true, "animalPose": "Sleep")");
  // The place was opened in the constructor, before this area existed, so the area is initialised
  // by hand.
  bed->Initialize();
  bed->SetOwner(place);
  auto* guitar = Instrument("Quorra/ToyStore/Guitar");
  ASSERT_TRUE(Give(guitar, ada));
  EXPECT_EQ(Music(), "Guitar ");
  ASSERT_TRUE(bed->TriggerAction(ada, false));
  EXPECT_EQ(Music(), "Day ");
  Carry(ada, {-4, -3});  // this wakes her
  ASSERT_TRUE(floor->Holds(ada));
  EXPECT_EQ(Music(), "Guitar ");
  EXPECT_EQ(Face(ada), AnimalFaceType::Happy);

  ada->OnAttachToDock();
  // Attaching twice still takes one detach to bring the music back.
  ada->OnAttachToDock();
  EXPECT_EQ(Music(), "Day ");
  ada->OnDettachFromDock();
  EXPECT_EQ(Music(), "Guitar ");

  // Unwrapping an instrument in a friend's hand doesn't start the music.
  guitar->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_EQ(Music(), "Day ");
  guitar->EffectManager()->UnWrapItem(false);
  EXPECT_FALSE(guitar->IsPlaying());
  auto* violin = Instrument("Ostrel/Restaurant/Violin");
  ASSERT_TRUE(Give(violin, leo));
  // Destroying a held instrument must end its music too.
  DestroyNow(&violin->Owner());
  EXPECT_EQ(Music(), "Day ");
}

}  // namespace
}  // namespace QX::Vesk::Core
