/*
 * Plays touches on a Stage and checks which receiver a QXRaycastCamera picks and which events it
 * then gets. Receivers are squares whose events go into a TouchDiary, which returns them as words
 * such as "A touch0 ", with the finger's number at the end, and empties itself with Take().
 * Presses are given in world units and turned into screen points by At(). The tests cover taps and
 * swipes, the sorting of overlapping things by layer, order and distance, several cameras, UI in
 * front, and 3D colliders.
 */
#include "common/touch/QXRaycaster.h"

#include <gtest/gtest.h>

#include <sstream>

#include "TouchDiary.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "common/touch/QXRaycastCamera.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "engine/physics/Physics3D.h"
#include "engine/play/Stage.h"
#include "engine/ui/Elements.h"
#include "engine/ui/UIRect.h"

namespace QXCommon {
namespace {

// Gives a receiver a sorting layer and order that a test can change between two touches.
struct Proxy : Component, IQXRaycastReceiverSortingProxy {
  NAMED(Proxy, Component, "Proxy")
 public:
  int layer = 0, order = 0;
  int GetSortingLayerValue() override { return layer; }
  int GetOrderInLayer() override { return order; }
};

struct RaycasterTest : testing::Test {
  // The stage must stay the first member, as the initializers of the camera and the diary already
  // use it.
  Stage stage;
  QXRaycastCamera* camera = AddCamera(0);
  TouchDiary* diary = stage.Add("Diary")->Add<TouchDiary>();

