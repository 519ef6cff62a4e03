#pragma once
#include <optional>
#include <string>

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class EffectController;

/// Pours while it is held: salt, pepper, a watering can. Its model tilts, and it can be heard.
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
  virtual void PlaySound(const std::string& soundName);  ///< one at a time
  // What falls out of it.
  virtual void PlayParticle() {}
  virtual void StopParticel() {}

 protected:
  Ref<SceneObject> model;
  float rotateAngle = 145;                                  ///< degrees
  float rotateToPouringTime = 0.3f, rotateToDefaultTime = 0.3f;
  std::string soundName = "Pepper";
  std::optional<int> soundID;

 private:
  void Turn(float angle, float seconds);
  void StopSound();
};

/// Something falls out of it meanwhile.
class ItemShaker : public ItemRotateWhenDrag {
  DESCRIBED(ItemShaker, ItemRotateWhenDrag, "QX.Vesk.Core.ItemShaker")
 public:
  void PlayParticle() override;
  void StopParticel() override;

 private:
  Ref<EffectController> contents;
};

}  // namespace QX::Vesk::Core
