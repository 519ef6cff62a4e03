#include "engine/sound/SoundFile.h"

#include <sndfile.h>

#include <algorithm>
#include <utility>

#include "engine/data/Asset.h"
#include "engine/data/Numbers.h"
#include "engine/sound/SoundReader.h"

namespace engine {
namespace {

constexpr float DecodedLater = 8;  // seconds; longer files are decoded when they are first played

using Handle = std::unique_ptr<SNDFILE, int (*)(SNDFILE*)>;
Handle Opened(const std::string& name, SF_INFO& info) { return {sf_open(name.c_str(), SFM_READ, &info), &sf_close}; }

}  // namespace

std::atomic<bool> SoundFile::isHeard = true;

void SoundFile::ReadSoon(std::shared_ptr<SoundFile> file) {
  SoundReader::Add([file = std::move(file)] { if (file.use_count() > 1) file->Open(); }, false);
}

void SoundFile::DecodeSoon(std::shared_ptr<SoundFile> file) {
  SoundReader::Add([file = std::move(file)] { file->DecodeNow(); }, true);
}

void SoundFile::DecodeNow() {
  const auto lock = Open();
  if (!decoded) Decode();
}

std::unique_lock<std::mutex> SoundFile::Open() {
  std::unique_lock lock(mutex);
  if (std::exchange(opened, true)) return lock;
  SF_INFO info{};
  const auto in = Opened(name, info);
  if (!in) {
    problem = sf_strerror(nullptr);
    FillWithSilence();
    return lock;
  }
  rate = info.samplerate;
  channels = std::min(info.channels, 2);
  frames = static_cast<size_t>(std::clamp<sf_count_t>(info.frames, 0, 1 << 26));
  if (isHeard && frames <= DecodedLater * rate) DecodeFrom(in.get(), info.channels);
  return lock;
}

void SoundFile::Decode() {
  SF_INFO info{};
  if (const auto in = Opened(name, info)) return DecodeFrom(in.get(), info.channels);
  problem = sf_strerror(nullptr);  // the file has disappeared since it was opened
  FillWithSilence();
}

void SoundFile::DecodeFrom(SNDFILE* in, int fileChannels) {
  sf_command(in, SFC_SET_CLIPPING, nullptr, SF_TRUE);
  samples.reserve(frames * channels);
  std::vector<short> block(4096 * fileChannels);
  // Counts the samples that are really there: the header of a truncated file gives the original length.
  while (const auto count = sf_readf_short(in, block.data(), 4096)) {
    for (sf_count_t f = 0; fileChannels > 2 && f < count; ++f)  // keeps the first two of more than two channels
      std::copy_n(&block[f * fileChannels], 2, &block[f * 2]);
    samples.insert(samples.end(), block.begin(), block.begin() + count * channels);
  }
  frames = samples.size() / channels;
  if (samples.empty()) {
    problem = "the file contains no sound";
    return FillWithSilence();
  }
  if (sf_error(in)) problem = "the file is damaged after " + Numbers::Write(float(frames) / rate) + " s: " + sf_strerror(in);
  decoded = true;
}

void SoundFile::FillWithSilence() {
  channels = 1;
  rate = 8000;
  frames = rate / 2;  // half a second, in case some code waits for the sound's end
  samples.assign(frames, 0);
  decoded = true;
}

}  // namespace engine
