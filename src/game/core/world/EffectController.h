#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Template.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/world/EffectData.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

/// Plays a particle effect, such as steam or confetti, in front of its object. The effect is copied from its template at first use.
class EffectController : public Component {
  DESCRIBED(EffectController, Component, "QX.Vesk.Core.EffectController")
 public:
  enum class EffectSortingMode { RendererController = 0, Renderer = 1 };

  std::shared_ptr<Template> fxPrefab;   ///< the effect, with an EffectData on its root
  Ref<SceneObject> attachFXpoint;       ///< parent of the effect; null: this object
  bool playOnAwake = false;
  EffectSortingMode sortingMode = EffectSortingMode::RendererController;
  Ref<SortedRendererController> sortingRenderer;
  Ref<Renderer> renderer;               ///< in the sorting mode `Renderer`, the effect is drawn in front of this
  int sortingOrderOffset = 0;
  bool isResetRotation = true, isResetScale = true;

  /// Starts the effect after `delay` seconds. If the object is inactive then, the effect starts when the object becomes active. A
  /// second call with a delay replaces the first one.
  void Play(float delay = 0);
  void Play(Color tintColor, float delay);
  virtual void Stop();                  ///< doesn't cancel a delayed start
  virtual void PlayEffect();
  bool IsPlaying() const;
  void SetColor(Color color);
  const FX& Effect();                   ///< returns an empty effect if there is no template

  void SetSortingRendererController(SortedRendererController* controller);
  void UpdateEffect(std::shared_ptr<Template> effect);
  void UpdateRenderOrder();
  void OnRenderControllerUpdated() { UpdateRenderOrder(); }

  void OnEnable() override;
  void Start() override;

 protected:
  void CreatEffectInstance();
  FX fx;
  Ref<SceneObject> newEffectInstance;
  InvokeHelper::Handle currentInvoke;
  bool playEffectWhenEnabled = false;
};
const EnumInfo& EnumOf(EffectController::EffectSortingMode);

}  // namespace QX::Vesk::Core
