#include "QXBase/ui/DownloadedPicture.h"

#include <algorithm>
#include <utility>
#include <vector>

#include "QXBase/threads/QXBaseThreadManager.h"
#include "common/logging/QXLogger.h"
#include "engine/drawing/ImageSize.h"
#include "engine/drawing/Picture.h"
#include "engine/objects/Ref.h"
#include "engine/ui/Elements.h"

namespace QX::Base {
namespace {

/// An image whose picture is being decoded. Used only on the main thread.
struct Waiting {
  int number;
  Ref<Image> image;
  std::string name;
};
std::vector<Waiting> waiting;

Pixels Half(const Pixels& from) {
  Pixels to{from.width / 2, from.height / 2, {}};
  to.rgba.resize(size_t(to.width) * to.height * 4);
  for (int y = 0; y < to.height; ++y)
    for (int x = 0; x < to.width; ++x) {
      int opacity = 0, colour[3] = {};
      for (auto* at : {from.At(2 * x, 2 * y), from.At(2 * x + 1, 2 * y), from.At(2 * x, 2 * y + 1), from.At(2 * x + 1, 2 * y + 1)}) {
        opacity += at[3];
        for (int c = 0; c < 3; ++c) colour[c] += at[c] * at[3];
      }
      for (int c = 0; c < 3; ++c) to.At(x, y)[c] = std::uint8_t(opacity ? colour[c] / opacity : 0);
      to.At(x, y)[3] = std::uint8_t(opacity / 4);
    }
  return to;
}

/// Halves the picture until its longer side is less than twice `place`, its size on the screen in pixels. A larger picture would
/// flicker, and delay the game when it is shown.
Pixels Fitting(Pixels pixels, float place) {
  while (std::max(pixels.width, pixels.height) >= 2 * place && std::min(pixels.width, pixels.height) > 1) pixels = Half(pixels);
  return pixels;
}

/// Returns the longer side of the image on the screen, in pixels, but at least 256.
float PlaceOf(const Image& image) {
  const auto* rect = image.Get<UIRect>();
  const Vec2 size = rect->Size() * (rect->InCanvas() ? rect->InCanvas()->ScaleFactor() : 1);
  return std::max({size.x, size.y, 256.0f});
}

void Show(int number, Pixels premultiplied) {
  const auto found = std::ranges::find(waiting, number, &Waiting::number);
  if (found == waiting.end()) return;  // the image has been given another picture
  const Waiting done = *found;
  waiting.erase(found);
  if (!done.image) return;
  if (premultiplied.Empty()) return QXLogger::LogError("Pictures", done.name + " is damaged");
  done.image->texture = Texture::CreatePremultiplied(std::move(premultiplied));
  done.image->SetEnabled(true);
}

}  // namespace

bool IsPicture(const std::string& bytes) {
  constexpr float longestSide = 4096;  // pixels; enough for a poster on a large tablet
  const Vec2 size = ImageSize(bytes.data(), bytes.size());
  return size.x > 0 && std::max(size.x, size.y) <= longestSide;
}

void ShowDownloadedPicture(Image* image, const SharedBytes& bytes, const std::string& name) {
  std::erase_if(waiting, [=](auto& other) { return !other.image || other.image == image; });
  image->texture = nullptr;
  image->SetEnabled(false);
  if (!IsPicture(bytes)) return QXLogger::LogError("Pictures", name + " is no PNG or JPEG picture, or has a side of more than 4096 pixels");
  static int number = 0;
  waiting.push_back({++number, image, name});
  QXBaseThreadManager::RunAsync([asked = number, bytes, place = PlaceOf(*image)] {
    const auto pixels = std::make_shared<Pixels>(Fitting(DecodeImage(bytes.Text().data(), bytes.Text().size()), place));
    Premultiply(*pixels);
    QXBaseThreadManager::QueueOnMainThread([asked, pixels] { Show(asked, std::move(*pixels)); });
  });
}

}  // namespace QX::Base
