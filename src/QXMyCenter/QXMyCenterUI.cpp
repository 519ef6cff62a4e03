/*
 * Draws the parents' area and the button that leads to it. QXMyCenterUI passes each service button
 * to one of two controllers and remembers which by the service's id, so that ids stay unique and
 * removal finds the right holder. Taps and changes of the overlay go out as events, which
 * QXMyCenter acts on. One camera serves both overlay and entry button. Initialize must run before
 * the other methods, as it looks up the parts they use.
 */
#include "QXMyCenter/QXMyCenterUI.h"

#include <algorithm>

#include "QXMyCenter/QXMyCenterLogger.h"
#include "common/tween/QXTweenTransform.h"
#include "engine/objects/Description.h"
#include "engine/ui/Controls.h"

namespace QX::MyCenter {

using namespace Tween;

void GrowingButton::Initialize() { Hide(true); }
void GrowingButton::StopMoving() { QXTweenTransform::StopAll(&Owner()); }

void GrowingButton::Show(bool instantly) {
  // Ends a running Hide first; otherwise its final step could switch the object off after it has
  // been shown again.
  StopMoving();
  Owner().SetActive(true);
  // An instant show can be tapped at once; an animated one only when the growth of scaleDuration,
  // 1, has ended.
  ToggleInteractable(instantly);
  if (instantly) return Owner().SetLocalScale({1, 1, 1});
  QXTweenTransform::QXScale(&Owner(), {1, 1, 1}, scaleDuration, QXTweenEaseType::StrongOut, [this] { ToggleInteractable(true); });
}

void GrowingButton::Hide(bool instantly) {
  StopMoving();
  ToggleInteractable(false);
  if (!instantly) return QXTweenTransform::QXScale(&Owner(), {}, scaleDuration, QXTweenEaseType::StrongIn, [this] { Owner().SetActive(false); });
  Owner().SetLocalScale({});
  Owner().SetActive(false);
}

void OpenCenterButton::Initialize() {
  button = Owner().GetBelow<Button>(Inactive::Include);
  button->onClick.AddOnce(this, &OpenCenterButton::OnClicked);
  // Comes last, because it hides the button, which calls the override of ToggleInteractable and so
  // needs the button to be found.
  GrowingButton::Initialize();
}
void OpenCenterButton::ToggleInteractable(bool on) { button->interactable = on; }
// A hide is skipped if the button is already inactive, so no animation starts on it.
void OpenCenterButton::ToggleButton(bool show, bool instantly) { if (show || Owner().ActiveSelf()) Toggle(show, instantly); }

void ServiceObjectController::AddNewServiceObject(const std::string& id, int order, UIRect* rect) {
  rect->Owner().SetParent(&Owner(), false);
  serviceObjects.push_back({id, order, rect});
  SortServiceObjectTransforms();
}

void ServiceObjectController::SortServiceObjectTransforms() {
  // The sort is stable, so equal orders keep their order of arrival: A with 20, then B and C with
  // 10, end up as B, C, A at places 0, 1, 2. Entries whose object is gone take no place.
  std::ranges::stable_sort(serviceObjects, {}, &ServiceObject::Order);
  int place = 0;
  for (auto& service : serviceObjects) if (service.ObjectTransform) service.ObjectTransform->Owner().SetSiblingIndex(place++);
}

bool ServiceObjectController::Remove(const std::string& id) {
  const auto found = std::ranges::find(serviceObjects, id, &ServiceObject::ID);
  if (found == serviceObjects.end()) return false;
  if (found->ObjectTransform) {
    // Switched off first, so the button is out of sight whenever Destroy takes effect.
    found->ObjectTransform->Owner().SetActive(false);
    Destroy(&found->ObjectTransform->Owner());
  }
  serviceObjects.erase(found);
  return true;
}

void SecondaryServiceObjectController::AddNewServiceObject(const std::string& id, int order, UIRect* content, std::function<void()> onClick) {
  auto* made = MakeScreen<QXMyCenterUIButton>(DefaultSecondaryServiceButtonName);
  made->Initialize();
  made->AddOnClickListener(std::move(onClick));
  content->Owner().SetParent(&made->Owner(), false);
  // Registers the new button and not the content inside it, so sorting and removal act on the
  // whole button.
  ServiceObjectController::AddNewServiceObject(id, order, made->Owner().Get<UIRect>());
}

void QXMyCenterUI::Describe(Description& d) {
  Component::Describe(d);
  d("myCenterCameraObject", myCenterCameraObject)("fullScreenOverlay", fullScreenOverlay)("closeCenterButton", closeCenterButton);
  d("primaryServiceObjectController", primaryServiceObjectController)("secondaryServiceObjectController", secondaryServiceObjectController);
}

void QXMyCenterUI::Initialize() {
  Owner().KeepAcrossScenes();
  scrollRect = Owner().GetBelow<ScrollView>(Inactive::Include);
  openCenterButton = Owner().GetBelow<OpenCenterButton>(Inactive::Include);
  openCenterButton->Initialize();
  openCenterButton->AddOnClickListener([this] { OnOpenCenterButtonPressed(); });
  closeCenterButton->Initialize();
  closeCenterButton->AddOnClickListener([this] { HideFullScreenOverlay(); });
  // Empties the controller's list, so services can only be added after this.
  primaryServiceObjectController->Initialize();
  secondaryServiceObjectController->Initialize();
}

bool QXMyCenterUI::CanAddNewObject(const std::string& id) const {
  // The first service with an id keeps it; a later one is logged and not added.
  if (!activeServiceObjects.contains(id)) return true;
  QXMyCenterLogger::LogError(CLASS_NAME, "A service with the ID: " + id + " already exists in My Center.");
  return false;
}

void QXMyCenterUI::AddPrimaryService(const std::string& id, int order, UIRect* rect) {
  if (!CanAddNewObject(id)) return;
  primaryServiceObjectController->AddNewServiceObject(id, order, rect);
  activeServiceObjects[id] = primaryServiceObjectController;
}
void QXMyCenterUI::AddSecondaryServiceButton(const std::string& id, int order, UIRect* content, std::function<void()> onClick) {
  if (!CanAddNewObject(id)) return;
  secondaryServiceObjectController->AddNewServiceObject(id, order, content, std::move(onClick));
  activeServiceObjects[id] = secondaryServiceObjectController;
}
void QXMyCenterUI::AddCustomSecondaryServiceButton(const std::string& id, int order, UIRect* rect) {
  if (!CanAddNewObject(id)) return;
  secondaryServiceObjectController->AddNewServiceObject(id, order, rect);
  activeServiceObjects[id] = secondaryServiceObjectController;
}
void QXMyCenterUI::RemoveServiceObject(const std::string& id) {
  // Takes the entry out of the map and hands it over in one step. For an unknown id the result is
  // empty and nothing happens.
  const auto found = activeServiceObjects.extract(id);
  if (found) found.mapped()->Remove(id);
}

void QXMyCenterUI::ShowFullScreenOverlay() {
  IsShowing = true;
  TryToggleCamera(true);
  fullScreenOverlay->SetActive(true);
  // Stopped before the position is reset, so that leftover motion does not carry the list away
  // again.
  scrollRect->StopMoving();
  scrollRect->SetNormalizedPosition({0, 1});
  oneFinger.Begin();
  BackKey::Push(this);
  OnShowFullScreenOverlay();
}

void QXMyCenterUI::HideFullScreenOverlay() {
  // Cleared first, because both TryToggleCamera and the handler of the closing event read it.
  IsShowing = false;
  fullScreenOverlay->SetActive(false);
  TryToggleCamera(false);
  oneFinger.End();
  BackKey::Remove(this);
  OnHideFullScreenOverlay();
}

bool QXMyCenterUI::OnBack() {
  // Does not close the overlay itself, since the module may have a popup to close first.
  OnAndroidBackButtonPressed();
  return true;
}

void QXMyCenterUI::ToggleOpenMyCenterButton(bool show, bool instantly) {
  // Goes before the camera, which checks whether the button is active: after an instant hide with
  // the overlay closed, the camera goes off in the same call.
  openCenterButton->ToggleButton(show, instantly);
  TryToggleCamera(show);
}
void QXMyCenterUI::ToggleSettingsButton(bool show, bool instantly) {
  // Remembers what the title screen asked for. The moves to and from the background bypass this
  // method, so the flag survives them and the button can be restored.
  isOpenMyCenterButtonActive = show;
  ToggleOpenMyCenterButton(show, instantly);
}

void QXMyCenterUI::TryToggleCamera(bool toggle) {
  // Switching on is unconditional; switching off waits until neither the overlay nor the entry
  // button needs the camera.
  if (toggle) myCenterCameraObject->SetActive(true);
  else if (!IsShowing && !openCenterButton->Owner().ActiveSelf()) myCenterCameraObject->SetActive(false);
}

void QXMyCenterUI::Dispose() {
  // Stops the button's animation, whose last step would use the destroyed object.
  openCenterButton->Dispose();
  oneFinger.End();
  BackKey::Remove(this);
  DestroyNow(&Owner());
}

}  // namespace QX::MyCenter
