/*
 * Finds the friend or pet at a point, and holds the reactions that several tools share, such as
 * smiling and getting clean. The search goes through the pictures seen at the point and takes the
 * first that belongs to somebody. If a body part is wanted, the areas near the point are then
 * checked as well.
 */
#include "game/core/items/tools/Somebody.h"

#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaChangeHair.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Beside = 0.3f;  // units by which a tool may miss the area of the hair or face, as curls stick out of it

const ActionArea* PartOf(const Animal& who, BodyPart part) {
  // Everything except Face leads to the hair, so callers must deal with Any beforehand.
  return part == BodyPart::Face ? static_cast<const ActionArea*>(who.GlassesArea()) : HairOf(who);
}

}  // namespace

void Smile(ItemDraggable& who) {
  constexpr float SmileTime = 1.5f;
  if (auto* pet = ThingAs<ItemPet>(&who)) return pet->Brush();
  auto* look = who.AsAnimal() ? who.AsAnimal()->AnimalVisual() : nullptr;
  // Only a normal face is replaced, so another expression isn't cut short by the smile.
  if (look && look->GetAnimalFaceType() == AnimalFaceType::Normal) look->SetFace(AnimalFaceType::Happy, SmileTime);
}

void WashOff(ItemDraggable& who) {
  if (auto* muddy = ThingAs<IMudVisual>(&who)) muddy->CleanItemMud();
  auto* animal = who.AsAnimal();
  if (animal && animal->AnimalVisual()) animal->AnimalVisual()->TrySetFaceMaskColor(Clear);
}

void Splash(ItemDraggable& who, bool smiles) {
  constexpr float DripTime = 3;
  WashOff(who);
  if (who.EffectManager()) who.EffectManager()->StartDrippingEffect(DripTime);
  if (smiles) Smile(who);
}

// Must be called repeatedly with whoever is being washed. It returns true when `Takes` seconds
// have passed on the same one, and then starts counting anew. Another friend or null in between
// also discards the time gathered so far.
bool Washing::WashOneStep(ItemDraggable* who) {
  const bool isEnough = who && who == washed.Get() && Time::Now() - since >= Takes;
  if (who != washed.Get() || isEnough) since = Time::Now();
  washed = who;
  return isEnough;
}

ItemDraggable* SomebodySeenIn(const PictureRenderer& picture) {
  auto* who = dynamic_cast<ItemDraggable*>(picture.Owner().GetAbove<IMudVisual>());
  return who && !who->IsWrapped() ? who : nullptr;
}

ItemDraggable* SomebodyAt(Vec2 point, const ItemDraggable* carried) {
  for (auto* picture : Seen::At(point, carried))
    if (auto* who = SomebodySeenIn(*picture)) return who;
  return nullptr;
}

ActionAreaChangeHair* HairOf(const ItemDraggable& who) { return who.Component::Owner().GetBelow<ActionAreaChangeHair>(); }

ItemDraggable* SomebodyAt(Vec2 point, BodyPart part, const ItemDraggable* carried) {
  auto* seen = SomebodyAt(point, carried);
  // Parts are only looked up for an Animal, so a pet is returned whichever part was asked for.
  if (part == BodyPart::Any || (seen && !seen->AsAnimal())) return seen;
  for (auto* shape : Physics2D::CircleQueryAll(point, Beside)) {
    const auto* area = shape->Get<ActionArea>();
    auto* who = area ? shape->Owner().GetAbove<Animal>() : nullptr;
    // A friend seen at the point rules out the areas of others close by. If nobody is seen, a tool
    // 0.2 units beside the hair still finds its owner, but at 0.4 units it doesn't.
    if (who && who != carried && (!seen || who == seen) && PartOf(*who, part) == area) return who;
  }
  return nullptr;
}

}  // namespace QX::Vesk::Core
