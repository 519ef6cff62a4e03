/*
 * Keeps one index into a list of colours, which decides both how the basin's water looks and what
 * a cup held over it is filled with.
 */
#include "game/content/Belvane/Desert/GoldCupWell.h"

#include "game/content/Belvane/Desert/DesertFinds.h"

namespace QX::Vesk::Belvane {

void GoldCupWell::Describe(Description& d) {
  Component::Describe(d);
  d("basin", basin)("colors", colors)("current", current)("NextColor", &GoldCupWell::NextColor);
}

void GoldCupWell::Initialize() {
  if (!basin || colors.empty()) return;
  basin->ChangeColor(colors[current]);
  basin->OnItemHoveringInArea.AddOnce(this, &GoldCupWell::OnItemHovering);
}

void GoldCupWell::NextColor() {
  if (!basin || colors.empty()) return;
  // Wraps around, so three colours give 0, 1, 2 and then 0 again.
  current = (current + 1) % static_cast<int>(colors.size());
  basin->ChangeColor(colors[current]);
}

void GoldCupWell::OnItemHovering(ItemDraggable* item) {
  auto* cup = ThingAs<ItemDrinkable>(item);
  if (cup && cup->IsCanFiilOther() && cup->CheckIfMeantFor(*basin)) cup->Fill(colors[current], true);
}

}  // namespace QX::Vesk::Belvane
