#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/drawing/Picture.h"
#include "engine/objects/Description.h"

namespace QX::Vesk::Core {

/// The name of a picture that is loaded only when it is needed. Catalogues list hundreds, but a place shows only a few. In data
/// files this is a string; "" means no picture.
struct LatePicture {
  std::string name;
  std::shared_ptr<Picture> Get() const { return name.empty() ? nullptr : Resources::Load<Picture>(name); }
  operator std::shared_ptr<Picture>() const { return Get(); }
  bool operator==(const LatePicture&) const = default;
};

}  // namespace QX::Vesk::Core

template <> inline void engine::Description::Visit(QX::Vesk::Core::LatePicture& picture) { Value(picture.name); }
