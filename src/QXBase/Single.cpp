#include "QXBase/Single.h"

#include <vector>

#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

std::vector<void (*)()> drops;

void CallResetFunctions() {
  while (!drops.empty()) {
    auto* const drop = drops.back();
    drops.pop_back();
    drop();  // may create another `Single` object, which adds a function to `drops`
  }
}

}  // namespace

void CallAtReset(void (*drop)()) {
  static const bool hooked = (Loop::HookReset(&CallResetFunctions), true);
  (void)hooked;
  drops.push_back(drop);
}

}  // namespace QX::Base
