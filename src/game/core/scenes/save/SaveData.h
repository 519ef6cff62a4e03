#pragma once
#include <map>
#include <string>

#include "game/core/scenes/save/StoredObject.h"

namespace QX::Vesk::Core {

/// What the save knows of one object. Subclasses add fields. Their names, as `Describe` lists them, and the
/// name of the class are the file format that all editions share: never change one.
class SaveData : public StoredObject {
  DESCRIBED(SaveData, StoredObject, "QX.Vesk.Core.SaveData")
 public:
  std::string UniqueId;       ///< see SaveDataHelper for the kinds of id
  int LocationId;             ///< where it is now; 0 is the characters' dock
  int DefaultLocationId;      ///< its home

  SaveData();                 ///< here, and here at home
  std::string NativeGame() const;  ///< the pack of its home: "Ostrel"

  void PrepareForReading() override { LocationId = DefaultLocationId = 0; }
};

/// The records of one place by id.
using SaveRecords = std::map<std::string, std::shared_ptr<SaveData>>;

}  // namespace QX::Vesk::Core
