#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// What is remembered of the consent, and whether it has to be asked for.
class QXPrivacyPolicyPopupDataHelper {
 public:
  static constexpr const char* CLASS_NAME = "<color=#1E90FF>QXPrivacyPolicyPopupDataHelper</color>";
  static constexpr const char* HasAgreedPrivacyPolicyKey = "HasAgreedPrivacyPolicyKey";  ///< 1 or 0; there once it was answered
  static constexpr const char* HasTrackedPrivacyPolicyEventsKey = "HasTrackedPrivacyPolicyEventsKey";
  static constexpr const char *TermsLink = "\"tos\"", *PrivacyLink = "\"privacy\"";
  static bool CanAccessGame();
  static bool CanTrackEvent();
  static bool IsChinaCountryCode();
  static bool DidUserFinishedAgreedPrivacyPolicy();
  static bool HasDeclined();
  static bool HasTrackedPrivacyPolicyEvents();
  static void CacheHasAgreedPrivacyPolicyData(bool agree);
  static void CacheHasTrackedPrivacyPolicyEventsData();
  static void RemovePrivacyPolicyPopupPlayerPrefs();
};

/// The two answers, and the events that tell them.
class QXPrivacyPolicyPopupAnalytics {
 public:
  static inline bool PrivacyPolicyPopup_1_Agree = false, PrivacyPolicyPopup_2_Agree = false;
  static void SendPrivacyPolicyPopupEvents();
  static void SendEvent(const std::string& name, bool agree);
};

/// Lets developers be asked again.
class QXPrivacyPolicyConsoleCommand {
 public:
  static void Initialize();
  static void ClearPrivacyPolicyPopupData();
};

}  // namespace QX::Base
