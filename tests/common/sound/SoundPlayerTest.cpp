/*
 * Runs a SoundPlayer on a simulated Stage and checks how it finds, starts, limits, softens and
 * ends sounds, by reading the ids, volumes, sources and log lines that result. The fixture writes
 * SoundInfo files, gives them clips of a chosen length and puts them into a SoundList below a
 * player, whose OnSoundComplete fills `over` with the ids of ended sounds. Time moves on with
 * stage.Step() and stage.Run(), at 60 steps per second, so 29 steps lie just below half a second
 * and 31 just above. Tests that read Sources() by index depend on the pool size they pass to
 * Play().
 */
#include "common/sound/SoundPlayer.h"

#include <gmock/gmock.h>

#include <optional>
#include <set>

#include "../../engine/objects/AssetsFolder.h"
#include "common/Module.h"
#include "common/sound/UnaskedSound.h"
#include "common/touch/QXRaycastCamera.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/play/Stage.h"
#include "engine/time/Time.h"

namespace QXCommon {
namespace {

struct SoundPlayerTest : testing::Test {
  // Members are built in this order, so the folder must stay above the stage, which reads
  // assets.path. The comma operator in the stage's initializer runs RegisterCommon() before the
  // Stage is built.
  AssetsFolder assets;
  Stage stage{(RegisterCommon(), Stage::Options{.assets = assets.path})};
  std::vector<int> over;
  SoundPlayer* player = nullptr;

