#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Stores the consent to the privacy policy, and tells whether the game must ask for it.
class QXPrivacyPolicyPopupDataHelper {
 public:
  static constexpr const char* CLASS_NAME = "<color=#1E90FF>QXPrivacyPolicyPopupDataHelper</color>";
  static constexpr const char* HasAgreedPrivacyPolicyKey = "HasAgreedPrivacyPolicyKey";  ///< 1: agreed, 0: refused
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

/// The answers to the two privacy questions, and the analytics events that report them.
class QXPrivacyPolicyPopupAnalytics {
 public:
  static inline bool PrivacyPolicyPopup_1_Agree = false, PrivacyPolicyPopup_2_Agree = false;
  static void SendPrivacyPolicyPopupEvents();
  static void SendEvent(const std::string& name, bool agree);
};

/// A console command that deletes the stored answer, so that the game asks again.
class QXPrivacyPolicyConsoleCommand {
 public:
  static void Initialize();
  static void ClearPrivacyPolicyPopupData();
};

}  // namespace QX::Base
