/*
 * Stores the addresses of the current calls and looks up their names only when Text is called.
 */
#include "engine/data/CallStack.h"

#include <cxxabi.h>
#include <execinfo.h>

#include <algorithm>
#include <cstdlib>

namespace engine {
namespace {

/// Makes the function name readable in a line such as "build/play/vesk(_ZN6engine4LoopEv+0x1f) [0x55d0]".
std::string Demangle(const std::string& line) {
  // Without a "(", find returns npos, and npos + 1 is 0, which the next line tests.
  const size_t from = line.find('(') + 1, to = line.find('+', from);
  if (from == 0 || to == line.npos) return line;
  int failed = 0;
  char* name = abi::__cxa_demangle(line.substr(from, to - from).c_str(), nullptr, nullptr, &failed);
  // "_ZN6engine4LoopEv" becomes "engine::Loop()". A name that can't be demangled leaves the line
  // as it is.
  const std::string readable = name ? line.substr(0, from) + name + line.substr(to) : line;
  std::free(name);
  return readable;
}

}  // namespace

CallStack CallStack::Take(int without) {
  void* calls[64];
  // The extra 1 leaves out Take itself. The minimum gives an empty stack if `without` is too
  // large.
  const int count = backtrace(calls, std::size(calls)), first = std::min(without + 1, count);
  return {{calls + first, calls + count}};
}

std::string CallStack::Text() const {
  char** names = backtrace_symbols(calls.data(), static_cast<int>(calls.size()));
  std::string text;
  for (size_t i = 0; names && i < calls.size(); ++i) text += Demangle(names[i]) + "\n";
  std::free(names);
  return text;
}

}  // namespace engine
