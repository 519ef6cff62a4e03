/*
 * Turns the engine's fingers and fake touches into OnTouchDown, OnTouching and OnTouchUp. A real
 * touch comes from touchPool, stands in touchList while its finger is down, and returns to the
 * pool after OnTouchUp. Listeners can disable input or cause further events in the middle of an
 * event, so told, cutShort and ending record what is under way, and EndAll can put off the end of
 * a touch whose event is still being raised.
 */
#include "common/touch/QXInput.h"

#include <algorithm>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/objects/World.h"
#include "engine/time/Time.h"
#include "engine/ui/Pointer.h"

namespace QXCommon {
namespace {

Ref<QXInput> instance;

bool Contains(const std::vector<QXTouch*>& list, const QXTouch* touch) {
  return std::ranges::find(list, touch) != list.end();
}

// Tests and removes in one go, so that callers can act only if the touch was still listed.
bool Take(std::vector<QXTouch*>& list, const QXTouch* touch) {
  auto at = std::ranges::find(list, touch);
  if (at == list.end()) return false;
  list.erase(at);
  return true;
}

}  // namespace

QXInput& QXInput::Instance() {
  // While all objects are being destroyed, returns the old QXInput for unregistering. A new one would never be destroyed.
  const bool ending = instance.Lost() && !instance.Freed();
  if (!instance && !ending) {
    SceneObject* object = SceneObject::Create("QXInput");
    object->KeepAcrossScenes();
    instance = object->Add<QXInput>();
  }
  return *instance;
}

void QXInput::Awake() {
  touchList.reserve(maximumTouchesCount);
  touchPool.reserve(maximumTouchesCount);
  records.resize(maximumTouchesCount);
  for (QXTouch& record : records) {
    record.Reset();
    touchPool.push_back(&record);
  }
}

const std::vector<QXTouch*>& QXInput::Touches() { return Instance().touchList; }
QXTouch* QXInput::GetTouch(int fingerId) { return Instance().FindTouchByFingerID(fingerId); }

QXTouch* QXInput::FindTouchByFingerID(int fingerId) const {
  auto at = std::ranges::find(touchList, fingerId, &QXTouch::fingerId);
  return at == touchList.end() ? nullptr : *at;
}

void QXInput::Update() {
  if (enableInput) UpdateTouchInfoWithTouch();
}

void QXInput::UpdateTouchInfoWithTouch() {
  // UpdateInputInfo also reads fingers while input is disabled. The loop may therefore stop only
  // if input was enabled at its start.
  const bool wasEnabled = enableInput;
  for (const Touch& finger : Input::Touches()) {
    if (wasEnabled && !enableInput) return;  // a listener has disabled input
    const bool isOverUI = UI::IsOver(finger.finger);
    if (finger.phase == TouchPhase::Began) {
      Begin(finger.finger, finger.position, isOverUI);
      continue;
    }
    QXTouch* touch = FindTouchByFingerID(finger.finger);
    // Such a finger came down while input was off or the list was full, or EndAll has ended its
    // touch. It stays ignored until it comes down anew.
    if (!touch) continue;
    touch->touchPhase = finger.phase;
    // Needs the old position, which the next line overwrites: from (10, 5) to (13, 4) gives (3,
    // -1).
    touch->deltaPosition = finger.position - touch->touchPosition;
    touch->touchPosition = finger.position;
    touch->deltaTime = Time::Delta();
    touch->isOverUI = isOverUI;
    if (finger.phase == TouchPhase::Ended || finger.phase == TouchPhase::Canceled) End(touch);
    else Continue(OnTouching, touch);
  }
}

void QXInput::UpdateTouchInfoWithMouse() {
  const Vec2 position = Input::MousePosition();
  const bool isOverUI = UI::IsOver(position);
  if (Input::WasMousePressed()) return Begin(mouseFingerId, position, isOverUI);
  QXTouch* touch = FindTouchByFingerID(mouseFingerId);
  if (!touch) return;
  const bool held = Input::IsMouseDown();
  touch->deltaPosition = held ? position - touch->touchPosition : Vec2{};
  // A way of exactly 1 still counts as resting: (1, 0) is Stationary, while (1, 1), about 1.41
  // long, is Moved.
  touch->touchPhase = !held ? TouchPhase::Ended
                      : touch->deltaPosition.Length() > 1 ? TouchPhase::Moved : TouchPhase::Stationary;
  touch->touchPosition = position;
  touch->deltaTime = Time::Delta();
  touch->isOverUI = isOverUI;
  if (held) Continue(OnTouching, touch);
  else End(touch);
}

void QXInput::HandleFakeTouch(QXTouch* touch) {
  if (!touch) return;
  switch (touch->touchPhase) {
    case TouchPhase::Began:
      // A second Began for a listed touch starts it afresh instead of listing it twice.
      if (!Contains(touchList, touch)) {
        if (TouchCount() >= maximumTouchesCount) return;
        touchList.push_back(touch);
      }
      // Resets what an earlier use of the same fake touch may have left.
      touch->startPosition = touch->touchPosition;
      touch->wayFromStart = 0;
      touch->joinsAnother = false;
      touch->raycastReceiver = nullptr;
      return Continue(OnTouchDown, touch);
    case TouchPhase::Moved:
    case TouchPhase::Stationary:
      return Continue(OnTouching, touch);
    case TouchPhase::Ended:
    case TouchPhase::Canceled:
      return End(touch);
  }
}

void QXInput::CancelFakeTouch(QXTouch* touch) {
  // Uses the variable rather than Instance(), which could create a QXInput just to cancel
  // something.
  if (!instance || !Contains(instance->touchList, touch)) return;
  touch->touchPhase = TouchPhase::Canceled;
  instance->End(touch);
}

void QXInput::Begin(int fingerId, Vec2 position, bool isOverUI) {
  // Fake touches count towards the limit, too. A finger that is turned away here gets no later
  // events either, as FindTouchByFingerID won't find it.
  if (touchList.size() >= maximumTouchesCount) return;
  // Growing a deque at its end leaves its elements in place, so the pointers in both lists stay
  // valid.
  if (touchPool.empty()) touchPool.push_back(&records.emplace_back());
  QXTouch* touch = touchPool.back();
  touchPool.pop_back();
  touchList.push_back(touch);
  Continue(OnTouchDown, &touch->Init(fingerId, TouchPhase::Began, position, {}, Time::Delta(), isOverUI, false));
}

void QXInput::TriggerEvent(const QXInputHandler& event, QXTouch* touch) {
  touch->NoteWay();
  // A listener that causes another event adds and removes its own entry in between, so pop_back
  // takes off the one added here.
  told.push_back(touch);
  // If a listener fails, the other fingers must still be handled, and this touch be freed.
  World::Guard(*this, "touch event", [&] { event.Raise(touch); });
  told.pop_back();
}

void QXInput::Continue(const QXInputHandler& event, QXTouch* touch) {
  TriggerEvent(event, touch);
  // If this event was raised within another one for the same touch, told still holds it, and the
  // outer call does the ending.
  if (!Contains(told, touch) && Take(cutShort, touch)) End(touch);
}

bool QXInput::IsEnding(const QXTouch* touch) const {
  return touch->touchPhase == TouchPhase::Ended || touch->touchPhase == TouchPhase::Canceled || Contains(ending, touch);
}

// The touch stays in touchList until the listeners have run, so GetTouch still finds it during
// OnTouchUp.
void QXInput::End(QXTouch* touch) {
  ending.push_back(touch);  // makes IsEnding true, even if the touch's phase isn't Ended
  TriggerEvent(OnTouchUp, touch);
  Take(ending, touch);
  RemoveTouch(touch);
}

void QXInput::RemoveTouch(QXTouch* touch) {
  // A note left behind would cut short the next finger that gets this record.
  Take(cutShort, touch);
  // Stops if the touch was already removed. Returning a record to the pool twice would give it to
  // two fingers.
  if (!Take(touchList, touch) || touch->isFake) return;  // a fake touch belongs to its creator
  touch->Reset();
  touchPool.push_back(touch);
}

void QXInput::EndAll() {
  // Loops over a copy, as End erases from touchList.
  for (QXTouch* touch : std::vector(touchList)) {
    if (!Contains(touchList, touch)) continue;  // it has ended in the meantime
    if (!Contains(told, touch)) End(touch);
    else if (!Contains(cutShort, touch)) cutShort.push_back(touch);
  }
}

void QXInput::DisableInput() {
  // Comes first, so that listeners of OnTouchUp already find input disabled.
  enableInput = false;
  EndAll();
}

void QXInput::OnPause(bool) { EndAll(); }

}  // namespace QXCommon
