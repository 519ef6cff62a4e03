#include "QXBase/legal/PrivacyAnswers.h"

#include <vector>

#include "QXBase/data/FamilySettings.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

/// Returns the preferences files of this maker's other games. Their folders are next to this game's.
std::vector<std::string> OtherGamesPreferenceFiles() {
  const std::string id = Platform::Current().AppId(), own = Platform::Current().DataFolder();
  const std::string beside = own.substr(0, own.rfind('/', own.size() - 2) + 1), maker = id.substr(0, id.rfind('.') + 1);
  std::vector<std::string> files;
  for (auto& name : Files::List(beside))
    if (const auto file = beside + name + "/preferences.json"; name != id && name.starts_with(maker) && Files::Exists(file)) files.push_back(file);
  return files;
}

/// Returns all stored answers: first the one that all games share, then this game's own, then those of the other games.
std::vector<int> All(const std::string& key) {
  std::vector<int> answers;
  const auto note = [&](const Json& answer) { if (answer.IsNumber()) answers.push_back(answer.Int()); };
  note(FamilySettings::Get(key));
  if (Preferences::Has(key)) answers.push_back(Preferences::GetInt(key));
  for (auto& file : OtherGamesPreferenceFiles()) if (const auto theirs = Json::ReadFile(file)) note((*theirs)[key]);
  return answers;
}

}  // namespace

bool PrivacyAnswers::Has(const std::string& key) { return !All(key).empty(); }

int PrivacyAnswers::Get(const std::string& key, int yes) {
  for (int answer : All(key)) if (answer != yes) return answer;
  return yes;
}

void PrivacyAnswers::Keep(const std::string& key, int answer) {
  Preferences::Set(key, answer);
  Preferences::Flush();
  FamilySettings::Set(key, answer);
}

void PrivacyAnswers::Forget(const std::string& key) {
  Preferences::Delete(key);
  Preferences::Flush();
  for (auto& file : OtherGamesPreferenceFiles())
    if (auto theirs = Json::ReadFile(file); theirs && theirs->Has(key)) {
      theirs->Remove(key);
      Files::Write(file, theirs->Write());
    }
  FamilySettings::Remove(key);
}

}  // namespace QX::Base
