#pragma once

namespace engine {

/// Goes up whenever an object is hung elsewhere, or anything is switched or removed: for lists of what there is.
struct Arrangement {
  static inline unsigned number = 1;
};

}  // namespace engine
