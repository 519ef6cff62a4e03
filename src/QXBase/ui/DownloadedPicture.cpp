#include "QXBase/ui/DownloadedPicture.h"

#include <algorithm>
#include <vector>

#include "QXBase/threads/QXBaseThreadManager.h"
#include "common/logging/QXLogger.h"
#include "engine/drawing/ImageSize.h"
#include "engine/drawing/Picture.h"
#include "engine/objects/Ref.h"
#include "engine/ui/Elements.h"

namespace QX::Base {
namespace {

/// An image whose picture is being decoded. Only the main thread touches it.
struct Waiting {
  int number;
  Ref<Image> image;
  std::string name;
};
std::vector<Waiting> waiting;

void Show(int number, const Pixels& pixels) {
  const auto found = std::ranges::find(waiting, number, &Waiting::number);
  if (found == waiting.end()) return;  // it shows another one by now
  const Waiting done = *found;
  waiting.erase(found);
  if (!done.image) return;
  if (pixels.Empty()) return QXLogger::LogError("Pictures", done.name + " is damaged");
  done.image->texture = Texture::Create(pixels);
  done.image->SetEnabled(true);
}

}  // namespace

bool IsPicture(const std::string& bytes) {
  constexpr float longestSide = 4096;  // pixels; a poster may fill a large tablet
  const Vec2 size = ImageSize(bytes.data(), bytes.size());
  return size.x > 0 && std::max(size.x, size.y) <= longestSide;
}

void ShowDownloadedPicture(Image* image, const std::string& bytes, const std::string& name) {
  std::erase_if(waiting, [=](auto& other) { return !other.image || other.image == image; });
  image->texture = nullptr;
  image->SetEnabled(false);
  if (!IsPicture(bytes)) return QXLogger::LogError("Pictures", name + " is no PNG or JPEG picture of a sensible size");
  static int number = 0;
  waiting.push_back({++number, image, name});
  QXBaseThreadManager::RunAsync([asked = number, bytes] {
    const auto pixels = std::make_shared<Pixels>(DecodeImage(bytes.data(), bytes.size()));
    QXBaseThreadManager::QueueOnMainThread([asked, pixels] { Show(asked, *pixels); });
  });
}

}  // namespace QX::Base
