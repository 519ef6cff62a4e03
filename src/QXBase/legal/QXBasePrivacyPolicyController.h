#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace engine { class Template; }

namespace QX::Base {

class QXPrivacyPolicyPopupUI;

/// Asks families in China for consent to the privacy policy, and stores the answer.
class QXBasePrivacyPolicyController {
 public:
  static constexpr const char* CLASS_NAME = "<color=#1E90FF>QXBasePrivacyPolicyController</color>";
  Event<> OnGameAccessAllowed, OnConsentDeclined;
  void TryToShowPopup();
  bool IsAsking() const { return popupUI; }
  void Hold(bool held);  ///< true: the question must wait; false: it may be shown
  void LoadUI(const Template* background);
  void Dispose();
  void SendPrivacyPolicyPopupEvents();
  void PopupOnAgreePrivacyPolicy() { Finish(true); }
  void PopupOnDisagreePrivacyPolicy() { Finish(false); }
  void PopupOnHrefTextTapped(std::string id);

 private:
  void Finish(bool agree);
  Ref<QXPrivacyPolicyPopupUI> popupUI;
  bool isHeld = false, isDue = false;
};

}  // namespace QX::Base
