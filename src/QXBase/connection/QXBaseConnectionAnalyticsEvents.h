/*
 * Keeps the texts that connection analytics are sent under in one place, so that the code that
 * logs them shares the same spelling. Reports that group by these texts depend on them, so
 * changing one starts a new series there.
 */
#pragma once

namespace QX::Base {

/// Names of the analytics events about the connection, and of their parameters.
struct QXBaseConnectionAnalyticsEvents {
  // Each name needs its own star, because the declaration shares only `const char`. ErrorParam
  // serves several events, and holds a code, an error text or a reason.
  static constexpr const char *DurationParam = "Connection_Duration", *DurationSegmentParam = "Connection_DurationSegment",
                              *ErrorParam = "Connection_Error", *PopupCountParam = "Connection_PopupCount";

  // The last one isn't complete by itself: with the module key "shop" it makes
  // "shop_ConnectionDuration".
  static constexpr const char *ConnectionDurationEvent = "ConnectionDuration",
                              *ConnectionScreenVisibleDurationEvent = "ConnectionScreenVisibleDuration",
                              *ConnectionScreenNotSeenEvent = "ConnectionScreenNotSeenEvent",
                              *ConnectionToQXBackendDurationEvent = "ConnectionToQXBackendDuration",
                              *ConnectionToQXBackendErrorEvent = "ConnectionToQXBackendError",
                              *ConnectionToQXBackendFailedPopupEvent = "ConnectionToQXBackendFailedPopup",
                              *ConnectionToQXBackendFailedPopupPerSessionEvent = "ConnectionToQXBackendFailedPopupPerSession",
                              *ConnectionGenericErrorEvent = "ConnectionGenericError",
                              *ConnectionModuleFailedToLaunchOnline = "ConnectionModuleFailedToLaunchOnline",
                              *ConnectionOfflineModeSelectedEvent = "ConnectionOfflineModeSelected",
                              *ConnectionDurationOverheadEvent = "ConnectionDurationOverhead",
                              *ModuleConnectionDurationEvent = "_ConnectionDuration";  ///< is added to the end of the module's key
};

}  // namespace QX::Base
