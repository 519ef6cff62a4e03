#pragma once
#include <string>

namespace QX::Vesk::Core {

/// Furniture that sounds at a tap. It does the same for a tool that is made for things with that sound.
struct IAnswersTools {
  virtual ~IAnswersTools() = default;
  virtual const std::string& SoundAtTap() const = 0;
  virtual void AnswerTool() = 0;
};

}  // namespace QX::Vesk::Core
