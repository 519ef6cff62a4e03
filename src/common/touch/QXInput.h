#pragma once
#include <deque>
#include <vector>

#include "common/touch/QXTouch.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// Receives all touches for the game. It reads the fingers before anything else happens in a step, so that objects can follow them
/// within the same step.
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
  QXInputHandler OnTouching;  ///< raised in each step for each finger on the screen, even if it rests
  QXInputHandler OnTouchUp;   ///< also raised when input is disabled or the program pauses; the touch's phase isn't Ended then

  /// Creates the object at first use. It stays when the scene changes.
  static QXInput& Instance();
  static const std::vector<QXTouch*>& Touches();  ///< the fingers on the screen, oldest first
  static int TouchCount() { return static_cast<int>(Touches().size()); }
  static QXTouch* GetTouch(int fingerId);         ///< null if that finger isn't on the screen

  void EnableInput() { enableInput = true; }
  /// Ends all touches immediately. A touch whose event is being raised ends right after that event. Fingers that stay on the screen
  /// are ignored from then on.
  void DisableInput();
  bool IsInputEnabled() const { return enableInput; }
  /// True as soon as OnTouchUp is raised for the touch. Code that begins to use the touch now would never hear of its end.
  bool IsEnding(const QXTouch* touch) const;

  /// Raises the event that fits the phase of a fake touch. The touch still belongs to the caller.
  void HandleFakeTouch(QXTouch* touch);
  /// Ends a fake touch if it is on the screen. Call this before you destroy it.
  static void CancelFakeTouch(QXTouch* touch);
  void TriggerEvent(const QXInputHandler& event, QXTouch* touch);

  void UpdateInputInfo() { UpdateTouchInfoWithTouch(); }  ///< reads the fingers now, even while input is disabled
  void UpdateTouchInfoWithTouch();
  void UpdateTouchInfoWithMouse();  ///< seldom needed, as the left mouse button counts as a finger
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
  std::deque<QXTouch> records;      // owns the touches in both lists, except fake ones
  std::vector<QXTouch*> told;       // touches whose events are being raised; a listener can cause another event
  std::vector<QXTouch*> cutShort;   // touches that must end as soon as their present event is over
  std::vector<QXTouch*> ending;     // touches whose OnTouchUp is being raised
};

}  // namespace QXCommon
