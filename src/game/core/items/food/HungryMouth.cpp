/*
 * Lets an animal of the place react to things held to its mouth or dropped there. Hovering brings
 * it out of hiding; dropping also makes it chew and sound its voice. Real meals then go on to the
 * base class, while small inedible things are nibbled and fall down.
 */
#include "game/core/items/food/HungryMouth.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/TapAnimations.h"
#include "game/core/scenes/props/TapAnswer.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

constexpr int Bites = 4;
constexpr float BiteTime = 0.14f;
constexpr float NibblingTime = 0.9f;

}  // namespace

void HungryMouth::Describe(Description& d) {
  ActionAreaAnimalMouth::Describe(d);
  d("chewing", chewing)("voice", voice)("nibbles", nibbles);
}

void HungryMouth::Initialize() {
  ActionAreaAnimalMouth::Initialize();
  hiding = Transform().GetAbove<VeskTapToggleAnimation>();
  for (EffectController* effect : {eatEffect.Get(), drinkEffect.Get()})
    if (effect) effect->renderer = itemsSortingRendererSettings.sortingRenderer;
}

bool HungryMouth::Nibbles(ItemDraggable* item) const {
  // Other animals are excluded even if they are small.
  return nibbles && item && !item->AsAnimal() && item->Size() == ItemDraggableSize::ItemSmall;
}

bool HungryMouth::Likes(ItemDraggable* item) const { return ActionAreaAnimalMouth::Likes(item) || Nibbles(item); }

void HungryMouth::OnItemHovering(ItemDraggable* item) {
  ActionAreaAnimalMouth::OnItemHovering(item);
  if (WouldTake(item)) ComeOutOfHiding();
}

void HungryMouth::OnItemPositioned(ItemDraggable* item) {
  ComeOutOfHiding();
  Chew();
  PlaceSounds::Play(voice, Transform());
  // An inedible thing that carries food is treated as a meal, so the base class handles it.
  if (!Nibbles(item) || ContainsConsumables(item)) return ActionAreaAnimalMouth::OnItemPositioned(item);
  TryKillItemDraggableSequence(item);
  // The fall starts 0.9 seconds late, which leaves time for the nibbling.
  meal.LetFall(item, [=, this] { return GetFallDownTween(item).PrependInterval(NibblingTime); });
}

void HungryMouth::ComeOutOfHiding() {
  // At the end of the animation the animal is already out, and toggling would send it back.
  if (hiding && !hiding->IsAtEnd()) hiding->ToggleDirection();
}

void HungryMouth::Chew() {
  if (chewing) return chewing->Restart();
  // Ends an earlier nodding first, or two routines would set the pictures in turn.
  nodding.Stop();
  if (auto* face = hiding ? hiding->animator.Get() : nullptr) nodding = StartRoutine(Nod(*face));
  else if (auto* pet = Transform().GetAbove<ItemDraggable>()) pet->OnItemTap();
  else if (auto* animal = Transform().GetAbove<TapAnimation>()) animal->HandleOnTouchAndRelease({});
  else if (auto* answer = Transform().GetAbove<TapAnswer>()) answer->Answer();
}

Routine HungryMouth::Nod(OstrelSVGAnimator& face) {
  const int last = static_cast<int>(face.Frames().size()) - 1;
  while (face.IsPlaying()) co_await Seconds(BiteTime);
  // Four bites of two pictures at 0.14 seconds each take about 1.1 seconds. With ten pictures, the
  // face changes between 8 and 9. The loop ends early once the animal is no longer fully out.
  for (int bite = 0; bite < Bites && hiding->IsAtEnd() && !face.IsPlaying(); ++bite) {
    face.UpdateFrame(last - 1);
    co_await Seconds(BiteTime);
    if (face.IsPlaying()) co_return;  // a tap has sent the animal back into hiding
    face.UpdateFrame(last);
    co_await Seconds(BiteTime);
  }
}

}  // namespace QX::Vesk::Core
