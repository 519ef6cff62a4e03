#include "game/core/pets/ItemPet.h"

#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPetPoop.h"
#include "game/core/pets/MealBeside.h"
#include "game/core/pets/PetAccessoryAreas.h"
#include "game/core/pets/PetSaveData.h"
#include "game/core/pets/PetSounds.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/pets/PetVisualManager.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr float DigestionTime = 2, SmileTime = 1;
constexpr float SmallestForFingers = 0.9f;
// While a pet sleeps, the x of its treatment point is multiplied by this.
constexpr float BehindItsHead = 5;

/// Moves the point where a doctor treats the pet. It is on the belly while the pet is awake. While the pet sleeps, its head lies
/// there, and a plaster would stick to the face. So the point moves away.
void PutTreatPoint(const ItemPet& pet, const PetVisual& visual) {
  const auto* looks = PetVisualManager::GetSVG(visual.GetPetType());
  if (!looks || !pet.TreatPoint()) return;
  const Vec3 belly = looks->TreatPosition();
  pet.TreatPoint()->SetLocalPosition({belly.x * (visual.IsSleeping() ? BehindItsHead : 1), belly.y, belly.z});
}

void ShowAsleep(const ItemPet& pet, PetVisual& visual, bool asleep) {
  visual.ToggleSleep(asleep);
  PutTreatPoint(pet, visual);
}

/// Returns the area onto which the poop falls if the pet is in a huge thing, such as a portable hotel room. Null elsewhere, and if
/// no area there takes it.
ActionAreaAttach* GroundInRoom(const ItemPet& pet, ItemDraggable& poop) {
  auto* room = dynamic_cast<ItemDraggable*>(pet.Parent());
  if (!room || room->Size() != ItemDraggableSize::ItemHuge) return nullptr;
  auto areas = room->GetSaveableAreas();
  areas.insert(areas.begin(), pet.HoldingArea());
  const auto ground = std::ranges::find_if(areas, [&](auto* area) {
    return area && !area->IsSlot() && !area->HidesLowerEnds() && area->CanItemTriggerArea(&poop, true);
  });
  return ground == areas.end() ? nullptr : *ground;
}

}  // namespace

void PetSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("VisualSettings", VisualSettings)("petType", petType)("HaveMud", HaveMud)("treatPosition", treatPosition);
}

void ItemPet::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("petVisual", petVisual)("poopHole", poopHole)("petMouth", petMouth)("hatArea", hatArea)("treatPoint", treatPoint);
  d("visualSettings", visualSettings);
}

void ItemPet::Initialize() {
  ItemDraggable::Initialize();
  petVisual->Initialize();
  petVisual->SetPetVisualSettings(visualSettings);
  petMouth->OnPetAte.AddOnce(this, &ItemPet::OnPetAte);
  FitTouchBox();
}

void ItemPet::FitTouchBox() {
  if (!effectManager) return;
  const Bounds looks = effectManager->ItemBounds();
  const Vec3 size = looks.Size(), middle = looks.Center();
  effectManager->SetItemCollider({std::max(size.x, SmallestForFingers), std::max(size.y, SmallestForFingers)},
                                 {middle.x, std::max(middle.y, SmallestForFingers / 2)});
}

void ItemPet::Reset() {
  ItemDraggable::Reset();
  EmptyPool();
  petMouth->OnPetAte.Remove(this, &ItemPet::OnPetAte);
  petVisual->ToggleSleep(false);
  petVisual->CleanItemMud();
  // Turns the pet back into a cat, as in its template. If its point for necklaces was on the head, moves that to the body.
  BecomeA(ItemPetType::Cat01);
}

void ItemPet::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  ShowAsleep(*this, *petVisual, false);
}

ItemPet* ItemPet::Create() {
  constexpr int PetId = 20501;
  auto* pet = dynamic_cast<ItemPet*>(ItemDraggablePoolManager::Instance().GetItem(PetId));
  if (!pet) return nullptr;
  const auto record = pet->GetSaveData();
  pet->Initialize();
  pet->ApplySaveData(record);
  pet->Owner().SetActive(true);
  return pet;
}

void ItemPet::BecomeA(ItemPetType species) {
  petVisual->SetAnimalType(species);
  FitTouchBox();
  PutTreatPoint(*this, *petVisual);
}

void ItemPet::SetVisualSettings(const PetVisualSettings& settings) {
  visualSettings = settings;
  petVisual->SetPetVisualSettings(settings);
}

void ItemPet::Dye(PetColor color) {
  auto dyed = visualSettings;
  dyed.Color1 = color;
  if (IsWrapped() || dyed == visualSettings || !PetVisualManager::GetHatchablePetAsset(petVisual->GetPetType(), color, dyed.Pattern, color)) return;
  SetVisualSettings(dyed);
  Brush();
}

void ItemPet::LetItemMud() {
  if (!IsWrapped()) petVisual->LetItemMud();
}
void ItemPet::CleanItemMud() {
  if (!IsWrapped()) petVisual->CleanItemMud();
}

