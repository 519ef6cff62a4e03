/*
 * Shows a window that asks about quitting, and acts on the answer. PopOutDialogWindow() enables
 * the canvas and pushes this object as a handler of the back key. OnQuitConfirm() then ends the
 * game loop, while OnQuitCancle(), which OnBack() shares, hides the canvas. Awake() must have run
 * first, as it finds the canvas.
 */
#include "game/core/scenes/QuitGameConfirmWindow.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "engine/time/Loop.h"
#include "engine/ui/UIRect.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

constexpr float Border = 40;  // total width that stays free beside the window on a narrow screen, in canvas units

void QuitGameConfirmWindow::Describe(Description& d) {
  Component::Describe(d);
  d("PopOutDialogWindow", &QuitGameConfirmWindow::PopOutDialogWindow)("OnQuitConfirm", &QuitGameConfirmWindow::OnQuitConfirm);
  d("OnQuitCancle", &QuitGameConfirmWindow::OnQuitCancle);
}

void QuitGameConfirmWindow::Awake() {
  instance = this;
  windowCanvas = Get<Canvas>();
}

void QuitGameConfirmWindow::OnEnable() {
  QXBase::Instance().OnUtilitiesAndModulesLaunched.AddOnce(this, &QuitGameConfirmWindow::OnUtilitiesAndModulesLaunched);
}

void QuitGameConfirmWindow::OnUtilitiesAndModulesLaunched() {
  QXBase::Instance().OnUtilitiesAndModulesLaunched.Remove(this, &QuitGameConfirmWindow::OnUtilitiesAndModulesLaunched);
  QXBaseLanguageManager::Instance().LoadModuleLanguage(QuitGameConfirm);
}

bool QuitGameConfirmWindow::IsOnScreen() const { return windowCanvas && windowCanvas->Enabled(); }

void QuitGameConfirmWindow::PopOutDialogWindow() {
  windowCanvas->SetEnabled(true);
  auto* window = Owner().Find("Window")->Get<UIRect>();
  // The window shrinks to fit but isn't enlarged: on a canvas 600 wide, a window of 700 gets (600
  // - 40) / 700 = 0.8, and on one of 1000 it gets 1.
  const float scale = std::min(1.0f, (windowCanvas->Size().x - Border) / window->Size().x);
  window->Owner().SetLocalScale({scale, scale, 1});
  BackKey::Push(this);
}

void QuitGameConfirmWindow::OnQuitConfirm() { Loop::Quit(); }

void QuitGameConfirmWindow::OnQuitCancle() {
  // The canvas goes a frame later, so IsOnScreen() is still true right after this call.
  InvokeExtensions::InvokeFrame(this, [this] { windowCanvas->SetEnabled(false); }, 1);
}

bool QuitGameConfirmWindow::OnBack() {
  if (!IsActive() || !IsOnScreen()) return false;
  OnQuitCancle();
  return true;
}

}  // namespace QX::Vesk::Core
