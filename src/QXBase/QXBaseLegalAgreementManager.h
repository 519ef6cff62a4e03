#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

template <class T> class Single;
class QXBasePrivacyPolicyController;
enum class QXBaseConnectionState : int;

/// Asks grown-ups in China once whether they agree to the privacy policy, when the game is online and shows its title. The child
/// may play with either answer.
class QXBaseLegalAgreementManager {
 public:
  static QXBaseLegalAgreementManager& Instance();
  Event<> OnGameAccessAllowed;
  Event<> OnConsentDeclined;  ///< raised when a grown-up declines the privacy policy; analytics then stop
  ~QXBaseLegalAgreementManager();
  void Initialize();
  bool IsAsking() const;
  void HoldPrivacyPopup(bool isHeld);  ///< true: delays the popup about privacy; false: shows it if it was delayed

 private:
  friend class Single<QXBaseLegalAgreementManager>;
  QXBaseLegalAgreementManager();
  void HandleOnConnectionStatusUpdated(QXBaseConnectionState state);
  void HandleOnAllDataReceived();
  std::unique_ptr<QXBasePrivacyPolicyController> privacyPolicyController;
};

}  // namespace QX::Base
