#pragma once
#include <memory>
#include <string>

#include "QXBase/testmode/QXBaseTestModeData.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXBaseTestModeControls;

/// A hidden mode for testers. They can choose another backend or region, and open the developers' console and the testers' menu.
/// The maker's test server, the testers' app or the build's settings must permit it first. Docs: docs/framework.md.
class QXBaseTestMode : public Component {
  NAMED(QXBaseTestMode, Component, "QX.Base.QXBaseTestMode")
 public:
  enum class PermissionStatus { Pending, Allowed, Disallowed };
  static constexpr float PermissionTimeLimit = 6;  ///< seconds within which the test server must answer
  static QXBaseTestMode& Instance();
  Event<bool> OnTestModeToggled;  ///< true: test mode is switched on, though perhaps not permitted
  Event<> OnTestModeHidden;
  void Initialize();              ///< called by QXBase; raises OnTestModeToggled at the end

  bool IsEnabled() const { return Data().IsTestModeEnabled() && IsAllowed(); }
  bool IsAllowed() const { return permissionStatus == PermissionStatus::Allowed; }
  // What testers have chosen. A new choice takes effect at the next start.
  QXBaseTestModeTierType TierType() const { return Data().TestModeTierType(); }
  QXBaseTestModeForcedRegion ForcedRegion() const { return Data().TestModeForcedRegion(); }

  void OnPause(bool paused) override;
  void OnFocus(bool focused) override { OnPause(!focused); }  // on a PC, a return to the window counts as the end of a pause

 private:
  const QXBaseTestModeData& Data() const;
  void StartPermissionRequest();
  static Routine PermissionRequestRoutine(Ref<QXBaseTestMode> self);
  void HandleOnPermissionRequestComplete(bool allowed);
  void LoadControls();
  void EnableControls();
  void HandleOnExternalTestMode(std::string action);
  void HandleOnToggleClicked();
  void HandleOnCloseClicked();
  void HandleOnTierSelected(QXBaseTestModeTierType tier);
  void HandleOnForcedRegionSelected(QXBaseTestModeForcedRegion region);
  void QuitWith(QXBaseTestModeTierType tier, QXBaseTestModeForcedRegion region);

  PermissionStatus permissionStatus = PermissionStatus::Pending;
  std::unique_ptr<QXBaseTestModeDataManager> dataManager;
  Ref<QXBaseTestModeControls> controls;
  static inline Ref<QXBaseTestMode> instance;
};

}  // namespace QX::Base
