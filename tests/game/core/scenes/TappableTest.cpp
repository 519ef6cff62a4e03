/*
 * Checks how touches on a scene object turn into events, how a dark veil fades in steps and how
 * the pace of a drag sets the volume of a sound. The fixture loads objects from JSON into a
 * simulated stage; the tests then move fingers and let time pass, while BellDiary collects the
 * raised events as text. Reading that text through Told also empties it, so each expectation
 * covers only what happened since the one before.
 */
#include "PlaceTest.h"
#include "engine/drawing/Camera.h"
#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXRaycastCamera.h"
#include "engine/objects/Registry.h"
#include "game/core/scenes/ObjectTappable.h"
#include "game/core/scenes/props/LightController.h"

namespace QX::Vesk::Core {
namespace {

/// Notes which of its functions are called.
class BellDiary : public Component {
  DESCRIBED(BellDiary, Component, "BellDiary")
 public:
  std::string text;
  void Touch() { text += "touch "; }
  void Drag() { text += "drag "; }
  void Tap() { text += "tap "; }
  void Up() { text += "up "; }
};
void BellDiary::Describe(Description& d) {
  Component::Describe(d);
  d("Touch", &BellDiary::Touch)("Drag", &BellDiary::Drag)("Tap", &BellDiary::Tap)("Up", &BellDiary::Up);
}

struct TappableTest : testing::Test {
  TappableTest() {
    Registry::Add<BellDiary>();
    stage.AddCamera()->Owner().Add<QXRaycastCamera>()->raycastMode = QXRaycastMode::Raycast2D;
  }
  // The extra fields are pasted into the middle of the ObjectTappable block, so they must be empty
  // or end with a comma.
  ObjectTappable* Bell(const std::string& fields = "") {
    auto* bell = stage.AddJson(R"({"name": "Bell", "BellDiary": {}, "BoxCollider2D": {"size": [4, 4]}, "QXRaycastReceiver": {},
        "PictureRenderer": {}, "ObjectTappable": {"sortingMode": "SortingRenderer", "sortingRenderer": ".",)" + fields + R"(
          "TouchAction": {"call": "Touch"}, "TouchDragAction": {"call": "Drag"}, "TouchAndReleaseAction": {"call": "Tap"},
          "TouchUpAction": {"call": "Up"}}})")->Get<ObjectTappable>();
    bell->Initialize();
    bell->Initialize();  // a second call mustn't register the listeners twice
    stage.Step();
    return bell;
  }
  std::string Told(ObjectTappable* bell) { return std::exchange(bell->Get<BellDiary>()->text, ""); }
  // Declared before the stage, because members are initialised in this order and the game's
  // classes must be registered before the Stage is built.
  bool registered = (RegisterGame(), true);
  Stage stage;
};

TEST_F(TappableTest, TouchesRaiseTheConnectedEvents) {
  auto* bell = Bell(R"("dragEventTriggerDistance": 50,)");
  const Vec2 on{640, 360};
  stage.Tap(on);
  EXPECT_EQ(Told(bell), "touch tap up ");
  stage.Press(on);
  // After 1.2 seconds the press is too long for a tap, so lifting the finger raises only the up
  // event.
  stage.Run(1.2f);
  stage.Release();
  EXPECT_EQ(Told(bell), "touch up ");
  stage.Press(on);
  // With a trigger distance of 50, the move to 40 raises nothing, 60 raises the drag event and 100
  // mustn't raise it again.
  for (float x : {40.0f, 60.0f, 100.0f}) stage.MoveTo(on + Vec2{x, 0});
  stage.Run(0.2f);
  stage.Press(on, 1);  // a second finger only causes a tap event
  stage.Release(1);
  EXPECT_EQ(Told(bell), "touch drag tap ");
  // Switching the object off during a touch swallows the rest of that touch, and the next tap must
  // still raise the full series.
  bell->SetActive(false);
  stage.Release();
  EXPECT_EQ(Told(bell), "");
  bell->SetActive(true);
  stage.Tap(on);
  EXPECT_EQ(Told(bell), "touch tap up ");
}

TEST_F(TappableTest, ADragEventWorksWithoutOtherEvents) {
  auto* rope = stage.AddJson(R"({"name": "Rope", "BellDiary": {}, "BoxCollider2D": {"size": [4, 4]}, "QXRaycastReceiver": {},
      "PictureRenderer": {}, "ObjectTappable": {"sortingMode": "SortingRenderer", "sortingRenderer": ".",
        "dragEventTriggerDistance": 50, "TouchDragAction": {"call": "Drag"}}})")->Get<ObjectTappable>();
  rope->Initialize();
  stage.Step();
  stage.Press({640, 360});
  stage.MoveTo({700, 360});
  EXPECT_EQ(Told(rope), "drag ");
}

TEST_F(TappableTest, TheLightChangesInSteps) {
  auto* lamp = stage.AddJson(R"({"name": "Night", "PictureRenderer": {"color": "#00000000"}, "LightController": {}})")->Get<LightController>();
  auto* veil = lamp->Get<PictureRenderer>();
  for (int i = 0; i < 7; ++i) lamp->Dark(0);
  stage.Run(0.7f);
  EXPECT_NEAR(veil->color.a, 0.6f, 0.001f);
  lamp->Light(0.5f);
  stage.Run(0.2f);
  // This call interrupts the brightening after 0.2 seconds, and the veil must still settle at 0.3.
  lamp->Dark(0.2f);
  stage.Run(0.7f);
  EXPECT_NEAR(veil->color.a, 0.3f, 0.001f);
  EXPECT_TRUE(veil->Enabled());
  lamp->Light(1);
  stage.Run(0.7f);
  EXPECT_FALSE(veil->Enabled());
}

TEST_F(PlaceTest, FasterDraggingMakesALouderSound) {
  Go(10100);
  auto* box = stage.AddJson(R"({"name": "Box", "QXDrag2D": {}, "PlaySoundByDrag": {"soundName": "WaterDripping"}})");
  auto* drag = box->Get<QXDrag2D>();
  auto* sounds = LocalSceneManager::Instance()->SoundPlayer();
  stage.Step();
  drag->OnDragStart(drag);
  // Takes the first playing sound below 20, so no other sound with a lower number may be playing
  // here.
  int id = 0;
  while (id < 20 && !sounds->IsSoundPlaying(id)) ++id;
  // Moves the box five times at one pace before reading, so that the volume can settle. It should
  // equal the distance per step: 0.3 units give a volume of 0.3.
  auto volumeAfter = [&](float pace) {
    for (int i = 0; i < 5; ++i) {
      box->Move({pace, 0, 0});
      stage.Step();
    }
    return sounds->GetVolume(id);
  };
  ASSERT_TRUE(sounds->IsSoundPlaying("WaterDripping"));
  EXPECT_NEAR(volumeAfter(0.1f), 0.1f, 0.001f);
  EXPECT_NEAR(volumeAfter(0.3f), 0.3f, 0.001f);
  EXPECT_NEAR(volumeAfter(0), 0, 0.001f);
  drag->OnDragEnd(drag);
  stage.Run(1);
  EXPECT_FALSE(sounds->IsSoundPlaying("WaterDripping"));
}

}  // namespace
}  // namespace QX::Vesk::Core
