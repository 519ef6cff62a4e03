#include "engine/ui/BackKey.h"

#include <gtest/gtest.h>

#include "engine/objects/SceneObject.h"
#include "engine/platform/Input.h"
#include "engine/play/Stage.h"
#include "engine/ui/UIRect.h"

namespace engine {
namespace {

struct Panel : BackKey::Handler {
  Panel(std::string name, std::string& heard, bool takes = true) : name(std::move(name)), heard(heard), takes(takes) {}
  bool OnBack() override {
    heard += name;
    if (opens) BackKey::Push(opens);
    if (closes) BackKey::Remove(closes);
    return takes;
  }
  std::string name;
  std::string& heard;
  bool takes;
  Panel *opens = nullptr, *closes = nullptr;
};

/// Presses the back key, and returns the names of all handlers that were called.
std::string Press(Stage& stage, std::string& heard) {
  heard.clear();
  Input::SetKey(Key::Back, true);
  Input::SetKey(Key::Back, false);
  stage.Step(3);
  return heard;
}

TEST(BackKeyTest, TheTopmostHandlerThatWantsThePressTakesIt) {
  Stage stage;
  std::string heard;
  Panel below("a", heard), middle("b", heard), late("d", heard);
  const auto press = [&] { return Press(stage, heard); };
  BackKey::Push(&below);
  BackKey::Push(&middle);
  {
    Panel top("c", heard, false);
    BackKey::Push(&top);
    EXPECT_EQ(press(), "cb");
    top.opens = &late;     // `late` isn't called by the press that adds it
    top.closes = &middle;  // `middle` is removed before its turn
    EXPECT_EQ(press(), "ca");
    EXPECT_EQ(press(), "d");
    BackKey::Remove(&late);
  }
  BackKey::Push(&below);
  EXPECT_EQ(press(), "a");
}

struct Screen : Component, BackKey::Handler {
  NAMED(Screen, Component, "BackKeyTestScreen")
 public:
  std::string* heard = nullptr;
  bool OnBack() override { return *heard += Name(), false; }
};

TEST(BackKeyTest, HandlersAreCalledFromFrontToBack) {
  Stage stage;
  std::string heard;
  const auto open = [&](const char* name, int order, SceneObject* parent = nullptr) {
    auto* object = SceneObject::Create(name, parent);
    if (order) object->Add<Canvas>()->order = order;
    auto* screen = object->Add<Screen>();
    screen->heard = &heard;
    BackKey::Push(screen);
    return object;
  };
  auto* terms = open("T", 97);
  open("l", 0, terms);  // a list within the window `T`
  open("w", 0);         // handlers without a canvas are called last
  auto* poster = open("P", 86);
  open("H", 90);
  const auto press = [&] { return Press(stage, heard); };
  EXPECT_EQ(press(), "lTHPw");
  poster->Get<Canvas>()->order = 98;
  EXPECT_EQ(press(), "PlTHw");
}

}  // namespace
}  // namespace engine
