#pragma once
#include <memory>
#include <optional>
#include <string>

#include "engine/drawing/Picture.h"

namespace engine {

class SoundClip;

/// Decodes a film: an Ogg file with Theora pictures and perhaps Vorbis sound. Other threads decode the pictures in advance.
class VideoFile {
 public:
  struct Frame {
    double time = 0;  ///< when the picture is due, in seconds from the film's start
    Pixels pixels;
  };
  /// Reads the sound and the first pictures, which takes a moment. Returns null if the file is no film; then `error` says why. Any
  /// thread may call this.
  static std::unique_ptr<VideoFile> Open(const std::string& file, std::string& error);
  ~VideoFile();

  std::shared_ptr<SoundClip> sound;  ///< null: the film has no sound
  /// Returns the next picture, or nothing at the film's end. If reading has failed, `error` says why.
  std::optional<Frame> Next();
  /// Continues with the picture at this time.
  void Seek(double seconds);
  std::string error;

 private:
  struct Inside;
  explicit VideoFile(std::unique_ptr<Inside> inside);
  std::unique_ptr<Inside> inside;
};

}  // namespace engine
