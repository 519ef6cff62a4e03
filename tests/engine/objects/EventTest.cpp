/*
 * Checks whom an Event calls and in which order, also when listeners leave or are destroyed during
 * a call. The listeners add their names to one shared string, so the calls of a raise can be read
 * as a word such as "abab!". Calls wired by a method's name are tested separately, and their
 * failures go to the log.
 */
#include "engine/objects/Event.h"

#include <gtest/gtest.h>

#include "Props.h"
#include "engine/data/Describe.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

struct Listener : Component {
  NAMED(Listener, Component, "Test.Listener")
 public:
  static inline std::string heard;
  Event<int>* event = nullptr;
  void Hear(int) { heard += Name(); }
  void HearNothing() { heard += Name() + "!"; }
  void Leave(int) {
    heard += Name();
    event->Remove(this, &Listener::Leave);
    event->Add(this, &Listener::Hear);
  }
  void Kill(int) { Destroy(Scenes::FindObject("b")); }
};

TEST(EventTest, ListenersAreCalledInOrderUnlessDestroyed) {
  Stage stage;
  Listener::heard.clear();
  Listener* a = stage.Add("a")->Add<Listener>();
  Listener* b = stage.Add("b")->Add<Listener>();
  Event<int> event;
  a->event = &event;
  auto raise = [&] { event.Raise(1); return std::exchange(Listener::heard, {}); };
  event.Add(a, &Listener::Hear);
  event.Add(b, &Listener::Hear);
  event.Add(a, &Listener::Hear);
  event.Add(b, &Listener::HearNothing);
  EXPECT_EQ(raise(), "abab!");
  event.Remove(a, &Listener::Hear);  // removes only the last of the two
  // `Leave` isn't in the list, so this changes nothing.
  event.Remove(a, &Listener::Leave);
  EXPECT_EQ(raise(), "abb!");
  // `a` then comes last and just once: the new entry takes the place of its older one for the same
  // method.
  event.AddOnce(a, &Listener::Hear);
  EXPECT_EQ(raise(), "bb!a");
  event.Clear();
  event.Add(a, &Listener::Leave);
  EXPECT_EQ(raise(), "a");  // `Leave` adds `Hear`, which is only called from the next Raise on
  event.Add(a, &Listener::Kill);
  // `Kill` comes before this listener in the same raise, and a destroyed listener is skipped at
  // once.
  event.Add(b, &Listener::Hear);
  EXPECT_EQ(raise(), "a");
}

TEST(EventTest, WiredCallsPassOnTheEventsArgument) {
  Stage stage;
  RegisterProps();
  Box* box = stage.Add("box")->Add<Box>();
  Lamp* lamp = box->Owner().Add<Lamp>();
  box->onOpen.calls = {{lamp, "Set", {}}, {lamp, "Say", {}}, {lamp, "Fly", {}}};
  box->onOpen.Raise(true);
  EXPECT_TRUE(lamp->on);
  EXPECT_EQ(stage.TakeLog(), (std::vector<std::string>{"/box#Lamp.Say doesn't accept the argument of this call", "/box#Lamp has no method Fly"}));
  // The lamp exists until the frame ends, but its calls are dropped without a complaint. Otherwise
  // `Raise(false)` would switch it off.
  Destroy(lamp);
  box->onOpen.Raise(false);
  EXPECT_TRUE(lamp->on);
  EXPECT_TRUE(stage.TakeLog().empty());
}

}  // namespace
}  // namespace engine
