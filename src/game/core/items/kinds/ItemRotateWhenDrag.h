#pragma once
#include <optional>
#include <string>

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class EffectController;

/// A thing that pours while a finger holds it, such as a salt shaker. Its model tilts, and a sound plays.
class ItemRotateWhenDrag : public ItemDraggable {
  DESCRIBED(ItemRotateWhenDrag, ItemDraggable, "QX.Vesk.Core.ItemRotateWhenDrag")
 public:
  void RotateToPouring();
  void RotateToDefault();

  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void OnAttachedToArea(ActionArea* area) override;
  void Reset() override;
  void OnDestroy() override;
  virtual void PlaySound(const std::string& soundName);  ///< plays only one sound until StopSound() is called
  // Derived classes show here what falls out of the thing.
  virtual void PlayParticle() {}
  virtual void StopParticel() {}

 protected:
  Ref<SceneObject> model;
  float rotateAngle = 145;  ///< tilt in degrees while it pours
  float rotateToPouringTime = 0.3f, rotateToDefaultTime = 0.3f;
  std::string soundName = "Pepper";
  std::optional<int> soundID;

 private:
  void Turn(float angle, float seconds);
  void StopSound();
};

/// A shaker with an effect that shows its contents falling out.
class ItemShaker : public ItemRotateWhenDrag {
  DESCRIBED(ItemShaker, ItemRotateWhenDrag, "QX.Vesk.Core.ItemShaker")
 public:
  void PlayParticle() override;
  void StopParticel() override;

 private:
  Ref<EffectController> contents;
};

}  // namespace QX::Vesk::Core
