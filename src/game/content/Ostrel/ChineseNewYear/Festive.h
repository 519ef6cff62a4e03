#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QXCommon { class SoundInfo; }
namespace QX::Vesk::Core {
class ActionAreaAttach;
class ActionAreaAttachSlot;
class EffectController;
class EffectData;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Ostrel {

class OstrelLanternSaveData : public ItemSaveData {
  DESCRIBED(OstrelLanternSaveData, ItemSaveData, "QX.Vesk.Ostrel.OstrelLanternSaveData")
 public:
  int typeIndex = 0;
  bool isLighten = false;
};

class OstrelSparklerSaveData : public ItemSaveData {
  DESCRIBED(OstrelSparklerSaveData, ItemSaveData, "QX.Vesk.Ostrel.OstrelSparklerSaveData")
 public:
  int svgIndex = 0;
  bool isLighted = false;
};

struct OstrelLanternSVGData {
  std::shared_ptr<Picture> normal, lighten;
  void Describe(Description& d);
};

/// A paper lantern. A tap turns its light on or off. It swings in a friend's hand.
class OstrelLantern : public ItemDraggable {
  DESCRIBED(OstrelLantern, ItemDraggable, "QX.Vesk.Ostrel.OstrelLantern")
 public:
  bool IsLighten() const { return isLighten; }
  void OnLightTouch();  ///< turns the light on or off
  virtual void UpdateVisual();
  virtual void ToggleLight(bool isLighten);

  void Initialize() override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  Vec3 GetRotationByType(ItemRotationType type) override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnAttachedToArea(ActionArea* area) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnDestroy() override;
  void AnswerTap() override;

 protected:
  std::shared_ptr<SoundInfo> lightOnSound, lightOffSound;
  bool isLighten = false;

 private:
  void Swing(float angle, float seconds);
  Ref<PictureRenderer> lightRender;
  Ref<SceneObject> pivot;      ///< the point where the lantern hangs: the top of its picture
  Ref<SceneObject> lightRoot;  ///< the part that swings
  Ref<SceneObject> shine;      ///< the glow around a lit lantern
  int typeIndex = 0;           ///< index in svgDataList
  std::vector<OstrelLanternSVGData> svgDataList;
  Tween swingTween;
};

/// A string of firecrackers. It crackles while it is lit.
class OstrelFirecrackersLantern : public OstrelLantern {
  DESCRIBED(OstrelFirecrackersLantern, OstrelLantern, "QX.Vesk.Ostrel.OstrelFirecrackersLantern")
 public:
  void Initialize() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void UpdateVisual() override {}
  void ToggleLight(bool isLighten) override;

 private:
  void OnSceneInitialized();
  Ref<EffectController> effect;
  int soundID = -1;
};

/// A sparkler. A tap lights it or puts it out.
class OstrelSparkler : public ItemDraggable {
  DESCRIBED(OstrelSparkler, ItemDraggable, "QX.Vesk.Ostrel.OstrelSparkler")
 public:
  bool IsLighted() const { return isLighted; }
  virtual void OnHeadTouch();
  virtual void ToggleLight(bool isLighted);

  void Initialize() override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 protected:
  void PlayOwnSound();
  void StopOwnSound();
  Ref<EffectController> effect;
  int soundID = -1;

 private:
  void OnSceneInitialized();
  void UpdateVisual(bool withParticle);
  Ref<PictureRenderer> svgRender;
  int svgIndex = 0;
  std::vector<std::shared_ptr<Picture>> svgList;
  std::vector<std::shared_ptr<Template>> effectList;  ///< the sparks for each picture in svgList
  std::shared_ptr<SoundInfo> sound;
  bool isLighted = false;
};

/// A firework that a tap sets off.
class OstrelFireworks : public OstrelSparkler {
  NAMED(OstrelFireworks, OstrelSparkler, "QX.Vesk.Ostrel.OstrelFireworks")
 public:
  void AnswerTap() override;
  void OnHeadTouch() override { ToggleLight(true); }
  void ToggleLight(bool isLighted) override;
};

/// A bag for one thing. It closes when the thing is put in, and a tap opens it.
class OstrelLuckyBag : public ItemDraggable {
  DESCRIBED(OstrelLuckyBag, ItemDraggable, "QX.Vesk.Ostrel.OstrelLuckyBag")
 public:
  bool IsOpened() const { return isOpened; }
  void ToggleState(bool isOpen);
  void Initialize() override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 private:
  void OnSceneInitialized();
  Ref<ActionAreaAttachSlot> insideSlotArea;
  std::vector<Ref<PictureRenderer>> closedSVGList, openedSVGList;
  bool isInited = false, isOpened = false;
};

/// A Christmas tree that chimes when a star or a ball is hung on it. Things that are put at its foot make no sound.
class OstrelHouse1XmasTree : public ItemDraggable {
  DESCRIBED(OstrelHouse1XmasTree, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1XmasTree")
 public:
  void Initialize() override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 private:
  void OnSceneInitialized() { isCanPlaySound = true; }
  std::vector<int> stars, balls;  ///< ids of the items that chime
  Ref<ActionAreaAttach> bottomArea;
  bool isCanPlaySound = false;    // false until the place has been loaded
};

}  // namespace QX::Vesk::Ostrel
