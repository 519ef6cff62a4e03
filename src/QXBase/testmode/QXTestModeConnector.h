#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Whoever does something that testers ask for from outside.
struct IQXTestModeActionListener {
  virtual ~IQXTestModeActionListener() = default;
  virtual std::vector<std::string> Actions() = 0;  ///< none: every one
  virtual void OnActionRequested(const std::string& action) = 0;
};

/// The makers' app for testers leaves one action for this program, and may ask which there are. On phones it does so
/// by a plug-in, elsewhere in files of the same user, see CompanionFiles.
class QXTestModeConnector {
 public:
  static constexpr const char *EnableTag = "Enable", *ShareActionDataTag = "ShareActionData", *TestModePlayerPrefKey = "QXTestModeAction";
  static inline Event<std::string> OnExternalTestModeTriggered;
  static void FetchExternalTestModeEvent();
  static std::string GetAllActions();  ///< each with ";" behind
  static void ShareCustomGameActions() { ForwardActionsToTestModeApp(GetAllActions()); }

 private:
  static std::string GetStateByTag(const std::string& tag);
  static void ForwardActionsToTestModeApp(const std::string& actions);
};

class QXBaseTestModeListener : public IQXTestModeActionListener {
 public:
  static constexpr const char *ShareLogsAction = "ShareLogs", *ShareCmsBackendDataAction = "ShareCmsBackendData";
  static constexpr const char* ClearCachedBackendDataRequestUrlAction = "ClearCachedBackendDataRequestUrl";
  std::vector<std::string> Actions() override { return {ShareLogsAction, ShareCmsBackendDataAction, ClearCachedBackendDataRequestUrlAction}; }
  void OnActionRequested(const std::string& action) override;
};

/// On a computer: small files in the user's run-time folder, in a folder named after this app.
struct CompanionFiles {
  static std::string Take(const std::string& name);  ///< the text, once; only the user's own files count
  static void Leave(const std::string& name, const std::string& text);
};

}  // namespace QX::Base
