#pragma once
#include <string>

#include "QXBase/web/SharedBytes.h"

namespace engine { class Image; }

namespace QX::Base {

/// Whether a server has sent a PNG or JPEG of a sensible size. Nothing else is kept or shown.
bool IsPicture(const std::string& bytes);

/// Shows it as soon as it is decoded, which happens beside the game; until then, and when it is no picture, the image
/// is not to be seen. The log calls it `name`.
void ShowDownloadedPicture(Image* image, const SharedBytes& bytes, const std::string& name);

}  // namespace QX::Base
