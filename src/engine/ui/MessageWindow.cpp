/*
 * Shows a message on a canvas of its own and reports the chosen answer. Show creates the object,
 * Build fills it with texts and rows of buttons, and LateUpdate keeps fitting the plate to its
 * content and the screen. Clicks, keys and the back key all end in Choose, which closes the window
 * before it calls `done`. Answers keep their index in the caller's list, wherever their button is
 * placed, and `rings` has one entry for each.
 */
#include "engine/ui/MessageWindow.h"

#include <algorithm>
#include <utility>

#include "engine/platform/Input.h"
#include "engine/time/Time.h"
#include "engine/ui/Look.h"

namespace engine {
namespace {

constexpr float Widest = 860, Border = 48, ButtonHeight = 108, Gap = 28;  // in canvas units
constexpr float GrowingTime = 0.18f;

class AnswerButton : public Button {
  NAMED(AnswerButton, Button, "AnswerButton")
 public:
  Ref<MessageWindow> window;
  int index = 0;
  void Awake() override {
    Button::Awake();
    onClick.Add(this, &AnswerButton::Tell);
  }
  void Tell() { if (window) window->Choose(index); }
};

// Adds nothing for empty words, so the column has no gap for a missing title. The label gets a
// fixed width, and its height follows from the text through `fitHeight`. Markup is off, so the
// caller's words are shown as they are.
void AddText(UIRect* column, const char* name, const std::string& words, float size, bool bold) {
  if (words.empty()) return;
  auto* label = Look::Text(&column->Owner(), name, words, Look::Of("ink"));
  label->Get<UIRect>()->anchorMin = label->Get<UIRect>()->anchorMax = {0.5f, 0.5f};
  label->Get<UIRect>()->sizeDelta = {column->Size().x - 2 * Border, size};
  label->style = {.size = size, .bold = bold, .markup = false};
  label->fitHeight = true;
  label->catchesTouches = false;
}

}  // namespace

void MessageWindow::Show(const std::string& title, const std::string& text, std::vector<std::string> buttons,
                         std::function<void(int)> done) {
  // There must be at least one answer, as OnBack chooses the index `rings.size() - 1`.
  if (buttons.empty()) buttons = {"OK"};
  Input::CancelFingers();  // lets go of everything that is held
  auto* object = SceneObject::Create("Message");
  object->KeepAcrossScenes();
  object->Add<Canvas>()->order = Order;
  auto* window = object->Add<MessageWindow>();
  window->done = std::move(done);
  window->opened = Time::Real();
  window->Build(title, text, buttons);
  // Sets the height and the starting scale now; otherwise the plate would keep its provisional
  // height of 100 until the next LateUpdate.
  window->LateUpdate();
  BackKey::Push(window);
}

// Relies on the list of canvases having the frontmost one at its end.
bool MessageWindow::IsOpen() { return !Canvas::All().empty() && Canvas::All().back()->Get<MessageWindow>(); }

void MessageWindow::Build(const std::string& title, const std::string& text, const std::vector<std::string>& answers) {
  Look::Box(&Owner(), "Veil", Look::Of("ink").WithAlpha(0.6f), 0);
  auto* back = Look::Box(&Owner(), "Window", Look::Of("sand"), 48);
  plate = back->Get<UIRect>();
  plate->anchorMin = plate->anchorMax = {0.5f, 0.5f};
  plate->sizeDelta = {std::min(Widest, Get<Canvas>()->Size().x - Border), 100};
  auto* face = Look::Box(&plate->Owner(), "Face", Look::Of("white"), 48);
  Inset(face->Get<UIRect>(), 0, 12, 0, 0);
  auto* column = SceneObject::Create("Content", &plate->Owner())->Add<UIRect>();
  column->sizeDelta = plate->sizeDelta;
  auto* layout = column->Owner().Add<Layout>();
  layout->top = Border;
  layout->bottom = Border + 4;
  layout->spacing = {0, Gap};
  layout->fitSelf = true;
  AddText(column, "Title", title, 44, true);
  // A text under 20 bytes is large and bold. A longer one is large only if there is no title above
  // it.
  AddText(column, "Text", text, title.empty() || text.size() < 20 ? 56 : 36, text.size() < 20);
  const int count = int(answers.size());
  // Must come before the rows are added: AddButton takes the number of answers from `rings` and
  // writes to its entry there.
  rings.resize(count);
  // With four answers, the first row gets 0 to 2 and the second row gets 3.
  AddRow(answers, 0, count > 2 ? count - 1 : count);
  if (count > 2) AddRow(answers, count - 1, count);
}

void MessageWindow::AddRow(const std::vector<std::string>& answers, int from, int to) {
  auto* column = plate->Owner().Find("Content")->Get<UIRect>();
  auto* row = SceneObject::Create("Row", &column->Owner())->Add<UIRect>();
  const float room = plate->sizeDelta.x - 2 * Border;
  row->sizeDelta = {room, ButtonHeight};
  auto* layout = row->Owner().Add<Layout>();
  layout->kind = LayoutKind::Row;
  layout->spacing = {Gap, 0};
  // Divides the room among the buttons with a gap between them. On a plate of 860 the room is 764,
  // so three buttons get 792 / 3 - 28 = 236 each, while two would get 368 and are limited to 360.
  const float width = std::min((room + Gap) / float(to - from) - Gap, 360.0f);
  const bool isChoice = answers.size() > 2;
  for (int i = from; i < to; ++i) {
    // Up to two answers are added in reverse, since a row fills from the left: with two, index 1
    // comes first and index 0 ends up on the right.
    const int index = isChoice ? i : to - 1 - i;
    AddButton(row, width, index, answers[index]);
  }
}

void MessageWindow::AddButton(UIRect* row, float width, int index, const std::string& words) {
  const int count = int(rings.size());
  auto* place = SceneObject::Create("Answer" + std::to_string(index), &row->Owner())->Add<UIRect>();
  place->sizeDelta = {width, ButtonHeight};
  auto* ring = Look::Box(&place->Owner(), "Ring", Look::Of("ocean"), 36);
  // Negative margins let the ring stand out 8 units on each side of the button, which is created
  // after it and so covers its middle.
  Inset(ring->Get<UIRect>(), -8, -8, -8, -8);
  ring->Owner().SetActive(false);
  rings[index] = ring;
  auto* button = Look::Piece(&place->Owner(), "Button")->Owner().Add<AnswerButton>();
  button->window = this;
  button->index = index;
  // The last of several answers counts as "no", and the first of at most two as "yes". A single
  // answer is a "yes"; with three or more, all but the last are neutral.
  const bool isNo = count > 1 && index == count - 1, isYes = count <= 2 && !isNo;
  Look::AddStandardLook(*button, Look::Of(isNo ? "pearl" : isYes ? "forest" : "butter"));
  auto* label = Look::Text(&button->Owner(), "Words", words, Look::Of(isYes ? "white" : "ink"));
  Inset(label->Get<UIRect>(), 20, 14, 20, 8);
  label->style.size = 40;
  label->style.markup = false;
  label->shrinkToFit = true;
  label->catchesTouches = false;
}

void MessageWindow::Choose(int button) {
  // Taking `done` out of the member means that it can't be called twice, and the local copy
  // doesn't depend on the window any more. If the window no longer exists, it is dropped without a
  // call.
  const auto tell = std::exchange(done, {});
  BackKey::Remove(this);
  if (!Exists()) return;
  Destroy(&Owner());
  // Hides the window at once, so `tell` runs with it already inactive and can open another
  // message.
  Owner().SetActive(false);
  if (tell) tell(button);
}

bool MessageWindow::OnBack() {
  Choose(int(rings.size()) - 1);
  return true;
}

void MessageWindow::Mark(int button) {
  marked = button;
  for (int i = 0; i < int(rings.size()); ++i) rings[i]->Owner().SetActive(i == marked);
}

void MessageWindow::Update() {
  if (Canvas::All().back() != Get<Canvas>()) return;  // another message is open in front of this one
  // Two buttons stand in reverse order, so moving right means going to the lower index.
  const int count = int(rings.size()), right = count == 2 ? -1 : 1;
  // The first key press marks button 0, whatever its direction. After that the mark wraps around;
  // adding `count` keeps the sum from being negative: from 0 back by one of 3 gives (0 - 1 + 3) %
  // 3 = 2.
  const auto walk = [&](int by) { Mark(marked < 0 ? 0 : (marked + by + count) % count); };
  if (Input::WasPressed(Key::Right) || Input::WasPressed(Key::Down)) walk(right);
  if (Input::WasPressed(Key::Left) || Input::WasPressed(Key::Up)) walk(-right);
  if (Input::WasPressed(Key::Tab)) walk(1);
  if (!Input::WasPressed(Key::Enter) && !Input::WasPressed(Key::Space)) return;
  if (marked >= 0) Choose(marked);
  else if (count <= 2) Choose(0);
}

void MessageWindow::LateUpdate() {
  const float grown = Clamp01(float(Time::Real() - opened) / GrowingTime);
  // The content must be laid out first, because the plate takes its height from it.
  plate->Owner().Find("Content")->Get<Layout>()->Rebuild();
  plate->sizeDelta.y = plate->Owner().Find("Content")->Get<UIRect>()->Size().y;
  const Vec2 room = Get<Canvas>()->Size() - Vec2{Gap, Gap};
  // Shrinks a plate that is too big for the canvas but never enlarges one. The second factor makes
  // the window grow from 85% to full size as it opens.
  const float scale = std::min({1.0f, room.x / plate->sizeDelta.x, room.y / plate->sizeDelta.y}) * Lerp(0.85f, 1, grown);
  plate->Owner().SetLocalScale({scale, scale, 1});
}

}  // namespace engine
