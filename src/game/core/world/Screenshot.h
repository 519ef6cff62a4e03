#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace engine {
class Camera;
class Texture;
}  // namespace engine

namespace QX::Vesk::Core {

enum class TextureFormat { RGB24, ARGB32 };  ///< without and with transparency

/// Saves what a camera shows as a PNG file, in memory or on the disk. Without a camera, uses the main one.
class Screenshot {
 public:
  using Bytes = std::vector<std::uint8_t>;
  static Bytes Capture(Camera* camera = nullptr);  ///< as large as the screen
  static Bytes Capture(int width, int height, Camera* camera, TextureFormat format);
  static Bytes CaptureScreen(int width, int height, Camera& camera, TextureFormat format);

  /// Writes the file `savePath` + `imageName` + ".png". Returns its path, or "" if that failed. `imageName` must not contain a
  /// folder.
  static std::string StoreToDisk(const Bytes& imageData, const std::string& savePath, const std::string& imageName);
  static std::string CaptureAndSaveToDisk(const std::string& imageName);  ///< in the game's data folder

  static std::shared_ptr<Texture> CaptureAndGetTexture();
  /// Returns null if the bytes aren't a picture.
  static std::shared_ptr<Texture> ByteArrayToTexture(const Bytes& bytes, TextureFormat format);
  static std::shared_ptr<Texture> ConvertBytesToSprite(const Bytes& bytes);
};

}  // namespace QX::Vesk::Core
