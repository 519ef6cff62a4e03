#pragma once

namespace QXCommon {

/// While an object of this class exists, all sounds that begin count as unasked: no finger has caused them. They are soft, and fade
/// away out of view.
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
