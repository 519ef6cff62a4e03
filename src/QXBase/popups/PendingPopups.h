#pragma once
#include <functional>
#include <map>
#include <memory>
#include <vector>

#include "QXBase/popups/QXGenericPopupConfiguration.h"

namespace QX::Base {

struct PendingPopupData {
  std::shared_ptr<const QXGenericPopupBaseConfiguration> PopupConfiguration;
  std::function<void(bool)> OnCloseCallback;
  std::function<void()> OnShowCallback;
  std::function<void(std::string)> OnHrefTextTappedCallback;
};

/// A queue of messages that have to wait. Each stays in it until it is closed. A new message takes the place that was freed last,
/// so it may be shown before older ones.
class PendingPopups {
 public:
  void Add(PendingPopupData data);  ///< throws if a message with this PopupID waits already
  void Remove(long long popupId);
  const PendingPopupData* First() const { return places.empty() ? nullptr : &places.begin()->second; }

 private:
  std::map<int, PendingPopupData> places;
  std::vector<int> freed;
  int end = 0;
};

}  // namespace QX::Base
