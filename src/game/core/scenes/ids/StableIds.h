#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// The contents of assets/data/LookNumbers.json: looks that saves refer to by number.
class LookNumbers : public DataAsset {
  DESCRIBED(LookNumbers, DataAsset, "QX.Vesk.Core.LookNumbers")
 public:
  static constexpr const char* location = "LookNumbers";
  static std::shared_ptr<LookNumbers> Load();  ///< returns null if there is no such file
  /// Lists of looks whose indices are in saves. A key names the file and the member with the list. `vesk check` reports changes.
  std::map<std::string, std::vector<std::string>> lists;
  /// The looks of the numbered things, by place and template, beginning with number 1. An empty entry means that the kind had only
  /// one look, and "none" that no thing had this number.
  std::map<std::string, std::map<std::string, std::vector<std::string>>> places;
};

/// Gives the things of a new game ids that stay the same in later versions, even if things are added or removed. With them, saves
/// find the home of a used-up thing. An id is made from the number in the thing's tag, or else from its look or order.
void GiveStableIds(const LocalSceneManager& manager, const std::string& place);

}  // namespace QX::Vesk::Core
