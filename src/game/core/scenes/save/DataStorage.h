#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>

#include "common/Prelude.h"
#include "engine/data/Json.h"
#include "engine/objects/ClassInfo.h"

namespace QX::Vesk::Core {

/// Reads and writes objects as JSON in the format of the save file.
class DataStorage {
 public:
  /// Logs an error and returns false if the file can't be written.
  static bool StoreObjectToFile(Described& objToStore, const std::string& storageLocation, bool needPrettyJson);
  static std::string WriteObject(Described& object, bool needPrettyJson);

  static bool LoadObjectFromString(std::string_view json, const ClassInfo& objectType, std::shared_ptr<Described>& objData);
  static bool LoadObjectFromFile(const std::string& storageLocation, const ClassInfo& objectType,
                                 std::shared_ptr<Described>& objData);
  /// `source` is the name of the file that contains the text. Error messages contain it.
  static std::optional<Json> LoadJSONDataFromString(std::string_view jsonString, const std::string& source = "text");
  static std::optional<Json> LoadJSONDataFromFile(const std::string& storageLocation);
  static bool LoadObjectFromJSONData(const Json& jsonData, const ClassInfo& objectType,
                                     std::shared_ptr<Described>& returnedObject);

  static void DeleteFile(const std::string& storageLocation);
  static void DeleteFolder(const std::string& storageLocation);
};

}  // namespace QX::Vesk::Core
