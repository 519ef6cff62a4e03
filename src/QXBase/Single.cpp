#include "QXBase/Single.h"

#include <vector>

#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

std::vector<void (*)()> drops;

void DropAll() {
  while (!drops.empty()) {
    auto* const drop = drops.back();
    drops.pop_back();
    drop();  // may create another `Single` object, which adds a function to `drops`
  }
}

}  // namespace

void DropAtReset(void (*drop)()) {
  static const bool hooked = (Loop::HookReset(&DropAll), true);
  (void)hooked;
  drops.push_back(drop);
}

}  // namespace QX::Base
