#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// What the framework knows about this build.
struct QXBaseRuntimeCoreData {
  struct BuildInformationData {
    std::string bundleVersion;
  } buildInformationData;
};

/// A module of the framework as the host sees it.
struct IQXBaseModuleProxy {
  virtual ~IQXBaseModuleProxy() = default;
  virtual std::string ModuleKey() const = 0;
  virtual void Launch() = 0;
  virtual bool IsOnScreen() const = 0;  ///< it shows something in front of the game
};

/// The root of the framework around the game: starts its modules when the game is ready for them.
class QXBase : public Component {
  NAMED(QXBase, Component, "QX.Base.QXBase")
 public:
  static QXBase& Instance();  ///< made at first use; lives for the whole run
  /// Whether a screen of the framework lies in front of the game.
  static bool IsOnScreen();

  QXBaseRuntimeCoreData RuntimeCoreData;
  Event<> OnUtilitiesAndModulesLaunched;

  void LaunchUtilitiesAndModules();
  void AddModule(IQXBaseModuleProxy* module);
  void RemoveModule(IQXBaseModuleProxy* module);
  static void ResetStatics() { instance = nullptr; }

 private:
  std::vector<IQXBaseModuleProxy*> modules;
  static inline Ref<QXBase> instance;
};

}  // namespace QX::Base
