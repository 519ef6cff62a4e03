#pragma once
#include <memory>
#include <string>

#include "QXBase/testmode/QXBaseTestModeData.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXBaseTestModeControls;

/// A hidden mode for testers: another backend, another region, the developers' console and the testers' menu. It is
/// there for whoever has a device on the makers' network, or was let in before. Docs: docs/framework.md.
class QXBaseTestMode : public Component {
  NAMED(QXBaseTestMode, Component, "QX.Base.QXBaseTestMode")
 public:
  enum class PermissionStatus { Pending, Allowed, Disallowed };
  static constexpr float PermissionTimeLimit = 6;  ///< seconds
  static QXBaseTestMode& Instance();
  Event<bool> OnTestModeToggled;  ///< as it is stored, permitted or not
  Event<> OnTestModeHidden;
  void Initialize();              ///< by the framework's host; ends by telling how it stands

  bool IsEnabled() const { return Data().IsTestModeEnabled() && IsAllowed(); }
  bool IsAllowed() const { return permissionStatus == PermissionStatus::Allowed; }
  // From the next start on whatever is chosen now.
  QXBaseTestModeTierType TierType() const { return Data().TestModeTierType(); }
  QXBaseTestModeForcedRegion ForcedRegion() const { return Data().TestModeForcedRegion(); }

  void OnPause(bool paused) override;
  void OnFocus(bool focused) override { OnPause(!focused); }  // a PC's games go on behind other windows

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
