#pragma once
#include <memory>
#include <optional>
#include <string>

#include "engine/drawing/Picture.h"

namespace engine {

class SoundClip;

/// Takes a film apart: Ogg with Theora pictures, and Vorbis sound if it has any. Pictures are made ahead of time
/// beside the game.
class VideoFile {
 public:
  struct Frame {
    double time = 0;  ///< seconds from the start
    Pixels pixels;
  };
  /// Reads the sound and the first pictures; takes a moment. Null, with the reason, when the file is no film.
  /// Any thread may do it.
  static std::unique_ptr<VideoFile> Open(const std::string& file, std::string& error);
  ~VideoFile();

  std::shared_ptr<SoundClip> sound;  ///< null without one
  /// The next picture. Nothing at the end, or when something broke: then `error` tells.
  std::optional<Frame> Next();
  /// From the picture at this time on.
  void Seek(double seconds);
  std::string error;

 private:
  struct Inside;
  explicit VideoFile(std::unique_ptr<Inside> inside);
  std::unique_ptr<Inside> inside;
};

}  // namespace engine
