/*
 * Keeps a table that leads from the data type of each registered module to the version in its
 * changelog. The modules must be registered with QXBaseReflectionHelper before
 * GatherModulesVersions runs, and GetModuleVersion returns an empty string for types that aren't
 * in the table.
 */
#include "QXBase/versions/QXModuleVersionChecker.h"

#include <fstream>
#include <stdexcept>

#include "QXBase/utilities/QXBaseReflectionHelper.h"

namespace QX::Base {

std::string QXModuleVersionChecker::GetVersionFromChangelog(const std::string& path) {
  std::ifstream file(path);
  const std::string indicator = ChangelogVersionIndicator;
  for (std::string line; std::getline(file, line);) {
    if (!line.starts_with(indicator)) continue;
    for (size_t at; (at = line.find(indicator)) != line.npos;) line.erase(at, indicator.size());
    // On systems where getline keeps the '\r' of Windows line ends, it would become part of the
    // version.
    if (line.ends_with('\r')) line.pop_back();
    return line;
  }
  return "";
}

void QXModuleVersionChecker::GatherModulesVersions() {
  // Allows a second call: with the old entries still there, emplace would fail and the method
  // would throw.
  modulesVersionDictionary.clear();
  for (auto& module : QXBaseReflectionHelper::CreateInstance<IModuleVersionInformation>())
    if (!modulesVersionDictionary.emplace(module->TargetModuleInformationType, GetVersionFromChangelog(module->ChangelogPath)).second)
      throw std::logic_error("two modules have the same TargetModuleInformationType. The second one has the changelog " + module->ChangelogPath);
}

std::string QXModuleVersionChecker::GetModuleVersion(std::type_index targetModuleDataType) {
  const auto found = modulesVersionDictionary.find(targetModuleDataType);
  return found == modulesVersionDictionary.end() ? "" : found->second;
}

}  // namespace QX::Base
