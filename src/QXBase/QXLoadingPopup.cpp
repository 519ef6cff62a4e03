/*
 * Keeps one waiting popup open for as long as at least one caller's name is on a list. ShowPopup
 * creates the popup if needed and adds the name; ClosePopup removes the name and destroys the
 * popup once the list is empty. Both work on the same State.
 */
#include "QXBase/QXLoadingPopup.h"

#include <algorithm>
#include <vector>

#include "QXBase/Single.h"
#include "QXBase/popups/QXLoadingPopupController.h"
#include "common/logging/QXLogger.h"
#include "engine/objects/Template.h"

namespace QX::Base {
namespace {

struct State {
  Ref<SceneObject> loadingPopup;
  bool isShowing = false;
  std::vector<std::string> currentAccessPointList;
};
State& TheState() { return Single<State>::Get(); }

SceneObject* MakePopup(bool isBackgroundEnabled) {
  const auto original = Resources::Load<Template>("QXLoadingPopup");
  if (!original) return nullptr;
  auto* popup = Copy(*original);
  popup->KeepAcrossScenes();
  if (auto* controller = popup->Get<QXLoadingPopupController>()) controller->ConfigurePopup(isBackgroundEnabled);
  return popup;
}

}  // namespace

void QXLoadingPopup::ShowPopup(const std::string& accessPoint, bool isBackgroundEnabled) {
  State& state = TheState();
  if (!state.loadingPopup) {
    // Set even if the template turns out to be missing: IsShowing then still reports that somebody
    // waits, and the next ShowPopup tries again to create the popup.
    state.isShowing = true;
    state.loadingPopup = MakePopup(isBackgroundEnabled);
  }
  if (state.loadingPopup) state.loadingPopup->SetActive(true);
  auto& holders = state.currentAccessPointList;
  // A name is listed once, however often it is shown, so a single ClosePopup releases it. After
  // "A", "A" and "B", closing "A" leaves just "B".
  if (std::ranges::find(holders, accessPoint) == holders.end()) holders.push_back(accessPoint);
}

void QXLoadingPopup::ClosePopup(const std::string& accessPoint) {
  State& state = TheState();
  if (std::erase(state.currentAccessPointList, accessPoint) == 0)
    QXLogger::LogError("QXLoadingPopup", "Can't close popup as access point " + accessPoint + " is not in the list");
  if (!state.currentAccessPointList.empty()) return;
  state.isShowing = false;
  if (!state.loadingPopup) return;
  DestroyNow(state.loadingPopup);
  Resources::Trim();
}

bool QXLoadingPopup::IsShowing() { return Single<State>::Exists() && TheState().isShowing; }

}  // namespace QX::Base
