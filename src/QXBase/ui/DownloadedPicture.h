#pragma once
#include <string>

#include "QXBase/web/SharedBytes.h"

namespace engine { class Image; }

namespace QX::Base {

/// True if the bytes are a PNG or JPEG picture of at most 4096 pixels on each side. Other downloads are ignored.
bool IsPicture(const std::string& bytes);

/// Decodes a picture on another thread, then shows it in `image`. The image is hidden until then, and stays hidden if that fails.
/// `name` is for the log.
void ShowDownloadedPicture(Image* image, const SharedBytes& bytes, const std::string& name);

}  // namespace QX::Base
