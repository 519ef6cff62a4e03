#pragma once
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"
#include "game/core/world/TweenCache.h"

namespace QX::Vesk::Core {

/// A picture that may appear beside the play button on the title. A tap on it opens the family's main game, Ostrel, or its page in
/// the shop after a check that a grown-up is there. The picture appears at most once in each run, and only a few times in total.
class LinkPopOut : public Component, public BackKey::Handler {
  DESCRIBED(LinkPopOut, Component, "QX.Vesk.Core.LinkPopOut")
 public:
  static constexpr const char* ResourceLocation = "LinkToAllveskPopOut";
  static constexpr const char* HasLinkedToAllveskOncePref = "HasLinkedToAllveskOncePref";
  static constexpr const char* ExpectedShowTimesKey = "ExpectedShowTimes";
  static constexpr const char* CachedExpectedShowTimesKey = "CachedExpectedShowTimes";
  static constexpr const char* IsFirstSessionKey = "IsFirstSession";

  static inline bool IsOn = false;
  static inline bool HasShowedOnceCurrentSession = false;
  Ref<SceneObject> _image, _playButton;

  static void TryToPopOut();
  static int GetExpectedShowTimes();
  static bool IsFirstTimePlay();
  static bool ShouldPlayFirstTime();
  void Show();
  void OnTap();
  void Close();
  static void Dismiss();  ///< closes the picture, even in its first 3 seconds

  bool OnBack() override;
  void Update() override { Fit(); }
  void OnDestroy() override;
  static void ResetStatics();

 private:
  static inline Ref<LinkPopOut> _instance;
  void Fit();
  void Vanish();
  struct Spot { float anchor = 0, y = 0, leastShare = 0; };
  Spot usual;                 // position on a screen that isn't in portrait format
  bool _canInteract = false;  // false in the first 3 seconds, and while the picture disappears
  TweenCache _tweenCache;
};

}  // namespace QX::Vesk::Core
