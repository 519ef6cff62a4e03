#pragma once

namespace QXCommon {

/// While an object of this class exists, new sounds of things count as unasked: no finger has caused them. They are soft, and
/// softer still out of view.
///
///     const UnaskedSound softly;
///     bell->Ring();
class UnaskedSound {
 public:
  UnaskedSound() { ++count; }
  ~UnaskedSound() { --count; }
  UnaskedSound(const UnaskedSound&) = delete;
  static bool IsInScope() { return count > 0; }

 private:
  static inline int count = 0;
};

}  // namespace QXCommon
