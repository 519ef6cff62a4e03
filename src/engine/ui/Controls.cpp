/*
 * Keeps the state that all controls share and implements buttons and toggles on top of it. Pointer
 * events change a count of fingers, and Tint is worked out from that count and from
 * IsInteractable. Taps on buttons and toggles pass the same check before they take effect, whereas
 * Toggle::Set works at any time.
 */
#include "engine/ui/Controls.h"

#include <algorithm>

#include "engine/objects/Description.h"
#include "engine/ui/Look.h"

namespace engine {

void Control::Describe(Description& d) {
  Component::Describe(d);
  d("interactable", interactable)("graphic", graphic)("edge", edge)("tints", tints)("pressedTint", pressedTint)("disabledTint", disabledTint);
}

void Control::Awake() { Owner().GetOrAdd<UIRect>(); }

bool Control::IsInteractable() const {
  if (!interactable || !IsActive()) return false;
  // The walk goes on to the root instead of stopping at the nearest group, so a single active
  // CanvasGroup that isn't interactable blocks everything below it.
  for (auto* o = &Owner(); o; o = o->Parent())
    for (auto* c : o->Components())
      if (c->IsActive() && c->GetClass().IsKindOf(CanvasGroup::Info()) && !static_cast<CanvasGroup*>(c)->interactable) return false;
  return true;
}

Color Control::Tint() const {
  if (!tints) return White;
  return !IsInteractable() ? disabledTint : IsPressed() ? pressedTint : White;
}

Graphic* Control::Target() const { return graphic ? graphic.Get() : Get<Graphic>(); }

void Control::OnPointerDown(const PointerData&) { if (IsInteractable()) ++fingers; }
// The check keeps the count from going negative when a finger is lifted whose press wasn't counted
// because the control wasn't interactable then.
void Control::OnPointerUp(const PointerData&) { if (fingers > 0) --fingers; }
// Without this, a control disabled under a finger could still count as pressed when it is enabled
// again.
void Control::OnDisable() { fingers = 0; }

void Button::Describe(Description& d) {
  Control::Describe(d);
  d("onClick", onClick)("Click", &Button::Click);
}

void Button::Start() { if (!graphic && !Look::HasOwnLook(Owner())) Look::AddStandardLook(*this, Look::Of("marigold")); }
void Button::Click() { if (IsInteractable()) onClick(); }
void Button::OnPointerClick(const PointerData&) { Click(); }

void ToggleGroup::Describe(Description& d) {
  Component::Describe(d);
  d("allowNone", allowNone);
}

void Toggle::Describe(Description& d) {
  Control::Describe(d);
  d("on", on)("mark", mark)("group", group)("onChanged", onChanged);
}

void Toggle::Start() {
  if (!mark && !graphic && !Look::HasOwnLook(Owner())) {
    Look::AddStandardLook(*this, Look::Of("white"));
    auto* tick = Look::Piece(&graphic->Owner(), "Tick");
    tick->anchorMin = tick->anchorMax = {0.5f, 0.5f};
    // The tick is drawn for a box that is 60 units wide, and then scaled.
    const Vec2 size = Get<UIRect>()->Size();
    // The shorter side decides: a toggle of 90 by 120 units gets a scale of 1.5.
    const float scale = std::min(size.x, size.y) / 60;
    tick->Owner().SetLocalScale({scale, scale, 1});
    Look::Bar(&tick->Owner(), "Short", Look::Of("forest"), {-10, -5}, {24, 9}, -45);
    Look::Bar(&tick->Owner(), "Long", Look::Of("forest"), {6, 1}, {38, 9}, 50);
    mark = &tick->Owner();
  }
  if (mark) mark->SetActive(on);
}

void Toggle::Set(bool to, bool tell) {
  if (to == on) return;
  on = to;
  if (mark) mark->SetActive(on);
  if (on && group) {
    auto* root = &Owner();
    while (root->Parent()) root = root->Parent();
    // Inactive toggles are included, so that none of them is still on when it appears later.
    // Set(false) skips this branch, which ends the recursion, and the others raise onChanged
    // before this one does.
    for (auto* other : root->GetAllBelow<Toggle>(Inactive::Include))
      if (other != this && other->group == group) other->Set(false, tell);
  }
  if (tell) onChanged(on);
}

void Toggle::OnPointerClick(const PointerData&) {
  // Without allowNone, a tap can't switch off the group's current toggle; only switching on
  // another one does.
  if (!IsInteractable() || (on && group && !group->allowNone)) return;
  Set(!on);
}

}  // namespace engine
