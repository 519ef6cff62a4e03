#pragma once
#include <atomic>
#include <cstdint>
#include <memory>
#include <mutex>
#include <string>
#include <vector>

typedef struct sf_private_tag SNDFILE;

namespace engine {

/// A sound's file on its way into memory. A thread beside the game reads what is asked for; whoever can't wait
/// reads it himself. One that is broken becomes half a second of silence.
class SoundFile {
 public:
  explicit SoundFile(std::string name) : name(std::move(name)) {}
  static std::atomic<bool> isHeard;  ///< where nobody listens, short ones aren't decoded before they are asked for either
  static void ReadSoon(std::shared_ptr<SoundFile> file);            ///< opens it, after those that were asked for before
  static void DecodeSoon(std::shared_ptr<SoundFile> file);          ///< all of it, before any other
  void DecodeNow();
  std::unique_lock<std::mutex> Open();  ///< its header, and short ones whole; what is below holds still meanwhile

  const std::string name;
  int channels = 1, rate = 48000;       // one or two channels
  size_t frames = 0;                    // that its header promises
  std::vector<std::int16_t> samples;
  std::string problem;                  // in words for the log
  std::atomic<bool> decoded = false;    // or will never be

 private:
  void Decode();
  void DecodeFrom(SNDFILE* in, int fileChannels);
  void BeSilent();
  std::mutex mutex;
  bool opened = false;
};

}  // namespace engine
