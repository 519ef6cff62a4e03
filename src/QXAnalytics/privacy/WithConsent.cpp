/*
 * Keeps one queue for the whole program: calls run at once until Wait is called, and then collect
 * until Allow runs them in order of arrival.
 */
#include "QXAnalytics/privacy/WithConsent.h"

#include <vector>

#include "QXBase/Single.h"

namespace QX::Analytics {
namespace {

struct State {
  std::vector<std::function<void()>> waiting;
  bool isWaiting = false;
};
State& Current() { return Base::Single<State>::Get(); }

}  // namespace

void WithConsent::Do(std::function<void()> tell) {
  auto& state = Current();
  if (!state.isWaiting) tell();
  else if (state.waiting.size() < MostWaiting) state.waiting.push_back(std::move(tell));
}

void WithConsent::Wait() { Current().isWaiting = true; }

void WithConsent::Allow() {
  Current().isWaiting = false;
  // The queue is emptied and the flag cleared first, so a call that itself uses Do runs directly
  // and doesn't change the list in this loop.
  for (auto& tell : std::exchange(Current().waiting, {})) tell();
}

// Only the queue is emptied. If Wait is in force, later calls still collect.
void WithConsent::Forget() { Current().waiting.clear(); }

}  // namespace QX::Analytics
