#pragma once

namespace engine {

/// `number` rises whenever an object is added, removed or moved within the tree, or a component becomes active or inactive. Cached
/// lists of objects are valid until it changes.
struct Arrangement {
  static inline unsigned number = 1;
};

}  // namespace engine
