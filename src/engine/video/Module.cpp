#include "engine/Modules.h"
#include "engine/objects/Registry.h"
#include "engine/video/VideoPlayer.h"

namespace engine {
namespace {
/// Only stores the file's path. The film is read when it is played.
std::shared_ptr<Asset> ReadClip(const std::string& file) {
  auto clip = std::make_shared<VideoClip>();
  clip->file = file;
  return clip;
}
}  // namespace

void StartVideo() {
  Registry::Add<VideoClip, VideoPlayer>();
  Resources::AddLoader({&VideoClip::Info(), "videos", ".ogv", &ReadClip, nullptr});
}

}  // namespace engine
