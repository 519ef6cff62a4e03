#pragma once
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::MyCenter {

/// Base class for popups that open with the parents' area. This game has no such popup. To add one, list it in
/// app/FrameworkClasses.cpp and set `marketingPopupEnabled`.
class QXMyCenterMarketingPopup {
 public:
  virtual ~QXMyCenterMarketingPopup() = default;
  Event<> OnAndroidBackButtonPressed, OnPopupHidden;
  bool IsOnScreen = false;
  bool IsInitialized() const { return isInitialized; }
  void Initialize() {
    if (std::exchange(isInitialized, true)) return;
    OnPopupHidden.Add(this, &QXMyCenterMarketingPopup::HandleOnPopupHidden);
    HandleInitialize();
  }
  void ShowPopup() { if (!IsOnScreen) IsOnScreen = TryOpenPopup(); }
  virtual bool TryOpenPopup() = 0;
  virtual void HidePopup() = 0;     ///< must raise OnPopupHidden in the end

 protected:
  virtual void HandleInitialize() = 0;

 private:
  void HandleOnPopupHidden() { IsOnScreen = false; }
  bool isInitialized = false;
};

}  // namespace QX::MyCenter
