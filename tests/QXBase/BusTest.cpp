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

template <class E> E& Bus() { return QXBaseEventAggregator::GetEvent<E>(); }

}  // namespace

TEST(BusTest, TheNewestListenerIsCalledFirst) {
  Stage stage;
  Hearer a{"a"}, b{"b"}, c{"c"};
  for (auto* l : {&a, &b, &c}) Bus<Rang>().Subscribe(l, &Hearer::Hear);
  Bus<Rang>().Publish();
  Bus<Rang>().Subscribe(&a, &Hearer::Hear);
  Bus<Rang>().Publish();
  EXPECT_EQ(TakeHeard(), "cbaacb");

  for (int i = 0; i < 2; ++i) {
    Bus<Called>().Subscribe(&a, &Hearer::Hear);
    Bus<Moved>().Subscribe(&a, &Hearer::Hear);
  }
  Bus<Called>().Publish("x");
  EXPECT_EQ(TakeHeard(), "a");
  Bus<Moved>().Publish(1, 2);
  EXPECT_EQ(TakeHeard(), "aa");
  Bus<Moved>().Unsubscribe(&a, &Hearer::Hear);
  Bus<Moved>().Publish(1, 2);
  EXPECT_EQ(TakeHeard(), "a");
}

TEST(BusTest, ListenersMayBeAddedAndRemovedDuringCalls) {
  Stage stage;
  Hearer a{"a"}, b{"b"}, c{"c"}, late{"l"};
  for (auto* l : {&a, &b, &c}) Bus<Rang>().Subscribe(l, &Hearer::Hear);
  c.also = [&] {
    for (auto* l : {&a, &c}) Bus<Rang>().Unsubscribe(l, &Hearer::Hear);
    Bus<Rang>().Subscribe(&late, &Hearer::Hear);
  };
  Bus<Rang>().Publish();
  EXPECT_EQ(TakeHeard().find('a'), std::string::npos);
  Bus<Rang>().Publish();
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
  EXPECT_EQ(TakeHeard(), "ab1b");
}
