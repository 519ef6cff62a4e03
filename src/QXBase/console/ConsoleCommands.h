#pragma once
#include <functional>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// What can be done from the developers' console. Any part of the program may add to it.
struct ConsoleCommand {
  std::string name, description;
  std::function<void()> action;
};

class ConsoleCommands {
 public:
  static void Add(ConsoleCommand command);  ///< takes the place of one with the same name
  static void Remove(const std::string& name);
  static const std::vector<ConsoleCommand>& All();
};

}  // namespace QX::Base
