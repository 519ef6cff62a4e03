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
  /// Copies of lists in the assets. Saves contain indices into these lists, so `vesk check` reports elements that have moved. A key
  /// names the file and the list.
  std::map<std::string, std::vector<std::string>> lists;
  /// For each place and template, the looks of thing 1, thing 2 and so on. Empty: all things of the template looked the same.
  /// "none": no thing had this number.
  std::map<std::string, std::map<std::string, std::vector<std::string>>> places;
};

/// Gives the things of a new game ids that stay the same in later versions, even if things are added or removed. The game finds the
/// first spot of a used-up thing by its id. An id is made from the number in the thing's tag, or else from its look or order.
void GiveStableIds(const LocalSceneManager& manager, const std::string& place);

}  // namespace QX::Vesk::Core