  // The samples are zeros, as the tests need just a length. 48000 samples make one second, so
  // Clip(0.5f) has 24000.
  std::shared_ptr<SoundClip> Clip(float seconds) {
    auto clip = std::make_shared<SoundClip>();
    clip->samples.resize(static_cast<size_t>(seconds * 48000));
    return clip;
  }
  // `fields` is pasted straight after the type, so it must be empty or begin with a comma. The
  // clip is set in memory after loading, as the file names none.
  std::shared_ptr<SoundInfo> Info(const std::string& name, float seconds, const std::string& fields = "") {
    assets.Write("data/sounds/" + name + ".json", "{\"type\": \"SoundInfo\"" + fields + "}");
    auto info = Resources::Load<SoundInfo>("sounds/" + name);
    info->audioClips = {Clip(seconds)};
    return info;
  }
  SoundList* List(std::vector<std::shared_ptr<SoundInfo>> sounds, SceneObject* parent) {
    auto* list = stage.Add("List", {}, parent)->Add<SoundList>();
    list->sounds = std::move(sounds);
    return list;
  }
  // The list is made below the player, so Initialize() uses it in place instead of a copy. The
  // pool size counts the sources of the whole list, not of a sound: with 1, the sounds of the list
  // share a single source.
  void Play(std::vector<std::shared_ptr<SoundInfo>> sounds, int poolSize = 2) {
    player = MakePlayer();
    player->soundLists = {List(std::move(sounds), &player->Owner())};
    player->soundEventPoolSize = poolSize;
    player->Initialize();
    player->OnSoundComplete.Add(this, &SoundPlayerTest::Hear);
  }
  // The object is inactive while the component is added, so that autoInitialize can be cleared
  // before the player wakes up. The caller must fill `soundLists` and then call Initialize();
  // until then Play() returns -1.
  SoundPlayer* MakePlayer() {
    auto* object = stage.Add("Player");
    object->SetActive(false);
    auto* made = object->Add<SoundPlayer>();
    made->autoInitialize = false;
    object->SetActive(true);
    return made;
  }
  void Hear(int id) { over.push_back(id); }
  std::vector<SoundSource*> Sources() { return player->Owner().GetAllBelow<SoundSource>(); }
  // Counts sources that really play. A sound that waits for its delay has an id but isn't counted
  // yet.
  int Sounding() {
    return static_cast<int>(std::ranges::count_if(Sources(), [](auto* s) { return s->IsPlaying(); }));
  }
};

// "Ding" is in two lists, and the source below `mine` must get it as that list comes first. A null
// list and a null sound are skipped, and a list may also sit on the player's own object.
TEST_F(SoundPlayerTest, TheFirstListWithTheNamePlaysTheSound) {
  player = MakePlayer();
  SoundList* mine = List({Info("Ding", 1)}, &player->Owner());
  SoundList* others = List({Info("Ding", 1), Info("Dong", 1), nullptr}, nullptr);
  SoundList* own = player->Owner().Add<SoundList>();
  own->sounds = {Info("Dung", 1)};
  player->soundLists = {mine, nullptr, others, own};
  // Playing before Initialize() fails with -1 and one log line.
  EXPECT_EQ(player->Play("Ding"), -1);
  EXPECT_EQ(stage.TakeLog().size(), 1u);
  player->Initialize();
  EXPECT_EQ(player->soundLists[0], mine);
  EXPECT_EQ(player->soundLists[2]->Parent(), &player->Owner());  // the sound player uses a copy of `others`
  EXPECT_FALSE(others->Owner().GetBelow<SoundSource>());

  SceneObject* door = stage.Add("Door", {3, 4});
  // A sound can be given a fixed place, an object to follow, or neither. Ids count up from 1 here,
  // and the failed call above has used none.
  EXPECT_EQ(player->Play("Ding", Vec3{1, 2}), 1);
  EXPECT_EQ(player->Play("Dong", door), 2);
  EXPECT_EQ(player->Play("Dung"), 3);
  EXPECT_EQ(player->Play(""), -1);  // for objects that have no sound
  EXPECT_TRUE(stage.TakeLog().empty());
  // Names are compared with their case and without a folder, so both of these fail. Each failure
  // logs a line, and the line names the sound and the object that asked for it.
  for (const char* unknown : {"dong", "sounds/Dong"}) EXPECT_EQ(player->Play(unknown, door), -1);
  const auto log = stage.TakeLog();
  ASSERT_EQ(log.size(), 2u);
  EXPECT_THAT(log[0], testing::AllOf(testing::HasSubstr("dong"), testing::HasSubstr("Door")));

  stage.Step();
  // The door moves after its sound has begun, so the source must be found at the new position,
  // while the sound with a fixed place stays at (1, 2).
  door->SetPosition(Vec2{5, 6});
  stage.Step();
  EXPECT_EQ(mine->Owner().GetBelow<SoundSource>()->Position(), Vec3(1, 2));
  EXPECT_EQ(player->soundLists[2]->Owner().GetBelow<SoundSource>()->Position(), Vec3(5, 6));
  // The sound outlives the object it follows: it plays on after the door is gone.
  DestroyNow(door);
  stage.Step();
  EXPECT_TRUE(player->IsSoundPlaying("Dong"));
}

// Here autoInitialize keeps its default, so the player is ready without a call to Initialize().
// The 10 sources are the default pool of its one list.
TEST_F(SoundPlayerTest, PlayersInSceneFilesAreReadyToPlay) {
  Info("Ding", 1);
  auto* sounds = stage.AddJson(R"({"name": "Sounds", "SoundPlayer": {"soundLists": ["Doors"]},
      "children": [{"name": "Doors", "SoundList": {"sounds": ["sounds/Ding"]}}]})");
  player = sounds->Get<SoundPlayer>();
  EXPECT_EQ(player->Play("Ding"), 1);
  EXPECT_EQ(Sounding(), 1);
  EXPECT_EQ(Sources().size(), 10u);
}

TEST_F(SoundPlayerTest, AnIdIsValidUntilItsSoundEnds) {
  Play({Info("Short", 0.5f), Info("Loop", 0.5f, R"(, "looping": true, "fading": true, "fadeOutTime": 0.5)")});
  const int ends = player->Play("Short"), loops = player->Play("Loop");
  // 29 steps are 0.483 seconds and 31 are 0.517, so the clip of half a second ends between the two
  // checks.
  stage.Step(29);
  EXPECT_TRUE(player->IsSoundPlaying(ends));
  stage.Step(2);
  EXPECT_EQ(over, std::vector{ends});
  // An id that is no longer in use has the volume -1, which can't be mistaken for a silent sound.
  EXPECT_EQ(player->GetVolume(ends), -1);

  const int stopped = player->Play("Short");
  // Stop() leaves the sound in place until the next step, which reports its end. The second Stop()
  // in between must not cause a second report.
  player->Stop(stopped);
  EXPECT_TRUE(player->IsSoundPlaying("Short"));
  player->Stop(stopped);
  stage.Step();
  EXPECT_EQ(over, (std::vector{ends, stopped}));

  stage.Run(2);
  player->StopAll();
  // 15 steps are half of the fade of 0.5 seconds, so the volume has fallen from 1 to 0.5. The 16
  // steps that follow take it past the end, and only then is the id reported.
  stage.Step(15);
  EXPECT_NEAR(player->GetVolume(loops), 0.5f, 0.01f);
  EXPECT_TRUE(player->IsFadingOut(loops));
  stage.Step(16);
  EXPECT_EQ(over, (std::vector{ends, stopped, loops}));
  EXPECT_EQ(Sounding(), 0);  // the stopped loop is silent, too
}

// With a pool of one source, whatever a sound leaves behind on it, such as a pitch, a fade, a mute
// or a delay, would be heard in the next.
TEST_F(SoundPlayerTest, SoundsAreNotAffectedByEarlierOnes) {
  Play({Info("Short", 0.2f), Info("Long", 5, R"(, "fading": true, "fadeInTime": 1)"), Info("Late", 5, R"(, "delayAtStart": 0.5)")}, 1);
  // If a sound ends while it fades out, its end is reported immediately.
  player->Stop(player->Play("Short"), 3);
  stage.Run(0.5f);
  ASSERT_EQ(over.size(), 1u);
  const int next = player->Play("Long");
  player->SetPitch(next, 2);
  stage.Step(10);
  // The sound is muted 10 steps into a fade-in of 60. The fade-in must not raise the volume again
  // while it is muted, and UnMute() goes to the full volume rather than to the part reached at the
  // time of muting.
  player->Mute(next, 0.1f);
  stage.Run(0.5f);
  EXPECT_TRUE(player->IsSoundPlaying(next));
  EXPECT_EQ(player->GetVolume(next), 0);
  player->UnMute(next);
  EXPECT_EQ(player->GetVolume(next), 1);
  player->Stop(next);
  stage.Step();

  // If a sound is stopped before it has started, the next one isn't delayed.
  player->Stop(player->Play("Late"));
  stage.Step();
  EXPECT_EQ(Sounding(), 0);
  const int last = player->Play("Long");
  stage.Step(6);
  // 6 steps at pitch 1 are 0.1 seconds of the clip. A pitch of 2 left over from the earlier sound
  // would give 0.2, and a leftover delay would give 0.
  EXPECT_NEAR(player->GetNormalizedTime(last) * 5, 0.1f, 0.001f);
  EXPECT_EQ(Sources().size(), 1u);
}

// At time scale 0 the delay of 0.5 seconds still runs out, between step 29 and step 39, but the
// fade-in stands still at volume 0.
TEST_F(SoundPlayerTest, DelaysCountRealTimeAndFadesGameTime) {
  Play({Info("Late", 5, R"(, "delayAtStart": 0.5, "fading": true, "fadeInTime": 1, "customVolume": true, "volume": 0.8)")});
  Time::SetScale(0);
  const int id = player->Play("Late");
  stage.Step(29);
  EXPECT_EQ(Sounding(), 0);
  stage.Step(10);
  EXPECT_EQ(Sounding(), 1);
  EXPECT_EQ(player->GetVolume(id), 0);
  Time::SetScale(1);
  // 30 steps are half of the fade-in of one second, so the volume is 0.5 * 0.8 = 0.4. After 70
  // steps the fade is over and the volume stays at 0.8.
  stage.Step(30);
  EXPECT_NEAR(player->GetVolume(id), 0.4f, 0.001f);
  stage.Step(40);
  EXPECT_FLOAT_EQ(player->GetVolume(id), 0.8f);
  EXPECT_TRUE(player->IsFadingIn(id));  // stays true after the fade has ended
  // With `true` the target stays at the 0.8 of the sound's own volume.
  player->SetVolume(id, 0.1f, true);
  EXPECT_FLOAT_EQ(player->GetTargetVolume(id), 0.8f);
}

TEST_F(SoundPlayerTest, SoundsAndMusicCanBeMutedSeparately) {
  Play({Info("Ding", 5)});
  SoundPlayer* music = MakePlayer();
  music->playMusic = true;
  // The list belongs to the other player, so `music` works with a copy and the two players don't
  // share sources.
  music->soundLists = {player->soundLists[0]};
  music->Initialize();
  player->Play("Ding");
  music->Play("Ding");
  // Gives one letter for each playing source, 'm' if it is muted. "mm-" therefore means two muted
  // sounds and one audible piece of music.
  auto muted = [](SoundPlayer* p) {
    std::string all;
    for (auto* s : p->Owner().GetAllBelow<SoundSource>()) if (s->IsPlaying()) all += s->Mute() ? 'm' : '-';
    return all;
  };
  SoundPlayer::ToggleSoundsMute(true);
  // This sound begins while sounds are muted and must be as silent as the one that was playing
  // before.
  player->Play("Ding");
  EXPECT_EQ(muted(player) + muted(music), "mm-");
  SoundPlayer::ToggleMusicMute(true);
  SoundPlayer::ToggleSoundsMute(false);
  EXPECT_EQ(muted(player) + muted(music), "--m");

  // The relative volume is limited to 1. It is multiplied by the player's own volume, so 0.5 * 0.5
  // gives 0.25 below, also for a sound that already plays.
  SoundPlayer::SetRelativeVolume(1.5f);
  EXPECT_EQ(SoundPlayer::RelativeVolume(), 1);
  SoundPlayer::SetRelativeVolume(0.5f);
  const int soft = player->Play("Ding");
  EXPECT_EQ(player->GetVolume(soft), 0.5f);
  player->SetVolumeForSoundPlayer(0.5f, false);
  EXPECT_EQ(player->GetVolume(soft), 0.25f);
  // The event is static and outlives the players, so a destroyed player must have removed itself.
  // `player` still exists, so an empty event also shows that a player for sounds doesn't listen to
  // it.
  DestroyNow(&music->Owner());
  EXPECT_TRUE(SoundPlayer::onMusicMute.Empty());
}

struct Chain : Component {
  NAMED(Chain, Component, "Chain")
 public:
  SoundPlayer* player = nullptr;
  int next = 0;
  // Stops another sound from within the report of an end, then throws. The player has to cope with
  // both while it goes through its ended sounds.
  void Hear(int) {
    player->Stop(next);
    throw std::runtime_error("a listener fails");
  }
};

TEST_F(SoundPlayerTest, SoundsThatAListenerStopsEndInTheSameStep) {
  Play({Info("Loop", 1, R"(, "looping": true)")});
  auto* chain = stage.Add("Chain")->Add<Chain>();
  // The fixture's listener was added first, so `over` gets an id before this listener throws.
  player->OnSoundComplete.Add(chain, &Chain::Hear);
  chain->player = player;
  const int first = player->Play("Loop");
  chain->next = player->Play("Loop");
  player->Stop(first);
  stage.Step();
  // The second sound was stopped during the report of the first, yet it is reported in the same
  // step. The further step shows that neither id comes twice.
  EXPECT_EQ(over, (std::vector{first, chain->next}));
  stage.Step();
  EXPECT_EQ(over.size(), 2u);
}

// Each round of three plays must use all three clips, and a clip may not follow itself, even where
// one round ends and the next begins. The pool of one makes Sources()[0] the source that has just
// been used.
TEST_F(SoundPlayerTest, ClipsAndPitchesVary) {
  auto info = Info("Step", 1, R"(, "randomPitch": true, "minPitch": 0.8, "maxPitch": 1.2)");
  info->audioClips = {Clip(1), Clip(2), Clip(3)};
  Play({info, Info("Plain", 1)}, 1);
  const SoundClip* last = nullptr;
  for (int round = 0; round < 20; ++round) {
    std::set<SoundClip*> heard;
    for (int i = 0; i < 3; ++i) {
      const int id = player->Play("Step");
      SoundSource* source = Sources()[0];
      heard.insert(source->clip.get());
      // std::exchange returns the clip of the previous play and stores the current one for the
      // next comparison.
      EXPECT_NE(source->clip.get(), std::exchange(last, source->clip.get()));
      EXPECT_NEAR(source->Pitch(), 1, 0.2f);
      EXPECT_NE(source->Pitch(), 1);
      // Without the stop and the step the only source would still be busy at the next play.
      player->Stop(id);
      stage.Step();
    }
    EXPECT_EQ(heard.size(), 3u);
  }
}

// Sounds that aren't tuned get a slightly different pitch and volume at each play, while a tuned
// one keeps its exact pitch.
TEST_F(SoundPlayerTest, RepeatedSoundsVarySlightly) {
  Play({Info("Plain", 1), Info("Note", 1, R"(, "tuned": true)")}, 1);
  const auto heard = [&](const char* name) {
    const int id = player->Play(name);
    const auto shade = Sources()[0]->shade;
    EXPECT_EQ(Sources()[0]->Pitch(), 1);  // `shade` varies the sound without changing Pitch()
    player->Stop(id);
    stage.Step();
    return shade;
  };
  // The list is evaluated from left to right after `last`, so these are four plays in order.
  // Neighbours must differ by an audible amount, yet stay within 0.969 to 1.031 in pitch and 0.799
  // to 1.001 in volume.
  for (auto last = heard("Plain"); auto now : {heard("Plain"), heard("Plain"), heard("Plain")}) {
    EXPECT_GT(std::abs(now.pitch - last.pitch), 0.01f);
    EXPECT_GT(std::abs(now.volume - last.volume), 0.02f);
    EXPECT_NEAR(now.pitch, 1, 0.031f);
    EXPECT_NEAR(now.volume, 0.9f, 0.101f);
    last = now;
  }
  for (int i = 0; i < 3; ++i) EXPECT_EQ(heard("Note").pitch, 1);
}

// A clip lasts 60 steps and a meow comes every 5, so without a limit 12 meows would overlap. The
// third meow makes the oldest one fade out, and 5 steps later it must be gone.
TEST_F(SoundPlayerTest, AThingPlaysASoundAtMostTwiceAtOnce) {
  Play({Info("Meow", 1), Info("Purr", 1), Info("Rattle", 1, R"(, "looping": true)")});
  SceneObject *cat = stage.Add("Cat"), *other = stage.Add("Other");
  player->Play("Purr", cat);
  player->Play("Meow", other);
  std::vector<int> meows;
  for (int i = 0; i < 20; ++i) {
    meows.push_back(player->Play("Meow", cat));
    if (i == 2) {
      EXPECT_TRUE(player->IsFadingOut(meows[0]));
      EXPECT_GT(player->GetVolume(meows[0]), 0.5f);  // fades out slowly
    }
    stage.Step(5);
    EXPECT_LE(std::ranges::count_if(meows, [&](int id) { return player->IsSoundPlaying(id); }), 2);
  }
  // The newest sounds are kept and the oldest gives way.
  EXPECT_TRUE(player->IsSoundPlaying(meows[18]) && player->IsSoundPlaying(meows[19]));
  for (int i = 0; i < 3; ++i) player->Play("Rattle", cat);
  stage.Step(10);
  // The purr and the other thing's meow lasted one second and ended during the 100 steps of the
  // loop.
  EXPECT_EQ(Sounding(), 5);  // two meows and all three rattles, as loops aren't limited to two
}

// Four lamps click in the same step. The first click is as loud as usual, and the others are
// turned down so that the sum doesn't jump.
TEST_F(SoundPlayerTest, EqualSoundsTogetherAreNoLouderThanOne) {
  Play({Info("Click", 0.1f)}, 5);
  const auto heard = [&](int source) { return Sources()[source]->shade.volume; };
  for (int lamp = 0; lamp < 4; ++lamp) player->Play("Click", stage.Add("Lamp"));
  EXPECT_GT(heard(0), 0.7f);
  for (int lamp = 1; lamp < 4; ++lamp) EXPECT_LT(heard(lamp), 0.3f);
  // After 5 steps a click counts as a new one. The clips last 6 steps, so the first four still
  // hold their sources and this click must get the fifth.
  stage.Step(5);
  player->Play("Click", stage.Add("Lamp"));
  EXPECT_GT(heard(4), 0.7f);
}

// Tuned sounds are exempt from that softening: three equal keys in one step all keep volume 1.
TEST_F(SoundPlayerTest, TunedSoundsCanFormAChord) {
  Play({Info("Key", 0.5f, R"(, "tuned": true)")}, 3);
  for (int key = 0; key < 3; ++key) player->Play("Key", stage.Add("Key"));
  for (auto* source : Sources()) EXPECT_EQ(source->shade.volume, 1);
}

// Loops drop to 0.3 after a while unless a finger holds their thing. The car is touched on the
// parent of the motor that sounds, and the machine on a button below it, so both directions are
// covered. "Game" stays loud without a touch, as it is marked as played.
TEST_F(SoundPlayerTest, SoundsOfTouchedThingsStayLoud) {
  auto* eye = stage.AddCamera()->Owner().Add<QXRaycastCamera>();
  eye->raycastMode = QXRaycastMode::Raycast2D;
  Play({Info("Buzz", 1, R"(, "looping": true)"), Info("Game", 1, R"(, "looping": true, "played": true)")}, 3);
  auto *car = stage.Add("Car", {-2, 0}), *machine = stage.Add("Machine", {2, 0});
  for (auto* touched : {car, stage.Add("Button", {}, machine)}) {
    touched->Add<BoxCollider2D>()->size = {2, 2};
    touched->Add<QXRaycastReceiver>();
  }
  player->Play("Buzz", stage.Add("Motor", {-2, 0}, car));
  player->Play("Buzz", machine);
  player->Play("Game", stage.Add("Racer"));
  // Runs for 12 seconds first, long enough for an untouched loop to sink. Rounding to one decimal
  // allows the exact comparison with ElementsAre.
  const auto shares = [&] {
    stage.Run(12);
    std::vector<float> all;
    for (auto* source : Sources()) all.push_back(std::round(source->shade.volume * 10) / 10);
    return all;
  };
  EXPECT_THAT(shares(), testing::ElementsAre(0.3f, 0.3f, 1)) << "no finger touches the things";
  stage.Press(stage.ScreenPoint({-2, 0}));
  EXPECT_THAT(shares(), testing::ElementsAre(1, 0.3f, 1)) << "a finger holds the car";
  stage.Press(stage.ScreenPoint({2, 0}), 1);
  EXPECT_THAT(shares(), testing::ElementsAre(1, 1, 1)) << "a finger holds the machine's button, too";
  stage.Release();
  stage.Release(1);
  EXPECT_THAT(shares(), testing::ElementsAre(0.3f, 0.3f, 1));
}

TEST_F(SoundPlayerTest, MutingATuneBringsThePlacesMusicBack) {
  stage.AddCamera();
  Play({Info("Song", 30, R"(, "alone": true)")});
  // The event takes a plain function pointer, so the lambda can't capture and writes to a static
  // list, which has to be cleared first. The pointer is kept because Remove() needs the same one,
  // and the static event would otherwise still call it after the test.
  static std::vector<bool> alone;
  alone.clear();
  void (*hear)(bool) = [](bool begins) { alone.push_back(begins); };
  SoundPlayer::onTuneAlone.Add(hear);
  player->Play("Song", stage.Add("Stereo"));
  stage.Run(1);
  // Muting reports false, which lets the place's music return, and unmuting reports true again, as
  // the song of 30 seconds is still playing.
  for (bool off : {true, false}) {
    SoundPlayer::ToggleSoundsMute(off);
    stage.Run(1);
  }
  EXPECT_THAT(alone, testing::ElementsAre(true, false, true));
  SoundPlayer::onTuneAlone.Remove(hear);
}

TEST_F(SoundPlayerTest, LongSoundsBecomeASoftBackground) {
  stage.AddCamera();  // sounds far outside the view are softer
  Play({Info("Tap", 1, R"(, "looping": true)"), Info("Song", 1, R"(, "looping": true, "alone": true)")});
  static std::vector<bool> alone;
  alone.clear();
  void (*hear)(bool) = [](bool begins) { alone.push_back(begins); };
  SoundPlayer::onTuneAlone.Add(hear);
  SceneObject *tap = stage.Add("Tap"), *radio = stage.Add("Radio");
  player->Play("Tap", tap);
  player->Play("Song", radio);
  // Steps once before reading, so that a change made just before the call has reached the source.
  const auto share = [&](int source) { return stage.Step(), Sources()[source]->shade.volume; };
  stage.Run(3);
  EXPECT_EQ(share(0), 1);
  // After about 13 seconds the tapping has become background at 0.3, while the song, marked as
  // alone, is still at full volume.
  stage.Run(10);
  EXPECT_NEAR(share(0), 0.3f, 0.01f);
  EXPECT_EQ(share(1), 1);
  for (auto* thing : {tap, radio}) thing->SetPosition(Vec2(100, 0));
  EXPECT_EQ(share(0), 0);
  EXPECT_GT(share(1), 0.2f);  // heard even far away, as the song replaces the place's music
  EXPECT_THAT(alone, testing::ElementsAre(true));
  // The song has been out of view for more than 10 seconds now, so it falls silent and reports
  // false. Coming back into view makes it audible at 0.3, but it doesn't drive the place's music
  // away again.
  stage.Run(10);
  EXPECT_EQ(share(1), 0);
  radio->SetPosition(Vec2());
  EXPECT_NEAR(share(1), 0.3f, 0.01f);
  EXPECT_THAT(alone, testing::ElementsAre(true, false));
  stage.Run(35);  // the song has now played for a minute
  EXPECT_NEAR(share(1), 0.15f, 0.01f);
  // A song that is started and stopped at once adds one true and one false, which makes four
  // entries.
  player->Stop(player->Play("Song", radio));
  EXPECT_EQ(alone.size(), 4u);
  SoundPlayer::onTuneAlone.Remove(hear);

  // Ends the earlier loops, so that the source found below can only be the new one. A loop that
  // begins while sounds are muted starts as soft background instead of at full volume.
  player->StopAll();
  stage.Step();
  SoundPlayer::ToggleSoundsMute(true);  // sounds are muted while a place is built
  tap->SetPosition(Vec2());
  player->Play("Tap", tap);
  SoundPlayer::ToggleSoundsMute(false);
  stage.Step();
  EXPECT_TRUE(std::ranges::any_of(Sources(), [](auto* s) { return s->IsPlaying() && s->shade.volume < 0.4f; }));
}

// After 10 seconds a lone tune would still be at full volume, so the 0.3 of the song comes from
// the film that began after it.
TEST_F(SoundPlayerTest, OnlyTheNewestTuneIsLoud) {
  stage.AddCamera();
  Play({Info("Song", 1, R"(, "looping": true, "alone": true)"), Info("Film", 1, R"(, "looping": true, "alone": true)")});
  player->Play("Song", stage.Add("Radio"));
  stage.Run(2);
  player->Play("Film", stage.Add("Television"));
  stage.Run(8);
  EXPECT_NEAR(Sources()[0]->shade.volume, 0.3f, 0.01f);
  EXPECT_EQ(Sources()[1]->shade.volume, 1);
}

// Hiding and deactivating a parent must have the same effect on its children's sounds. The clock
// and the music box fall silent, while the knock, neither a loop nor a tune, goes on. The clips of
// 90 seconds outlast both rounds.
TEST_F(SoundPlayerTest, LoopsAndTunesOfHiddenThingsAreSilent) {
  stage.AddCamera();
  Play({Info("Clock", 1, R"(, "looping": true)"), Info("MusicBox", 90, R"(, "tuned": true, "alone": true)"), Info("Knock", 90)}, 3);
  static std::vector<bool> alone;
  alone.clear();
  void (*hear)(bool) = [](bool begins) { alone.push_back(begins); };
  SoundPlayer::onTuneAlone.Add(hear);
  auto* cupboard = stage.Add("Cupboard");
  for (const char* name : {"Clock", "MusicBox", "Knock"}) player->Play(name, stage.Add(name, {}, cupboard));
  const auto volumes = [&] {
    std::vector<float> heard;
    for (auto* source : Sources()) heard.push_back(source->Mute() ? 0 : source->shade.volume);
    return heard;
  };
  void (*const hide[])(SceneObject&, bool) = {[](SceneObject& object, bool on) { object.SetHidden(on); },
                                              [](SceneObject& object, bool on) { object.SetActive(!on); }};
  for (auto* toggle : hide) {
    alone.clear();
    toggle(*cupboard, true);
    stage.Run(30);
    EXPECT_THAT(volumes(), testing::ElementsAre(0, 0, testing::Gt(0.5f)));
    // Unmuting must not bring back the sounds of things that are still hidden.
    SoundPlayer::ToggleSoundsMute(true);
    SoundPlayer::ToggleSoundsMute(false);
    EXPECT_EQ(volumes()[0], 0) << "sounds were switched off and on again";
    // The clock has been running for over 30 seconds, but it returns at 1 and not at the
    // background level of 0.3.
    toggle(*cupboard, false);
    stage.Step();
    EXPECT_THAT(volumes(), testing::ElementsAre(1, 1, testing::Gt(0.5f))) << "as loud as new sounds";
    EXPECT_THAT(alone, testing::ElementsAre(false, true)) << "the place's music returns while the tune is silent";
  }
  SoundPlayer::onTuneAlone.Remove(hear);
}

TEST_F(SoundPlayerTest, UnaskedSoundsAreHeardNowAndThen) {
  stage.AddCamera();
  Play({Info("Chirp", 0.1f), Info("Hoot", 0.1f)}, 5);
  auto* bird = stage.Add("Bird");
  std::string heard;
  // While an UnaskedSound exists, sounds count as unasked; the optional creates one only if
  // needed, and it lasts until the end of the call. Adds the first letter of the name if the sound
  // can be heard at once, or '-' if not.
  const auto sing = [&](const char* name, bool isAsked, float pause = 5) {
    std::optional<UnaskedSound> softly;
    if (!isAsked) softly.emplace();
    player->Play(name, bird);
    const auto sources = Sources();
    heard += std::ranges::any_of(sources, [](auto* s) { return s->IsPlaying() && s->shade.volume > 0; }) ? name[0] : '-';
    stage.Run(pause);
  };
  for (int i = 0; i < 12; ++i) sing("Chirp", false);
  // The calls are 5 seconds apart, so an unasked chirp is heard again after 25 seconds.
  EXPECT_EQ(std::exchange(heard, ""), "C----C----C-");
  sing("Hoot", false, 15);
  sing("Chirp", true);
  // The last unasked chirp that was heard lies 30 seconds back, which would be enough. It is the
  // asked one, 5 seconds ago, that keeps this one silent.
  sing("Chirp", false, 30);
  EXPECT_EQ(std::exchange(heard, ""), "HC-") << "a sound that a finger causes should always be heard, and an unasked one soon after it shouldn't";
  for (float pause : {0.5f, 0.5f, 5.0f, 5.0f}) sing("Chirp", false, pause);
  EXPECT_EQ(heard, "CCC-") << "sounds in quick succession should all be heard";
}

// The next start is the first entry after the place where the tune was stopped. Stopped at 1 it
// goes on at 4; stopped at 9, after 5 more seconds, it finds no later entry and begins again at 0.
// Merely counting entries would give 8 there.
TEST_F(SoundPlayerTest, RestartedMusicBeginsWithItsNextPart) {
  Play({Info("Tune", 10, R"(, "looping": true, "entries": [0, 4, 8])")});
  const auto beginsAt = [&](float listens) {
    const int id = player->Play("Tune");
    const float from = player->GetNormalizedTime(id) * 10;
    stage.Run(listens);
    player->Stop(id);
    stage.Step();
    return std::lround(from);
  };
  EXPECT_EQ(beginsAt(1), 0);
  EXPECT_EQ(beginsAt(5), 4);
  EXPECT_EQ(beginsAt(1), 0);
  EXPECT_EQ(beginsAt(1), 4);
}

TEST_F(SoundPlayerTest, BackgroundsAddSingleSoundsNowAndThen) {
  auto bird = Info("Bird", 1), owl = Info("Owl", 1), woods = Info("Woods", 20, R"(, "looping": true)");
  woods->among = {bird, owl};
  Play({woods});
  player->Play("Woods");
  Random::Seed(5);
  std::vector<float> begins;  // in seconds, for each song of the bird
  for (float now = 0; now < 600; now += 0.1f) {
    stage.Run(0.1f);
    // The song lasts one second and is seen in several polls, so a new beginning is counted only
    // if more than 2 seconds have passed since the last.
    if (player->IsSoundPlaying("Bird") && (begins.empty() || now - begins.back() > 2)) begins.push_back(now);
  }
  // 600 / 90 is rounded down to 6, so at least 5 songs are required. The pauses must exceed 20
  // seconds and differ from each other, so that no rhythm is heard.
  EXPECT_GE(begins.size(), 600u / 90 - 1);
  std::set<long> pauses;
  for (size_t i = 1; i < begins.size(); ++i) {
    EXPECT_GT(begins[i] - begins[i - 1], 20);
    pauses.insert(std::lround(begins[i] - begins[i - 1]));
  }
  EXPECT_GT(pauses.size(), 4u);
  // The first value after seeding must still be the first one after 600 seconds, which shows that
  // the added sounds take nothing from the game's Random.
  const float after = Random::Value();
  Random::Seed(5);
  EXPECT_EQ(Random::Value(), after);
  player->Stop("Woods");
  // Once the background has stopped, it may not add further birds or owls.
  stage.Run(100);
  EXPECT_EQ(Sounding(), 0);
}

// The music changes its key at 20 and 40 seconds, and the row plays every 10 seconds, so two plays
// fall into each key.
TEST_F(SoundPlayerTest, SoundsCanFollowTheKeyOfTheMusic) {
  auto row = Info("Row", 0.1f, R"(, "inTurn": true, "inKey": true)");
  row->audioClips = {Clip(0.1f), Clip(0.2f), Clip(0.3f)};
  Play({row, Info("Music", 100, R"(, "looping": true, "entries": [0, 20, 40], "keys": ["C", "F", "Bb"])")}, 4);
  std::vector<long> lengths, semitones;
  player->Play("Music");
  for (int i = 0; i < 6; ++i, stage.Run(10)) {
    player->Play("Row");
    for (auto* source : Sources()) {
      // Skips the music itself, which is the only loop.
      if (!source->IsPlaying() || source->Loop()) continue;
      lengths.push_back(std::lround(source->clip->Length() * 10));
      semitones.push_back(std::lround(12 * std::log2(source->Pitch())));
    }
  }
  EXPECT_THAT(lengths, testing::ElementsAre(1, 2, 3, 1, 2, 3));
  // The pitch is turned back into semitones: F lies 5 above C, and Bb is reached by going 2 down
  // rather than 10 up.
  EXPECT_THAT(semitones, testing::ElementsAre(0, 0, 5, 5, -2, -2));
}

TEST_F(SoundPlayerTest, PoolsKeepTheirSize) {
  assets.Write("templates/low.json", R"({"name": "Low", "SoundSource": {}})");
  Play({Info("Ding", 0.1f), Info("Own", 0.1f, R"(, "audioSource": "low", "poolSize": 1)")});
  // The list has a pool of 2, and "Own" brings a pool of 1 made from its template. Two plays of
  // "Own" and three of "Ding" need one more source in each pool, hence 5, and the extra ones go
  // when their sounds end.
  EXPECT_EQ(Sources().size(), 3u);
  for (int i = 0; i < 5; ++i) player->Play(i < 2 ? "Own" : "Ding");
  EXPECT_EQ(Sources().size(), 5u);
  stage.Run(0.5f);
  EXPECT_EQ(Sources().size(), 3u);
  EXPECT_TRUE(player->Owner().FindBelow("Low"));

  // Initialising a list again deletes its old sources. A source that still plays is deleted when its sound ends.
  player->Play("Ding");
  for (int i = 0; i < 4; ++i) {
    player->soundLists[0]->sounds = {Info("Ding", 0.1f)};
    player->soundLists[0]->Initialize(2);
  }
  // The playing source of the old pool remains beside the 2 new ones. The idle sources of the four
  // initialisations are gone, or there would be more than 3.
  stage.Step();
  EXPECT_EQ(Sounding(), 1);
  EXPECT_EQ(Sources().size(), 3u);
  stage.Run(0.5f);
  EXPECT_EQ(Sources().size(), 2u);
}

// The generator counts up before it returns, so 2147483645 gives 2147483646. The next number would
// be the largest int, and there it starts again at 0 and logs it once.
TEST_F(SoundPlayerTest, IdsBeginAgainAfterTheLargest) {
  SoundInternal::SoundEventIDGenerator ids(2147483645);
  EXPECT_EQ(ids.GetID(), 2147483646);
  EXPECT_EQ(ids.GetID(), 0);
  EXPECT_EQ(ids.GetID(), 1);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"Current in use id is out of range, force to start at 0!"});
}

}  // namespace
}  // namespace QXCommon
