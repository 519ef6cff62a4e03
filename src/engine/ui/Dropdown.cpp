/*
 * Shows the chosen option of a dropdown and, on a tap, builds a list of all options in front of
 * the canvas. The list is built anew whenever it opens and destroyed when it closes, and `list`
 * tells whether one is open. A tap on a row closes the list and then sets the value, while a tap
 * beside it or the back key only closes it.
 */
#include <algorithm>

#include "engine/objects/Description.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Controls.h"
#include "engine/ui/Look.h"

namespace engine {
namespace {

// In canvas units. `LargestHeight` limits the list with its margins; a longer list scrolls.
constexpr float RowHeight = 64, Margin = 10, LargestHeight = 6.5f * RowHeight;

/// Covers the whole canvas while the list is open. A tap beside the list or the back key closes it.
class DropdownList : public Component, public IPointerClick, public BackKey::Handler {
  NAMED(DropdownList, Component, "DropdownList")
 public:
  Ref<Dropdown> of;
  void Start() override { BackKey::Push(this); }
  void OnDisable() override { BackKey::Remove(this); }
  // Closes only if the cover itself was pressed. A click that reports one of the panel's objects
  // as pressed leaves the list open.
  void OnPointerClick(const PointerData& p) override { if (p.pressed == &Owner()) Close(); }
  bool OnBack() override { Close(); return true; }

