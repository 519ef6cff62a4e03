#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// The contents of assets/data/LookNumbers.json.
class LookNumbers : public DataAsset {
  DESCRIBED(LookNumbers, DataAsset, "QX.Vesk.Core.LookNumbers")
 public:
  static constexpr const char* location = "LookNumbers";
  static std::shared_ptr<LookNumbers> Load();  ///< returns null if there is no such file
  /// Looks of the things in each place, by template, such as {"Cheese", "Egg"}. A thing's id is made from its position in this
  /// list. An empty text fits any look, and "none" fits no thing.
  std::map<std::string, std::map<std::string, std::vector<std::string>>> places;
};

/// Gives the things of a new game ids that stay the same in later versions. When eaten food reappears, its id tells where. An id is
/// made from a tag such as "Number 15", or else from the thing's look or order.
void GiveStableIds(const LocalSceneManager& manager, const std::string& place);

}  // namespace QX::Vesk::Core
