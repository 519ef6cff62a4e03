/*
 * Controls one friend by passing each request on to the component that handles it: face pictures,
 * limb movements, clips or drawing order. Initialize comes first, as it prepares those components
 * and records the default sorting. A pose then sets a face and starts one limb animation, while
 * the clip functions work on a separate player. Changes to the drawing order go through
 * ApplySortingSettings, which keeps the stored values and the renderers in step.
 */
#include "game/content/Quorra/Title/StartSceneAnimal.h"

#include <algorithm>

#include "engine/drawing/Animation.h"
#include "game/content/Quorra/Title/StartSceneAnimalLimpManager.h"
#include "game/content/Quorra/Title/StartSceneAnimalVisual.h"
#include "game/core/items/SortedRendererController.h"

namespace QX::Vesk::Quorra {

void StartSceneAnimal::AnimalSortingSettings::Describe(Description& d) {
  d("sortingLayerName", sortingLayerName)("sortingLayerValue", sortingLayerValue)("sortingOrder", sortingOrder);
}

void StartSceneAnimal::Describe(Description& d) {
  Component::Describe(d);
  d("visual", visual)("limpManager", limpManager)("sortedRendererController", sortedRendererController);
  d("animation", animation)("sortingSettings", sortingSettings);
  // The poses are described by name as well as the fields, because animation clips call them.
  d("Walk", &StartSceneAnimal::Walk)("Stand", &StartSceneAnimal::Stand)("WaveLeft", &StartSceneAnimal::WaveLeft);
  d("WaveRight", &StartSceneAnimal::WaveRight)("WaveBothHands", &StartSceneAnimal::WaveBothHands);
  d("Jump", &StartSceneAnimal::Jump);
}

void StartSceneAnimal::Initialize() {
  visual->Initialize();
  limpManager->Initialize();
  sortedRendererController->Initialize();
  ApplySortingSettings();
  // Copied after the clamp in ApplySortingSettings, so the defaults hold a layer in range and its
  // matching name.
  defaultSortingSettings = sortingSettings;
}

// Poses

void StartSceneAnimal::Walk() {
  // Takes away the happy face that a wave or a jump leaves behind.
  SetFace(AnimalFaceType::Normal);
  limpManager->AnimateWalking();
}
void StartSceneAnimal::Stand() {
  SetFace(AnimalFaceType::Normal);
  limpManager->AnimateToDefaultPose();
}
// He leans to his left here, so it is his right hand that waves.
void StartSceneAnimal::WaveLeft() {
  SetFace(AnimalFaceType::Happy);
  limpManager->AnimateWaving(true);
}
void StartSceneAnimal::WaveRight() {
  SetFace(AnimalFaceType::Happy);
  limpManager->AnimateWaving(false);
}
void StartSceneAnimal::WaveBothHands() {
  SetFace(AnimalFaceType::Happy);
  limpManager->AnimateWavingBothHands();
}
void StartSceneAnimal::Jump() {
  SetFace(AnimalFaceType::Happy);
  limpManager->AnimateJumping();
}
void StartSceneAnimal::SetFace(AnimalFaceType type) { visual->SetFace(type); }

// Animation clips

void StartSceneAnimal::PlayAnimation(const std::string& name) { animation->Play(name); }
void StartSceneAnimal::PlayAnimationQueued(const std::string& name) { animation->Queue(name); }
void StartSceneAnimal::StopAnimation(const std::string& name) {
  auto* clip = animation->Find(name);
  // An unknown name is ignored.
  if (!clip) return;
  clip->enabled = false;
  // Rewinds the clip as well as disabling it, so no old position is left in it.
  clip->time = 0;
}

// Drawing order

void StartSceneAnimal::ApplySortingSettings() {
  auto& layer = sortingSettings.sortingLayerValue;
  // With 5 layers, 9 becomes 4 and -1 becomes 0. The inner max keeps the upper bound from falling
  // below 0 when there are no layers, as std::clamp needs ordered bounds.
  layer = std::clamp(layer, 0, std::max(SortingLayers::Count() - 1, 0));
  sortingSettings.sortingLayerName = SortingLayers::NameOf(layer);
  sortedRendererController->SetSortingLayerAndRelativeSortingOrder(layer, sortingSettings.sortingOrder);
}

void StartSceneAnimal::SetSortingLayerAndRelativeSortingOrder(int sortingLayerValue, int sortingOrder) {
  sortingSettings.sortingLayerValue = sortingLayerValue;
  sortingSettings.sortingOrder = sortingOrder;
  ApplySortingSettings();
}

void StartSceneAnimal::ApplyDefaultSortingSettings() {
  sortingSettings = defaultSortingSettings;
  ApplySortingSettings();
}

}  // namespace QX::Vesk::Quorra
