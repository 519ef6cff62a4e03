#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

template <class T> class Single;
class QXBasePrivacyPolicyController;
enum class QXBaseConnectionState : int;

/// Asks grown-ups in China once for their consent to the privacy policy, as soon as the game is online. Play never
/// waits for the answer, nor is it disturbed: while a child is anywhere but at the title, the question waits.
class QXBaseLegalAgreementManager {
 public:
  static QXBaseLegalAgreementManager& Instance();
  Event<> OnGameAccessAllowed;
  Event<> OnConsentDeclined;  ///< counting ends with it
  ~QXBaseLegalAgreementManager();
  void Initialize();
  bool IsAsking() const;
  void HoldQuestion(bool isHeld);  ///< by the title; asks what was held back

 private:
  friend class Single<QXBaseLegalAgreementManager>;
  QXBaseLegalAgreementManager();
  void HandleOnConnectionStatusUpdated(QXBaseConnectionState state);
  void HandleOnAllDataReceived();
  std::unique_ptr<QXBasePrivacyPolicyController> privacyPolicyController;
};

}  // namespace QX::Base
