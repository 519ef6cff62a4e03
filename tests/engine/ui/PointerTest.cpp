/*
 * Checks which element a touch hits and which pointer events follow from it. Images placed on the
 * canvas of `Page` catch the touches, and the `Ear` and `DragEar` components on them write each
 * event into one shared string. That string shows the order of events across elements; being
 * static, it outlives a test and is emptied before each one.
 */
#include "engine/ui/Pointer.h"

#include "engine/platform/Input.h"

#include "Page.h"

namespace engine {
namespace {

/// Notes which pointer events it gets.
struct Ear : Component, IPointerDown, IPointerUp, IPointerClick {
  NAMED(Ear, Component, "Ear")
 public:
  static inline std::string heard;
  void OnPointerDown(const PointerData&) override { heard += Name() + " down, "; }
  void OnPointerUp(const PointerData&) override { heard += Name() + " up, "; }
  void OnPointerClick(const PointerData&) override { heard += Name() + " click, "; }
  static std::string Take() { return std::exchange(heard, {}); }
};
struct DragEar : Component, IDragHandler {
  NAMED(DragEar, Component, "DragEar")
 public:
  // Sums up all movements, so a way that leads back to its start must give zero.
  Vec2 way;
  void OnBeginDrag(const PointerData& p) override { Ear::heard += Name() + " begin" + std::to_string(p.finger) + ", "; }
  void OnDrag(const PointerData& p) override { way += p.delta; }
  void OnEndDrag(const PointerData& p) override { Ear::heard += Name() + " end" + std::to_string(p.finger) + ", "; }
};

struct PointerTest : Page {
  Image* PutEar(Rect area, std::string name, SceneObject* parent = nullptr) {
    auto* image = Put<Image>(area, parent, std::move(name));
    image->Owner().Add<Ear>();
    return image;
  }
  std::string At(Vec2 screen) const {
    auto* element = UI::ElementAt(screen);
    return element ? element->Name() : "";
  }
  void SetUp() override { Ear::Take(); }
};

TEST_F(PointerTest, TheTopmostElementIsHit) {
  auto* low = Put<Image>({0, 0, 300, 300}, nullptr, "low");
  auto* child = Put<Image>({200, 200, 200, 200}, &low->Owner(), "child");
  auto* high = Put<Image>({250, 0, 100, 300}, nullptr, "high");
  EXPECT_EQ(At({10, 10}), "low");
  EXPECT_EQ(At({210, 210}), "child");
  // A later sibling covers an earlier one together with its children.
  EXPECT_EQ(At({260, 210}), "high");
  EXPECT_EQ(At({390, 390}), "child");  // outside its parent, but still hit
  EXPECT_EQ(At({390, 10}), "");

  high->catchesTouches = false;
  EXPECT_EQ(At({260, 210}), "child");
  low->Owner().Add<RectMask>();
  // With a mask, the parent also limits where its children can be hit.
  EXPECT_EQ(At({390, 390}), "");
  child->Owner().Add<CanvasGroup>()->blocksTouches = false;
  // The child now lets touches through, and `high` no longer catches any, so the touch gets down
  // to `low`.
  EXPECT_EQ(At({260, 210}), "low");
  low->SetEnabled(false);
  EXPECT_EQ(At({10, 10}), "");

  Put<Image>({0, 0, 300, 300}, MakeCanvas(1), "above");
  Put<Image>({0, 0, 300, 300}, MakeCanvas(-1), "below");
  // The order of the canvases decides, not the order of creation: "below" was added last.
  EXPECT_EQ(At({10, 10}), "above");
}

TEST_F(PointerTest, ATapGoesToTheNearestListeningParent) {
  auto* button = PutEar({100, 100, 200, 100}, "button");
  Put<Image>({10, 10, 50, 50}, &button->Owner(), "icon");
  Put<Label>({60, 0, 100, 100}, &button->Owner(), "text")->text = "no link here";
  // The icon covers 110 to 160, so it is what the finger hits; it has no listener, and the events
  // go to the button around it.
  stage.Tap({120, 120});
  EXPECT_EQ(Ear::Take(), "button down, button up, button click, ");
  stage.Tap({200, 150});
  EXPECT_EQ(Ear::Take(), "button down, button up, button click, ");

  stage.Press({120, 120});
  stage.MoveTo({290, 190});  // still a click, as nothing here can be dragged
  stage.Release();
  EXPECT_EQ(Ear::Take(), "button down, button up, button click, ");
  stage.Press({120, 120});
  stage.MoveTo({600, 600});
  stage.Release();
  // Released outside the button, a press ends with "up" but without a click.
  EXPECT_EQ(Ear::Take(), "button down, button up, ");
}

TEST_F(PointerTest, ADragTakesTheFingerFromAButton) {
  auto* view = Put<Image>({0, 0, 600, 600}, nullptr, "view");
  auto* drag = view->Owner().Add<DragEar>();
  PutEar({100, 100, 200, 100}, "button", &view->Owner());
  stage.Press({150, 150});
  stage.MoveTo({155, 153});  // too short for a drag
  stage.Release();
  EXPECT_EQ(Ear::Take(), "button down, button up, button click, ");

  stage.Press({150, 150});
  // 30 pixels are enough for a drag: the button gets its "up" at once and no click, and the view
  // takes over the finger.
  stage.MoveTo({150, 180});
  stage.MoveTo({150, 200}, 0);
  stage.Press({500, 500}, 1);
  stage.MoveTo({400, 400}, 1);  // ignored, as the view already follows finger 0
  stage.Release(1);
  stage.MoveTo({150, 150});
  stage.Release();
  EXPECT_EQ(Ear::Take(), "button down, button up, view begin0, view end0, ");
  // Finger 0 ends where it was pressed. The sum is zero only if the movement that started the drag
  // is included and finger 1 is left out.
  EXPECT_EQ(drag->way, Vec2(0, 0));
}

TEST_F(PointerTest, EachFingerIsFollowedIndividually) {
  PutEar({0, 0, 100, 100}, "left");
  PutEar({200, 0, 100, 100}, "right");
  stage.Press({50, 50}, 3);
  stage.Press({250, 50}, 4);
  stage.Press({600, 600}, 5);
  // Finger 5 touches an empty place, and finger 9 isn't down at all; neither is over an element.
  EXPECT_TRUE(UI::IsOver(3));
  EXPECT_FALSE(UI::IsOver(5));
  EXPECT_FALSE(UI::IsOver(9));
  stage.Release(3);
  stage.Release(4);
  EXPECT_EQ(Ear::Take(), "left down, right down, left up, left click, right up, right click, ");
}

struct Closer : Component, IPointerClick {
  NAMED(Closer, Component, "Closer")
 public:
  void OnPointerClick(const PointerData&) override {
    DestroyNow(&Owner());
    // `Name` is read after the object was destroyed, which relies on its memory being freed later
    // than this call.
    Ear::heard += Name() + " closed, ";
  }
};

struct Watch : Component {
  NAMED(Watch, Component, "Watch")
 public:
  bool over = false;
  // Asks during the step, as game code would when it decides whether a touch is meant for the
  // world.
  void Update() override { over = UI::IsOver(0); }
};

/// When a tap closes a window, the element behind it must not get that tap.
TEST_F(PointerTest, AWindowMayCloseInItsOwnClick) {
  PutEar({0, 0, 300, 300}, "behind");
  Put<Image>({0, 0, 300, 300}, nullptr, "window")->Owner().Add<Closer>();
  stage.Press({100, 100});
  // Only reports the end of the touch, so that `Watch` can be added before the step that handles
  // it.
  Input::Finger(0, TouchPhase::Ended, {100, 100});
  auto* watch = stage.Add("World")->Add<Watch>();
  stage.Step();
  // The finger still counts as over the interface in the step in which the window closes, or the
  // world would take the same tap for its own.
  EXPECT_TRUE(watch->over);
  EXPECT_EQ(Ear::Take(), "window closed, ");
  stage.Step();
  EXPECT_FALSE(watch->over);
}

}  // namespace
}  // namespace engine