// Sounds

void ItemPet::PlayUnlessCalling(const char* sound) {
  auto* sounds = ItemSoundManager::Instance();
  if (sounds && !sounds->IsSoundPlaying(soundID)) soundID = sounds->PlayCustomItemSound(sound, &Owner(), true);
}

void ItemPet::PlaySound() {
  auto* sounds = ItemSoundManager::Instance();
  if (!sounds || sounds->IsSoundPlaying(soundID)) return;
  PlayUnlessCalling(PetCall(petVisual->GetPetType()));
  sounds->SetPitch(soundID, PetPitch(petVisual->GetPetType()));
}

void ItemPet::Brush() {
  petVisual->SetFace(ItemPetFaceType::Happy, SmileTime);
  PlayUnlessCalling(PetBrushSound(petVisual->GetPetType()));
}

// Sleep

void ItemPet::ToggleSleep(bool isSleep, bool playSound) {
  if (isSleep) {
    petMouth->ForceDropItemInMouth();
    return ShowAsleep(*this, *petVisual, true);
  }
  ShowAsleep(*this, *petVisual, false);
  petVisual->SetFace(ItemPetFaceType::Happy, SmileTime);
  if (playSound) PlaySound();
}

void ItemPet::HandleOnDragStartSpecificActions() {
  ItemDraggable::HandleOnDragStartSpecificActions();
  if (!petVisual->IsSleeping()) petVisual->SetFace(ItemPetFaceType::Happy, SmileTime);
  PlaySound();
}

void ItemPet::OnTaken() {
  ItemDraggable::OnTaken();
  ToggleSleep(false, false);
}

void ItemPet::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  if (area->AnimalPose() == AnimalPose::Sleep) ToggleSleep(true, true);
}

void ItemPet::OnOnItemPositioned(ActionArea* area) {
  ItemDraggable::OnOnItemPositioned(area);
  MealBeside::LookFor(*this);
}

// Poop after meals

void ItemPet::OnPetAte() { InvokeHelper::Invoke(this, &ItemPet::Poop, DigestionTime); }

ItemPetPoop* ItemPet::NewPoop() {
  return dynamic_cast<ItemPetPoop*>(ItemDraggablePoolManager::Instance().GetItem(poopItemId));
}

void ItemPet::InitializePool() {
  EmptyPool();
  poopPool.emplace();
  for (int i = 0; i < poopPoolSize; ++i)
    if (auto* poop = NewPoop()) poopPool->push_back(poop);
}

void ItemPet::EmptyPool() {
  const auto unused = std::exchange(poopPool, std::nullopt);
  if (!unused) return;
  for (ItemPetPoop* poop : *unused)
    if (poop) ItemDraggablePoolManager::Instance().ReturnItem(poop);
}

void ItemPet::Poop() {
  if (!poopPool) return;
  ItemPetPoop* poop = nullptr;
  while (!poop && !poopPool->empty()) {
    poop = poopPool->front();
    poopPool->erase(poopPool->begin());
  }
  if (!poop) poop = NewPoop();
  if (!poop) return;

  poop->SetPoopType(petVisual->GetPetType());  // BecomeA may have changed the species since the pool was filled
  poop->Initialize();  // registers the poop with the place, which doesn't know the poops in the pool
  poop->ListenToSaveEvent();
  poop->LeaveParent();
  const Vec3 hole = poopHole->Position();
  poop->Owner().SetPosition(hole);
  poop->ToggleObject(ObjectState::Active, true);
  poop->Owner().SetActive(true);
  // If a friend or a thing holds the pet, the poop falls down to where the holder stands.
  Vec2 dropPoint = hole.XY();
  if (auto* holder = dynamic_cast<ItemDraggable*>(Parent())) dropPoint.y = std::min(dropPoint.y, holder->Position().y);
  auto* ground = GroundInRoom(*this, *poop);
  if (!ground) return poop->TryToAttach({}, dropPoint, true);
  // The area may be behind a closed gate and refuse things. ForceTriggerAction ignores that.
  if (!ground->TriggerAction(poop, true, dropPoint)) ground->ForceTriggerAction(poop, dropPoint);
}

// The save

void ItemPet::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PetSaveData>("a pet", *this, data);
  ItemDraggable::ApplySaveData(data);
  BecomeA(record->petType);
  SetVisualSettings(record->VisualSettings);
  if (record->HaveMud) petVisual->LetItemMud();
  else petVisual->CleanItemMud();
  InitializePool();
}

std::shared_ptr<SaveData> ItemPet::GetSaveData() {
  auto record = Extend<PetSaveData>(ItemDraggable::GetSaveData());
  record->VisualSettings = visualSettings;
  record->petType = petVisual->GetPetType();
  record->HaveMud = petVisual->HaveMud();
  return record;
}

}  // namespace QX::Vesk::Core
