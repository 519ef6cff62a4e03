#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

template <class T> class Single;
class QXBasePrivacyPolicyController;
enum class QXBaseConnectionState : int;

/// Asks grown-ups in China once for their consent to the privacy policy, as soon as the game is online. Play never
/// waits for the answer.
class QXBaseLegalAgreementManager {
 public:
  static QXBaseLegalAgreementManager& Instance();
  Event<> OnGameAccessAllowed;
  Event<> OnConsentDeclined;  ///< counting ends with it
  ~QXBaseLegalAgreementManager();
  void Initialize();

 private:
  friend class Single<QXBaseLegalAgreementManager>;
  QXBaseLegalAgreementManager();
  void HandleOnConnectionStatusUpdated(QXBaseConnectionState state);
  void HandleOnAllDataReceived();
  std::unique_ptr<QXBasePrivacyPolicyController> privacyPolicyController;
};

}  // namespace QX::Base
