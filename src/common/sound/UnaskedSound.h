#pragma once

namespace QXCommon {

/// While one of these lives, sounds begin that no finger asked for: they are soft, and fade away out of view.
///
///     const UnaskedSound softly;
///     bell->Ring();
class UnaskedSound {
 public:
  UnaskedSound() { ++count; }
  ~UnaskedSound() { --count; }
  UnaskedSound(const UnaskedSound&) = delete;
  static bool IsBeginning() { return count > 0; }

 private:
  static inline int count = 0;
};

}  // namespace QXCommon
