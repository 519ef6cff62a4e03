#include <utility>

#include "engine/data/Log.h"
#include "engine/sound/Sound.h"
#include "engine/sound/SoundDevice.h"
#include "engine/sound/SoundFile.h"

namespace engine {
namespace {

constexpr float StreamedFrom = 40;  // seconds; longer files are decoded while they play

}  // namespace

SoundClip::~SoundClip() { SoundDevice::Forget(*this); }

std::shared_ptr<Asset> SoundClip::Read(const std::string& file) {
  auto clip = std::make_shared<SoundClip>();
  clip->file = std::make_shared<SoundFile>(file);
  SoundFile::ReadSoon(clip->file);
  return clip;
}

std::shared_ptr<Asset> SoundClip::Silence() {
  auto clip = std::make_shared<SoundClip>();
  clip->rate = 8000;
  clip->samples.resize(clip->rate / 2);  // half a second, in case some code waits for the sound's end
  return clip;
}

float SoundClip::Length() {
  if (file && !frames) Take();
  return rate ? float(samples.empty() ? frames : samples.size() / channels) / rate : 0;
}

bool SoundClip::IsStreamed() { return Length() > StreamedFrom && file; }

bool SoundClip::IsReady() {
  if (file && !frames) Take();
  if (!file) return true;
  if (SoundDevice::IsRecording()) file->DecodeNow();
  else if (!std::exchange(asked, true)) SoundFile::DecodeSoon(file);
  if (file->decoded) Take();
  return !file;
}

const std::string& SoundClip::File() const { return file->name; }

void SoundClip::Take() {
  const auto from = file;  // keeps the file object alive until its mutex is unlocked
  const auto lock = from->Open();
  channels = from->channels;
  rate = from->rate;
  frames = from->frames;
  if (!from->problem.empty()) Log::Error(Resources::ShownName(from->name) + ": " + std::exchange(from->problem, {}));
  if (!from->decoded) return;
  samples = std::move(from->samples);
  file = nullptr;
}

}  // namespace engine
