/*
 * Declares the data received from the backend about the popup and the user, and the two classes
 * that work with it. The processor sends the requests and knows nothing of what is stored. The
 * manager owns the processor, holds the parsed data in optionals that are empty until a text has
 * been read, and answers questions about it with neutral values until then. Callers run Initialize
 * once, listen to the manager's events and ask again when one is raised.
 */
#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "QXBase/web/WebQuestion.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace engine { class Description; }

namespace QX::WeChat {

struct QXWeChatMiniProgramConfigData {
  std::string id, tag, path;
  void Describe(Description& d);
};

/// The section "wechatData" of the backend's configuration.
struct QXWeChatCMSData {
  std::string cmsDataVersion, popupImageURL;
  int maxShowPopupTimes = 1;
  std::string openWeChatPopupInfoText, openWeChatPopupOKText, openWeChatPopupCloseText, gameRewardPopupInfo, gameRewardPopupOK;
  std::string userBackendURL, gameParameters;
  std::vector<std::string> rewardParameters;
  std::string h5Url, configTimestamp;
  // These defaults belong to a configuration object; with no configuration at all,
  // GetBoundCheckTimes and GetBoundCheckInterval return 0, not 12 and 5.
  int boundCheckTimes = 12, boundCheckInterval = 5;
  bool crmEnabled = false;
  std::vector<QXWeChatMiniProgramConfigData> miniProgramConfigs;
  bool turnOffPopupInteraction = false;
  void Describe(Description& d);
};

/// Tells whether the user follows the makers in the messaging app.
struct QXWeChatUserData {
  // Identifies the user in requests to the backend; while it is empty, the manager asks nothing.
  std::string openID;
  bool isFollowing = false;
  std::string initialFollowDate;
  void Describe(Description& d);
};

struct QXWeChatCustomPopupData { std::string PopupDescriptionText, PopupOKText, PopupCloseText; };

struct QXWeChatDataKeys {
  // Names under which the preferences keep the values between starts. After a change, values saved
  // under the old name are no longer found.
  static constexpr const char *Data = "QXWeChatDataCache", *UserData = "QXWeChatUserDataCache", *PopupShowCount = "QXWeChatPopupShowCount";
};

struct QXWeChatDataUtils {
  static constexpr int NewFollowerDuration = 5;  ///< minutes during which a follower counts as new
  static constexpr const char* GameRewardString = "gameReward";
  static bool IsGameReward(const std::vector<std::string>& rewardParameters);
  static bool IsFollowDateWithinRange(const std::string& date);
};

/// Asks the backend whether the user follows the makers, and loads the popup's picture.
class QXWeChatDataRequestProcessor {
 public:
  // The module key must be the same when the cache is searched, read and written, or saved
  // pictures won't be found.
  static constexpr const char *ClassName = "QXWeChatDataRequestProcessor", *moduleKey = "QXWeChat";
  static constexpr const char* SendOpenIDAndURLToBackendURLParameters = "/subscribe/oneTimeMessage";
  using TextDone = std::function<void(std::string answer)>;  ///< `answer` is empty after a failure
  // Raised with the picture's bytes, whether they come from the cache or the web, and not raised
  // after a failed download.
  Event<SharedBytes> OnPopupImageRequestComplete;
  void RequestPopupImage(const std::string& url);
  void RequestWeChatUserData(const std::string& userBackendURL, const std::string& openID, TextDone callback);
  void RequestUserDataAfterAuthorization(const std::string& userBackendURL, const std::string& openID, const std::string& h5URL, TextDone callback);

 private:
  // Each kind of request has its own object, so stopping a picture download leaves the questions
  // about the user alone.
  WebQuestion userDataWebRequest, popupImageWebRequest, sendOpenIDAndURLToBackendWebRequest;
};

/// Keeps the backend's configuration and the user's data, also for later starts. Decides whether the popup may be shown.
class QXWeChatDataManager {
 public:
  static constexpr const char* ClassName = "QXWeChatDataManager";
  Event<SharedBytes> OnPopupImageLoaded;
  Event<> OnWeChatUserDataUpdated, OnUserDataAfterAuthorizationRequestComplete, OnUserDataAfterAuthorizationRequestFailed, OnAllDataReceived;
  ~QXWeChatDataManager();
  void Initialize();
  bool HasRequirementsForPopup() const;
  // The new count is saved at once, so the limit also holds across starts.
  void IncrementCurrentPopupShownCount() { SetShownCount(currentPopupShownCount + 1); }
  // False can also mean that nothing is known about the user yet.
  bool IsUserFollowing() const { return weChatUserData && weChatUserData->isFollowing; }
  std::string UserInitialFollowDate_UTC() const { return weChatUserData ? weChatUserData->initialFollowDate : ""; }
  // Null until a configuration has been read. The pointer leads to the manager's own object, whose
  // contents are replaced when a newer text arrives, so references to its fields shouldn't be
  // kept.
  const QXWeChatCMSData* Configuration() const { return weChatCMSData ? &*weChatCMSData : nullptr; }
  std::string GameParameters() const { return weChatCMSData ? weChatCMSData->gameParameters : ""; }
  bool HasGameParameters() const { return !GameParameters().empty(); }
  bool IsGameReward() const { return weChatCMSData && QXWeChatDataUtils::IsGameReward(weChatCMSData->rewardParameters); }
  std::optional<QXWeChatCustomPopupData> GetCustomPopupData() const;
  std::optional<QXWeChatCustomPopupData> GetGameRewardPopupData() const;
  int GetBoundCheckTimes() const { return weChatCMSData ? weChatCMSData->boundCheckTimes : 0; }
  int GetBoundCheckInterval() const { return weChatCMSData ? weChatCMSData->boundCheckInterval : 0; }
  void RequestPopupImage();
  void RequestUpdatedWeChatUserData(const std::string& openID);
  void RequestUserDataAfterAuthorization(const std::string& openID);

 private:
  void LoadCachedData();
  void OnBackendDataReceived(std::string json);
  void HandleOnAllDataReceived();
  void SetShownCount(int to);
  void CopyVersion() const;
  void UpdateUserData(const std::string& json);
  QXWeChatDataRequestProcessor dataRequestProcessor;
  // Once filled, it is replaced only by a text that could be read, and it never becomes empty
  // again.
  std::optional<QXWeChatCMSData> weChatCMSData;
  std::optional<QXWeChatUserData> weChatUserData;
  // Both describe the configuration loaded at the start and stay as they are when a newer one
  // arrives, so that the two can be compared.
  std::string cachedWeChatData, cachedConfigTimestamp;
  int currentPopupShownCount = 0;
  // True once the server's answer has been read in this run, and false again while a new question
  // is open.
  bool weChatUserDataVerifiedWithServer = false;
};

}  // namespace QX::WeChat
