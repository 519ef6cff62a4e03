// Tests paint and sprinkles. They must change objects that they are held to, but not objects that they pass.
#include "FingerTest.h"
#include "game/core/scenes/save/SaveData.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

struct HeldThingsTest : FingerTest {
  /// `thing` paints or sprinkles the object whose path is `one`. `spot` is a point on it, relative to its position.
  struct Case { int place; const char *thing, *one; Vec2 spot; };
  static std::vector<Case> Cases() {
    return {{School, "Cuvette4", "/School/Floor/Butterfly", {2.6f, 3.4f}},
            {PetResort, "CakeCandy", "/PetResort/Ground/CakeTable/Top/BigCake", {0, 1.2f}}};
  }
  static std::string StateOf(const Case& c) { return SaveWriter().Write(*Scenes::FindObject(c.one)->Get<SaveableObject>()->GetSaveData()); }
  /// Carries `c.thing` to a spot beside the object `c.one`.
  void Bring(const Case& c) {
    Visit(c.place);
    Carry(*Thing(c.thing), Scenes::FindObject(c.one)->Position().XY() + c.spot + Vec2{-3.5f, 0.5f}, 0.2f);
  }
};

TEST_F(HeldThingsTest, HeldThingsOnlyChangeObjectsThatTheyRestOn) {
  for (auto& c : Cases()) {
    Bring(c);
    const auto before = StateOf(c);
    const Vec2 beside = finger;
    for (int side = 0; side < 2; ++side) Move(beside + Vec2{side ? 0.0f : 7.0f, 0}, 0.9f);
    EXPECT_EQ(StateOf(c), before) << c.thing << " changed an object that it only passed";
    Move(beside + Vec2{3.5f, -0.5f}, 0.4f);
    stage.Run(0.5f);
    EXPECT_NE(StateOf(c), before) << c.thing;
    LetGo();
  }
}

TEST_F(HeldThingsTest, ThingsDroppedOnAnObjectChangeIt) {
  for (auto& c : Cases()) {
    Bring(c);
    const auto before = StateOf(c);
    Move(finger + Vec2{3.5f, -0.5f}, 0.3f);
    stage.Release();
    stage.Run(0.5f);
    EXPECT_NE(StateOf(c), before) << c.thing;
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
