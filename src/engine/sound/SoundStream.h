#pragma once
#include <atomic>
#include <cstdint>
#include <deque>
#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "engine/sound/LoopSeam.h"

typedef struct sf_private_tag SNDFILE;

namespace engine {

/// Long music that is decoded while it plays. A background thread decodes it in pieces, a little ahead of what is heard.
class SoundStream : public std::enable_shared_from_this<SoundStream> {
 public:
  static constexpr float PieceLength = 0.5f;  // in seconds
  static std::shared_ptr<SoundStream> Open(const std::string& file, float from, bool loop);
  ~SoundStream();
  /// Returns the next piece, in stereo. It is empty if it isn't decoded yet, or if the music is over. `wait`: decodes it now.
  std::vector<std::int16_t> Take(bool wait);
  int Rate() const { return rate; }
  std::atomic<bool> loop;

 private:
  explicit SoundStream(bool loop) : loop(loop) {}
  void DecodeAhead(size_t pieces);
  std::vector<std::int16_t> Decode();
  std::mutex mutex;  // protects all fields below
  SNDFILE* in = nullptr;
  int channels = 1, rate = 48000;
  LoopSeam seam;
  std::deque<std::vector<std::int16_t>> ready;
  bool isOver = false;
};

}  // namespace engine
