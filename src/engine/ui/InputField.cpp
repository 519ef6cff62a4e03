/*
 * Lets the user edit a text with the keyboard, the clipboard and taps. At most one field has the
 * focus, which all fields share through `focused`, and only that one reads keys. Edit changes
 * `text` and `caret`, and Update compares them with their former values to decide whether to
 * refresh the label and raise onChanged. RefreshTexts copies the text to the label and lets
 * PlaceCaret scroll it, so it has to follow every change of text or caret.
 */
#include <algorithm>
#include <cmath>

#include "engine/objects/Description.h"
#include "engine/platform/Input.h"
#include "engine/platform/Platform.h"
#include "engine/time/Time.h"
#include "engine/ui/Controls.h"
#include "engine/ui/Look.h"

namespace engine {
namespace {

constexpr std::string_view Mask = "•";  // shown instead of each character of a secret text
constexpr float CaretWidth = 4;

Ref<InputField> focused;

// In UTF-8, the bytes that continue a character have the form 10xxxxxx. "é" consists of C3 and A9;
// only C3 passes, so it counts as one character.
bool StartsCharacter(char c) { return (c & 0xC0) != 0x80; }
size_t CountCharacters(std::string_view s) { return static_cast<size_t>(std::ranges::count_if(s, StartsCharacter)); }

/// True when the key is pressed, and repeatedly while it is held down.
bool WasPressedOrRepeats(Key key) {
  // Shared by all keys, so only the key pressed last repeats: first after 0.4 seconds, then at
  // most 25 times a second.
  static Key held = Key::Count;
  static double next = 0;
  const double now = Time::Real();
  if (Input::WasPressed(key)) {
    held = key;
    next = now + 0.4;
    return true;
  }
  if (held != key || !Input::IsDown(key) || now < next) return false;
  next = now + 0.04;
  return true;
}

}  // namespace

void InputField::Describe(Description& d) {
  Control::Describe(d);
  d("secret", secret);
  if (!secret) d("text", text);  // secret texts, such as passwords, must not get into files
  d("label", label)("placeholder", placeholder)("maxLength", maxLength)("digitsOnly", digitsOnly)("onChanged", onChanged)("onSubmit", onSubmit)("Focus", &InputField::Focus)("Unfocus", &InputField::Unfocus);
}

void InputField::AddStandardLook() {
  Look::AddStandardLook(*this, Look::Of("white"));
  auto* window = Look::Piece(&Owner(), "Window");
  Inset(window, 20, 6, 20, 0);
  window->Owner().Add<RectMask>();
  if (!placeholder) placeholder = Look::Text(&window->Owner(), "Placeholder", "", Look::Of("stone"));
  label = Look::Text(&window->Owner(), "Text", "", Look::Of("ink"));
  for (auto* l : {label.Get(), placeholder.Get()}) l->style.align = TextAlign::Left;
}

void InputField::Start() {
  if (!label && !graphic && !Look::HasOwnLook(Owner())) AddStandardLook();
  if (label) {
    label->wrap = false;
    label->style.markup = false;  // shows tags as they were typed
    // Has to be read before RefreshTexts, because PlaceCaret moves the label and derives each new
    // position from this one.
    labelAt = label->Owner().GetOrAdd<UIRect>()->anchoredPosition.x;
  }
  caret = text.size();
  RefreshTexts();
}

void InputField::Set(std::string to, bool tell) {
  // This also ends the loop when a handler of onChanged sets the same text again.
  if (to == text) return;
  text = std::move(to);
  caret = text.size();
  RefreshTexts();
  if (tell) onChanged(text);
}

void InputField::RefreshTexts() {
  // Restarts the blinking, so that the caret is visible right after each edit or move.
  blinkFrom = Time::Real();
  if (placeholder) placeholder->Owner().SetActive(text.empty());
  if (!label) return;
  label->text = text;
  if (secret) {
    label->text.clear();
    for (size_t n = CountCharacters(text); n > 0; --n) label->text += Mask;
  }
  PlaceCaret();
}

void InputField::PlaceCaret() {
  auto* rect = label ? label->Get<UIRect>() : nullptr;
  if (!rect) return;
  // The caret is created when the field first gets the focus, and from then on only shown and
  // hidden.
  if (HasFocus() && !bar) {
    auto* line = Look::Box(&label->Owner(), "Caret", Look::Of("ocean"), CaretWidth / 2);
    line->catchesTouches = false;
    bar = line->Get<UIRect>();
    bar->anchorMin = bar->anchorMax = {0, 0.5f};
    bar->sizeDelta = {CaretWidth, label->style.size * 1.25f};
  }
  if (bar) bar->Owner().SetActive(HasFocus());

  const Rect area = rect->LocalRect();
  const auto& layout = label->Layout();
  const float start = label->TopLeft(area).x - area.x, width = layout.Size().x + CaretWidth;
  // The label of a secret text holds masks of three bytes each, so the caret's position is
  // converted. Behind the second character it is at byte 6 of the label, however many bytes the
  // real characters take.
  const float at = layout.CaretX(static_cast<int>(secret ? CountCharacters(std::string_view(text).substr(0, caret)) * Mask.size() : caret));
  if (width > area.width && HasFocus()) {
    // The first clamp scrolls just far enough to show the caret, the second avoids a gap at either
    // end. With an area of 300, a width of 500 and the caret at 400, a shift of 0 becomes 104.
    shift = std::clamp(shift, at + CaretWidth - area.width, at);
    shift = std::clamp(shift, 0.0f, width - area.width);
    // Taking off `start` cancels the offset from the label's alignment, so that `shift` counts
    // from the left end of the text.
    rect->anchoredPosition.x = labelAt - start - shift;
  } else {
    shift = 0;
    rect->anchoredPosition.x = width > area.width ? labelAt - start : labelAt;
  }
  if (bar) bar->anchoredPosition = {start + at + CaretWidth / 2, 0};
}

bool InputField::HasFocus() const { return focused == this; }

void InputField::Focus() {
  if (!IsInteractable() || HasFocus()) return;
  // This must happen before `focused` changes, as Unfocus does nothing for a field without the
  // focus. It hides the keyboard, which is shown again below.
  if (focused) focused->Unfocus();
  focused = this;
  BackKey::Push(this);
  Platform::Current().ShowKeyboard(true);
  RefreshTexts();
}

void InputField::Unfocus() {
  if (!HasFocus()) return;
  // Reset before RefreshTexts, which hides the caret according to HasFocus.
  focused = nullptr;
  BackKey::Remove(this);
  Platform::Current().ShowKeyboard(false);
  RefreshTexts();
}

bool InputField::OnBack() {
  Unfocus();
  return true;
}

void InputField::OnDisable() {
  Control::OnDisable();
  Unfocus();
}

void InputField::OnPointerClick(const PointerData& p) {
  Focus();
  // Focus does nothing if the field isn't interactable, and the tap is then ignored.
  auto* rect = HasFocus() && label ? label->Get<UIRect>() : nullptr;
  if (!rect) return;
  const int index = label->Layout().IndexAt(rect->ScreenToLocal(p.position).x - label->TopLeft(rect->LocalRect()).x);
  caret = static_cast<size_t>(index);
  if (secret) {
    caret = 0;
    // The index counts bytes of masks here: 6 means two characters, so the caret takes two steps
    // through the real text.
    for (size_t n = static_cast<size_t>(index) / Mask.size(); n > 0; --n) caret = NextCaretIndex(true);
  }
  RefreshTexts();
}

size_t InputField::NextCaretIndex(bool forward) const {
  // A visible text leaves the step to its layout. For a secret one the layout knows only the
  // masks, so the code below looks for the next character in `text` itself.
  if (!secret && label) return static_cast<size_t>(label->Layout().NextCaretIndex(static_cast<int>(caret), forward));
  size_t to = caret;
  if (forward && to < text.size()) do ++to; while (to < text.size() && !StartsCharacter(text[to]));
  if (!forward && to > 0) do --to; while (to > 0 && !StartsCharacter(text[to]));
  return to;
}

void InputField::Insert(std::string_view typed) {
  std::string fits;
  size_t count = CountCharacters(text);
  for (size_t i = 0, end; i < typed.size(); i = end) {
    for (end = i + 1; end < typed.size() && !StartsCharacter(typed[end]);) ++end;
    // Drops control characters such as line breaks, in pasted text too. The cast keeps bytes from
    // 128 up from being negative, which would reject all letters beyond ASCII.
    const bool wanted = digitsOnly ? typed[i] >= '0' && typed[i] <= '9' : static_cast<unsigned char>(typed[i]) >= ' ' && typed[i] != 127;
    if (!wanted) continue;
    // A text that is too long is cut, not refused: with a limit of 5 and 3 characters present,
    // pasting "abc" adds "ab".
    if (maxLength > 0 && count >= static_cast<size_t>(maxLength)) break;
    fits += typed.substr(i, end - i);
    ++count;
  }
  text.insert(caret, fits);
  caret += fits.size();
}

void InputField::Edit() {
  Insert(Input::TypedText());
  if (Input::IsDown(Key::Control)) {
    if (Input::WasPressed(Key::V)) Insert(Platform::Current().Clipboard());
    // Secret texts can be pasted but not copied.
    if (Input::WasPressed(Key::C) && !secret) Platform::Current().SetClipboard(text);
  }
  if (WasPressedOrRepeats(Key::Backspace)) {
    const size_t from = NextCaretIndex(false);
    // At the start of the text `from` equals the caret, and nothing is erased.
    text.erase(from, caret - from);
    caret = from;
  }
  if (WasPressedOrRepeats(Key::Delete)) text.erase(caret, NextCaretIndex(true) - caret);
  if (WasPressedOrRepeats(Key::Left)) caret = NextCaretIndex(false);
  if (WasPressedOrRepeats(Key::Right)) caret = NextCaretIndex(true);
  if (Input::WasPressed(Key::Home)) caret = 0;
  if (Input::WasPressed(Key::End)) caret = text.size();
}

void InputField::Update() {
  if (!HasFocus()) return;
  for (auto& touch : Input::Touches())
    if (touch.phase == TouchPhase::Began) {
      auto* under = UI::ElementAt(touch.position);
      // A touch that begins elsewhere ends the editing, and the keys of this frame are not read.
      if (!under || !under->IsBelow(&Owner())) return Unfocus();
    }
  const std::string before = text;
  const size_t caretBefore = caret;
  Edit();
  if (text != before || caret != caretBefore) RefreshTexts();
  if (text != before) onChanged(text);
  // The caret shows for 0.6 seconds of every second. The focus is checked again because a handler
  // of onChanged may have taken it away.
  if (bar) bar->Owner().SetActive(HasFocus() && std::fmod(Time::Real() - blinkFrom, 1.0) < 0.6);
  if (HasFocus() && Input::WasPressed(Key::Enter)) {
    // Gives up the focus first, so that a handler of onSubmit can focus this field or another one
    // and the focus stays there.
    Unfocus();
    onSubmit(text);
  }
}

}  // namespace engine
