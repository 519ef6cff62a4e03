/*
 * Declares the friend that the intro moves about and that clips put into poses. Its referenced
 * components do the visible work, and the class itself keeps only the current and default drawing
 * order.
 */
#pragma once
#include <string>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/AnimalFaceType.h"

namespace engine { class ClipPlayer; }
namespace QX::Vesk::Core { class SortedRendererController; }

namespace QX::Vesk::Quorra {

class StartSceneAnimalLimpManager;
class StartSceneAnimalVisual;

/// A friend on the title screen. Animation clips move him and call his poses, such as Walk.
class StartSceneAnimal : public Component, public IInitializeable {
  DESCRIBED(StartSceneAnimal, Component, "QX.Vesk.Quorra.StartSceneAnimal")
 public:
  // The value decides the layer. The name is derived from it each time the settings are applied,
  // so a change to the name alone is overwritten.
  struct AnimalSortingSettings {
    std::string sortingLayerName;
    int sortingLayerValue = 0, sortingOrder = 0;
    void Describe(Description& d);
  };
  Ref<StartSceneAnimalVisual> visual;
  Ref<StartSceneAnimalLimpManager> limpManager;
  Ref<SortedRendererController> sortedRendererController;
  Ref<ClipPlayer> animation;

  StartSceneAnimalVisual* Visual() const { return visual; }
  // Needs visual, limpManager and sortedRendererController to be set, as it uses them unchecked.
  void Initialize() override;

  void Walk();
  void Stand();
  void WaveLeft();
  void WaveRight();
  void WaveBothHands();
  void Jump();
  void SetFace(AnimalFaceType type);

  void PlayAnimation(const std::string& name);
  void PlayAnimationQueued(const std::string& name);  ///< plays the clip after the current one
  void StopAnimation(const std::string& name);

  void SetSortingLayerAndRelativeSortingOrder(int sortingLayerValue, int sortingOrder);
  void ApplyDefaultSortingSettings();

 private:
  void ApplySortingSettings();
  // The second is a copy made in Initialize, so ApplyDefaultSortingSettings must not run earlier.
  AnimalSortingSettings sortingSettings, defaultSortingSettings;
};

}  // namespace QX::Vesk::Quorra
