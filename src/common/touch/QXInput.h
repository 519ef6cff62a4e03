#pragma once
#include <deque>
#include <vector>

#include "common/touch/QXTouch.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// The one place where the game receives touches. It reads the fingers before anything else happens in a
/// step, so that whoever follows a finger does so within the same step.
///
///     QXInput::Instance().OnTouchUp.Add(this, &Door::HandleOnTouchUp);
class QXInput : public Component {
  NAMED(QXInput, Component, "QXCommon.QXInput")
 public:
  static constexpr int updateOrder = -1000;
  static constexpr int mouseFingerId = -1;
  static constexpr int maximumTouchesCount = 16;
  using QXInputHandler = Event<QXTouch*>;

  QXInputHandler OnTouchDown;
  QXInputHandler OnTouching;  ///< every step for each finger on the screen, moving or not
  QXInputHandler OnTouchUp;   ///< also when input is switched off or the program pauses, with the last phase

  /// Made at first use; lives through scene changes.
  static QXInput& Instance();
  static const std::vector<QXTouch*>& Touches();  ///< the live ones, oldest first
  static int TouchCount() { return static_cast<int>(Touches().size()); }
  static QXTouch* GetTouch(int fingerId);         ///< null when there is none

  void EnableInput() { enableInput = true; }
  /// Ends all touches at once. One whose event is being told right now ends as soon as all have heard that.
  /// Fingers that stay on the screen aren't heard again.
  void DisableInput();
  bool IsInputEnabled() const { return enableInput; }
  /// Its OnTouchUp is on its way or over: who takes it on now wouldn't hear of it.
  bool IsEnding(const QXTouch* touch) const;

  /// Does with a fake touch what its phase says. The caller keeps the record.
  void HandleFakeTouch(QXTouch* touch);
  /// Ends a fake touch if it is live. For its owner, before the record goes.
  static void CancelFakeTouch(QXTouch* touch);
  void TriggerEvent(const QXInputHandler& event, QXTouch* touch);

  void UpdateInputInfo() { UpdateTouchInfoWithTouch(); }  ///< one reading now, even while input is off
  void UpdateTouchInfoWithTouch();
  void UpdateTouchInfoWithMouse();  ///< only for who asks: the platform counts the left button as a finger
  QXTouch* FindTouchByFingerID(int fingerId) const;
  void RemoveTouch(QXTouch* touch);

  void Awake() override;
  void Update() override;
  void OnPause(bool paused) override;

 private:
  void Begin(int fingerId, Vec2 position, bool isOverUI);
  void Continue(const QXInputHandler& event, QXTouch* touch);
  void End(QXTouch* touch);
  void EndAll();

  bool enableInput = true;
  std::vector<QXTouch*> touchList, touchPool;
  std::deque<QXTouch> records;      // those of the hub itself
  std::vector<QXTouch*> told;       // whose event is being raised, innermost last
  std::vector<QXTouch*> cutShort;   // to end once that is over
  std::vector<QXTouch*> ending;     // whose OnTouchUp is being raised
};

}  // namespace QXCommon
