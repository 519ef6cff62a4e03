#pragma once
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"
#include "game/core/world/TweenCache.h"

namespace QX::Vesk::Core {

/// A picture that may pop up on the title and leads to the family's collection: to the game itself, or to its page
/// in the shop behind the grown-ups' gate. It lies beside the play button, which stays free. Comes at most once a run, and only so often in all.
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
  static void Dismiss();  ///< at once: play begins

  bool OnBack() override;
  void Update() override { Fit(); }
  void OnDestroy() override;
  static void ResetStatics();

 private:
  static inline Ref<LinkPopOut> _instance;
  void Fit();
  void Vanish();
  struct Spot { float anchor = 0, y = 0, leastShare = 0; };
  Spot usual;                 // on a wide screen
  bool _canInteract = false;  // not in the first seconds
  TweenCache _tweenCache;
};

}  // namespace QX::Vesk::Core
