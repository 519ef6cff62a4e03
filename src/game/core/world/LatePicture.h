#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/drawing/Picture.h"
#include "engine/objects/Description.h"

namespace QX::Vesk::Core {

/// A picture that is loaded when it is first shown. The catalogues name hundreds, of which a place needs a few.
/// In data it is the picture's name, "" for none.
struct LatePicture {
  std::string name;
  std::shared_ptr<Picture> Get() const { return name.empty() ? nullptr : Resources::Load<Picture>(name); }
  operator std::shared_ptr<Picture>() const { return Get(); }
  bool operator==(const LatePicture&) const = default;
};

}  // namespace QX::Vesk::Core

template <> inline void engine::Description::Visit(QX::Vesk::Core::LatePicture& picture) { Value(picture.name); }
