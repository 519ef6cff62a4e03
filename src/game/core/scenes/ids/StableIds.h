#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// Looks that saves know by a number: assets/data/LookNumbers.json.
class LookNumbers : public DataAsset {
  DESCRIBED(LookNumbers, DataAsset, "QX.Vesk.Core.LookNumbers")
 public:
  static constexpr const char* location = "LookNumbers";
  static std::shared_ptr<LookNumbers> Load();  ///< null where there is none
  /// Of lists into which saves point, by the file and its member.
  std::map<std::string, std::vector<std::string>> lists;
  /// What things of one kind looked like in a place when they were numbered, by place and template. Empty: all alike; "none":
  /// a number that none of them had.
  std::map<std::string, std::map<std::string, std::vector<std::string>>> places;
};

/// Gives the things of a new game ids that stay the same from version to version, whatever is put before or between them:
/// by these a save knows where each comes home to when it is used up. Friends, clothes, meals and whatever else has several
/// looks are known by their look, all others by their number in the place.
void GiveStableIds(const LocalSceneManager& manager, const std::string& place);

}  // namespace QX::Vesk::Core
