#include "engine/sound/Sound.h"

#include <gtest/gtest.h>
#include <sndfile.h>
#include <unistd.h>

#include <atomic>

#include "engine/data/Files.h"
#include "engine/play/Stage.h"
#include "engine/sound/SoundDevice.h"
#include "engine/sound/SoundReader.h"
#include "engine/time/Time.h"

using namespace engine;

namespace {

// OpenAL reads the variable only once, so it must be set before all tests.
const int withoutCard = setenv("ALSOFT_DRIVERS", "null", 1);

std::shared_ptr<SoundClip> Clip(float seconds) {
  auto clip = std::make_shared<SoundClip>();
  clip->samples.resize(static_cast<size_t>(seconds * 48000));
  return clip;
}

/// Runs each test twice: without a sound device, and with OpenAL's "null" device, which plays nothing. The results must be the
/// same.
struct SoundTest : testing::TestWithParam<bool> {
  SoundTest() {
    setenv("ALSOFT_DRIVERS", "null", 1);
    SoundEngine::Start();
    SoundEngine::SetSilent(!GetParam());
    EXPECT_EQ(SoundDevice::IsOpen(), GetParam());
  }
  ~SoundTest() override { SoundEngine::Stop(); }

  SoundSource* Source(float seconds) {
    auto* s = stage.Add("Sound")->Add<SoundSource>();
    s->clip = Clip(seconds);
    return s;
  }
  int StepsUntilOver(SoundSource* s) {
    int steps = 0;
    for (; s->IsPlaying() && steps < 1000; ++steps) stage.Step();
    return steps;
  }
  Stage stage;
};
INSTANTIATE_TEST_SUITE_P(, SoundTest, testing::Values(false, true),
                         [](auto& p) { return p.param ? "Device" : "Silent"; });

TEST_P(SoundTest, ASoundEndsAfterItsLength) {
  auto* s = Source(0.5f);
  for (auto [pitch, steps] : {std::pair{1.0f, 30}, {2.0f, 15}, {0.5f, 60}}) {
    s->SetPitch(pitch);
    s->Play();
    EXPECT_EQ(StepsUntilOver(s), steps) << pitch;
    EXPECT_EQ(s->Time(), 0);
  }
  s->SetPitch(1);
  s->SetTime(0.4f);
  s->Play();
  EXPECT_EQ(StepsUntilOver(s), 6);

  Time::SetScale(0);  // stops game time, but not sounds
  s->Play();
  EXPECT_EQ(StepsUntilOver(s), 30);
}

TEST_P(SoundTest, SoundsCanPauseLoopAndStop) {
  auto* s = Source(0.5f);
  s->Play();
  stage.Step(12);
  s->Pause();
  stage.Step(60);
  EXPECT_FALSE(s->IsPlaying());
  EXPECT_NEAR(s->Time(), 0.2f, 1e-4);
  s->Play();
  SoundEngine::SetPaused(true);
  stage.Step(60);
  EXPECT_TRUE(s->IsPlaying());
  SoundEngine::SetPaused(false);
  EXPECT_EQ(StepsUntilOver(s), 18);

  s->SetLoop(true);
  s->Play();
  stage.Step(75);
  EXPECT_TRUE(s->IsPlaying());
  EXPECT_NEAR(s->Time(), 0.25f, 1e-3);
  s->clip = Clip(1);  // assigning another clip stops the old one
  EXPECT_FALSE(s->IsPlaying());
  s->Play();
  EXPECT_EQ(s->Time(), 0);
  s->Owner().SetActive(false);
  EXPECT_FALSE(s->IsPlaying());
  s->Play();
  EXPECT_FALSE(s->IsPlaying());
}

TEST_P(SoundTest, SilentSoundsTakeOverFreeVoices) {
  std::vector<SoundSource*> all;
  for (int i = 0; i < 40; ++i) all.push_back(Source(i < 4 ? 0.1f : 1));
  for (auto* s : all) s->Play();
  EXPECT_EQ(SoundEngine::VoicesInUse(), 32);
  stage.Step(6);  // four sounds end, so four others become audible
  EXPECT_EQ(SoundEngine::VoicesInUse(), 32);
  for (int i = 4; i < 12; ++i) Destroy(&all[i]->Owner());
  for (int i = 12; i < 16; ++i) DestroyNow(all[i]);
  all.back()->Play();  // starts again in the frame in which other sources are destroyed
  stage.Step();
  EXPECT_EQ(SoundEngine::VoicesInUse(), 24);
  EXPECT_EQ(StepsUntilOver(all[20]), 53);
  EXPECT_TRUE(all.back()->IsPlaying());
  EXPECT_EQ(StepsUntilOver(all.back()), 6);
  EXPECT_EQ(SoundEngine::VoicesInUse(), 0);
}

/// Long sounds are only read when they are first played. Loops that should play in step must do so, whichever is ready first.
TEST(SoundClipTest, LoopsThatStartLateStayInStep) {
  Stage::Options options;
  options.assets = testing::TempDir() + "sound-music/";
  Files::MakeFolder(options.assets + "sounds");
  Stage stage(options);
  setenv("ALSOFT_DRIVERS", "null", 1);
  SoundEngine::Start();
  SoundEngine::SetSilent(false);
  ASSERT_TRUE(SoundDevice::IsOpen());
  // Keeps the reading thread busy until all loops have been started. It then reads the last one first.
  std::atomic<bool> mayRead = false;
  SoundReader::Add([&] { while (!mayRead) usleep(100); }, true);
  SoundSource* all[3];
  for (int i = 0; i < 3; ++i) {
    const std::string name(1, char('a' + i));
    SF_INFO info{.samplerate = 48000, .channels = 2, .format = SF_FORMAT_OGG | SF_FORMAT_VORBIS};
    SNDFILE* out = sf_open((options.assets + "sounds/" + name + ".ogg").c_str(), SFM_WRITE, &info);
    std::vector<short> wave(2 * 480000);
    for (size_t s = 0; s < wave.size(); ++s) wave[s] = short(s * 37);
    sf_writef_short(out, wave.data(), 480000);
    sf_close(out);
    all[i] = stage.Add("Sound")->Add<SoundSource>();
    all[i]->clip = Resources::Load<SoundClip>(name);
    all[i]->SetLoop(true);
    all[i]->Play();
    if (i) all[i]->SetInStepWith(*all[0]);
    EXPECT_FALSE(SoundDevice::IsSounding(i));
  }
  mayRead = true;
  ASSERT_TRUE(stage.RunUntil([] { return usleep(1000), SoundDevice::IsSounding(0) && SoundDevice::IsSounding(1) && SoundDevice::IsSounding(2); }, 60));
  SoundEngine::SetPaused(true);  // otherwise the loops would move on between the calls below
  for (int i : {1, 2}) EXPECT_NEAR(SoundDevice::Offset(i, *all[i]->clip), SoundDevice::Offset(0, *all[0]->clip), 1e-3f) << i;
  SoundEngine::Stop();
}

/// The end of a compressed loop doesn't fit its beginning exactly. The engine must smooth the jump in between.
TEST(SoundClipTest, LoopsRepeatWithoutAClick) {
  Stage::Options options;
  options.assets = testing::TempDir() + "sound-seam/";
  Files::MakeFolder(options.assets + "sounds");
  Stage stage(options);
  for (int seconds : {2, 42}) {  // the long clip is decoded while it plays
    SF_INFO info{.samplerate = 48000, .channels = 2, .format = SF_FORMAT_WAV | SF_FORMAT_PCM_16};
    SNDFILE* out = sf_open((options.assets + "sounds/" + std::to_string(seconds) + ".wav").c_str(), SFM_WRITE, &info);
    std::vector<short> wave(size_t(seconds) * 96000);
    // The samples rise steadily, so each repeat begins with a jump.
    for (size_t i = 0; i < wave.size(); ++i) wave[i] = short(i * 6000 / wave.size() - 3000);
    sf_writef_short(out, wave.data(), info.samplerate * seconds);
    sf_close(out);
    auto* source = stage.Add("Sound")->Add<SoundSource>();
    source->clip = Resources::Load<SoundClip>(std::to_string(seconds));
    source->SetLoop(true);
    source->SetTime(float(seconds - 1));
    const std::string file = stage.DataFolder() + "/heard.wav";
    SoundEngine::Record(file);
    source->Play();
    stage.Run(1.5f);
    SoundEngine::EndRecording();
    SNDFILE* in = sf_open(file.c_str(), SFM_READ, &(info = {}));
    std::vector<short> heard(info.frames * 2);
    sf_readf_short(in, heard.data(), info.frames);
    sf_close(in);
    int largest = 0;
    for (size_t i = 9600; i < heard.size(); ++i) largest = std::max(largest, std::abs(heard[i] - heard[i - 2]));
    EXPECT_LT(largest, 100) << seconds;
    EXPECT_LT(heard.back(), 0) << seconds;
    source->Stop();
  }
}

/// Only a few seconds of long music are in memory at any time. It must repeat without a gap.
TEST(SoundClipTest, LongMusicIsDecodedAsItPlays) {
  Stage::Options options;
  options.assets = testing::TempDir() + "sound-stream/";
  Files::MakeFolder(options.assets + "sounds");
  Stage stage(options);
  constexpr int Rate = 8000, Seconds = 45;
  SF_INFO info{.samplerate = Rate, .channels = 1, .format = SF_FORMAT_WAV | SF_FORMAT_PCM_16};
  SNDFILE* out = sf_open((options.assets + "sounds/long.wav").c_str(), SFM_WRITE, &info);
  for (int i = 0; i < Rate * Seconds; ++i) {
    const short sample = i / 20 % 2 ? 10000 : -10000;
    sf_write_short(out, &sample, 1);
  }
  sf_close(out);

  auto* source = stage.Add("Sound")->Add<SoundSource>();
  source->clip = Resources::Load<SoundClip>("long");
  source->SetLoop(true);
  source->SetTime(40);
  const std::string file = stage.DataFolder() + "/heard";
  SoundEngine::Record(file + ".wav");
  stage.Run(0.5f);
  source->Play();
  stage.Run(10);
  SoundEngine::EndRecording();
  EXPECT_TRUE(source->clip->samples.empty());
  EXPECT_NEAR(source->Time(), 5, 0.01);
  EXPECT_EQ(Files::Read(file + ".txt"), "    0.50   10.00  1.00  long\n");

  SNDFILE* in = sf_open((file + ".wav").c_str(), SFM_READ, &(info = {}));
  std::vector<short> heard(info.frames * 2);
  sf_readf_short(in, heard.data(), info.frames);
  sf_close(in);
  EXPECT_NEAR(double(info.frames) / 48000, 10.5, 0.01);
  const auto loudest = [&](double from) {
    const auto begin = heard.begin() + int(from * 48000) * 2;
    return *std::max_element(begin, begin + 960);
  };
  EXPECT_EQ(loudest(0.4), 0);
  for (double second = 0.6; second < 10.4; second += 0.01) ASSERT_GT(loudest(second), 5000) << second;
}

TEST(SoundClipTest, SoundFilesAreReadInAllFormats) {
  Stage::Options options;
  options.assets = testing::TempDir() + "sound-clips/";
  Files::MakeFolder(options.assets + "sounds");
  Stage stage(options);

  std::vector<short> wave(2 * 24000);
  for (size_t i = 0; i < wave.size(); ++i) wave[i] = i % 2 ? -20000 : 10000;  // left and right differ
  for (auto [name, format] : {std::pair{"a.ogg", SF_FORMAT_OGG | SF_FORMAT_VORBIS},
                              {"b.flac", SF_FORMAT_FLAC | SF_FORMAT_PCM_16},
                              {"c.wav", SF_FORMAT_WAV | SF_FORMAT_FLOAT}}) {
    SF_INFO info{.samplerate = 24000, .channels = 2, .format = format};
    SNDFILE* out = sf_open((options.assets + "sounds/" + name).c_str(), SFM_WRITE, &info);
    ASSERT_TRUE(out) << sf_strerror(nullptr);
    sf_writef_short(out, wave.data(), 24000);
    sf_close(out);
    const auto clip = Resources::Load<SoundClip>(std::string(name).substr(0, 1));
    EXPECT_FLOAT_EQ(clip->Length(), 1) << name;
    // The first call of IsReady() starts reading the samples.
    ASSERT_TRUE(stage.RunUntil([&] { return usleep(1000), clip->IsReady(); }, 60)) << name;
    EXPECT_EQ(clip->channels, 2);
    EXPECT_NEAR(clip->samples[24000], 10000, 500) << name;
    EXPECT_NEAR(clip->samples[24001], -20000, 500) << name;
  }
  EXPECT_TRUE(stage.TakeLog().empty());

  Files::Write(options.assets + "sounds/broken.ogg", "not a sound");
  for (const char* name : {"broken", "missing"}) {
    const auto clip = Resources::Load<SoundClip>(name);
    ASSERT_TRUE(clip);
    EXPECT_GT(clip->Length(), 0.1f);
    const auto log = stage.TakeLog();
    ASSERT_FALSE(log.empty());
    EXPECT_NE(log[0].find(std::string("assets/sounds/") + name + ".ogg"), std::string::npos) << log[0];
  }
}

}  // namespace
