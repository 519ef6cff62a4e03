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
/// Overrides the order that services request for their buttons in the parents' area.
class QXMyCenterServicesOrderData : public DataAsset {
  DESCRIBED(QXMyCenterServicesOrderData, DataAsset, "QX.MyCenter.QXMyCenterServicesOrderData")
 public:
  std::vector<ServiceOrderEntry> Services;
};

struct QXMyCenterServicesLayoutUtils {
  static constexpr const char* ServicesOrderPath = "MyCenter/ServicesOrder/ServicesOrderData";
  /// Returns false and leaves `order` unchanged if no order is set for this service.
  static bool TryGetOrderBySubServicesID(const std::string& id, int& order);
};

}  // namespace QX::MyCenter
