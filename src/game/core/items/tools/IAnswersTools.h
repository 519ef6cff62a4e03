#pragma once
#include <string>

namespace QX::Vesk::Core {

/// Furniture that sounds at a tap. It does the same for a tool that is made for things with that sound.
struct IAnswersTools {
  virtual ~IAnswersTools() = default;
  virtual const std::string& SoundAtTap() const = 0;
  virtual void AnswerTool() = 0;
  /// It is another one afterwards, as a castle that falls. So it waits until it is meant, while bells sound at once.
  virtual bool ChangesForGood() const { return false; }
};

}  // namespace QX::Vesk::Core
