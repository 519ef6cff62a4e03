#pragma once
#include <string>

namespace QX::Vesk::Core {

/// Furniture that reacts to a tap with a sound. Some tools cause the same reaction, as a drumstick on a drum.
struct IAnswersTools {
  virtual ~IAnswersTools() = default;
  virtual const std::string& SoundAtTap() const = 0;
  virtual void AnswerTool() = 0;
  /// True if the reaction changes the furniture permanently, as a castle that collapses. Tools that are only carried past don't
  /// cause it.
  virtual bool ChangesForGood() const { return false; }
};

}  // namespace QX::Vesk::Core
