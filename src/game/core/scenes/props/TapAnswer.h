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

/// Lets furniture answer touches with a small movement and a sound. Only its pictures move, not the things and friends on it. All
/// furniture has this component. Touches are passed on to a QXRaycastReceiver on the same object, if there is one.
class TapAnswer : public Component, public IAnswersTools {
  DESCRIBED(TapAnswer, Component, "QX.Vesk.Core.TapAnswer")
 public:
  enum class Motion {
    Squash,  ///< becomes flatter and taller in turn; for soft or standing objects
    Wobble,  ///< turns to and fro about the object's origin
    Sway,    ///< the end far from the origin moves to and fro; for plants and curtains
    Press,   ///< shrinks for a moment; for buttons, which answer immediately
    Hop,
  };
  friend const EnumInfo& EnumOf(Motion);

  Motion motion = Motion::Squash;
  float strength = 1;
  std::string sound = "AnswerWood";
  /// If true, the object also moves and sounds when its own QXRaycastReceiver handles a touch, such as by opening a door.
  bool joins = true;
  /// True if OnAnswer changes something permanently. It is then not raised for tools that are only carried past.
  bool lasts = false;
  Vec2 touchSize, touchOffset;          ///< the box that can be touched; without a size, it covers all pictures
  std::vector<Ref<SceneObject>> moved;  ///< the parts that move; empty: all of them
  /// Receivers that react in place of the whole piece, such as the face on a tree. A touch goes to the first one that can be
  /// touched at that moment. If there is none, this component reacts.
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

  std::vector<Ref<PictureRenderer>> pictures;  // the pictures that move
  float calm = 1;                              // factor that makes large pieces move less
  int soundId = -1;
  float time = -1;                             // seconds since the movement began; negative if nothing moves
  int finger = 0;  // the finger whose touch isn't answered yet, as it may start to drag the view
  float fingerTime = -1;
};

/// The box that makes furniture with a TapAnswer touchable. Things get touches first, even those behind the furniture.
class TapAnswerTouch : public Component, public IQXRaycastReceiverSortingProxy {
  NAMED(TapAnswerTouch, Component, "QX.Vesk.Core.TapAnswerTouch")
 public:
  Ref<Renderer> renderer;
  /// Passes each touch on to the first of these receivers that can be touched at that moment.
  void HandOnTo(std::vector<Ref<QXRaycastReceiver>> receivers);
  bool PassesTouchesOn() const { return !answering.empty(); }
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;

 private:
  template <void (QXRaycastReceiver::*Raise)(const QXRaycastHit&)> void HandOn(QXRaycastHit hit);
  std::vector<Ref<QXRaycastReceiver>> answering;
};

}  // namespace QX::Vesk::Core
