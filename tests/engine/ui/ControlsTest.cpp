/*
 * Operates buttons, toggles, sliders, dropdowns, text fields, scroll views and layouts as a user
 * would, through touches and keys on a simulated stage. Controls are placed in pixels on the
 * canvas of `Page`, and `Told` components wired to their events record what they report. A step
 * after the setup lets the controls get ready before they are touched. The last tests load
 * controls from JSON, copy one, and read drawn pixels back.
 */
#include "engine/ui/Controls.h"

#include "Page.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "engine/platform/Input.h"

namespace engine {
namespace {

/// Notes the last value that a control reported, and how often it reported one.
template <class T> struct Told : Component {
  NAMED(Told, Component, "Told")
 public:
  T last{};
  int times = 0;
  void Hear(T value) { last = value, ++times; }
  // For events whose value doesn't matter or that have none, such as a button's click.
  void Count() { ++times; }
};

struct ControlsTest : Page {
  template <class T> Told<T>* Listen(WiredEvent<T>& event) {
    // The listener sits on an object of its own, so it keeps hearing whatever happens to the
    // control's object.
    auto* told = stage.Add("Ear")->Add<Told<T>>();
    event.Add(told, &Told<T>::Hear);
    return told;
  }
};

TEST_F(ControlsTest, AGroupDisablesAllControlsInIt) {
  auto* outer = Place({0, 0, 500, 500}, canvas)->Owner().Add<CanvasGroup>();
  auto* inner = Place({0, 0, 500, 500}, &outer->Owner())->Owner().Add<CanvasGroup>();
  auto* button = Put<Button>({0, 0, 200, 100}, &inner->Owner());
  auto* told = stage.Add("Ear")->Add<Told<int>>();
  button->onClick.Add(told, &Told<int>::Count);
  stage.Step();
  stage.Tap({50, 50});
  EXPECT_EQ(told->times, 1);
  // Each flag is switched off alone and back on, so any single one, on the button or on a group at
  // either level, must be enough to stop both taps and `Click`.
  for (bool* off : {&outer->interactable, &inner->interactable, &button->interactable}) {
    *off = false;
    stage.Tap({50, 50});
    button->Click();
    EXPECT_EQ(told->times, 1);
    EXPECT_EQ(button->Tint(), button->disabledTint);
    *off = true;
  }
  stage.Press({50, 50});
  EXPECT_TRUE(button->IsPressed());
  // Switching the object off in the middle of a press must drop the press: the release gives no
  // click, and the button isn't stuck when it returns.
  button->Owner().SetActive(false);
  stage.Release();
  button->Owner().SetActive(true);
  EXPECT_FALSE(button->IsPressed());
  EXPECT_EQ(told->times, 1);
}

TEST_F(ControlsTest, OnlyOneToggleOfAGroupIsOn) {
  auto* group = stage.Add("Group")->Add<ToggleGroup>();
  Toggle* toggles[3];
  for (int i = 0; i < 3; ++i) {
    toggles[i] = Put<Toggle>({100.0f * i, 0, 80, 80});
    toggles[i]->group = group;
  }
  auto* told = Listen(toggles[0]->onChanged);
  // The second argument keeps `onChanged` silent, so the one report counted below is the toggle
  // being switched off by its group.
  toggles[0]->Set(true, false);
  stage.Step();
  auto state = [&] { return std::vector{toggles[0]->IsOn(), toggles[1]->IsOn(), toggles[2]->IsOn()}; };
  stage.Tap({240, 40});
  EXPECT_EQ(state(), (std::vector{false, false, true}));
  EXPECT_FALSE(toggles[0]->mark->IsActive());
  EXPECT_TRUE(toggles[2]->mark->IsActive());
  EXPECT_EQ(told->times, 1);
  // Tapping the toggle that is on changes nothing, as the group would be left without one until
  // `allowNone` permits it.
  stage.Tap({240, 40});
  EXPECT_TRUE(toggles[2]->IsOn());
  group->allowNone = true;
  stage.Tap({240, 40});
  EXPECT_FALSE(toggles[2]->IsOn());
}

TEST_F(ControlsTest, SliderFollowsTheFinger) {
  auto* slider = Put<Slider>({100, 100, 456, 80});  // its handle needs 28 pixels at each end
  slider->max = 10;
  slider->whole = true;
  auto* told = Listen(slider->onChanged);
  stage.Step();
  // The handle's centre can move from 128 to 528, so each of the 10 whole values takes 40 pixels:
  // 328 is at 5, and 410 at 7.05, which is rounded to 7.
  stage.Drag({328, 140}, {410, 140});
  EXPECT_EQ(slider->Value(), 7);
  EXPECT_EQ(told->last, 7);
  EXPECT_EQ(told->times, 3);  // for 5, 6 and 7
  // The handle rests at the whole value, 128 + 7 * 40, not at the finger's 410.
  EXPECT_NEAR(slider->handle->ScreenRect().Center().x, 128 + 280, 0.1f);
  stage.Drag({410, 140}, {1200, 700});
  // A finger far past the end, and far above the slider, still only reaches the maximum.
  EXPECT_EQ(slider->Value(), 10);
}

TEST_F(ControlsTest, DropdownOpensAListAndTakesAChoice) {
  auto* dropdown = Put<Dropdown>({100, 400, 300, 80});
  for (int i = 0; i < 12; ++i) dropdown->options.push_back("choice " + std::to_string(i));
  auto* told = Listen(dropdown->onChanged);
  stage.Step();
  auto open = [&] { return canvas->Find("DropdownList") != nullptr; };
  stage.Tap({200, 440});
  ASSERT_TRUE(open());
  stage.Step();
  // A drag that begins on a choice scrolls the list without choosing.
  stage.Drag({200, 200}, {200, 330});
  EXPECT_TRUE(open());
  EXPECT_EQ(told->times, 0);
  stage.Run(1);
  auto* row = canvas->FindBelow("choice 5");
  // The drag has moved the rows, so the position is looked up now instead of being computed from
  // the row's number.
  stage.Tap(row->Get<UIRect>()->ScreenRect().Center());
  EXPECT_FALSE(open());
  EXPECT_EQ(told->last, 5);
  EXPECT_EQ(dropdown->caption->text, "choice 5");

  // A tap elsewhere and the back key both close the list without a choice, so the count stays at
  // 1.
  stage.Tap({200, 440});
  stage.Tap({900, 600});
  EXPECT_FALSE(open());
  stage.Tap({200, 440});
  stage.Step();
  Input::SetKey(Key::Back, true);
  stage.Step();
  EXPECT_FALSE(open());
  EXPECT_EQ(told->times, 1);
}

TEST_F(ControlsTest, AnInputFieldTakesTypedText) {
  auto* field = Put<InputField>({100, 400, 300, 80});
  field->maxLength = 8;
  auto* changed = Listen(field->onChanged);
  auto* submitted = Listen(field->onSubmit);
  stage.Step();
  auto type = [&](std::string_view text) { Input::Type(text); stage.Step(); };
  auto strike = [&](Key key) {
    // Press and release get a step each, so that the field sees both.
    for (bool down : {true, false}) { Input::SetKey(key, down); stage.Step(); }
  };
  type("ignored");
  EXPECT_EQ(field->Text(), "");
  stage.Tap({200, 440});
  ASSERT_TRUE(field->HasFocus());
  EXPECT_TRUE(stage.Device().keyboardShown);
  // The line break isn't taken into the text, nor does it submit the field, which goes on being
  // edited.
  type("Mülläß\n");
  strike(Key::Left);
  strike(Key::Left);
  // Two steps left from the end put the cursor between the second l and the ä, so this removes
  // that l.
  strike(Key::Backspace);
  EXPECT_EQ(field->Text(), "Müläß");
  // Five letters are there; e, the accent and z fill the limit of 8.
  type("e\u0301zu");  // no room for the u, as an accent counts as a letter
  EXPECT_EQ(field->Text(), "Müle\u0301zäß");
  strike(Key::Left);
  // The cursor passes the e and its accent in one step, and Delete removes both together, although
  // they count as two letters for the length.
  strike(Key::Left);
  strike(Key::Delete);
  EXPECT_EQ(field->Text(), "Mülzäß");
  EXPECT_EQ(changed->last, field->Text());
  strike(Key::Enter);
  EXPECT_EQ(submitted->last, field->Text());
  EXPECT_FALSE(field->HasFocus());

  stage.Tap({200, 440});
  stage.Tap({900, 100});
  EXPECT_FALSE(stage.Device().keyboardShown);

  auto* code = Put<InputField>({100, 200, 300, 80});
  code->secret = code->digitsOnly = true;
  stage.Step();
  stage.Tap({200, 240});
  // Only 427 is accepted; one step left and Backspace then remove the 2. The label shows a dot for
  // each digit, while `Text` returns the real ones.
  type("4a2-7");
  strike(Key::Left);
  strike(Key::Backspace);
  EXPECT_EQ(code->Text(), "47");
  EXPECT_EQ(code->label->text, "••");
}

TEST_F(ControlsTest, AScrollViewMovesOnAndSpringsBack) {
  auto* view = Put<ScrollView>({100, 100, 300, 400});
  auto* content = SceneObject::Create("Content", &view->Owner())->Add<UIRect>();
  // The content hangs from the view's upper edge and takes its width. With a height of 2000 in a
  // view of 400, `anchoredPosition.y` runs from 0 at the top to 1600 at the bottom, while the
  // normalized position runs from 1 to 0.
  content->anchorMin = {0, 1};
  content->anchorMax = content->pivot = {1, 1};
  content->sizeDelta = {0, 2000};
  view->content = content;
  stage.Step();
  EXPECT_EQ(view->NormalizedPosition().y, 1);

  stage.Press({200, 200});
  for (int i = 1; i <= 10; ++i) stage.MoveTo({200, 200 + 20.0f * i});
  const float held = content->anchoredPosition.y;
  EXPECT_NEAR(held, 200, 25);  // up to 25 pixels pass before the drag is recognised
  stage.Release();
  stage.Run(2);
  // The release leaves the content with the speed of the finger, which carries it on for a while.
  EXPECT_GT(content->anchoredPosition.y, held + 50);

  view->SetNormalizedPosition({0, 0});
  EXPECT_NEAR(content->anchoredPosition.y, 1600, 0.1f);
  stage.Press({200, 200});
  // The finger pulls 600 pixels beyond the end, of which the content follows only a part.
  for (int i = 1; i <= 20; ++i) stage.MoveTo({200, 200 + 30.0f * i});
  const float over = content->anchoredPosition.y - 1600;
  EXPECT_GT(over, 50);
  EXPECT_LT(over, 400);  // past its end, the content lags far behind the finger
  stage.Release();
  stage.Run(2);
  EXPECT_NEAR(content->anchoredPosition.y, 1600, 0.5f);
  EXPECT_NEAR(view->NormalizedPosition().y, 0, 0.001f);
}

TEST_F(ControlsTest, LayoutsPlaceTheirChildren) {
  auto* column = Put<Layout>({100, 100, 400, 500});
  column->spacing = {0, 10};
  column->top = 20;
  column->stretch = true;
  auto* text = Put<Label>({0, 0, 1, 1}, &column->Owner());
  text->text = "some words that need more than a single line in a column of this width";
  text->fitHeight = true;
  auto* grid = Put<Layout>({0, 0, 1, 1}, &column->Owner());
  grid->kind = LayoutKind::Grid;
  grid->cell = {150, 50};
  grid->spacing = {10, 10};
  grid->fitSelf = true;
  grid->align = TextAlign::Left;
  std::vector<UIRect*> cells;
  for (int i = 0; i < 4; ++i) cells.push_back(Place({0, 0, 5, 5}, &grid->Owner()));
  cells[1]->Owner().SetActive(false);
  stage.Step();
  const Rect first = text->Get<UIRect>()->ScreenRect();
  // The column's upper edge is at 600, less the 20 of `top`.
  EXPECT_NEAR(first.Max().y, 580, 0.1f);
  EXPECT_GT(first.height, 64);
  EXPECT_NEAR(grid->Get<UIRect>()->ScreenRect().Max().y, first.y - 10, 0.1f);
  // Two cells of 150 with a gap of 10 fit into 400, a third doesn't. The three active cells
  // therefore take two rows: 50 + 10 + 50.
  EXPECT_NEAR(grid->Get<UIRect>()->Size().y, 110, 0.1f);
  // The inactive `cells[1]` takes no place, so `cells[2]` moves up beside the first at 100 + 150 +
  // 10, and `cells[3]` begins the second row.
  EXPECT_NEAR(cells[2]->ScreenRect().x, 260, 0.1f);
  EXPECT_NEAR(cells[3]->ScreenRect().x, 100, 0.1f);
  EXPECT_NEAR(cells[3]->ScreenRect().y, first.y - 10 - 110, 0.1f);
  Destroy(&column->Owner());
  stage.Step();  // the destroyed layout still runs in this step
}

TEST(ScenePageTest, SceneFilesNeedFewLinesForControls) {
  Stage stage;
  auto* page = stage.AddJson(R"({"name": "Page", "Canvas": {}, "children": [
    {"name": "Play", "Button": {"onClick": [{"on": "../Size", "call": "Show"}]},
     "UIRect": {"anchoredPosition": [0, 100], "sizeDelta": [300, 90]},
     "children": [{"name": "Text", "Label": {"text": "Play", "style": {"size": 40}}}]},
    {"name": "Sound", "Toggle": {"on": true}},
    {"name": "Size", "Dropdown": {"options": ["small", "large"], "value": 1}},
    {"name": "Bar", "Image": {"color": "leaf", "border": null, "fill": 0.5}}]})");
  stage.Step();
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
  // The button needs a UIRect, and the scene file lists one after it; the two must end up as one
  // component.
  EXPECT_EQ(page->Find("Play")->GetAll<UIRect>().size(), 1u);
  EXPECT_TRUE(page->Find("Sound")->Get<Toggle>()->mark->IsActive());
  EXPECT_EQ(page->Find("Size")->Get<Dropdown>()->caption->text, "large");

