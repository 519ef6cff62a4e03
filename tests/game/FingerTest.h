#pragma once
#include <cmath>
#include <optional>

#include "HomeTest.h"
#include "devtools/PlaceInspector.h"
#include "engine/drawing/Camera.h"
#include "game/core/items/Seen.h"
#include "game/core/items/tools/ToolEnd.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {

inline const char* EditionOf(int place) { return place < 20000 ? "Ostrel" : place < 30000 ? "Quorra" : place < 40000 ? "Belvane" : "Lurra"; }

/// For tests with one finger, which touches things only where they can be seen.
struct FingerTest : HomeTest {
  void Visit(int place) {
    Restart(EditionOf(place));
    Go(place);
  }
  void LookAt(Vec2 spot) {
    auto& view = *LocalSceneManager::Find()->CameraController();
    for (const float beside : {4.0f, -4.0f}) {  // the dock's button covers the middle of the view
      view.SetCameraPosition(spot + Vec2{beside, 0});
      view.AlignCameraImmediately();
      stage.Run(0.1f);
      if (std::abs(Camera::Main()->Position().x - spot.x) > 2) return;
    }
  }
  void MoveFinger(Vec2 to) { stage.MoveTo(stage.ScreenPoint(Vec3(to))), finger = to; }
  void Move(Vec2 to, float seconds) {
    const Vec2 from = finger;
    const int steps = static_cast<int>(seconds * 60);
    for (int i = 1; i <= steps; ++i) MoveFinger(Lerp(from, to, float(i) / float(steps)));
  }
  /// Picks up what is at `from`, and moves the view to `to`.
  void Lift(Vec2 from, Vec2 to) {
    finger = from;
    stage.Press(stage.ScreenPoint(Vec3(finger)));
    MoveFinger(finger + Vec2{0, 0.6f});
    stage.Run(0.4f);
    LookAt(to);
  }
  /// Picks up a thing at a spot where it can be seen, and moves the view to `to`.
  void Take(ItemDraggable& thing, Vec2 to) {
    const auto spot = SpotOf(thing);
    ASSERT_TRUE(spot) << thing.Path();
    Lift(*spot, to);
  }
  /// Picks up a tool, carries its working end to `to`, and holds it there for `rest` seconds.
  void Carry(ItemDraggable& tool, Vec2 to, float rest = 1) {
    ASSERT_NO_FATAL_FAILURE(Take(tool, to));
    auto* end = tool.Component::Owner().GetBelow<ToolEnd>();
    const Vec2 reach = (end ? end->Position() : tool.Position()).XY() - tool.Position().XY();
    MoveFinger(to + Vec2{0, 2});  // moves the finger clearly, as tools don't work if only the view has moved them
    MoveFinger(to - reach);
    stage.Run(rest / 2);
    MoveFinger(finger + (to - (end ? end->Position() : tool.Position()).XY()));  // moves the working end exactly to `to`
    stage.Run(rest / 2);
  }
  /// Picks up a friend by the head, carries the head to `at`, and drops the friend.
  void PutFriend(const Animal& who, Vec2 at) {
    LookAt(who.FacePosition());
    Lift(who.FacePosition(), at);
    MoveFinger(at);
    stage.Run(0.6f);
    LetGo();
  }
  void LetGo() {
    stage.Release();
    stage.Run(1);
  }
  /// Returns a spot near the thing's middle where a finger can pick it up. No value if there is none.
  std::optional<Vec2> SpotOf(ItemDraggable& thing) {
    const Vec2 middle = Seen::MiddleOf(thing);
    LookAt(middle);
    for (const float up : {0.0f, -0.25f, 0.25f, -0.5f, 0.5f})
      for (const float right : {0.0f, -0.25f, 0.25f})
        if (PlaceInspector::ThingAt(middle + Vec2{right, up}) == &thing) return middle + Vec2{right, up};
    return {};
  }
  template <class T> std::vector<T*> InReach() {
    std::vector<T*> found;
    for (auto* thing : Scenes::FindAll<T>())
      if (thing->CurrentState() == ObjectState::Active && !thing->IsWrapped() && SpotOf(*thing)) found.push_back(thing);
    return found;
  }
  Vec2 finger;
};

}  // namespace QX::Vesk::Core
