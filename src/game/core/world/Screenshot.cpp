/*
 * Renders a camera into pixels and packs them as PNG bytes, which can be written to a file or
 * decoded into a texture. Both Capture() overloads end in CaptureScreen(), and the texture
 * functions end in ByteArrayToTexture(). Without a camera or pixels the bytes are empty, and
 * StoreToDisk() turns that into an empty path.
 */
#include "game/core/world/Screenshot.h"

#include <algorithm>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/Platform.h"

namespace QX::Vesk::Core {
namespace {

// A separator or a leading dot could lead to another folder, so "a/b" and ".." are refused, while
// "cat.1" passes. The parameter is unsigned because bytes above 127, as in UTF-8 letters, could
// otherwise be negative and count as control characters.
bool IsPlainName(const std::string& name) {
  const auto isBad = [](unsigned char c) { return c < ' ' || c == '/' || c == '\\' || c == ':'; };
  return !name.empty() && name.front() != '.' && std::ranges::none_of(name, isBad);
}

void MakeOpaque(Pixels& pixels) {
  // Every fourth byte is a pixel's alpha, so this touches bytes 3, 7, 11 and so on, and leaves the
  // colours alone.
  for (size_t i = 3; i < pixels.rgba.size(); i += 4) pixels.rgba[i] = 255;
}

}  // namespace

Screenshot::Bytes Screenshot::Capture(Camera* camera) {
  return Capture(Screen::Width(), Screen::Height(), camera, TextureFormat::RGB24);
}

Screenshot::Bytes Screenshot::Capture(int width, int height, Camera* camera, TextureFormat format) {
  if (!camera) camera = Camera::Main();
  return camera ? CaptureScreen(width, height, *camera, format) : Bytes();
}

Screenshot::Bytes Screenshot::CaptureScreen(int width, int height, Camera& camera, TextureFormat format) {
  Pixels pixels = camera.Render(width, height);
  if (pixels.Empty()) return {};
  if (format == TextureFormat::RGB24) MakeOpaque(pixels);
  return EncodePng(pixels);
}

std::string Screenshot::StoreToDisk(const Bytes& imageData, const std::string& savePath, const std::string& imageName) {
  if (!IsPlainName(imageName)) {
    Log::Error("Screenshot: \"" + imageName + "\" can't be used as the name of a picture");
    return "";
  }
  // No separator is added, so `savePath` must end with one: "pictures" and "cat" would give
  // "picturescat.png".
  const std::string file = savePath + imageName + ".png";
  if (imageData.empty()) Log::Error("Screenshot: there is no picture for " + file);
  const std::string_view content(reinterpret_cast<const char*>(imageData.data()), imageData.size());
  return !imageData.empty() && Files::Write(file, content) ? file : "";
}

std::string Screenshot::CaptureAndSaveToDisk(const std::string& imageName) {
  return StoreToDisk(Capture(), Platform::Current().DataFolder(), imageName);
}

// Capture() has already made the picture opaque, so keeping the alpha here changes nothing.
std::shared_ptr<Texture> Screenshot::CaptureAndGetTexture() { return ByteArrayToTexture(Capture(), TextureFormat::ARGB32); }

std::shared_ptr<Texture> Screenshot::ByteArrayToTexture(const Bytes& bytes, TextureFormat format) {
  Pixels pixels = DecodeImage(bytes.data(), bytes.size());
  if (pixels.Empty()) return nullptr;
  if (format == TextureFormat::RGB24) MakeOpaque(pixels);
  return Texture::Create(pixels);
}

std::shared_ptr<Texture> Screenshot::ConvertBytesToSprite(const Bytes& bytes) {
  return ByteArrayToTexture(bytes, TextureFormat::ARGB32);
}

}  // namespace QX::Vesk::Core
