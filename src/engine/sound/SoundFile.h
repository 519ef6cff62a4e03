#pragma once
#include <atomic>
#include <cstdint>
#include <memory>
#include <mutex>
#include <string>
#include <vector>

typedef struct sf_private_tag SNDFILE;

namespace engine {

/// Reads a sound file into memory, in a background thread or in the thread of a caller who can't wait. A file that can't be read
/// becomes half a second of silence.
class SoundFile {
 public:
  explicit SoundFile(std::string name) : name(std::move(name)) {}
  /// False if the game runs silently. Then even short files are only decoded when they are played.
  static std::atomic<bool> isHeard;
  static void ReadSoon(std::shared_ptr<SoundFile> file);  ///< opens the file in the background, after earlier requests
  /// Decodes the file in the background, before other requests.
  static void DecodeSoon(std::shared_ptr<SoundFile> file);
  void DecodeNow();
  /// Reads the header and, if the file is short, its samples. No other thread changes the fields below until the caller releases
  /// the lock.
  std::unique_lock<std::mutex> Open();

  const std::string name;
  int channels = 1, rate = 48000;       // `rate` is in samples per second
  size_t frames = 0;                    // length in samples per channel
  std::vector<std::int16_t> samples;
  std::string problem;                  // an error message, or empty
  std::atomic<bool> decoded = false;    // also true if the file can't be read and is replaced by silence

 private:
  void Decode();
  void DecodeFrom(SNDFILE* in, int fileChannels);
  void FillWithSilence();
  std::mutex mutex;
  bool opened = false;
};

}  // namespace engine
