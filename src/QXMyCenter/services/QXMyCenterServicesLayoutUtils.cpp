/*
 * Looks up a service's place in the order asset by its name. A missing asset or name gives false,
 * so the caller can keep the order it already has.
 */
#include "QXMyCenter/services/QXMyCenterServicesLayoutUtils.h"

#include <algorithm>

#include "QXMyCenter/QXMyCenterLogger.h"
#include "engine/objects/Description.h"

namespace QX::MyCenter {

void ServiceOrderEntry::Describe(Description& d) { d("Name", Name)("Order", Order); }
void QXMyCenterServicesOrderData::Describe(Description& d) {
  DataAsset::Describe(d);
  d("Services", Services);
}

bool QXMyCenterServicesLayoutUtils::TryGetOrderBySubServicesID(const std::string& id, int& order) {
  const auto data = Resources::Load<QXMyCenterServicesOrderData>(ServicesOrderPath);
  if (!data) {
    QXMyCenterLogger::LogError("QXMyCenterServicesLayoutUtils", "Can not find this file in Resource Folder: ServicesOrderData");
    return false;
  }
  // The name must match exactly, including upper and lower case. The first match counts, so a
  // later duplicate has no effect.
  const auto found = std::ranges::find(data->Services, id, &ServiceOrderEntry::Name);
  if (found == data->Services.end()) return false;
  order = found->Order;
  return true;
}

}  // namespace QX::MyCenter
