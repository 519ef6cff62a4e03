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

/// Messages that wait for their turn. A new one takes the place that was freed last, and else the end.
class PendingPopups {
 public:
  void Add(PendingPopupData data);  ///< throws when its number waits already
  void Remove(long long popupId);
  const PendingPopupData* First() const { return places.empty() ? nullptr : &places.begin()->second; }

 private:
  std::map<int, PendingPopupData> places;
  std::vector<int> freed;
  int end = 0;
};

}  // namespace QX::Base
