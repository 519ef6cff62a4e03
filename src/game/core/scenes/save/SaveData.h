#pragma once
#include <map>
#include <string>

#include "game/core/scenes/save/StoredObject.h"

namespace QX::Vesk::Core {

/// The record of one object: its saved state. Subclasses add fields. Never rename a class or a field that `Describe` lists, as all
/// editions read the same file.
class SaveData : public StoredObject {
  DESCRIBED(SaveData, StoredObject, "QX.Vesk.Core.SaveData")
 public:
  std::string UniqueId;       ///< see SaveDataHelper for the kinds of ids
  int LocationId;             ///< number of the place where the object is now; 0: the dock
  int DefaultLocationId;      ///< number of the place that is the object's home

  SaveData();                 ///< sets both location ids to the open place
  std::string NativeGame() const;  ///< name of the pack that contains the object's home, such as "Ostrel"

  void PrepareForReading() override { LocationId = DefaultLocationId = 0; }
};

/// Records of objects, by the objects' ids.
using SaveRecords = std::map<std::string, std::shared_ptr<SaveData>>;

}  // namespace QX::Vesk::Core
