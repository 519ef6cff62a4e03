#pragma once
#include <memory>
#include <string>
#include <vector>

namespace QX::Vesk::Core {

/// Converts the text of a save file from one version of the layout to the next.
class SaveDataParser {
 public:
  virtual ~SaveDataParser() = default;
  virtual std::string Parse(const std::string& source) = 0;
};

/// Converts old saves in which the names of classes have no namespace yet.
class SaveDataParserV1 : public SaveDataParser {
 public:
  std::string Parse(const std::string& source) override { return ImplementNameSpaces(source); }
  std::string ImplementNameSpaces(std::string source);
};

/// Runs all parsers that the text of an old save needs.
class SaveDataParseManager {
 public:
  static constexpr const char* versionDataTag = "dataVersionNo";
  static std::string TryParseSaveData(std::string source);
  static std::string ParseToTargetVersion(std::string source);
  static int GetDataVersion(const std::string& source);  ///< 0 if the text contains no version

 private:
  static void SetUpParsers();
  static std::vector<std::unique_ptr<SaveDataParser>> parsers;  // the one at index n converts version n to n + 1
};

}  // namespace QX::Vesk::Core
