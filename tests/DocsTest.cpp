// Checks that all files and classes exist that the documentation names.
#include <glob.h>
#include <gtest/gtest.h>

#include <filesystem>
#include <regex>
#include <set>

#include "engine/data/Asset.h"
#include "engine/data/Files.h"

namespace {

namespace fs = std::filesystem;
using engine::Files;

/// Returns all matches of `wanted` that stand between backticks.
std::set<std::string> InCode(const std::string& text, const std::regex& wanted) {
  // The newline is excluded so that a stray backtick can't pair with one on a later line.
  static const std::regex code("`([^`\n]+)`");
  std::set<std::string> found;
  for (std::sregex_iterator at(text.begin(), text.end(), code), end; at != end; ++at) {
    const std::string inside = (*at)[1];
    // Searches inside the span, so `MakerSettings::UseServer` yields both names, while a pattern
    // anchored with ^ and $ must fit the whole span.
    for (std::sregex_iterator name(inside.begin(), inside.end(), wanted), none; name != none; ++name) found.insert(name->str());
  }
  return found;
}

// Wildcards are allowed; glob returns 0 if at least one path matches.
bool IsThere(const std::string& pattern) {
  glob_t found;
  const bool any = glob(pattern.c_str(), 0, nullptr, &found) == 0;
  globfree(&found);
  return any;
}

TEST(DocsTest, FilesAndClassesInTheDocumentationExist) {
  const std::string project = engine::Resources::ProjectFolder() + "../";
  // In paths, words such as "PLACE" stand for any name.
  const std::regex path("^(assets|docs|src|tests|tools)/[\\w./-]+$"), any("[A-Z]{2,}|N(?![a-z])|\\b(place|shop)\\b");
  const std::regex name("\\b[A-Z][a-z0-9]+([A-Z][a-z0-9]+)+\\b");
  std::set<std::string> files;
  std::string code;
  for (auto* folder : {"assets", "src", "tests", "tools"})
    for (auto& entry : fs::recursive_directory_iterator(project + folder)) {
      // Folders are entries too, so their names count as well.
      files.insert(entry.path().stem());
      // The code is joined into one text, in which a name counts wherever it occurs, even in a
      // comment or as part of a longer name.
      if (auto kind = entry.path().extension(); kind == ".h" || kind == ".cpp") code += Files::Read(entry.path()).value_or("");
    }
  for (auto& entry : fs::directory_iterator(project + "docs")) {
    if (entry.path().extension() != ".md" || entry.path().filename() == "pictures.md") continue;  // a generated page
    const std::string text = Files::Read(entry.path()).value_or("");
    for (auto& file : InCode(text, path))
      EXPECT_TRUE(IsThere(project + std::regex_replace(file, any, "*"))) << entry.path().filename() << " names a missing file: " << file;
    for (auto& word : InCode(text, name))
      EXPECT_TRUE(files.contains(word) || code.find(word) != code.npos) << entry.path().filename() << " names a missing class or file: " << word;
  }
}

}  // namespace
