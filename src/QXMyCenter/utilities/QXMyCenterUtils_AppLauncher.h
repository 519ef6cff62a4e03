/*
 * Launches apps in three layers: a component that a plug-in can call by name, a helper for each
 * phone system, and a launcher that hides both behind two events. The component knows nothing
 * about launching, so the photo saver uses it too.
 */
#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::MyCenter {

/// Receives the result of a plug-in's work. The plug-in calls this component by the unique name of its object.
class QXMyCenterUtils_GenericNativeCallbackHandler : public Component {
  DESCRIBED(QXMyCenterUtils_GenericNativeCallbackHandler, Component, "QX.MyCenter.QXMyCenterUtils_GenericNativeCallbackHandler")
 public:
  // The plug-in receives these texts, so they have to change together with the methods and with
  // Describe.
  static constexpr const char *SuccessCallbackMethodName = "HandleOnSuccess", *FailedCallbackMethodName = "HandleOnFailed";
  // Both events carry the plug-in's message, but the helpers' handlers take no argument and so
  // don't use it.
  Event<std::string> OnSuccess, OnFailed;
  static QXMyCenterUtils_GenericNativeCallbackHandler* Create();
  void Initialize();
  void HandleOnSuccess(std::string callbackMsg) { OnSuccess(callbackMsg); }
  void HandleOnFailed(std::string callbackMsg) { OnFailed(callbackMsg); }
};

/// Starts other apps through the device's plug-in.
class QXMyCenterUtils_AppLauncherHelper {
 public:
  // Virtual, because the launcher deletes its helper through a pointer to this base.
  virtual ~QXMyCenterUtils_AppLauncherHelper();
  Event<> OnLaunchAppSuccess, OnLaunchAppFailed;
  virtual const char* CLASS_NAME() const = 0;
  // An override that passes callbackHandler's name to a plug-in has to call this version first.
  virtual void Initialize();
  virtual void LaunchApp(const std::string& appIdentifier) = 0;

 protected:
  // Null until Initialize has run.
  Ref<QXMyCenterUtils_GenericNativeCallbackHandler> callbackHandler;

 private:
  void HandleOnSuccess();
  void HandleOnFailed();
};
class QXMyCenterUtils_AppLauncherHelperAndroid : public QXMyCenterUtils_AppLauncherHelper {
 public:
  static constexpr const char* JavaClassName = "com.brollo.qxmycenter.utilities.applauncher.QXMyCenterUtils_AppLauncherHelperAndroid";
  const char* CLASS_NAME() const override { return "QXMyCenterUtils_AppLauncherHelperAndroid"; }
  void Initialize() override;
  void LaunchApp(const std::string& appIdentifier) override;
};
class QXMyCenterUtils_AppLauncherHelperIOS : public QXMyCenterUtils_AppLauncherHelper {
 public:
  const char* CLASS_NAME() const override { return "QXMyCenterUtils_AppLauncherHelperIOS"; }
  void LaunchApp(const std::string&) override {}
};

/// Starts another app on a phone, and reports whether that has worked.
class QXMyCenterUtils_AppLauncher {
 public:
  Event<> OnLaunchAppSuccess, OnLaunchAppFailed;
  QXMyCenterUtils_AppLauncher();
  void LaunchApp(const std::string& appIdentifier);

 private:
  // Declared after the events, so it is destroyed before them and can't forward a result to an
  // event that is gone.
  std::unique_ptr<QXMyCenterUtils_AppLauncherHelper> appLauncher;
};

}  // namespace QX::MyCenter
