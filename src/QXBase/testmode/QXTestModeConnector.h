#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Carries out actions that testers request from outside the game.
struct IQXTestModeActionListener {
  virtual ~IQXTestModeActionListener() = default;
  virtual std::vector<std::string> Actions() = 0;  ///< names of the actions to handle; empty: all
  virtual void OnActionRequested(const std::string& action) = 0;
};

/// Connects the game with the makers' app for testers, which can request an action or a list of all actions. On Android this works
/// through a plug-in, otherwise through CompanionFiles.
class QXTestModeConnector {
 public:
  static constexpr const char *EnableTag = "Enable", *ShareActionDataTag = "ShareActionData", *TestModePlayerPrefKey = "QXTestModeAction";
  static inline Event<std::string> OnExternalTestModeTriggered;
  static void FetchExternalTestModeEvent();
  static std::string GetAllActions();  ///< names of all actions, each followed by ";"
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

/// Exchanges short texts with other programs on a PC, as files in the user's run-time folder.
struct CompanionFiles {
  /// Returns the file's text and deletes the file. Ignores files that other users own or may change.
  static std::string Take(const std::string& name);
  static void WriteFile(const std::string& name, const std::string& text);
};

}  // namespace QX::Base
