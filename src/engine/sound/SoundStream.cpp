/*
 * Decodes a sound file in stereo pieces of half a second and keeps a few ready. Take hands out the
 * front piece and queues a job in SoundReader that fills up the queue again. The mutex is held
 * during decoding, since the file handle and the seam carry state from one piece to the next.
 */
#include "engine/sound/SoundStream.h"

#include <sndfile.h>

#include <utility>

#include "engine/sound/SoundReader.h"

namespace engine {
namespace {

// Four pieces of 0.5 s are 2 s of music.
constexpr size_t PiecesAhead = 4;

}  // namespace

std::shared_ptr<SoundStream> SoundStream::Open(const std::string& file, float from, bool loop) {
  std::shared_ptr<SoundStream> stream(new SoundStream(loop));
  SF_INFO info{};
  stream->in = sf_open(file.c_str(), SFM_READ, &info);
  if (!stream->in) return nullptr;
  sf_command(stream->in, SFC_SET_CLIPPING, nullptr, SF_TRUE);
  stream->channels = info.channels;
  stream->rate = info.samplerate;
  if (from > 0) sf_seek(stream->in, static_cast<sf_count_t>(from * info.samplerate), SEEK_SET);
  return stream;
}

SoundStream::~SoundStream() {
  if (in) sf_close(in);
}

std::vector<std::int16_t> SoundStream::Take(bool wait) {
  if (wait) DecodeAhead(1);
  std::vector<std::int16_t> piece;
  {
    // Only tries the lock, so the caller isn't held up by decoding in the background. If the lock
    // is taken, it gets an empty piece and can ask again.
    const std::unique_lock lock(mutex, std::try_to_lock);
    if (!lock || (isOver && ready.empty())) return {};
    if (!ready.empty()) {
      piece = std::move(ready.front());
      ready.pop_front();
    }
  }
  // The job holds a shared pointer, so the stream outlives it.
  if (!wait) SoundReader::Add([self = shared_from_this()] { self->DecodeAhead(PiecesAhead); }, true);
  return piece;
}

void SoundStream::DecodeAhead(size_t pieces) {
  const std::lock_guard lock(mutex);
  while (!isOver && ready.size() < pieces) {
    auto piece = Decode();
    // A shortened last piece is still delivered. The next call of Decode then returns nothing, and
    // that marks the end.
    if (piece.empty()) isOver = true;
    else ready.push_back(std::move(piece));
  }
}

std::vector<std::int16_t> SoundStream::Decode() {
  const auto wanted = static_cast<sf_count_t>(PieceLength * rate);
  std::vector<short> read(wanted * channels);
  sf_count_t frames = 0;
  // A short looping file may be read several times for one piece. `again` is set by a read that
  // gives nothing and cleared by one that gives samples, so two empty reads in a row end the loop.
  for (bool again = false; frames < wanted;) {
    const auto count = sf_readf_short(in, &read[frames * channels], wanted - frames);
    seam.Smooth(&read[frames * channels], count, channels);
    frames += count;
    if (count > 0) again = false;
    // At the end of the file, looping music starts again. If nothing can be read from the beginning either, the file is broken.
    else if (!loop || std::exchange(again, true) || sf_seek(in, 0, SEEK_SET) < 0) break;
    else seam.BeginRound();
  }
  // Mono goes to both sides, and of more than two channels the first two are kept.
  std::vector<std::int16_t> stereo(frames * 2);
  for (sf_count_t f = 0; f < frames; ++f)
    for (int side = 0; side < 2; ++side) stereo[f * 2 + side] = read[f * channels + (channels > 1 ? side : 0)];
  return stereo;
}

}  // namespace engine
