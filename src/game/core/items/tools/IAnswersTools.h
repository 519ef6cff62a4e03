#pragma once
#include <string>

namespace QX::Vesk::Core {

/// Furniture that reacts to a tap with a sound. It reacts in the same way to tools that are made for this sound.
struct IAnswersTools {
  virtual ~IAnswersTools() = default;
  virtual const std::string& SoundAtTap() const = 0;
  virtual void AnswerTool() = 0;
  /// True if the reaction changes the furniture permanently, as a castle that collapses. Tools then wait until the child means it.
  virtual bool ChangesForGood() const { return false; }
};

}  // namespace QX::Vesk::Core
