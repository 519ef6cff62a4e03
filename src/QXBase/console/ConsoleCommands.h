#pragma once
#include <functional>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// A command of the developers' console. Any part of the program may add commands.
struct ConsoleCommand {
  std::string name, description;
  std::function<void()> action;
};

class ConsoleCommands {
 public:
  static void Add(ConsoleCommand command);  ///< replaces a command with the same name
  static void Remove(const std::string& name);
  static const std::vector<ConsoleCommand>& All();
};

}  // namespace QX::Base
