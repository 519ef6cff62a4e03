#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// The contents of assets/data/LookNumbers.json. Saves refer to these looks of things, such as the pictures of hats, by number.
class LookNumbers : public DataAsset {
  DESCRIBED(LookNumbers, DataAsset, "QX.Vesk.Core.LookNumbers")
 public:
  static constexpr const char* location = "LookNumbers";
  static std::shared_ptr<LookNumbers> Load();  ///< returns null if there is no such file
  /// Copies of lists of looks in the assets, such as all hats. Saves contain positions in these lists, so `vesk check` reports
  /// changed positions. A key names the file and the list.
  std::map<std::string, std::vector<std::string>> lists;
  /// For each place and template, the looks of thing 1, thing 2 and so on, by which things get their ids. An empty text fits any
  /// look, and "none" fits no thing.
  std::map<std::string, std::map<std::string, std::vector<std::string>>> places;
};

/// Gives the things of a new game ids that stay the same in later versions. By its id, a used-up thing finds its first spot again.
/// An id is made from a tag such as "Number 15", or else from the thing's look or order.
void GiveStableIds(const LocalSceneManager& manager, const std::string& place);

}  // namespace QX::Vesk::Core
