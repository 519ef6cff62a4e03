/*
 * Plays a sound on one OpenAL source, either from a clip's buffer or from a set of its own buffers
 * that a stream fills piece by piece. These buffers rotate: Feed takes back the ones that were
 * heard, refills them and queues them again. PlayStreamed only prepares this, so music stays
 * silent until Feed is called. Stop gives up the stream and its buffers, which Seek uses to begin
 * again elsewhere.
 */
#include "engine/sound/SoundVoice.h"

#include <algorithm>

#include "engine/sound/Sound.h"

namespace engine {
namespace {

constexpr int StreamedPieces = 8;  // half a second each: music goes on for 4 seconds while the game is blocked

}  // namespace

void SoundVoice::Make() {
  alGenSources(1, &source);
  // Positions in the world don't change the volume.
  alSourcei(source, AL_SOURCE_RELATIVE, AL_TRUE);
  alSourcef(source, AL_ROLLOFF_FACTOR, 0);
}

void SoundVoice::Remove() {
  Stop();
  alDeleteSources(1, &source);
}

void SoundVoice::Apply(const SoundDevice::Tone& to) {
  tone = to;
  alSourcef(source, AL_GAIN, tone.volume);
  alSourcef(source, AL_PITCH, tone.pitch);
  // The stream repeats music itself. A looping source never reports buffers as processed, so Feed
  // would get none back.
  alSourcei(source, AL_LOOPING, tone.loop && !stream);
  if (stream) stream->loop = tone.loop;
}

void SoundVoice::Play(ALuint buffer, const SoundClip& clip, float from) {
  alSourcei(source, AL_BUFFER, static_cast<ALint>(buffer));
  Apply(tone);
  Seek(clip, from);
  alSourcePlay(source);
}

void SoundVoice::PlayStreamed(const SoundClip& clip, float from) {
  stream = SoundStream::Open(clip.File(), from, tone.loop);
  if (!stream) return;
  spare.resize(StreamedPieces);
  alGenBuffers(StreamedPieces, spare.data());
  Apply(tone);
}

void SoundVoice::Seek(const SoundClip& clip, float seconds) {
  if (stream) {
    Stop();
    PlayStreamed(clip, seconds);
  } else if (!clip.samples.empty()) {
    // OpenAL would ignore a position after the last sample and play from the start.
    const int last = static_cast<int>(clip.samples.size()) / clip.channels - 1;
    alSourcei(source, AL_SAMPLE_OFFSET, std::clamp(static_cast<int>(seconds * clip.rate), 0, last));
  }
}

void SoundVoice::Feed(bool wait) {
  ALint heard = 0;
  alGetSourcei(source, AL_BUFFERS_PROCESSED, &heard);
  for (ALuint buffer; heard > 0; --heard) {
    alSourceUnqueueBuffers(source, 1, &buffer);
    spare.push_back(buffer);
  }
  while (!spare.empty()) {
    const auto piece = stream->Take(wait);
    // The buffer stays in `spare` and is tried again in the next Feed.
    if (piece.empty()) break;
    alBufferData(spare.back(), AL_FORMAT_STEREO16, piece.data(), static_cast<ALsizei>(piece.size() * sizeof piece[0]), stream->Rate());
    alSourceQueueBuffers(source, 1, &spare.back());
    spare.pop_back();
  }
  ALint now = AL_PLAYING;
  alGetSourcei(source, AL_SOURCE_STATE, &now);
  // A source stops when its queue runs dry. It is started again only if at least one buffer is
  // queued.
  if (now != AL_PLAYING && spare.size() < StreamedPieces) alSourcePlay(source);
}

void SoundVoice::Stop() {
  alSourceStop(source);
  ALint queued = 0;
  // Asked only for a stream, as a clip's buffer isn't the voice's own and must not be deleted
  // below.
  if (stream) alGetSourcei(source, AL_BUFFERS_QUEUED, &queued);
  const size_t free = spare.size();
  spare.resize(free + queued);
  if (queued) alSourceUnqueueBuffers(source, queued, &spare[free]);
  // Detaches the clip's buffer too. OpenAL doesn't delete buffers that a source still uses.
  alSourcei(source, AL_BUFFER, 0);
  alDeleteBuffers(static_cast<ALsizei>(spare.size()), spare.data());
  spare.clear();
  stream = nullptr;
}

}  // namespace engine
