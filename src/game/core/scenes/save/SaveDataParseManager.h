#pragma once
#include <memory>
#include <string>
#include <vector>

namespace QX::Vesk::Core {

/// A step that brings the text of a save file from one version of the layout to the next.
class SaveDataParser {
 public:
  virtual ~SaveDataParser() = default;
  virtual std::string Parse(const std::string& source) = 0;
};

/// From the time when classes had no namespace.
class SaveDataParserV1 : public SaveDataParser {
 public:
  std::string Parse(const std::string& source) override { return ImplementNameSpaces(source); }
  std::string ImplementNameSpaces(std::string source);
};

/// Runs the steps that a text still needs.
class SaveDataParseManager {
 public:
  static constexpr const char* versionDataTag = "dataVersionNo";
  static std::string TryParseSaveData(std::string source);
  static std::string ParseToTargetVersion(std::string source);
  static int GetDataVersion(const std::string& source);  ///< 0 when it says none

 private:
  static void SetUpParsers();
  static std::vector<std::unique_ptr<SaveDataParser>> parsers;  // the index is the version each begins with
};

}  // namespace QX::Vesk::Core
