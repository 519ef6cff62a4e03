#include "game/content/Lurra/EnchantedCafe/CafeSyrupBlossom.h"

#include <cmath>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/SaveableObject.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Lurra {
namespace {

// A cup is filled if it stands at most this far to the left or right of the flower, in units.
constexpr float Below = 0.5f;
constexpr float Depth = 0.9f;  // in units; a fruit that is held further below the flower's position doesn't touch it

}  // namespace

void CafeSyrupBlossom::Describe(Description& d) {
  Component::Describe(d);
  d("flavor", flavor)("syrup", syrup)("color", color)("below", below)("pourTime", pourTime)("Pour", &CafeSyrupBlossom::Pour);
}

void CafeSyrupBlossom::Start() {
  if (below) below->OnItemHoveringInArea.AddOnce(this, &CafeSyrupBlossom::OnItemHeldBelow);
}

void CafeSyrupBlossom::OnItemHeldBelow(ItemDraggable* item) {
  if (const auto* fruit = ThingAs<CafeIcecreamAddOnFruit>(item)) {
    const bool isInside = fruit->Position().y > Position().y - Depth;  // a fruit that is held lower is for the ice cream
    if (!isInside || !syrup || syrup->Owner().IsActive() || !item->CheckIfMeantFor(*below)) return;
    PlaceSounds::Play("Cafe_Syrup", Owner());
    return Pour();
  }
  auto* cup = ThingAs<ItemDrinkable>(item);
  if (!cup || !cup->IsEmpty() || !cup->CheckIfMeantFor(*below)) return;
  PlaceSounds::Play("Cafe_Syrup", Owner());
  Pour();
  cup->Fill(color, true);
}

void CafeSyrupBlossom::Pour() {
  if (!syrup) return;
  syrup->SetHolder(this);
  syrup->Owner().SetActive(true);
  InvokeHelper::CancelInvoke(end);
  end = InvokeHelper::Invoke(this, &CafeSyrupBlossom::Stop, pourTime);
  FillWhatStandsBelow();
}

void CafeSyrupBlossom::FillWhatStandsBelow() {
  const auto* counter = Owner().GetAbove<SaveableObject>();
  if (!counter) return;
  for (auto* area : counter->GetSaveableAreas())
    for (auto* object : area->PossessedObjects())
      if (auto* cup = ThingAs<ItemDrinkable>(object); cup && std::abs(cup->Position().x - Position().x) < Below) cup->Fill(color, true);
}

void CafeSyrupBlossom::Stop() {
  if (syrup) syrup->Owner().SetActive(false);
}

void CafeSyrupBlossom::OnHolderContactBegin(IVeskTriggerHolder* contactHolder) {
  if (auto* ball = ThingAs<CafeIcecreamBall>(contactHolder)) ball->SetFlavor(flavor);
}

}  // namespace QX::Vesk::Lurra
