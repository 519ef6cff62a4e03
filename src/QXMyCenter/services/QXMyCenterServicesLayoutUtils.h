#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::MyCenter {

struct ServiceOrderEntry {
  std::string Name;
  int Order = 0;
  void Describe(Description& d);
};
/// Other places for services in the hub than they ask for themselves.
class QXMyCenterServicesOrderData : public DataAsset {
  DESCRIBED(QXMyCenterServicesOrderData, DataAsset, "QX.MyCenter.QXMyCenterServicesOrderData")
 public:
  std::vector<ServiceOrderEntry> Services;
};

struct QXMyCenterServicesLayoutUtils {
  static constexpr const char* ServicesOrderPath = "MyCenter/ServicesOrder/ServicesOrderData";
  /// False, with the order as it was, when none is set for the service.
  static bool TryGetOrderBySubServicesID(const std::string& id, int& order);
};

}  // namespace QX::MyCenter