  stage.Tap(page->Find("Play")->Get<UIRect>()->ScreenRect().Center());
  EXPECT_TRUE(page->Find("DropdownList"));

  // A copied button has its parts already, and doesn't create them again.
  auto* copy = Copy(*page->Find("Play"), page);
  stage.Step();
  EXPECT_EQ(copy->ChildCount(), page->Find("Play")->ChildCount());
  // The copy's reference has to lead to its own part, or it would tint the original button.
  EXPECT_EQ(copy->Get<Button>()->graphic->Parent(), copy);
}

TEST(CanvasDrawingTest, GroupsFadeAndMasksCutTheirContent) {
  Stage stage({.screen = {200, 100}, .drawing = true});
  auto* canvas = stage.Add("Canvas")->Add<Canvas>();
  canvas->referenceSize = {200, 100};
  auto* back = Page::Place({0, 0, 200, 100}, &canvas->Owner())->Owner().Add<Image>();
  back->color = Black;
  auto* outer = Page::Place({0, 0, 100, 100}, &back->Owner());
  outer->Owner().Add<CanvasGroup>()->alpha = 0.5f;
  outer->Owner().Add<RectMask>();
  auto* inner = Page::Place({0, 0, 200, 50}, &outer->Owner());
  inner->Owner().Add<CanvasGroup>()->alpha = 0.5f;
  inner->Owner().Add<Image>();
  stage.Step();
  Pixels seen = Screen::Capture();
  // Nested groups multiply: 0.5 * 0.5 of white over black is 255 / 4, about 64. Rows are counted
  // from the top here, so 75 lies in the lower half, where the image is.
  EXPECT_NEAR(seen.At(50, 75)[0], 64, 2);
  EXPECT_EQ(seen.At(50, 25)[0], 0);
  // The image is 200 wide, but the mask of its parent cuts it off at 100.
  EXPECT_EQ(seen.At(150, 75)[0], 0);
}

}  // namespace
}  // namespace engine
