/*
 * Converts objects to JSON text and back, and moves that text to and from files. Loading runs in
 * two stages: text is parsed into a Json, then LoadObjectFromJSONData builds an object of the
 * requested class from it. The file and string variants share both stages and differ only in where
 * the text comes from. Failed loads are logged and give false or an empty optional.
 */
#include "game/core/scenes/save/DataStorage.h"

#include <filesystem>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {

std::string DataStorage::WriteObject(Described& object, bool needPrettyJson) {
  std::string text = SaveWriter().Write(object);
  // Pretty text comes from parsing the writer's text and writing it again, so that text must be
  // valid JSON.
  return needPrettyJson ? Json::Parse(text)->Write() : text;
}

bool DataStorage::StoreObjectToFile(Described& objToStore, const std::string& storageLocation, bool needPrettyJson) {
  if (Files::Write(storageLocation, WriteObject(objToStore, needPrettyJson))) return true;
  Log::Error("Problem during saving, current process not saved.\n" + storageLocation);
  return false;
}

std::optional<Json> DataStorage::LoadJSONDataFromString(std::string_view jsonString, const std::string& source) {
  std::string error;
  // Drops a UTF-8 byte order mark, which some editors put before the text, so that parsing begins
  // at the JSON itself.
  if (jsonString.starts_with("\xEF\xBB\xBF")) jsonString.remove_prefix(3);
  auto json = Json::Parse(jsonString, &error);
  if (!json) Log::Warning("Failed loading JSON data: " + source + ", " + error);
  return json;
}

std::optional<Json> DataStorage::LoadJSONDataFromFile(const std::string& storageLocation) {
  if (const auto text = Files::Read(storageLocation)) return LoadJSONDataFromString(*text, storageLocation);
  Log::Warning("Failed loading JSON data: " + storageLocation + " can't be read");
  return std::nullopt;
}

bool DataStorage::LoadObjectFromJSONData(const Json& jsonData, const ClassInfo& objectType,
                                         std::shared_ptr<Described>& returnedObject) {
  SaveReader reader(jsonData);
  returnedObject = reader.Read(objectType);
  if (reader.Problems().empty()) return true;
  // One problem is enough to reject the whole object, but only the first is logged.
  Log::Warning("File loading error: " + reader.Problems().front());
  returnedObject = nullptr;
  return false;
}

bool DataStorage::LoadObjectFromString(std::string_view json, const ClassInfo& objectType,
                                       std::shared_ptr<Described>& objData) {
  const auto parsed = LoadJSONDataFromString(json);
  // If parsing fails, `objData` keeps its old value; if reading the object reports a problem, it
  // becomes null.
  return parsed && LoadObjectFromJSONData(*parsed, objectType, objData);
}

bool DataStorage::LoadObjectFromFile(const std::string& storageLocation, const ClassInfo& objectType,
                                     std::shared_ptr<Described>& objData) {
  const auto parsed = LoadJSONDataFromFile(storageLocation);
  return parsed && LoadObjectFromJSONData(*parsed, objectType, objData);
}

void DataStorage::DeleteFile(const std::string& storageLocation) {
  std::error_code error;
  // With an error code, failures are reported there instead of thrown, and a missing file isn't an
  // error.
  std::filesystem::remove(storageLocation, error);
  if (error) Log::Warning("Failed to delete file at : " + storageLocation + "\n" + error.message());
}

void DataStorage::DeleteFolder(const std::string& storageLocation) {
  std::error_code error;
  std::filesystem::remove_all(storageLocation, error);
  if (error) Log::Warning("Failed to delete directory at : " + storageLocation + "\n" + error.message());
}

}  // namespace QX::Vesk::Core