 private:
  void Close() {
    // Goes through the dropdown while there is one, so that its `list` is reset too. Otherwise the
    // cover removes itself.
    if (of) of->Hide();
    else Destroy(&Owner());
  }
};

class DropdownRow : public Control, public IPointerClick {
  NAMED(DropdownRow, Control, "DropdownRow")
 public:
  Ref<Dropdown> of;
  int index = 0;
  void OnPointerClick(const PointerData&) override {
    if (!of) return;
    of->Hide();
    of->Set(index);
  }
};

/// Returns the list's rectangle: below the control if there is enough room, otherwise on the side with more room.
Rect PlaceForList(const Rect& control, Vec2 canvas, float wanted) {
  // The origin is the middle of the canvas and y points up. On a canvas 1000 units high, a control
  // from y = -300 to -240 has 190 units below it and 730 above. Two options want 148 units and go
  // below; six want 404 and go above.
  const float below = control.y + canvas.y / 2 - Margin, above = canvas.y / 2 - control.Max().y - Margin;
  const bool down = below >= wanted || below >= above;
  // The list shrinks to the room on its side, but never below the height of one row.
  const float height = std::min(wanted, std::max(down ? below : above, RowHeight));
  return {control.x, down ? control.y - height - Margin / 2 : control.Max().y + Margin / 2, control.width, height};
}

}  // namespace

void Dropdown::Describe(Description& d) {
  Control::Describe(d);
  d("options", options)("value", value)("caption", caption)("onChanged", onChanged)("Show", &Dropdown::Show)("Hide", &Dropdown::Hide);
}

void Dropdown::Start() {
  if (!graphic && !Look::HasOwnLook(Owner())) {
    Look::AddStandardLook(*this, Look::Of("white"));
    auto* arrow = Look::Piece(&Owner(), "Arrow");
    arrow->anchorMin = {1, 0.5f};
    arrow->anchorMax = {1, 0.5f};
    arrow->anchoredPosition = {-36, 3};
    Look::Bar(&arrow->Owner(), "Left", Look::Of("ocean"), {-7, 0}, {24, 8}, -45);
    Look::Bar(&arrow->Owner(), "Right", Look::Of("ocean"), {7, 0}, {24, 8}, 45);
    if (!caption) {
      caption = Look::Text(&Owner(), "Caption", "", Look::Of("ink"));
      caption->style.align = TextAlign::Left;
      caption->shrinkToFit = true;
      caption->wrap = false;
      Inset(caption->Get<UIRect>(), 24, 6, 64, 0);
    }
  }
  ShowCaption();
}

void Dropdown::ShowCaption() {
  // The value can lie outside the options, as 0 does when there are none; the caption is empty
  // then.
  if (caption) caption->text = value >= 0 && value < static_cast<int>(options.size()) ? options[value] : "";
}

void Dropdown::Set(int to, bool tell) {
  // The inner max keeps the upper bound at 0 when there are no options, since clamp needs bounds
  // in the right order. With three options, 7 becomes 2.
  to = std::clamp(to, 0, std::max(0, static_cast<int>(options.size()) - 1));
  const bool changed = to != value;
  value = to;
  ShowCaption();  // the options may have changed, too
  if (changed && tell) onChanged(value);
}

void Dropdown::Show() {
  auto* own = Get<UIRect>();
  Canvas* canvas = own ? own->InCanvas() : nullptr;
  // A second call while the list is open does nothing, so there is never more than one cover for a
  // dropdown.
  if (list || options.empty() || !canvas) return;

  auto* cover = Look::Box(&canvas->Owner(), "DropdownList", Clear, 0);
  list = &cover->Owner();
  list->Add<DropdownList>()->of = this;

  const Rect screen = own->ScreenRect();
  const auto* whole = cover->Get<UIRect>();
  // The control can sit anywhere in the tree, with its own scale, so its corners are converted to
  // the cover's coordinates by way of the screen.
  const Vec2 from = whole->ScreenToLocal(screen.Min()), to = whole->ScreenToLocal(screen.Max());
  const float content = RowHeight * static_cast<float>(options.size());
  const Rect place = PlaceForList({from.x, from.y, to.x - from.x, to.y - from.y}, whole->Size(),
                                  std::min(content + 2 * Margin, LargestHeight));
  auto* panel = Look::Plate(&Look::Piece(list, "Panel")->Owner(), Look::Of("white"));
  auto* frame = panel->Parent()->Get<UIRect>();
  frame->anchorMin = frame->anchorMax = frame->pivot = {0.5f, 0.5f};
  frame->sizeDelta = place.Size();
  frame->anchoredPosition = place.Center();

  auto* window = Look::Piece(&frame->Owner(), "Window");
  Inset(window, Margin, Margin + 6, Margin, Margin);
  window->Owner().Add<RectMask>();
  auto* scroll = window->Owner().Add<ScrollView>();
  auto* rows = Look::Piece(&window->Owner(), "Rows");
  rows->anchorMin = {0, 1};
  // With the pivot at the top edge, a positive y pushes the rows up. The scroll position set at
  // the end relies on this.
  rows->pivot = {0.5f, 1};
  rows->sizeDelta = {0, content};
  scroll->content = rows;

  for (int i = 0; i < static_cast<int>(options.size()); ++i) {
    auto* back = Look::Box(&rows->Owner(), options[i], i == value ? Look::Of("butter") : Look::Of("white"), 16);
    auto* rect = back->Get<UIRect>();
    rect->anchorMin = {0, 1};
    rect->pivot = {0.5f, 1};
    // Rows are placed RowHeight apart, so the 4 units missing here become the gap between them.
    rect->sizeDelta = {0, RowHeight - 4};
    rect->anchoredPosition = {0, -RowHeight * static_cast<float>(i)};
    auto* row = back->Owner().Add<DropdownRow>();
    row->of = this;
    row->index = i;
    auto* label = Look::Text(&back->Owner(), "Text", options[i], Look::Of("ink"));
    label->style.align = TextAlign::Left;
    label->wrap = false;
    label->shrinkToFit = true;
    Inset(label->Get<UIRect>(), 16, 0, 16, 0);
  }
  // Scrolls to the chosen option.
  const float hidden = content - window->Size().y;
  // Brings the middle of the chosen row to the middle of the window, without scrolling past either
  // end. With 20 options and a window 390 units high, option 10 gives 10.5 * 64 - 195 = 477, which
  // is below the limit of 890.
  if (hidden > 0) rows->anchoredPosition.y = std::clamp((static_cast<float>(value) + 0.5f) * RowHeight - window->Size().y / 2, 0.0f, hidden);
}

void Dropdown::Hide() {
  if (list) Destroy(list);
  // Cleared at once, so that Show can build a new list right away.
  list = nullptr;
}

void Dropdown::OnDisable() {
  Control::OnDisable();
  // The list hangs below the canvas and not below this object, so it has to be closed explicitly.
  Hide();
}

void Dropdown::OnPointerClick(const PointerData&) { if (IsInteractable()) Show(); }

}  // namespace engine
