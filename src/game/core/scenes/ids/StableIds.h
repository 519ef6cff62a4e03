#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// The looks that things of one kind had in a place when they were numbered: assets/data/LookNumbers.json.
class LookNumbers : public DataAsset {
  DESCRIBED(LookNumbers, DataAsset, "QX.Vesk.Core.LookNumbers")
 public:
  static constexpr const char* location = "LookNumbers";
  /// By place and template. An empty one is a number that none of them had.
  std::map<std::string, std::map<std::string, std::vector<std::string>>> places;
};

/// Gives the things of a new game ids that stay the same from version to version, whatever is put before or between them:
/// by these a save knows where each comes home to when it is used up. Friends, clothes, meals and whatever else has several
/// looks are known by their look, all others by their number in the place.
void GiveStableIds(const LocalSceneManager& manager, const std::string& place);

}  // namespace QX::Vesk::Core
