#pragma once
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::MyCenter {

/// Something that a game may show each time the hub opens. This one has none: list the class in
/// app/FrameworkClasses.cpp, and switch `marketingPopupEnabled` on.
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
  virtual bool TryOpenPopup() = 0;  ///< whether it opened
  virtual void HidePopup() = 0;     ///< ends with OnPopupHidden

 protected:
  virtual void HandleInitialize() = 0;

 private:
  void HandleOnPopupHidden() { IsOnScreen = false; }
  bool isInitialized = false;
};

}  // namespace QX::MyCenter
