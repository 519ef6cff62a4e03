/*
 * Hands texts and files to a native plug-in, which reports the result by calling back into this
 * component by name. On desktop systems, Share uses the clipboard instead and reports success
 * itself.
 */
#include "QXBase/sharing/QXBaseNativeSharing.h"

#include "QXBase/Single.h"
#include "common/logging/QXLogger.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {
constexpr const char* ClassName = "QXBaseNativeSharing";
void Call(const char* function, const std::vector<std::string>& arguments) {
  Platform::Current().CallPlugin("QXBaseNativeSharingAndroid", function, arguments);
}
}  // namespace

void QXBaseNativeSharing::Describe(Description& d) {
  Component::Describe(d);
  // Instance gives the plug-in these same names, so both places must be changed together.
  d("OnSharingComplete", &QXBaseNativeSharing::OnSharingComplete)("OnSharingFailed", &QXBaseNativeSharing::OnSharingFailed);
}

QXBaseNativeSharing& QXBaseNativeSharing::Instance() {
  if (!instance) {
    // The component is created before the plug-in is told about it, so a receiver exists when the
    // first callback arrives.
    SingleComponent(instance);
    Call("QXBaseNativeSharingAndroid_Initialize", {ClassName, "OnSharingComplete", "OnSharingFailed"});
  }
  return *instance;
}

void QXBaseNativeSharing::Share(const std::string& data) {
  if (Platform::Current().System() != OperatingSystem::Desktop) return Call("QXBaseNativeSharingAndroid_Share", {data});
  Platform::Current().SetClipboard(data);
  // No plug-in is involved here, so the result is reported directly, before Share returns.
  OnSharingComplete("to the clipboard");
}
void QXBaseNativeSharing::ShareFiles(const std::vector<std::string>& filePaths) { Call("QXBaseNativeSharingAndroid_ShareFiles", filePaths); }
void QXBaseNativeSharing::OnSharingComplete(const std::string& msg) { QXLogger::Log(ClassName, "Sharing Complete " + msg); }
void QXBaseNativeSharing::OnSharingFailed(const std::string& msg) { QXLogger::Log(ClassName, "Sharing Failed " + msg); }

}  // namespace QX::Base
