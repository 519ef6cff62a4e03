#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Template.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/world/EffectData.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

/// Plays a particle effect for its object: steam, sparkles, confetti. The effect is copied from its template
/// at first use and stays in front of its object, wherever that goes in depth.
class EffectController : public Component {
  DESCRIBED(EffectController, Component, "QX.Vesk.Core.EffectController")
 public:
  enum class EffectSortingMode { RendererController = 0, Renderer = 1 };

  std::shared_ptr<Template> fxPrefab;   ///< with an EffectData
  Ref<SceneObject> attachFXpoint;       ///< none: this object
  bool playOnAwake = false;
  EffectSortingMode sortingMode = EffectSortingMode::RendererController;
  Ref<SortedRendererController> sortingRenderer;
  Ref<Renderer> renderer;               ///< for the mode of that name
  int sortingOrderOffset = 0;
  bool isResetRotation = true, isResetScale = true;

  /// With a delay the effect starts even if this object is gone from view by then; a second call moves the
  /// start. On an inactive object it starts with the next activation.
  void Play(float delay = 0);
  void Play(Color tintColor, float delay);
  virtual void Stop();                  ///< a delayed start still comes
  virtual void PlayEffect();
  bool IsPlaying() const;
  void SetColor(Color color);
  const FX& Effect();                   ///< empty without a template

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
