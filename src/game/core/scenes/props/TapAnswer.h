#pragma once
#include <string>
#include <vector>

#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/WiredEvent.h"
#include "game/core/items/tools/IAnswersTools.h"
#include "game/core/scenes/IInitializeable.h"

namespace engine { class PictureRenderer; }
namespace QXCommon { class QXRaycastReceiver; }

namespace QX::Vesk::Core {

/// Whatever looks touchable answers: this piece moves a little, to the eye alone, and sounds. What stands on it and
/// whoever sits in it stay as they are. It needs nothing else in the scene. All furniture has it,
/// for whatever has no answer of its own yet; what has one gives it wherever it is seen.
class TapAnswer : public Component, public IAnswersTools {
  DESCRIBED(TapAnswer, Component, "QX.Vesk.Core.TapAnswer")
 public:
  enum class Motion {
    Squash,  ///< soft things and whatever stands: flat and high
    Wobble,  ///< turns to and fro about where it stands or hangs
    Sway,    ///< plants and curtains: the far end moves
    Press,   ///< buttons sink in, as soon as they are touched
    Hop,
  };
  friend const EnumInfo& EnumOf(Motion);

  Motion motion = Motion::Squash;
  float strength = 1;
  std::string sound = "AnswerWood";
  bool joins = true;                    ///< beside what a QXRaycastReceiver here does; else it keeps quiet then
  bool lasts = false;                   ///< what OnAnswer does stays so: a tool that only passes doesn't set it off
  Vec2 touchSize, touchOffset;          ///< where fingers meet it; without a size, its pictures
  std::vector<Ref<SceneObject>> moved;  ///< instead of all of its own
  /// Instead of its own: a part, say its face, that answers for all of it. Of several, the first that can be touched;
  /// where none can, it answers itself.
  std::vector<Ref<QXRaycastReceiver>> answeredBy;
  WiredEvent<> OnAnswer;

  void Start() override;
  void Update() override;
  void OnDisable() override { Show(0); }
  void Answer();
  const std::string& SoundAtTap() const override { return sound; }
  void AnswerTool() override { Answer(); }
  bool ChangesForGood() const override { return lasts; }

 private:
  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnOwnTouch(QXRaycastHit hit);
  void MakeTouchable();
  void FindPictures();
  void Show(float progress);

  std::vector<Ref<PictureRenderer>> pictures;  // that move just now
  float calm = 1;                              // large pieces move less
  int soundId = -1;
  float time = -1;                             // since it began to move; below 0: it rests
  int finger = 0;                              // that may still turn out to pull the view along
  float fingerTime = -1;
};

/// Where fingers meet a piece that answers. It counts as part of the wall, in front of all that hangs there: so things
/// always come first, even those behind it.
class TapAnswerTouch : public Component, public IQXRaycastReceiverSortingProxy {
  NAMED(TapAnswerTouch, Component, "QX.Vesk.Core.TapAnswerTouch")
 public:
  Ref<Renderer> renderer;
  /// These are smaller than what is seen of the piece: all of it does what the first does that can be touched now.
  void HandOnTo(std::vector<Ref<QXRaycastReceiver>> receivers);
  bool HandsOn() const { return !answering.empty(); }
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;

 private:
  template <void (QXRaycastReceiver::*Raise)(const QXRaycastHit&)> void HandOn(QXRaycastHit hit);
  std::vector<Ref<QXRaycastReceiver>> answering;
};

}  // namespace QX::Vesk::Core