  QXRaycastCamera* AddCamera(float depth) {
    Camera* eye = stage.AddCamera();
    eye->depth = depth;
    auto* by = eye->Owner().Add<QXRaycastCamera>();
    by->raycastMode = QXRaycastMode::Raycast2DSorted;
    return by;
  }
  /// Adds a square that is 2 units wide.
  QXRaycastReceiver* AddReceiver(const char* name, Vec3 position, const char* objectLayer = "Default") {
    SceneObject* o = stage.Add(name, position);
    o->SetLayer(Layers::Find(objectLayer));
    o->Add<BoxCollider2D>()->size = {2, 2};
    auto* receiver = o->Add<QXRaycastReceiver>();
    diary->Hear(receiver);
    return receiver;
  }
  void Sort(QXRaycastReceiver* receiver, int layer, int order) {
    auto* proxy = receiver->Owner().Add<Proxy>();
    proxy->layer = layer, proxy->order = order;
  }
  Vec2 At(float x, float y = 0) { return stage.ScreenPoint({x, y}); }
  // Returns just what the press causes. The second Take() throws away the release and the tap, so
  // that the next call begins with an empty diary.
  std::string TouchedAt(float x) {
    stage.Press(At(x));
    const std::string heard = diary->Take();
    stage.Release();
    diary->Take();
    return heard;
  }
};

// A tap needs the touch and the release on the same thing. A finger that slides from A to B gives
// B a release without a tap, and one that comes from an empty spot gives A no touch event at all.
TEST_F(RaycasterTest, TheReceiverUnderTheFingerGetsTheEvents) {
  AddReceiver("A", {0, 0});
  AddReceiver("B", {3, 0});
  stage.Press(At(0));
  stage.Release();
  EXPECT_EQ(diary->Take(), "A touch0 A release0 A tap0 ");
  stage.Press(At(0));
  stage.MoveTo(At(3));
  stage.Release();
  EXPECT_EQ(diary->Take(), "A touch0 B touching0 B release0 ");
  stage.Press(At(-3));
  stage.MoveTo(At(0));
  stage.Release();
  EXPECT_EQ(diary->Take(), "A touching0 A release0 ");
}

// The thing stays under the finger all the time and the finger ends where it began, so neither a
// change of receiver nor the final distance would reveal the swipe. The way in between has to
// count.
TEST_F(RaycasterTest, ASwipeIsNoTapThoughTheThingMovesAlong) {
  auto* thing = AddReceiver("A", {0, 0});
  stage.Press(At(0));
  for (float x : {2.0f, 0.0f}) {  // moving there and back isn't a tap either
    const Vec2 finger = At(x);
    thing->Owner().SetPosition({x, 0, 0});
    stage.MoveTo(finger);
  }
  stage.Release();
  EXPECT_EQ(diary->Take(), "A touch0 A touching0 A touching0 A release0 ");
}

TEST_F(RaycasterTest, FingersThatTouchAThingTogetherAreOneTap) {
  AddReceiver("A", {0, 0});
  AddReceiver("B", {3, 0});
  // Puts finger 0 on A and finger 1 at `other`, `later` seconds afterwards, then lifts them in the
  // given order. Keeps the touch and tap words and drops names, releases and "touching", which
  // also starts with "touch".
  const auto tap = [&](float other, float later, int firstLifted) {
    stage.Press(At(0));
    if (later > 0) stage.Run(later);
    stage.Press(At(other), 1);
    stage.Release(firstLifted);
    stage.Release(1 - firstLifted);
    std::string heard, word;
    for (std::istringstream all(diary->Take()); all >> word;)
      if (word.starts_with("touch") && word != "touching0" && word != "touching1") heard += word + " ";
      else if (word.starts_with("tap")) heard += word + " ";
    return heard;
  };
  // The second finger lands on A at the same time or 0.05 seconds later and is ignored, whichever
  // finger is lifted first. After 0.2 seconds it counts as a touch of its own.
  for (int firstLifted : {0, 1}) EXPECT_EQ(tap(0.5f, 0, firstLifted), "touch0 tap0 ");
  EXPECT_EQ(tap(0.5f, 0.05f, 1), "touch0 tap0 ");
  EXPECT_EQ(tap(0.5f, 0.2f, 0), "touch0 touch1 tap0 tap1 ");  // two fingers, one after the other
  EXPECT_EQ(tap(3, 0, 0), "touch0 touch1 tap0 tap1 ");        // two fingers on two things
  // Quick taps all count, whether by one finger or two.
  for (int finger : {0, 0, 1}) stage.Press(At(0), finger), stage.Release(finger);
  EXPECT_EQ(diary->Take(), "A touch0 A release0 A tap0 A touch0 A release0 A tap0 A touch1 A release1 A tap1 ");
}

TEST_F(RaycasterTest, AnInterruptedTouchIsNoTap) {
  AddReceiver("A", {0, 0});
  stage.Press(At(0));
  stage.Step();
  diary->Take();
  // Disabling the input ends the touch with a release but without a tap, although the finger
  // hasn't moved.
  QXInput::Instance().DisableInput();
  EXPECT_EQ(diary->Take(), "A release0 ");
  QXInput::Instance().EnableInput();
  stage.Release();
  stage.Press(At(0));  // now without a further step before DisableInput()
  diary->Take();
  QXInput::Instance().DisableInput();
  EXPECT_EQ(diary->Take(), "A release0 ");
}

TEST_F(RaycasterTest, TheTopmostOfOverlappingThingsIsTouched) {
  auto* back = AddReceiver("Back", {0, 0});
  auto* front = AddReceiver("Front", {0.5f, 0});
  auto* bare = AddReceiver("Bare", {0.2f, 0, -5});
  // The layer counts before the order: Front wins with layer 2 although Back has the higher order.
  // Bare has no proxy and loses to both, though it lies under the finger too.
  Sort(back, 1, 5);
  Sort(front, 2, 0);
  EXPECT_EQ(TouchedAt(0.1f), "Front touch0 ");
  back->Get<Proxy>()->layer = 2;
  EXPECT_EQ(TouchedAt(0.1f), "Back touch0 ");
  back->Get<Proxy>()->order = 0;  // with equal orders, the thing whose middle is nearest to the finger is touched
  // At 0.1 the finger is 0.1 away from the middle of Back and 0.4 from that of Front. At 0.4 it is
  // the other way round.
  EXPECT_EQ(TouchedAt(0.1f), "Back touch0 ");
  EXPECT_EQ(TouchedAt(0.4f), "Front touch0 ");
  // Bare was under several touches, but the message comes once.
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{
      "Raycast receiver: Bare doesn't implement IQXRaycastReceiverSortingProxy."});
  bare->Owner().SetActive(false);
  front->SetEnabled(false);  // a disabled receiver still covers others
  EXPECT_EQ(TouchedAt(0.4f), "");
}

// A comparison that contradicts itself would make the sorting of hits undefined. The 12 things mix
// two positions, several layers and orders, and every third one has no proxy.
TEST_F(RaycasterTest, SortingIsAValidOrder) {
  std::vector<Hit2D> hits;
  for (int i = 0; i < 12; ++i) {
    auto* r = AddReceiver("R", {0.1f * float(i % 2), 0});
    if (i % 3) Sort(r, i % 2, i % 4);
    hits.push_back({r->Get<Collider2D>()});
  }
  const auto order = &QXRaycaster::SortRaycastHit2D;
  for (auto& a : hits)
    for (auto& b : hits) {
      // Swapping the two sides must flip the sign, which also makes a thing equal to itself.
      EXPECT_EQ(order(a, b), -order(b, a));
      // If a comes no later than b, and b no later than c, then a against c must give -1 as soon
      // as one of the two steps does, and 0 if both are 0.
      for (auto& c : hits)
        EXPECT_TRUE(order(a, b) > 0 || order(b, c) > 0 || order(a, c) == std::min(order(a, b), order(b, c)));
    }
}

// The camera with depth 5 comes first, so Top wins although Low lies at another z: its camera
// isn't asked once a receiver is found.
TEST_F(RaycasterTest, CamerasAreTriedByDepthUntilAReceiverIsHit) {
  auto* high = AddCamera(5);
  high->mask = LayerMask::Of({"UI"});
  AddReceiver("Low", {0, 0, -5});
  auto* top = AddReceiver("Top", {0, 0}, "UI");
  camera->mask = LayerMask::Of({"Default"});
  stage.Step();
  EXPECT_EQ(TouchedAt(0), "Top touch0 ");
  // The collider alone doesn't end the search, so the touch goes on to the camera with the lower
  // depth.
  DestroyNow(top);  // destroys the touch receiver, but not its collider
  EXPECT_EQ(TouchedAt(0), "Low touch0 ");
  camera->SetEnabled(false);
  EXPECT_EQ(TouchedAt(0), "");
  camera->SetEnabled(true);
  DestroyNow(&high->Owner());
  EXPECT_EQ(TouchedAt(0), "Low touch0 ");
  DestroyNow(&camera->Owner());
  // With both cameras destroyed, no listener may be left in the shared input.
  EXPECT_TRUE(QXInput::Instance().OnTouchDown.Empty());
}

// The image covers the square on the screen and swallows the touch, until the camera is told to
// ignore the UI.
TEST_F(RaycasterTest, UIBlocksTouchesUnlessTheCameraIgnoresIt) {
  AddReceiver("A", {0, 0});
  SceneObject* canvas = stage.Add("Canvas");
  canvas->Add<UIRect>();
  canvas->Add<Canvas>();
  SceneObject* panel = stage.Add("Panel", {}, canvas);
  panel->Add<UIRect>();
  panel->Add<Image>();
  EXPECT_EQ(TouchedAt(0), "");
  camera->blockedByUI = false;
  EXPECT_EQ(TouchedAt(0), "A touch0 ");
}

TEST_F(RaycasterTest, In3DTheNearestReceiverIsTouched) {
  camera->raycastMode = QXRaycastMode::Raycast3D;
  // The far box is added first, so the order of adding can't be the reason why the near one is
  // hit.
  for (float z : {4.0f, 1.0f}) {
    SceneObject* o = stage.Add(z > 2 ? "Far" : "Near", {0, 0, z});
    o->Add<BoxCollider3D>();
    diary->Hear(o->Add<QXRaycastReceiver>());
  }
  EXPECT_EQ(TouchedAt(0), "Near touch0 ");
  stage.Add("Ghost")->Add<QXRaycastReceiver>();
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"Raycast receiver: Ghost needs a collider"});
}

}  // namespace
}  // namespace QXCommon
