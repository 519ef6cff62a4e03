/*
 * Checks in which order listeners are called and what happens when their list changes during a
 * call. The hearers add their names to the shared `heard`, so one string shows the order and
 * number of calls; TakeHeard() empties it for the next check. A hearer's `also` runs inside its
 * call, which lets a test change the list at that moment.
 */
#include <gtest/gtest.h>

#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/QXBaseEventBase.h"
#include "QXBase/events/Signal.h"
#include "engine/play/Stage.h"

using namespace QX::Base;

namespace {

struct Rang : QXBaseEventBase<> {};
struct Called : QXBaseEventBase<std::string> {};
struct Moved : QXBaseEventBase<int, int> {};

std::string heard;
std::string TakeHeard() { return std::exchange(heard, {}); }

struct Hearer {
  std::string name;
  std::function<void()> also;
  void Hear() {
    heard += name;
    if (also) also();
  }
};

template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }

}  // namespace

TEST(BusTest, TheNewestListenerIsCalledFirst) {
  Stage stage;
  Hearer a{"a"}, b{"b"}, c{"c"};
  for (auto* l : {&a, &b, &c}) GetEvent<Rang>().Subscribe(l, &Hearer::Hear);
  GetEvent<Rang>().Publish();
  GetEvent<Rang>().Subscribe(&a, &Hearer::Hear);
  GetEvent<Rang>().Publish();
  // The first round gives "cba". Subscribing `a` again moves it to the front instead of adding it
  // twice, so the second gives "acb".
  EXPECT_EQ(TakeHeard(), "cbaacb");

  // A repeated subscription counts once for the event with one argument but twice for the one with
  // two, where Unsubscribe() takes out one entry at a time.
  for (int i = 0; i < 2; ++i) {
    GetEvent<Called>().Subscribe(&a, &Hearer::Hear);
    GetEvent<Moved>().Subscribe(&a, &Hearer::Hear);
  }
  GetEvent<Called>().Publish("x");
  EXPECT_EQ(TakeHeard(), "a");
  GetEvent<Moved>().Publish(1, 2);
  EXPECT_EQ(TakeHeard(), "aa");
  GetEvent<Moved>().Unsubscribe(&a, &Hearer::Hear);
  GetEvent<Moved>().Publish(1, 2);
  EXPECT_EQ(TakeHeard(), "a");
}

TEST(BusTest, ListenersMayBeAddedAndRemovedDuringCalls) {
  Stage stage;
  Hearer a{"a"}, b{"b"}, c{"c"}, late{"l"};
  for (auto* l : {&a, &b, &c}) GetEvent<Rang>().Subscribe(l, &Hearer::Hear);
  c.also = [&] {
    for (auto* l : {&a, &c}) GetEvent<Rang>().Unsubscribe(l, &Hearer::Hear);
    GetEvent<Rang>().Subscribe(&late, &Hearer::Hear);
  };
  GetEvent<Rang>().Publish();
  // `c` is called first and removes `a` before its turn.
  EXPECT_EQ(TakeHeard().find('a'), std::string::npos);
  GetEvent<Rang>().Publish();
  EXPECT_EQ(TakeHeard(), "lb");
}

TEST(SignalTest, OneTimeListenersAreCalledLastAndRemoved) {
  Hearer a{"a"}, b{"b"}, once{"1"};
  Signal<> signal;
  a.also = [&] { signal.AddListener({&b, &Hearer::Hear}); };
  signal.AddOnce({&once, &Hearer::Hear});
  signal.AddListener({&a, &Hearer::Hear});
  signal.AddListener({&a, &Hearer::Hear});
  signal.Dispatch();
  signal.RemoveListener({&a, &Hearer::Hear});
  signal.Dispatch();
  // The first round gives "ab1": `a` is called once though added twice, `b` joins during the
  // round, and `once` comes at the end. The second gives "b".
  EXPECT_EQ(TakeHeard(), "ab1b");
}
